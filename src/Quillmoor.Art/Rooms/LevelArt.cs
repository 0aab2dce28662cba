using System.Collections.Concurrent;
using Hearth;
using Orvane.Base.Common;
using Quillmoor.Art.Rooms.Dungeons;
using Quillmoor.Art.Rooms.Dungeons.Lairs;
using Quillmoor.Art.Rooms.Inn;

namespace Quillmoor.Art.Rooms;

/// <summary>The scenery of every level by its asset name. See docs/level-scenery.md for what a template holds.</summary>
public static class LevelArt
{
    private static readonly Dictionary<string, Action<RoomKit>> FloorPlans = new(StringComparer.Ordinal)
    {
        ["Lobby_01"] = Lobby.Build,
        ["Lobby_02"] = Lobby.BuildForFeast,
        ["Pub_01"] = Pub.Build,
        ["Bedroom_01"] = Bedroom.Build,
        ["BlacksmithRoom_01"] = Smithy.Build,
        ["DungeonGate_01"] = DungeonGate.Build,
        ["InnOwnerRoom_01"] = OwnerRoom.Build,
        ["Shop_01"] = AlchemyRoom.Build,
        ["Shop_02"] = Store.Build,
        ["Restaurant_01"] = Restaurant.Build,
        ["TrainingRoom_01"] = TrainingRoom.Build,
        ["GameRoom_01"] = GameRoom.Build,
        ["InnBottom_01"] = Cellar.Build,
        ["InnBottom_02"] = Cellar.BuildBedrock,
        ["HuntingCave_01"] = room => HuntingFloor.Build(room, new Cave(Variant.Road)),
        ["HuntingCrypt_01"] = room => HuntingFloor.Build(room, new Abbey(Variant.Road)),
        ["HuntingFrost_01"] = room => HuntingFloor.Build(room, new Frost(Variant.Road)),
        ["HuntingEmber_01"] = room => HuntingFloor.Build(room, new Peak(Variant.Road)),
    };

    private static readonly Dictionary<string, Action<RoomKit>> StagePlans = new(
    [
        .. Run(variant => new Cave(variant), "Cave_01", "Cave_02", "Cave_03", "CaveBottom_01"),
        .. Passages((variant, mood) => new Cave(variant, mood), "Cave"),
        .. Run(variant => new Woods(variant), "Woods_01", "Woods_02", "Woods_03", "WoodsBoss_01"),
        .. Passages((variant, mood) => new Woods(variant, mood), "Woods"),
        .. Run(variant => new Abbey(variant), "Abbey_01", "Abbey_02", "Abbey_03", "AbbeyBoss_01"),
        .. Passages((variant, mood) => new Abbey(variant, mood), "Abbey"),
        .. Run(variant => new Peak(variant), "Peak_01", "Peak_02", "Peak_03", "PeakBoss_01"),
        .. Passages((variant, mood) => new Peak(variant, mood), "Peak"),
        .. Run(variant => new Frost(variant), "Frost_01", "Frost_02", "Frost_03", "FrostBoss_01"),
        .. Run(variant => new Mine(variant), "Mine_01", "Mine_02", "Mine_03", "MineBoss_01"),
        .. Run(variant => new Coast(variant), "Coast_01", "Coast_02", "Coast_03", "CoastBoss_01"),
        .. Run(variant => new Vault(variant), "InfiniteDungeon_01", "InfiniteDungeon_05", "DungeonDoor_01", "DungeonBossRoom_01"),
        .. Taken((variant, mood) => new Woods(variant, mood), "MarchCamp_01", "MarchCamp_02", "MarchCamp_03", "MarchCamp_04"),
        .. Taken((variant, mood) => new Coast(variant, mood), "MarchFord_01", "MarchFord_02", "MarchFord_03"),
        .. Taken((variant, mood) => new Abbey(variant, mood), "MarchTower_01", "MarchTower_02", "MarchTower_03"),
        .. Taken((variant, mood) => new Peak(variant, mood), "MarchNest_01", "MarchNest_02", "MarchNest_03"),
        Single("CaveBottom_02", () => new SlimePool()),
        Single("CaveBottom_03", () => new Parlor()),
        Single("CaveBottom_04", () => new Pit()),
        Single("WoodsBoss_02", () => new OldCap()),
        Single("AbbeyBoss_02", () => new CountingHouse()),
        Single("AbbeyBoss_03", () => new ClosedOffice()),
        Single("AbbeyBoss_04", () => new Beacon()),
        Single("CoastBoss_02", () => new TollShip()),
        Single("PeakBoss_02", () => new LandlordsHoard()),
        Single("RaidDungeonBottom_01", () => new DragonNest()),
        Single("PvPMap_01", () => new Arena()),
    ], StringComparer.Ordinal);

    private static readonly string[] Endings = [BundleNames.UnlitLevelTemplate, BundleNames.LateLevelTemplate, BundleNames.LevelTemplate];

    private static readonly ConcurrentDictionary<(string, bool, bool), Lazy<RoomModel>> Made = new();

    /// <summary>What stands in the inn or lies below it, and is seen from the front.</summary>
    public static IReadOnlyCollection<string> Floors => FloorPlans.Keys;

    /// <summary>Where dungeons and the arena are fought, seen from above.</summary>
    public static IReadOnlyCollection<string> Stages => StagePlans.Keys;

    /// <summary>More triangles, for machines with a graphics card. It counts for what is made from then on.</summary>
    public static bool IsRich { get; set; }

    public static int Triangles(string asset) => Model(asset).Triangles;

    /// <summary>The ground of a painted stage, painted anew; null for others.</summary>
    public static Picture? Ground(string asset) => Model(asset).OwnPainting?.Paint(1);

    /// <summary>
    /// The layout of a template like "Lobby_01_Set"; null for a name that nobody knows. Asking for it takes the time and can be done on any thread;
    /// laying it out is quick. A "Lobby_01_LateSet" takes half the time, and the other half when its meshes are first asked for.
    /// </summary>
    public static Func<SceneObject>? Layout(string template)
    {
        string ending = Array.Find(Endings, template.EndsWith) ?? "", asset = template[..^ending.Length];
        if (PlanOf(asset) is null) return null;
        RoomModel model = Model(asset, isUnlit: ending == BundleNames.UnlitLevelTemplate);
        return (ending == BundleNames.LateLevelTemplate ? model : model.Finish()).ToTemplate;
    }

    /// <summary>Lets go of all that was made.</summary>
    public static void Forget() => Made.Clear();

    /// <summary>The stages of a theme, in the order of their variants.</summary>
    private static IEnumerable<KeyValuePair<string, Action<RoomKit>>> Run(Func<Variant, Theme> theme, params string[] names) =>
        names.Select((name, i) => new KeyValuePair<string, Action<RoomKit>>(name, room => Stage.Build(room, theme((Variant)i))));

    /// <summary>From Cave_01 over Cave_12 one comes to Cave_02.</summary>
    private static IEnumerable<KeyValuePair<string, Action<RoomKit>>> Passages(Func<Variant, Mood?, Theme> land, string name) =>
        Enumerable.Range(0, (int)Variant.Lair).Select(i => Single($"{name}_{i + 1}{i + 2}", () => Theme.Between(land, (Variant)i)));

    private static IEnumerable<KeyValuePair<string, Action<RoomKit>>> Taken(Func<Variant, Mood?, Theme> land, params string[] names) =>
        names.Select((name, i) => Single(name, () => Theme.Taken(land, (Variant)i)));

    private static KeyValuePair<string, Action<RoomKit>> Single(string name, Func<Theme> theme) => new(name, room => Stage.Build(room, theme()));

    private static Action<RoomKit>? PlanOf(string asset) => FloorPlans.GetValueOrDefault(asset) ?? StagePlans.GetValueOrDefault(asset);

    private static RoomModel Model(string asset, bool isUnlit = false) => Made.GetOrAdd((asset, IsRich, isUnlit), key => new(() =>
    {
        RoomKit room = new(asset, isFar: !key.Item2) { IsUnlit = isUnlit };
        PlanOf(asset)!(room);
        return new(room) { Lit = isUnlit ? Model(asset) : null };
    })).Value;
}
