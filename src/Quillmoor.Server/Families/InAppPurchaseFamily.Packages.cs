/*
 * Delivers packages bought for cash and keeps their counts, offers and growth rewards current.
 * DeliverPackage checks the limits, records the purchase and then goes through the contents:
 * ThingsOf makes goods for DeliverThings, and where it gives null the amount goes to DeliverMoney.
 * Both write into the one answer that Deliver began. CatchUpPackages, called from CatchUp, forgets
 * counts of past periods, mails growth goals reached since and chooses which offers to show.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Quillmoor.Server.Families;

using Content = CashShopPackageProductType;

internal sealed partial class InAppPurchaseFamily
{
    /// <summary>Offers leave a newcomer in peace, and then come only for some days.</summary>
    private const int LoginsBeforeOffers = 4, StarterOfferDays = 7, MonthlyOfferDays = 3;

    /// <summary>
    /// The order is the order of the weeks, so moving or adding an entry changes which class the
    /// current week gets.
    /// </summary>
    private static readonly ClassType[] WeeklyClasses =
        [ClassType.Dealer, ClassType.Tanker, ClassType.Archer, ClassType.Magician, ClassType.Supporter];

    [Operation("/cashshop/getweeklyheroclass")]
    public ClassType GetWeeklyHeroClass()
    {
        // The second remainder keeps the index in range for negative week numbers. Week 7 gives 7
        // % 5 = 2, Archer; week -1 gives -1, then 4, Supporter.
        int week = GameCalendar.SeasonAt(Clock.Now, GameCalendar.WeekDays).Number, count = WeeklyClasses.Length;
        return WeeklyClasses[(week % count + count) % count];
    }

    private void CatchUpPackages(Player player)
    {
        AccountInfo account = player.Account;
        // Only the count goes when its period is over. The purchase time stays, because the stock
        // check and the growth package test below still read it.
        foreach (int index in account.PackageProductPurchaseCount.Keys)
            if (Tables.CashShop.GetCashShopSpecByIndex(index) is { } product && BoughtInThisPeriod(account, product) == 0)
                account.PackageProductPurchaseCount.Remove(index);
        if (account.PackageProductPurchaseTime.ContainsKey(SharedConstants.GrowthPackageCashShopSpecUniqueID)) MailGrowthRewards(player);
        if (account.IsShopTutoCleared && account.LoginCount >= LoginsBeforeOffers) ChooseOffers(account);
    }

    private int BoughtInThisPeriod(AccountInfo account, CashShopSpec product) => CommonCalculator.PackagePurchaseCount(
        product, account.PackageProductPurchaseTime, account.PackageProductPurchaseCount, Clock.Now);

    private bool CanBuy(AccountInfo account, CashShopSpec product) =>
        CommonCalculator.PackageProductEnable(product, account.PackageProductPurchaseTime, account.PackageProductPurchaseCount, Clock.Now);

    private void ChooseOffers(AccountInfo account)
    {
        // An expiry before the account's creation means that the offer has not started yet. The
        // first pass that meets the login condition sets it seven days ahead; from then on it lies
        // after the creation, so the period does not start again.
        if (account.ShowStarterPackagePopupExpireTime < account.AccountCreateTime)
            account.ShowStarterPackagePopupExpireTime = Clock.Now + TimeSpan.FromDays(StarterOfferDays);
        account.ShowStarterPackagePopup = account.ShowStarterPackagePopupExpireTime > Clock.Now && HasAny(CashShopPackageType.StarterPackage_NA);
        // The day is taken in UTC, so the offer shows on the 1st, 2nd and 3rd of the month by that
        // clock.
        account.ShowMonthlyPackagePopup = Clock.Now.ToUniversalTime().Day <= MonthlyOfferDays && HasAny(CashShopPackageType.MonthlyPackage_NA);

        bool HasAny(CashShopPackageType type) => Tables.CashShop.GetPackageProductList(type).Exists(product => CanBuy(account, product));
    }

    private void DeliverPackage(Player player, CashShopSpec product, BoughtCashShopProductInfo bought)
    {
        AccountInfo account = player.Account;
        PackageProductSpec package = Require.Present(
            Tables.CashShop.GetPackageWithPackageId(product.PackageID), ServerFailureType.CashShop_NoPackageProduct);
        // The package and its limits are checked before anything is written. TakeFromStock can
        // still refuse, so the count is raised after it, and the contents are handed out last.
        Require.That(CanBuy(account, product), ServerFailureType.CashShop_CannotBuyPackageProductInDuration);
        TakeFromStock(account, product);
        account.PackageProductPurchaseCount[product.UniqueIndex] = account.PackageProductPurchaseCount.GetValueOrDefault(product.UniqueIndex) + 1;

        foreach ((Content content, int amount) in package.ProductAmounts)
        {
            if (ThingsOf(package, content, amount) is { } things) DeliverThings(player, package, things, bought);
            else DeliverMoney(player, package, content, amount, bought);
        }

        // A starter package also pays its bonus as paid gems and opens a daily gem service, whose
        // first day is mailed at once.
        if (package.PackageType == CashShopPackageType.StarterPackage_NA)
        {
            DeliverMoney(player, package, Content.Gem, product.BonusPerSupply, bought);
            BeginService(player, product, bought);
        }

        // TakeFromStock has already stamped the purchase; goals that the player reached before
        // buying are paid here without waiting for the next catch-up.
        if (product.UniqueIndex == SharedConstants.GrowthPackageCashShopSpecUniqueID) MailGrowthRewards(player);
    }

    private void DeliverMoney(Player player, PackageProductSpec package, Content content, int amount, BoughtCashShopProductInfo bought)
    {
        // Paid and free kinds share one currency in the answer, and the wallet calls below keep
        // them apart. A content that is neither a thing nor listed here throws.
        CostType currency = content switch
        {
            Content.Gem or Content.FreeGem => CostType.Gem,
            Content.Gold or Content.FreeGold => CostType.Gold,
            Content.Stamina => CostType.Stamina,
            _ => throw new GameServerException(ServerFailureType.CashShop_NotProperProductType),
        };
        bought.ReceivedMoneys[currency] = bought.ReceivedMoneys.GetValueOrDefault(currency) + amount;
        if (content == Content.Gem) Wallet.Earn(player, CostType.PaidGem, amount);
        else if (content == Content.Gold) Wallet.EarnPaidGold(player, amount);
        else if (content == Content.Stamina && package.PackageType == CashShopPackageType.TicketPackage) MailStamina(player, package, amount);
        else Wallet.Earn(player, currency, amount);
    }

    private void MailStamina(Player player, PackageProductSpec package, int amount)
    {
        // Without a unit the whole amount comes in one mail. An amount of 250 with a unit of 100
        // makes mails of 100, 100 and 50; an amount of zero sends none.
        int unit = package.StaminaUnit > 0 ? package.StaminaUnit : amount;
        for (int left = amount; left > 0; left -= unit)
            Mail.Send(player, SharedConstants.MailType_ClearTicketPackageRewardStamina, Goods.Of(CostType.Stamina, Math.Min(left, unit)));
    }

    /// <summary>What comes by mail comes piece by piece, so that the book opens for each.</summary>
    private void DeliverThings(Player player, PackageProductSpec package, Goods things, BoughtCashShopProductInfo bought)
    {
        // Starter and monthly contents are not listed in the answer, since the player gets them
        // only on opening the mail. Other packages are granted directly, listed, and counted for
        // the hero mission.
        if (package.PackageType is CashShopPackageType.StarterPackage_NA or CashShopPackageType.MonthlyPackage_NA)
        {
            foreach (string hero in things.Heroes) Mail.Send(player, SharedConstants.MailType_PackageRewardHero, new() { Heroes = [hero] });
            foreach (ItemInfo item in things.Items) Mail.Send(player, SharedConstants.MailType_PackageRewardEquip, new() { Items = [item] });
            return;
        }

        Granted granted = Rewards.Grant(player, things);
        bought.NewHeroes.AddRange(granted.Heroes);
        Progress.Report(player, QuestSpec.MissionTypes.NewGainedHeroCount, granted.Heroes.Count);
        foreach (ItemInfo item in granted.Items) (item.Unpack(Tables.Items).IsEquipment ? bought.NewEquips : bought.NewMiscItems).Add(item);
    }

    /// <summary>Null for money.</summary>
    private Goods? ThingsOf(PackageProductSpec package, Content content, int amount)
    {
        Rarity rarity = package.ProductRarities[content];
        if (content is Content.Hero or Content.HonorHero)
        {
            bool isHonor = content == Content.HonorHero;
            // Each hero is a draw of its own with lowest and highest grade equal, so duplicates
            // can occur. The spread runs the draws here, once.
            return new() { Heroes = [.. Enumerable.Range(0, amount).Select(_ => Rewards.DrawHero((HeroGrade)rarity, (HeroGrade)rarity, isHonor))] };
        }

        // A class named by the package's second product type wins; otherwise the class of the week
        // is used. The choice matters for weapons and evolution stones, while the other items go
        // by rarity alone.
        ClassType stoneClass = CommonCalculator.GetHeroClassFromStoneType(package.ProductType2);
        ClassType heroClass = stoneClass == ClassType.Invalid ? GetWeeklyHeroClass() : stoneClass;
        List<ItemInfo>? items = content switch
        {
            Content.Equipment => Rewards.DrawAnyEquipment(rarity, amount),
            Content.Weapon => Rewards.Make(WeaponFor(heroClass, rarity).UniqueIndex, amount),
            Content.Armor => Rewards.DrawEquipment(ItemSubCategory.Armor, rarity, amount),
            Content.Accessory => Rewards.DrawEquipment(ItemSubCategory.Accessory, rarity, amount),
            Content.Rune => Rewards.DrawEquipment(ItemSubCategory.AtkRune, rarity, amount),
            Content.Catalyst => Rewards.DrawEquipment(ItemSubCategory.Catalyst, rarity, amount),
            Content.ClearTicket => Rewards.Make(SharedConstants.DungeonTicketBaseIndex, amount),
            Content.TranscendStone or (>= Content.DealerStone and <= Content.MagicianStone) =>
                Rewards.DrawEquipment(Enum.Parse<ItemSubCategory>($"{heroClass}EvolutionStone"), rarity, amount),
            _ => null,
        };
        return items is null ? null : new() { Items = items };
    }

    /// <summary>
    /// Gives 1 to weapons of the wanted class and rarity that have a positive gacha id, and 0 to
    /// the rest, so the matching ones count equally.
    /// </summary>
    private ItemGenBaseSpec WeaponFor(ClassType heroClass, Rarity rarity) => Rewards.Draw(Tables.Items.GetAllIItemSpecs(), item =>
        item is { ItemSubCategory: ItemSubCategory.Weapon, EquipGachaID: > 0 } && item.Rarity == rarity && item.UseClass1 == heroClass ? 1 : 0);

    /// <summary>The gems for the purchase itself are in the package; the goals pay as they are reached.</summary>
    private void MailGrowthRewards(Player player)
    {
        // The list of paid goals lives in the player's store history and makes repeated calls
        // harmless: a goal is paid once, however often a purchase or catch-up comes by here.
        List<int> paid = HistoryOf(player).PaidGrowthRewards;
        foreach (EventRewardSpec goal in Tables.EventRewards.GetEventRewardList(LimitedEventType.GrowthPackage))
        {
            if (paid.Contains(goal.UniqueIndex) || !HasReached(player.Account, goal)) continue;
            paid.Add(goal.UniqueIndex);
            Mail.Send(player, SharedConstants.MailType_GrowthPackageRewardGem, Goods.Of(goal.RewardType, goal.RewardAmount));
        }
    }

    /// <summary>
    /// ConditionCount changes its meaning with the type: an inn level to reach or pass, or the
    /// index of a scenario stage that must have been cleared. Goals of other types are not paid.
    /// </summary>
    private bool HasReached(AccountInfo account, EventRewardSpec goal) => goal.ConditionType switch
    {
        EventRewardConditionType.InnLevel => account.level >= goal.ConditionCount,
        EventRewardConditionType.ClearedScenarioDungeonIndex =>
            account.ClearedScenarioDungeonStageNames.Contains(Tables.ScenarioStages.FindByIndex(goal.ConditionCount).UniqueName),
        _ => false,
    };
}
