/*
 * Enters the player in both arenas at a place chosen by preset. The basic arena also gets the
 * party stored under RecentlyUsedFormationID, which PartyShare sets, so this step has to run after
 * the parties exist.
 */
using Quillmoor.Server.Families;

namespace Quillmoor.Server.Presets;

/// <summary>A place in the running seasons of the arenas, with the best parties.</summary>
internal sealed class ArenaShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Rankings;

    public override void Fill(Player player, AccountPreset preset)
    {
        AccountInfo account = player.Account;
        account.RecentlyUsedFormationIDOnBasicArena = account.RecentlyUsedFormationID;
        Realm.Families.OfType<ArenaFamily>().Single()
            .Place(player, account.PartyInfo[account.RecentlyUsedFormationID], Choose(preset, mid: 30, late: 80));
        Realm.Families.OfType<HonorArenaFamily>().Single().Place(player, Choose(preset, mid: 20, late: 65));
    }
}
