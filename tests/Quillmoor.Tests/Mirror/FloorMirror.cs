/*
 * Compares the inn's floors by instance, kind, position and level.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class FloorMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        // Decorative levels are dropped before the comparison, because the server's LevelInventory
        // is taken whole and each level left in would need an entry there.
        IEnumerable<LevelData> floors = client.LevelManager.InnLevelData.Select(client.LevelManager.FindById).Where(level => !level.IsDecoLevel);
        check.SameEntries(
            "floors",
            floors.Select(level => (level.InstanceID, level.Spec.UniqueName, level.Floor, level.Level)),
            server.Account.LevelInventory.Values.Select(level => (level.InstanceID, level.SpecName, level.floor, level.Level)));
    }
}
