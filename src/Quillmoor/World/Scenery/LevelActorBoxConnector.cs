/*
 * Turns the object names in a level's template into places that other code can ask for by kind.
 * LevelActor.ReadTemplate adds the connector and runs InitializeBoxConnectorByExport once; each
 * name goes through Sort into a single property or a numbered list, and then the lists are
 * ordered. FindPositions hands out a whole list, while FindAndSelectRandomly gives one place and
 * relies on FindPositions for the listed kinds. Until the initialization has run, the lists are
 * empty and the single places null.
 */
namespace Quillmoor;

/// <summary>
/// Random is 0 and so the default value, which both lookups refuse with an error. COUNT comes last
/// and equals 10, the number of kinds before it; it is no place itself.
/// </summary>
public enum LevelActorConnectorType
{
    Random,
    EventSectionEndInit_01,
    EventSectionEndMain_01,
    SpawnNpc,
    StartingEnemy,
    SpawnPc,
    VictoryPC,
    SpawnEnemyMain,
    SpawnEnemyInit,
    TreasureBox,
    COUNT,
}

/// <summary>The named places of a level: where heroes, monsters and staff stand, and where its sign hangs.</summary>
public sealed class LevelActorBoxConnector : SceneComponent
{
    public SceneObject? TreasureBoxPosition { get; private set; }

    public SceneObject? SectionEndInitPosition { get; private set; }

    public SceneObject? SectionEndMainPosition { get; private set; }

    public List<SceneObject> PcPositions { get; } = [];

    public List<SceneObject> NpcPositions { get; } = [];

    public List<SceneObject> EnemyPositions { get; } = [];

    public List<SceneObject> VictoryPcPositions { get; } = [];

    public List<SceneObject> EnemySpawnMainPositions { get; } = [];

    public List<SceneObject> EnemySpawnInitPositions { get; } = [];

    public SceneObject? StageCenter { get; private set; }

    public SceneObject? MainSign { get; private set; }

    /// <summary>The middle of the sign, for gauges that stand on it.</summary>
    public SceneObject? MainSignUiPositionObject { get; private set; }

    public SceneObject? CustomCameraPosition { get; private set; }

    /// <summary>
    /// Stays null when the owner has no FloorGrid or one without columns; LevelActor then picks its
    /// random spots by plain arithmetic around the owner.
    /// </summary>
    public LevelActorPropMatrix? PropMatrix { get; private set; }

    /// <summary>Tints what rises from the floor.</summary>
    public Color Dust { get; private set; } = Color.White;

    public SceneObject? TitleObject { get; private set; }

    /// <summary>The wall behind a dungeon stage, hidden at first.</summary>
    public SceneObject? DungeonModuleBG { get; private set; }

    /// <summary>The wall in front of a dungeon stage, hidden at first.</summary>
    public SceneObject? DungeonModuleFG { get; private set; }

    /// <summary>Sorts the places of a new template by their names. Numbered ones keep the order of their numbers.</summary>
    public void InitializeBoxConnectorByExport()
    {
        // Names are lowered first, as Sort compares with lower-case text by ordinal rules. A
        // second run would add the numbered places to their lists again.
        foreach (SceneObject place in Owner.FindObjects(_ => true, inactive: false)) Sort(place, place.Name.ToLowerInvariant());
        // The order is that of text, not of numbers: spawnpc_02 comes before spawnpc_10, but
        // spawnpc_10 before spawnpc_2. Numbers within a kind therefore need equally many digits.
        foreach (List<SceneObject> numbered in (List<SceneObject>[])
            [NpcPositions, PcPositions, EnemyPositions, VictoryPcPositions, EnemySpawnMainPositions, EnemySpawnInitPositions])
            numbered.Sort((a, b) => string.CompareOrdinal(a.Name.ToLowerInvariant(), b.Name.ToLowerInvariant()));
        MainSignUiPositionObject = Owner.Child("SignUi");
        if (Owner.Get<FloorGrid>() is not { Columns: > 0 } grid) return;
        Owner.Add(PropMatrix = new(grid));
        Dust = grid.Dust;
    }

    /// <summary>The numbered places of a kind, the first one at 0.</summary>
    public List<SceneObject>? FindPositions(LevelActorConnectorType connectionType)
    {
        // The caller gets the connector's own list, not a copy, so changing it changes the level's
        // places. A kind with a list but no places gives an empty list; null is left for kinds
        // without a list.
        switch (connectionType)
        {
            case LevelActorConnectorType.SpawnNpc: return NpcPositions;
            case LevelActorConnectorType.StartingEnemy: return EnemyPositions;
            case LevelActorConnectorType.SpawnPc: return PcPositions;
            case LevelActorConnectorType.VictoryPC: return VictoryPcPositions;
            case LevelActorConnectorType.SpawnEnemyMain: return EnemySpawnMainPositions;
            case LevelActorConnectorType.SpawnEnemyInit: return EnemySpawnInitPositions;
            default:
                LoggerQM.Error("[Level] do not use FindPositions for " + connectionType);
                return null;
        }
    }

    /// <summary>
    /// Section ends and the treasure box have one fixed place, so nothing is drawn for them. For
    /// listed kinds each place is equally likely, and an empty list gives null. COUNT ends in the
    /// error of FindPositions.
    /// </summary>
    public SceneObject? FindAndSelectRandomly(LevelActorConnectorType connectionType)
    {
        switch (connectionType)
        {
            case LevelActorConnectorType.Random:
                LoggerQM.Error("[Level] do not use FindAndSelectRandomly for " + connectionType);
                return null;
            case LevelActorConnectorType.EventSectionEndInit_01: return SectionEndInitPosition;
            case LevelActorConnectorType.EventSectionEndMain_01: return SectionEndMainPosition;
            case LevelActorConnectorType.TreasureBox: return TreasureBoxPosition;
            default:
                if (FindPositions(connectionType) is not { Count: > 0 } places) return null;
                return places[Game.RandomGenerator.Next(places.Count)];
        }
    }

    /// <summary>
    /// Exact names are tried first, then numbered prefixes, and both end the search. When several
    /// objects fit the same single place, the last one visited stays.
    /// </summary>
    private void Sort(SceneObject place, string name)
    {
        switch (name)
        {
            case "title": TitleObject = place; return;
            case "eventsectionendinit_01": SectionEndInitPosition = place; return;
            case "eventsectionendmain_01": SectionEndMainPosition = place; return;
            case "camera": CustomCameraPosition = place; return;
        }

        if (Numbered(name) is { } places)
        {
            places.Add(place);
            return;
        }

        // These tests don't exclude each other: a name such as treasure_bg would be the treasure's
        // place and the hidden back wall at once.
        if (Begins(name, "stagecenter")) StageCenter = place;
        if (Begins(name, "treasure")) TreasureBoxPosition = place;
        if (Ends(name, "_bg")) (DungeonModuleBG = place).Active = false;
        if (Ends(name, "_fg")) (DungeonModuleFG = place).Active = false;
        if (Ends(name, "_sign")) MainSign = place;
    }

    /// <summary>
    /// The underscore belongs to the prefix. It keeps spawnenemymain_01 out of the spawnenemy_
    /// list, so the order of these tests doesn't matter.
    /// </summary>
    private List<SceneObject>? Numbered(string name) =>
        Begins(name, "spawnnpc_") ? NpcPositions
        : Begins(name, "spawnenemy_") ? EnemyPositions
        : Begins(name, "spawnenemymain_") ? EnemySpawnMainPositions
        : Begins(name, "spawnenemyinit_") ? EnemySpawnInitPositions
        : Begins(name, "spawnpc_") ? PcPositions
        : Begins(name, "victorypc_") ? VictoryPcPositions
        : null;

    private static bool Begins(string name, string with) => name.StartsWith(with, StringComparison.Ordinal);

    private static bool Ends(string name, string with) => name.EndsWith(with, StringComparison.Ordinal);
}
