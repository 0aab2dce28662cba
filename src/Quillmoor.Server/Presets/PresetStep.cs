namespace Quillmoor.Server.Presets;

/// <summary>The order in which a preset is filled. A share may rely on all earlier steps.</summary>
internal enum PresetStep
{
    Level,
    Quests,

    /// <summary>What the cleared quests have opened.</summary>
    Unlocks,
    Heroes,
    Items,

    /// <summary>Mail, jobs, guild, friends: whatever is going on.</summary>
    Activities,

    /// <summary>Made of those who have been given no work.</summary>
    Parties,

    /// <summary>What the parties have achieved.</summary>
    Rankings,
}
