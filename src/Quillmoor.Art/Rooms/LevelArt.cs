using System.Collections.Concurrent;
using Hearth;
using Quillmoor.Art.Rooms.Inn;

namespace Quillmoor.Art.Rooms;

/// <summary>The scenery of every level by its asset name. See docs/level-scenery.md for what a template holds.</summary>
public static class LevelArt
{
    private static readonly Dictionary<string, Action<RoomKit>> Plans = new(StringComparer.Ordinal)
    {
        ["Lobby_01"] = Lobby.Build,
        ["Pub_01"] = Pub.Build,
        ["Bedroom_01"] = Bedroom.Build,
        ["BlacksmithRoom_01"] = Smithy.Build,
        ["DungeonGate_01"] = DungeonGate.Build,
        ["InnOwnerRoom_01"] = OwnerRoom.Build,
        ["Shop_01"] = AlchemyRoom.Build,
        ["Restaurant_01"] = Restaurant.Build,
        ["TrainingRoom_01"] = TrainingRoom.Build,
        ["GameRoom_01"] = GameRoom.Build,
        ["InnBottom_01"] = Cellar.Build,
    };

    private static readonly ConcurrentDictionary<(string, bool), Lazy<RoomModel>> Made = new();

    public static IReadOnlyCollection<string> Names => Plans.Keys;

    /// <summary>More triangles, for machines with a graphics card. It counts for what is made from then on.</summary>
    public static bool IsRich { get; set; }

    /// <summary>Makes what takes time, on any thread; afterwards a layout is quick.</summary>
    public static void Prepare(string asset) => _ = Model(asset);

    /// <summary>Lays out a template like "Lobby_01_Set"; null for a name that nobody knows.</summary>
    public static Func<SceneObject>? Layout(string template)
    {
        string asset = template.EndsWith("_Set", StringComparison.Ordinal) ? template[..^4] : template;
        return Plans.ContainsKey(asset) ? () => Model(asset).ToTemplate() : null;
    }

    /// <summary>Lets go of all that was made.</summary>
    public static void Forget() => Made.Clear();

    private static RoomModel Model(string asset) => Made.GetOrAdd((asset, IsRich), key => new(() =>
    {
        RoomKit room = new(asset, isFar: !key.Item2);
        Plans[asset](room);
        return new(room);
    })).Value;
}
