/*
 * Grants experience and money in one reward, then sets the confirmed level and the account's age
 * to match, and spends a third of the stamina.
 */
namespace Quillmoor.Server.Presets;

internal sealed class LevelAndMoneyShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Level;

    public override void Fill(Player player, AccountPreset preset)
    {
        int level = Choose(preset, mid: 14, late: 60);
        // The entry at a level is what it takes to leave that level. For level 14, entries 1 to 13
        // are summed and half of entry 14 is added, which ends midway through the level. The total
        // has to fit an int.
        List<long> needs = [.. Tables.PlayerLevels.LevelUpExp.ExpTable];
        Rewards.Grant(player, new()
        {
            Experience = (int)(needs[1..level].Sum() + needs[level] / 2),
            Money =
            {
                [CostType.Gold] = Choose(preset, mid: 75_000, late: 12_345_000),
                [CostType.Gem] = Choose(preset, mid: 900, late: 24_000),
                [CostType.PaidGem] = Choose(preset, mid: 0, late: 1_500),
                [CostType.Mileage] = Choose(preset, mid: 800, late: 45_000),
                [CostType.Medal] = Choose(preset, mid: 0, late: 3_200),
                [CostType.InfiniteCoin] = Choose(preset, mid: 0, late: 6_400),
                [CostType.FriendshipPoint] = Choose(preset, mid: 60, late: 600),
            },
        });
        player.Account.confirmedLevel = level;
        player.Account.AccountCreateTime = Clock.Now.AddDays(-Choose(preset, mid: 2, late: 120));

        // So that stamina is seen coming back.
        Wallet.Pay(player, CostType.Stamina, player.Account.stamina / 3);
    }
}
