namespace Quillmoor;

/// <summary>The tutorials that main quests start.</summary>
public static partial class SubTutorialBuilder;
