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
    public string Speech1, Speech2, Speech3, Speech4, Speech5, Speech6, Speech7, Speech8, Speech9, Speech10, Speech11, Speech12, Speech13, Speech14,
        Speech15;

    // Not a column: filled once the table has been read.
    public List<string> Speeches = [];
}

public enum SpeechType
{
    Picking, Stand, Walk, Run, Drinking, SitLoop, Work, MakingWork, MakingWorkFast, Bstand, Attack, SleepEnd, SleepLoop, Idle, SitEnd, WorkFast,
}
