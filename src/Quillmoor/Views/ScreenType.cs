namespace Quillmoor;

/// <summary>The main screens. The arena has no view of its own.</summary>
public enum ScreenType
{
    Exploration,
    Inn,

    /// <summary>The world map and every running dungeon.</summary>
    ScenarioDungeon,
    ArenaBattle,
}
