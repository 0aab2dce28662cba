using System.Globalization;
using static Orvane.Network.API.Definitions.Spec.PubRareRequestMissionType;

namespace Orvane.Base.Common.Quests;

/// <summary>Something that a player has done and a quest may ask for.</summary>
/// <param name="Target">The stage, the exploration's index, the kind of work or the floor; null where the type says it all.</param>
public sealed record Deed(PubRareRequestMissionType Type, string? Target = null)
{
    /// <summary>Only for a stage that was cleared.</summary>
    public StageSpec? Stage { get; private init; }

    /// <summary>Only for an exploration that has ended.</summary>
    public ExplorationSpec? Spot { get; private init; }

    /// <summary>Who fought or explored. Only event quests ask.</summary>
    public IReadOnlyList<HeroSpec>? Heroes { get; private init; }

    /// <summary>Tickets have cleared the stage, and nobody has fought.</summary>
    public bool IsSweep => Stage is not null && Heroes is [];

    /// <summary>A fight in the arena, won or lost.</summary>
    public static Deed ArenaFight(IEnumerable<HeroSpec>? heroes = null) => new(PVP) { Heroes = heroes?.ToList() };

    /// <summary>A stage was won or swept.</summary>
    public static Deed Cleared(StageSpec stage, IEnumerable<HeroSpec>? heroes = null) => new(TypeOf(stage), stage.UniqueName)
    {
        Stage = stage,
        Heroes = heroes?.ToList(),
    };

    public static Deed Explored(ExplorationSpec spot, IEnumerable<HeroSpec>? heroes = null) =>
        new(Exploration, spot.UniqueIndex.ToString(CultureInfo.InvariantCulture)) { Spot = spot, Heroes = heroes?.ToList() };

    public static Deed Raised(LevelType floor) => new(FloorReinforce, floor.ToString());

    /// <summary>The pub hears nothing of floors, potions, retuned items and an event's stages.</summary>
    public bool CountsForCommissions() =>
        this is not ({ Type: FloorReinforce or UsePotion } or { Type: Blacksmith, Target: WorkNames.Modify } or { Stage.Type: StageType.Event });

    private static PubRareRequestMissionType TypeOf(StageSpec stage) => stage.Type switch
    {
        StageType.Pvp => PVP,
        StageType.Weekly => DailyDungeon,
        _ => Dungeon,
    };
}
