namespace Orvane.Base.Common.Spec;

/// <summary>A line of a dialogue scene.</summary>
public sealed class StoryScriptSpec
{
    public string StageUniqueName;
    public StoryEntryPoint EntryPoint;
    public int StoryAlign;
    public string LeftPortraitName;
    public string RightPortraitName;
    public bool IsSpeakerOnLeftSide;
    public string HeroNameLangId;
    public string ScriptLangId;
}

/// <summary>The scene before the first visit to a content that was locked.</summary>
public sealed class LockedContentSpec
{
    public ContentLockType ContentLockType;
    public string StoryScript;
}

public enum StoryEntryPoint { Beginning, Ending, BeforeBoss }

public enum ContentLockType { HonorScenarioDungeon }

/// <summary>A feature that a main quest opens; the quest's row names it.</summary>
public enum MainQuestLockContentType
{
    Invalid, CashShop, HonorShop, Blacksmith, TrainingRoom, TrainingRoom_Reinforce, Restaurant, DailyDungeon, BlackSmith_Evo_Mod,
    TrainingRoom_Evo_Skl, TrainingRoom_Trn, PvP,
}
