/*
 * Clears the letters that levelling produced, then sends rounds of gifts and a few letters from
 * neighbours. Gifts of items are picked from what the player already holds, so the bag must be
 * filled before.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Presets;

/// <summary>Mail with every kind of goods, and letters that are read, unread and locked.</summary>
internal sealed class MailShare(Realm realm) : PresetShare(realm)
{
    /// <summary>
    /// The letters to remove are copied to a list first, because removing them changes the
    /// collection being searched.
    /// </summary>
    public override void Fill(Player player, AccountPreset preset)
    {
        // What the levels of account and heroes have brought was taken long ago.
        foreach (Letter letter in player.Letters.Where(letter => IsForALevel(letter.View.MailType)).ToList()) player.Letters.Remove(letter.View.ID);

        List<HeroSpec> heroes = Tables.Heroes.CollectableHeroSpecs.FindAll(spec => spec.EvolutionLevel == 0);
        for (int round = 1; round <= Choose(preset, mid: 1, late: 6); round++)
        {
            // Amounts grow with the round, from 2,500 gold in the first to 15,000 in the sixth, so
            // that letters of one type can be told apart.
            Mail.Send(player, MailType_AttendRewardGold, Goods.Of(CostType.Gold, round * 2_500));
            Mail.Send(player, MailType_AttendRewardGem, Goods.Of(CostType.Gem, round * 10));
            Mail.Send(player, MailType_AttendRewardHonorPoint, Goods.Of(CostType.Mileage, round * 50));
            Mail.Send(player, MailType_AttendRewardStamina, Goods.Of(CostType.Stamina, round * 20));
            Mail.Send(player, MailType_AttendRewardHero, new() { Heroes = [AnyOf(heroes).UniqueName] });
            Mail.Send(player, MailType_AttendRewardItem, new() { Items = Rewards.Make(AnyOf([.. player.Materials]).BaseItemIndex, round * 3) });
            Mail.Send(player, MailType_CouponRewardEquip, new() { Items = Rewards.Make(AnyOf([.. player.Equipment]).BaseItemIndex, 1) });
        }

        foreach ((int index, long userId) in Realm.Neighbours.Ids.Take(Choose(preset, mid: 2, late: 12)).Index())
        {
            // The flags are set after sending: letter 0 is read and locked, 1 is unread, 2 is read
            // but not locked.
            MailInfoViewOnly letter = Mail.SendSmallTalk(Players[userId], player).View;
            letter.TextMailRead = index % 2 == 0;
            letter.IsLocked = index == 0;
        }
    }

    private static bool IsForALevel(string type) => type
        is MailType_LevelUpRewardGem or MailType_LevelUpRewardGold or MailType_HeroFirstMaxLevelReward or MailType_HeroRepeatedMaxLevelReward
        or MailType_HeroMaxLevelEventRewardGem;
}
