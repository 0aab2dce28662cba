namespace Orvane.Base.Common.Spec;

/// <summary>What guests of a personality say on an occasion, how likely and how often.</summary>
public sealed class SpeechSpec
{
    public string Personality;
    public SpeechType SpeechType;
    public float SpeechRate;
    public bool SpeechStartType;
    public bool SpeechEndType;
    public int SpeechCycle;
    public string Speech1;
    public string Speech2;
    public string Speech3;
    public string Speech4;
    public string Speech5;
    public string Speech6;
    public string Speech7;
    public string Speech8;
    public string Speech9;
    public string Speech10;
    public string Speech11;
    public string Speech12;
    public string Speech13;
    public string Speech14;
    public string Speech15;

    // Not a column: filled once the table has been read.
    public List<string> Speeches = [];
}

public enum SpeechType
{
    Picking,
    Stand,
    Walk,
    Run,
    Drinking,
    SitLoop,
    Work,
    MakingWork,
    MakingWorkFast,
    Bstand,
    Attack,
    SleepEnd,
    SleepLoop,
    Idle,
    SitEnd,
    WorkFast,
}
