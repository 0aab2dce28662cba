/*
 * Compares the occupied beds by index, sleeper and level.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class BedMirror : IMirrorShare
{
    /// <summary>
    /// Index() comes before the filter, so with only the third bed taken its index is still 2.
    /// </summary>
    public void Compare(MirrorCheck check, PlayerData client, Player server) => check.SameEntries(
        "beds",
        Game.BedManager.GetBedStates().Index().Where(bed => bed.Item.User is not null)
            .Select(bed => (bed.Index, bed.Item.User!.InstanceID, bed.Item.BedLevel)),
        server.Account.BedInfo.Values.Select(stay => (stay.BedIndex, stay.UsingHeroId, stay.BedLevel)));
}
