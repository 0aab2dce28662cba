/*
 * Checks the tables of the cash shop, coupons, the other shops, the game room and the guild
 * against each other. CheckShops is the entry point: it collects the gacha ids that heroes and
 * items carry, then hands them on to CheckGameRoom and CheckGuilds, which hold their own tables
 * against the same sets. A table that others refer to is read before them, because its ids must be
 * at hand when the referring rows are checked. Broken rules end up in the shared problems list.
 * Read also stores each table by name, and CheckSources later takes the draw tables from there.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;
using Orvane.Network.API.Definitions.Spec.LuckyShop;
using Goods = CashShopPackageProductType;

namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    private void CheckShops()
    {
        // Several heroes or items may share one gacha id, so these are sets of groups rather than
        // of single rows. An id of 0 means that the row belongs to no group, and it is left out
        // here so that no shop row can refer to it.
        HashSet<int> heroes = Heroes.Where(row => row.HeroGachaID != 0).Select(row => row.HeroGachaID).ToHashSet();
        HashSet<int> eventGroups = Heroes.Set(row => row.EventGachaID);
        HashSet<int> guests = Heroes.Where(row => row.HonorGachaID != 0).Select(row => row.HonorGachaID).ToHashSet();
        HashSet<int> wares = Items.Where(row => row.EquipGachaID != 0).Select(row => row.EquipGachaID).ToHashSet();
        // Read ahead of the products, which refer to packages by PackageID. The last rule compares
        // the contents with the kind of package, see HoldsWhatItsOfferShows.
        CheckedTable<PackageProductSpec> packages = Read<PackageProductSpec>("CashshopSpec_Package", row => row.PackageID)
            .Unique(row => row.PackageID)
            .Must(row => row.ProductAmount1 > 0)
            .Must(HoldsWhatItsOfferShows);
        // The last two rules work together: a row has a PackageID exactly if it is a Package, and
        // costs Cash exactly if it sells Gem or has a PackageID. A package priced in another
        // currency therefore fails, and so does a Gem row with a PackageID. Cash rows also need a
        // store id and a price in USD, and a store id must be in lower case whatever the currency.
        CheckedTable<CashShopSpec> products = Read<CashShopSpec>("CashshopSpec_CashShop", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Must(row => row.Price > 0 && row.AmountPerSupply > 0 && row.NumberOfSupply > 0)
            .Must(row => row.PriceType != CostType.Cash || (!string.IsNullOrEmpty(row.PurchaseProductID) && row.PriceUSD > 0))
            .Must(row => string.IsNullOrEmpty(row.PurchaseProductID) || row.PurchaseProductID == row.PurchaseProductID.ToLowerInvariant())
            .Names(packages.Set(row => row.PackageID), row => row.PackageID)
            .Must(row => (row.PriceType == CostType.Cash) == (row.ProductType == CashShopProductType.Gem || row.PackageID != 0))
            .Must(row => (row.ProductType == CashShopProductType.Package) == (row.PackageID != 0));
        CheckOffers(products, packages);
        CheckCoupons();
        // The three frequencies must be switched on and off together: 5, 5 and 5 or 0, 0 and 0
        // pass, while a normal frequency of 5 beside an event frequency of 0 fails. The id must be
        // known both as a HeroGachaID and as an EventGachaID of some hero.
        CheckedTable<GachaHeroSpec> draws = Read<GachaHeroSpec>("CashshopSpec_GachaHero", row => row.HeroGachaID)
            .Unique(row => row.HeroGachaID)
            .Names(heroes, row => row.HeroGachaID)
            .Must(row => eventGroups.Contains(row.HeroGachaID))
            .Must(row => row.EventGachaFrequency_NA > 0 == row.NormalGachaFrequency_NA > 0)
            .Must(row => row.NewHeroGachaFrequency_NA > 0 == row.NormalGachaFrequency_NA > 0);
        // The opposite direction of the check above: each hero group needs a row in the draw
        // table, unless its id is also an HonorGachaID. A row with frequency 0 is enough here,
        // since CheckSources looks at the frequencies.
        foreach (int hero in heroes.Except(draws.Set(row => row.HeroGachaID)).Except(guests))
            problems.Add($"CashshopSpec_GachaHero: nobody draws the hero {hero}");
        // As with heroes, the event and normal frequencies must be both above 0 or both not.
        Read<GachaEquipSpec>("CashshopSpec_GachaEquip", row => row.EquipGachaID)
            .Unique(row => row.EquipGachaID)
            .Names(wares, row => row.EquipGachaID)
            .Must(row => row.EventGachaFrequency > 0 == row.NormalGachaFrequency_NA > 0);

        Read<HonorShopSpec>("HonorshopSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Must(row => row.Price > 0);
        Read<HonorGachaSpec>("HonorshopSpec_HonorGacha", row => row.HeroGachaID)
            .Unique(row => row.HeroGachaID)
            .Names(guests, row => row.HeroGachaID);
        // Rows are reported by UniqueIndex, but it is the GachaType that may not occur twice, so
        // each type has one price.
        Read<InfiniteShopSpec>("InfiniteShopSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.GachaType)
            .Must(row => row.Price > 0);
        Read<InfiniteShopGachaTypeSpec>("InfiniteShopSpec_GachaType", row => row.ItemGachaID)
            .Unique(row => row.ItemGachaID)
            .Names(Items.Set(row => row.MimicGachaID), row => row.ItemGachaID);

        // UniqueIndex isn't required to be unique here, so a package may spread over several rows,
        // one for each item in it.
        CheckedTable<LuckyShopPackageSpec> crates = Read<LuckyShopPackageSpec>("LuckyShopSpec_Package", row => row.UniqueIndex)
            .Names(ItemIds, row => row.ItemIndex)
            .Must(row => row.ItemCount > 0);
        // SlotID may repeat as well: all rows with the same SlotID together form what that slot
        // can draw.
        CheckedTable<LuckShopEquipGachaSpec> luck = Read<LuckShopEquipGachaSpec>("LuckyShopSpec_EquipGacha", row => row.SlotID)
            .Names(wares, row => row.EquipGachaID);
        HashSet<int> slots = luck.Set(row => row.SlotID);
        foreach (int slot in slots)
        {
            // Collects the items of all groups in the slot and counts their different
            // subcategories. A slot with groups of two kinds gives 2 and is reported, and so is
            // one whose groups match no item, which gives 0.
            if (Items.Where(item => luck.Any(row => row.SlotID == slot && row.EquipGachaID == item.EquipGachaID))
                .Select(item => item.ItemSubCategory).Distinct().Count() != 1)
                problems.Add($"LuckyShopSpec_EquipGacha: {slot} must draw the one kind that its name says");
        }

        // A row of the EquipShop has no column for its slot: its own UniqueIndex is the SlotID, so
        // renumbering such a row means renumbering its slot too.
        Read<LuckyShopSpec>("LuckyShopSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Names(crates.Set(row => row.UniqueIndex), row => row.PackageID)
            .Must(row => row.GemCost > 0 && row.PurchaseLimit > 0)
            .Must(row => row.ShopType != LuckyShopShopType.EquipShop || slots.Contains(row.UniqueIndex));
        // Both ends may be equal, which makes the amount fixed.
        Read<LuckyShopGoldGachaSpec>("LuckyShopSpec_GoldGacha", row => row.MinValue).Must(row => row.MaxValue >= row.MinValue && row.Frequency > 0);
        CheckGameRoom(heroes, wares);
        CheckGuilds(heroes, wares);
    }

    private void CheckCoupons()
    {
        // A coupon may have several reward rows, so CouponIndex isn't checked for duplicates.
        CheckedTable<CouponRewardSpec> rewards = Read<CouponRewardSpec>("CouponSpec_Reward", row => row.CouponIndex)
            .Must(row => row.RewardAmount > 0);
        // The check runs from coupon to reward: a coupon whose UniqueIndex has no reward row is
        // reported. Codes must differ too, or one code would stand for two coupons.
        Read<CouponSpec>("CouponSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Unique(row => row.Code)
            .Names(rewards.Set(row => row.CouponIndex), row => row.UniqueIndex);
    }

    /// <summary>
    /// Covers what can't be seen in a single row: whether each page has products, whether paired
    /// offers are complete, and whether discounts match an ordinary product.
    /// </summary>
    private void CheckOffers(CheckedTable<CashShopSpec> products, CheckedTable<PackageProductSpec> packages)
    {
        // Except leaves the pages that no product names, so a new member of CashShopType needs at
        // least one product before this passes.
        foreach (CashShopType page in Enum.GetValues<CashShopType>().Except(products.Select(row => row.ShopType)))
            problems.Add($"CashshopSpec_CashShop: the page {page} is empty");
        CashShopPackageType[] pairs = [CashShopPackageType.StarterPackage_NA, CashShopPackageType.DungeonMasterPackage_NA];
        foreach (CashShopPackageType kind in pairs)
        {
            // Counts products, not packages, so two products that sell the same package also make
            // a pair. One or three are reported.
            if (products.Count(row => packages.Any(package => package.PackageID == row.PackageID && package.PackageType == kind)) != 2)
                problems.Add($"CashshopSpec_CashShop: the offer of {kind} shows two products");
        }

        // A discount hides the ordinary products whose store ids are part of its own.
        foreach (int index in CashShopSpecManager.DiscountProductIndexes)
        {
            string storeId = products.FirstOrDefault(row => row.UniqueIndex == index)?.PurchaseProductID ?? "";
            // The two store ids must differ by the suffix alone: a discount sold as "gems.event"
            // needs a product sold as "gems". An index that no product has is reported here as
            // well.
            if (!products.Any(row => row.PurchaseProductID + ".event" == storeId))
                problems.Add($"CashshopSpec_CashShop: {index} must be the discount of an ordinary product");
        }
    }

    /// <summary>
    /// The order of the three slots counts, not just their contents: Gold, Hero, Equipment passes
    /// for the starter package, while Hero, Gold, Equipment fails. The dungeon master package must
    /// leave its third slot Invalid. Kinds not listed here may hold anything, so a new kind with a
    /// fixed offer needs its own case.
    /// </summary>
    private static bool HoldsWhatItsOfferShows(PackageProductSpec row) => row.PackageType switch
    {
        CashShopPackageType.StarterPackage_NA => (row.ProductType1, row.ProductType2, row.ProductType3) is (Goods.Gold, Goods.Hero, Goods.Equipment),
        CashShopPackageType.MonthlyPackage_NA => (row.ProductType1, row.ProductType2, row.ProductType3) is (Goods.Gold, Goods.Gem, Goods.Hero),
        CashShopPackageType.WeeklyPackage_NA =>
            (row.ProductType1, row.ProductType2, row.ProductType3) is (Goods.TranscendStone, Goods.Gold, Goods.Weapon),
        CashShopPackageType.DungeonMasterPackage_NA =>
            (row.ProductType1, row.ProductType2, row.ProductType3) is (Goods.ClearTicket, Goods.Stamina, Goods.Invalid),
        _ => true,
    };

    /// <summary>
    /// The four gacha tables are read before the products of the arcade shop, because each product
    /// refers to them by TableIndex.
    /// </summary>
    private void CheckGameRoom(HashSet<int> heroes, HashSet<int> wares)
    {
        CheckedTable<ArcadeSlotSpec> marks = Read<ArcadeSlotSpec>("ArcadeSpec_Slot", row => row.UniqueIndex).Must(row => row.Frequency > 0);
        if (marks.Count != 9) problems.Add("ArcadeSpec_Slot: the reels have nine marks");
        if (Read<ArcadeGuestSpec>("ArcadeSpec_Guest", row => row.UniqueIndex).Must(row => row.RunningTime > 0 && row.MaxPlayCount > 0).Count != 5)
        {
            problems.Add("ArcadeSpec_Guest: there are five machines");
        }
        Numbered("ArcadeSpec_GuestCondition", Read<ArcadeGuestConditionSpec>("ArcadeSpec_GuestCondition", row => row.UniqueIndex)
            .Select(row => row.UniqueIndex));
        CheckedTable<ArcadeShopRewardGachaSpec> rewards = Read<ArcadeShopRewardGachaSpec>("ArcadeShopSpec_RewardGacha", row => row.TableIndex)
            .Must(row => row.Frequency > 0 && row.RewardAmount > 0);
        CheckedTable<ArcadeShopHeroGachaSpec> guests = Read<ArcadeShopHeroGachaSpec>("ArcadeShopSpec_HeroGacha", row => row.TableIndex)
            .Must(row => row.Frequency > 0)
            .Names(heroes, row => row.HeroGachaID);
        CheckedTable<ArcadeShopEquipGachaSpec> prizes = Read<ArcadeShopEquipGachaSpec>("ArcadeShopSpec_EquipGacha", row => row.TableIndex)
            .Must(row => row.Frequency > 0)
            .Names(wares, row => row.EquipGachaID);
        // The amounts are a range whose ends may be equal, so 3 to 3 passes and 3 to 2 fails.
        CheckedTable<ArcadeShopMaterialGachaSpec> crates = Read<ArcadeShopMaterialGachaSpec>("ArcadeShopSpec_MaterialGacha", row => row.TableIndex)
            .Must(row => row.Frequency > 0)
            .Names(Items.Set(row => row.MaterialGachaID), row => row.MaterialGachaID)
            .Must(row => row.RewardAmountMax >= row.RewardAmountMin);
        CheckedTable<ArcadeShopDataSpec> products = Read<ArcadeShopDataSpec>("ArcadeShopSpec_Data", row => row.UniqueIndex)
            .Must(row => row.Price > 0 && row.MaxPurchaseCount > 0)
            .Names(rewards.Set(row => row.TableIndex), row => row.RewardGachaTableIndex)
            .Names(guests.Set(row => row.TableIndex), row => row.HeroGachaTableIndex)
            .Names(prizes.Set(row => row.TableIndex), row => row.EquipGachaTableIndex)
            .Names(crates.Set(row => row.TableIndex), row => row.MaterialGachaTableIndex);
        Numbered("ArcadeShopSpec_Data", products.Select(row => row.UniqueIndex));
        // Goes by the order of rows in the table. The first seven must not be daily items, and
        // from the eighth on at least one must be daily with a frequency above 0. A table of just
        // seven rows fails, because nothing is left to take turns. Inserting a row near the top
        // shifts the border.
        if (!products.Take(7).All(row => !row.IsDailyItem) || !products.Skip(7).Any(row => row.IsDailyItem && row.DailyItemFrequency > 0))
        {
            problems.Add("ArcadeShopSpec_Data: seven products stay, the others take turns by the day");
        }
    }

    private void CheckGuilds(HashSet<int> heroes, HashSet<int> wares)
    {
        // The level table has no level column that is read here; the levels are counted from its
        // rows. Ten rows give the levels 1 to 10, which the attendance rewards and the floors
        // below must match.
        int[] levels = Range(1, Read<GuildLevelSpec>("GuildSpec_Data", row => row.Exp).Unique(row => row.Exp).Count).ToArray();
        Dictionary<int, int> tiers = Read<GuildAttendSpec>("GuildSpec_AttendReward", row => (row.GuildLevel, row.AttendCheckedMembers))
            .CountBy(row => row.GuildLevel).ToDictionary();
        // A level without any reward row counts as 0 and is reported too. Rows for levels beyond
        // the last one aren't looked at.
        if (levels.Any(level => tiers.GetValueOrDefault(level) != 3)) problems.Add("GuildSpec_AttendReward: every level has three rewards");
        CheckedTable<GuildReinforceSpec> floors = Read<GuildReinforceSpec>("GuildReinforceSpec_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Must(row => row.GuildFloorType != GuildFloorType.MAX)
            .NeverFalls(row => row.ReinforceValue, of: row => row.GuildFloorType);
        foreach (IGrouping<GuildFloorType, GuildReinforceSpec> floor in floors.GroupBy(row => row.GuildFloorType))
        {
            // SequenceEqual compares order and length, so each floor must list its classes as 1,
            // 2, 3 up to the last guild level, without gaps. Adding a guild level therefore means
            // adding a row to each floor that the table has.
            if (!floor.Select(row => row.Class).SequenceEqual(levels))
                problems.Add($"GuildReinforceSpec_Data: {floor.Key} has another height than the guild");
        }
        Numbered("GuildReinforceSpec_Acceleration", Read<GuildReinforceAccelerateSpec>("GuildReinforceSpec_Acceleration", row => row.Count)
            .Select(row => row.Count));
        CheckedTable<GuildShopGachaSpec> gachas = Read<GuildShopGachaSpec>("GuildShopSpec_GuildShopGacha", row => row.GachaID)
            .Must(row => row.GachaFrequency > 0);
        // Keyed by GachaID and not by the product's own index, since the check below starts from
        // the gacha rows and asks for the type of the product that sells them.
        Dictionary<int, GuildShopGachaType> products = Read<GuildShopSpec>("GuildShopSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Must(row => row.Price > 0)
            .Names(gachas.Set(row => row.GachaID), row => row.GachaID)
            .ToDictionary(row => row.GachaID, row => row.GachaType);
        // GachaGroupID alone doesn't say which kind of id it is. The product's GachaType decides:
        // a Hero product draws from the hero groups, any other from the equipment groups. That is
        // why this rule has to wait until the products are read.
        gachas.Must(row => (products[row.GachaID] == GuildShopGachaType.Hero ? heroes : wares).Contains(row.GachaGroupID));
    }

    // Rows are found by their place.
    private void Numbered(string table, IEnumerable<int> numbers)
    {
        // Places count from 0, so the numbers 1, 2, 4 fail at place 2, where 3 is expected. The
        // table is reported once, however many rows are out of step, and an empty table passes.
        if (!numbers.Select((number, place) => number == place + 1).All(fits => fits)) problems.Add($"{table}: rows are numbered from 1");
    }
}
