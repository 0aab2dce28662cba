/*
 * Shuffles the neighbours, befriends the first ones met and lets the next ones ask the player,
 * then adds friendship points.
 */
namespace Quillmoor.Server.Presets;

/// <summary>Friends among the neighbours, and some who would like to be.</summary>
internal sealed class FriendShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        int friends = Choose(preset, mid: 6, late: 28), requests = Choose(preset, mid: 2, late: 7);
        long[] ids = [.. Realm.Neighbours.Ids];
        Realm.Random.Shuffle(ids);
        // Neighbours without room are passed over before counting. If too few remain, friends are
        // filled first and requests come up short.
        List<Player> met = [.. ids.Select(Realm.Neighbours.Visit).Where(Realm.Friendships.HasRoom).Take(friends + requests)];
        foreach (Player friend in met.Take(friends)) Realm.Friendships.Join(player, friend);
        foreach (Player stranger in met.Skip(friends)) Realm.Friendships.Ask(stranger, player);
        Wallet.Earn(player, CostType.FriendshipPoint, Choose(preset, mid: 120, late: 640));
    }
}
