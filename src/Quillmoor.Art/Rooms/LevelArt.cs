using System.Collections.Concurrent;
using Orvane.Base.Common;
using Quillmoor.Art.Rooms.Dungeons;
using Quillmoor.Art.Rooms.Dungeons.Lairs;
using Quillmoor.Art.Rooms.Dungeons.Scenes;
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
        ["HuntingCave_01"] = room => HuntingFloor.Build(room, new CellarsEnd()),
        ["HuntingCrypt_01"] = room => HuntingFloor.Build(room, new Chapel()),
        ["HuntingFrost_01"] = room => HuntingFloor.Build(room, new IceFan()),
        ["HuntingEmber_01"] = room => HuntingFloor.Build(room, new AshSlope()),
    };

    /// <summary>Which scene is the stage of which name. "Cave_12" leads from the first cave to the second.</summary>
    private static readonly Dictionary<string, Func<Theme>> Scenes = new(StringComparer.Ordinal)
    {
        ["Cave_01"] = () => new CellarsEnd(),
        ["Cave_02"] = () => new FallingLake(),
        ["Cave_03"] = () => new MushroomWood(),
        ["CaveBottom_01"] = () => new Larder(),
        ["Cave_12"] = () => new CellarsEnd().Before(new FallingLake()),
        ["Cave_23"] = () => new FallingLake().Before(new MushroomWood()),
        ["Cave_34"] = () => new MushroomWood().Before(new Larder()),
        ["Woods_01"] = () => new LastMeadow(),
        ["Woods_02"] = () => new BirchCamp(),
        ["Woods_03"] = () => new OldestTree(),
        ["WoodsBoss_01"] = () => new PumpkinStage(),
        ["Woods_12"] = () => new LastMeadow().Before(new BirchCamp()),
        ["Woods_23"] = () => new BirchCamp().Before(new OldestTree()),
        ["Woods_34"] = () => new OldestTree().Before(new PumpkinStage()),
        ["Abbey_01"] = () => new Churchyard(),
        ["Abbey_02"] = () => new FloodedNave(),
        ["Abbey_03"] = () => new Crypt(),
        ["AbbeyBoss_01"] = () => new OrganLoft(),
        ["Abbey_12"] = () => new Churchyard().Before(new FloodedNave()),
        ["Abbey_23"] = () => new FloodedNave().Before(new Crypt()),
        ["Abbey_34"] = () => new Crypt().Before(new OrganLoft()),
        ["Peak_01"] = () => new AshSlope(),
        ["Peak_02"] = () => new SoupSprings(),
        ["Peak_03"] = () => new FireBridge(),
        ["PeakBoss_01"] = () => new StoneFace(),
        ["Peak_12"] = () => new AshSlope().Before(new SoupSprings()),
        ["Peak_23"] = () => new SoupSprings().Before(new FireBridge()),
        ["Peak_34"] = () => new FireBridge().Before(new StoneFace()),
        ["Frost_01"] = () => new FrozenBrook(),
        ["Frost_02"] = () => new GlacierLake(),
        ["Frost_03"] = () => new IceHall(),
        ["FrostBoss_01"] = () => new WintersDoorstep(),
        ["Mine_01"] = () => new OpenPit(),
        ["Mine_02"] = () => new Turntable(),
        ["Mine_03"] = () => new DeepShaft(),
        ["MineBoss_01"] = () => new GoldOffice(),
        ["Coast_01"] = () => new MorningBeach(),
        ["Coast_02"] = () => new Ebb(),
        ["Coast_03"] = () => new WreckDeck(),
        ["CoastBoss_01"] = () => new CrabBeach(),
        ["InfiniteDungeon_01"] = () => new ChestStacks(),
        ["InfiniteDungeon_05"] = () => new StrongRoom(),
        ["DungeonDoor_01"] = () => new DoorWithEye(),
        ["DungeonBossRoom_01"] = () => new WardrobeThrone(),
        ["MarchCamp_01"] = () => new LastMeadow().AtWar(),
        ["MarchCamp_02"] = () => new BirchCamp().AtWar(),
        ["MarchCamp_03"] = () => new OldestTree().AtWar(),
        ["MarchCamp_04"] = () => new PumpkinStage().AtWar(),
        ["MarchFord_01"] = () => new MorningBeach().AtWar(),
        ["MarchFord_02"] = () => new Ebb().AtWar(),
        ["MarchFord_03"] = () => new WreckDeck().AtWar(),
        ["MarchTower_01"] = () => new Churchyard().AtWar(),
        ["MarchTower_02"] = () => new FloodedNave().AtWar(),
        ["MarchTower_03"] = () => new Crypt().AtWar(),
        ["MarchNest_01"] = () => new AshSlope().AtWar(),
        ["MarchNest_02"] = () => new SoupSprings().AtWar(),
        ["MarchNest_03"] = () => new FireBridge().AtWar(),
        ["CaveBottom_02"] = () => new SlimePool(),
        ["CaveBottom_03"] = () => new Parlor(),
        ["CaveBottom_04"] = () => new Pit(),
        ["WoodsBoss_02"] = () => new OldCap(),
        ["AbbeyBoss_02"] = () => new CountingHouse(),
        ["AbbeyBoss_03"] = () => new ClosedOffice(),
        ["AbbeyBoss_04"] = () => new Beacon(),
        ["CoastBoss_02"] = () => new TollShip(),
        ["PeakBoss_02"] = () => new LandlordsHoard(),
        ["RaidDungeonBottom_01"] = () => new DragonNest(),
        ["PvPMap_01"] = () => new Arena(),
    };

    private static readonly string[] Endings = [BundleNames.UnlitLevelTemplate, BundleNames.LateLevelTemplate, BundleNames.LevelTemplate];

    private static readonly ConcurrentDictionary<(string, bool, bool), Lazy<RoomModel>> Made = new();

    /// <summary>What stands in the inn or lies below it, and is seen from the front.</summary>
    public static IReadOnlyCollection<string> Floors => FloorPlans.Keys;

    /// <summary>Where dungeons and the arena are fought, seen from above.</summary>
    public static IReadOnlyCollection<string> Stages => Scenes.Keys;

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

    private static Action<RoomKit>? PlanOf(string asset) =>
        Scenes.TryGetValue(asset, out Func<Theme>? scene) ? room => Stage.Build(room, scene()) : FloorPlans.GetValueOrDefault(asset);

    private static RoomModel Model(string asset, bool isUnlit = false) => Made.GetOrAdd((asset, IsRich, isUnlit), key => new(() =>
    {
        RoomKit room = new(asset, isFar: !key.Item2) { IsUnlit = isUnlit };
        PlanOf(asset)!(room);
        return new(room) { Lit = isUnlit ? Model(asset) : null };
    })).Value;
}
