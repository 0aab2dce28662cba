using System.Collections.Concurrent;
using Hearth;
using Quillmoor.Art.Rooms.Inn;

namespace Quillmoor.Art.Rooms;

/// <summary>The scenery of every level by its asset name.</summary>
public static class LevelArt
{
    private static readonly Dictionary<string, Action<RoomKit>> Plans = new(StringComparer.Ordinal)
    {
        ["Lobby_01"] = Lobby.Build,
        ["Pub_01"] = Pub.Build,
        ["Bedroom_01"] = Bedroom.Build,
        ["BlacksmithRoom_01"] = Smithy.Build,
    };

    private static readonly ConcurrentDictionary<(string, bool), Lazy<RoomModel>> Made = new();

    public static IReadOnlyCollection<string> Names => Plans.Keys;

    /// <summary>More triangles, for machines with a graphics card. It counts for what is made from then on.</summary>
    public static bool IsRich { get; set; }

    /// <summary>Makes what takes time, on any thread; afterwards <see cref="Template"/> is quick.</summary>
    public static void Prepare(string asset) => _ = Model(asset);

    /// <summary>A new tree of scene objects, to be called where a template is laid out.</summary>
    public static SceneObject Template(string asset) => Model(asset).ToTemplate();

    private static RoomModel Model(string asset) => Made.GetOrAdd((asset, IsRich), key => new(() =>
    {
        RoomKit room = new(asset, isFar: !key.Item2);
        Plans[asset](room);
        return new(room);
    })).Value;
}
