using Kestrom.Engine.Gacha;

namespace Quillmoor.Server.Services;

/// <summary>Makes and hands out goods. What the client adds by itself after a reply is granted here at once; all else goes by mail.</summary>
internal sealed class Rewards(Realm realm) : RealmPart(realm)
{
    private const int GemsForALevel = 10, GoldForEachLevelReached = 100;

    public Granted Grant(Player player, Goods goods)
    {
        foreach ((CostType currency, int amount) in goods.Money) Wallet.Earn(player, currency, amount);
        AddExperience(player, goods.Experience);
        return new(
            goods.Items.ConvertAll(item => Inventory.Add(player, item)),
            goods.Heroes.ConvertAll(name => Roster.Hire(player, Tables.Heroes.FindByName(name))));
    }

    /// <summary>One stack, or so many pieces of equipment, each with a quality and options of its own.</summary>
    public List<ItemInfo> Make(int itemIndex, int count)
    {
        if (itemIndex == 0 || count == 0) return [];
        ItemGenBaseSpec spec = Require.Present(Tables.Items.FindBaseSpec(itemIndex), ServerFailureType.NoSpec);
        if (!spec.IsEquipment) return [Tables.Items.CreateMiscItem(spec, count).Pack()];
        return [.. Enumerable.Range(0, count).Select(_ => MakeEquipment(spec))];
    }

    /// <summary>What a main or event quest pays.</summary>
    public Goods For(MainQuestSpec quest) => new()
    {
        Money = RequestRules.MoneyPaid(quest),
        Experience = quest.PlayerExp,
        Items = quest.DropSetType == MainQuestDropsetType.Item
            ? [.. RequestRules.ItemsPaid(quest).SelectMany(slot => Make(slot.Item, slot.Count))]
            : [],
        Heroes = quest.DropSetType == MainQuestDropsetType.Hero ? [quest.DropHero] : [],
    };

    /// <summary>What so many draws from a drop set bring; a draw may bring nothing.</summary>
    public List<ItemInfo> Drop(int dropSetId, int draws = 1) =>
    [
        .. Enumerable.Range(0, draws)
            .Select(_ => Tables.Items.GenRandomItemFromDropSet(Tables.DropSets, dropSetId)?.Pack())
            .OfType<ItemInfo>(),
    ];

    /// <summary>One of the rows, by their weights.</summary>
    public T Draw<T>(IEnumerable<T> rows, Func<T, int> weightOf)
    {
        GachaTable<T> table = rows.ToGachaTable(weightOf, Realm.Random);
        Require.That(!table.IsEmpty, ServerFailureType.NoSpec);
        return table.SelectRandomItem();
    }

    /// <summary>The heroes of these grades whom the honor shop draws, or else those of the ordinary summons. Nobody belongs to both.</summary>
    public List<HeroSpec> DrawableHeroes(HeroGrade least, HeroGrade most, bool isHonor) => Tables.Heroes.CollectableHeroSpecs.FindAll(hero =>
        hero.EvolutionLevel == 0 && hero.Grade >= least && hero.Grade <= most && hero.HeroGachaID > 0 && hero.HonorGachaID > 0 == isHonor);

    public string DrawHero(HeroGrade least, HeroGrade most, bool isHonor) =>
        Draw(DrawableHeroes(least, most, isHonor), hero => hero.GachaFrequency).UniqueName;

    /// <summary>So many pieces of any one ordinary item of this kind and rarity.</summary>
    public List<ItemInfo> DrawEquipment(ItemSubCategory kind, Rarity rarity, int count)
    {
        IEnumerable<ItemGenBaseSpec> items = Tables.Items.GetAllIItemSpecs().Where(item => item.ItemSubCategory == kind && item.Rarity == rarity
            && item is { IsHonor: false, UserCreated: false, QuestType: ItemQuestType.Normal });
        return Make(Draw(items, _ => 1).UniqueIndex, count);
    }

    /// <summary>One of a shop's group, in its first form.</summary>
    public HeroSpec DrawHero(Predicate<HeroSpec> isInGroup) =>
        Draw(Tables.Heroes.CollectableHeroSpecs.Where(hero => hero.EvolutionLevel == 0 && isInGroup(hero)), hero => hero.GachaFrequency);

    /// <summary>One piece of a shop's group.</summary>
    public ItemInfo DrawItem(Predicate<ItemGenBaseSpec> isInGroup) =>
        Make(Draw(Tables.Items.GetAllIItemSpecs().FindAll(isInGroup), _ => 1).UniqueIndex, 1)[0];

    /// <summary>So many weapons, armors or accessories of this rarity, each drawn by itself.</summary>
    public List<ItemInfo> DrawAnyEquipment(Rarity rarity, int count)
    {
        ItemSubCategory[] kinds = [ItemSubCategory.Weapon, ItemSubCategory.Armor, ItemSubCategory.Accessory];
        return [.. Enumerable.Range(0, count).SelectMany(_ => DrawEquipment(Draw(kinds, _ => 1), rarity, count: 1))];
    }

    /// <summary>What a limited event pays. Heroes and equipment come piece by piece, so that the book opens for each.</summary>
    public void MailPrize(Player player, EventRewardSpec reward, MailTypes types)
    {
        string type = types.For(reward.RewardType);
        if (reward.RewardType is not (CostType.Hero or CostType.Equipment or CostType.Rune))
        {
            Mail.Send(player, type, Goods.Of(reward.RewardType, reward.RewardAmount));
            return;
        }

        for (int i = 0; i < reward.RewardAmount; i++)
            Mail.Send(player, type, reward.RewardType == CostType.Hero ? new() { Heroes = [HeroOf(reward)] } : new() { Items = [ItemOf(reward)] });
    }

    /// <summary>For a quest that was done in time, but not handed in before its giver left. Experience can't be sent: it comes at once.</summary>
    public void MailFinishedQuest(Player player, Goods reward)
    {
        AddExperience(player, reward.Experience);
        foreach ((CostType currency, int amount) in reward.Money)
            if (amount > 0) Mail.Send(player, TypeOf(currency), Goods.Of(currency, amount));
        foreach (ItemInfo item in reward.Items) Mail.Send(player, SharedConstants.MailType_FinishedQuest_Thing, new() { Items = [item] });
        foreach (string hero in reward.Heroes) Mail.Send(player, SharedConstants.MailType_FinishedQuest_Thing, new() { Heroes = [hero] });

        static string TypeOf(CostType currency) => currency switch
        {
            CostType.Gold => SharedConstants.MailType_FinishedQuest_Gold,
            CostType.Gem => SharedConstants.MailType_FinishedQuest_Gem,
            _ => SharedConstants.MailType_FinishedQuest_Mileage,
        };
    }

    private string HeroOf(EventRewardSpec reward)
    {
        if (!string.IsNullOrEmpty(reward.RewardHeroUniqueName)) return reward.RewardHeroUniqueName;
        int group = Tables.EventRewards.SelectRandomEventRewardGachaHeroSpec(reward.RewardHeroGachaTableIndex, Realm.Random).HeroGachaID;
        return DrawHero(hero => hero.HeroGachaID == group).UniqueName;
    }

    private ItemInfo ItemOf(EventRewardSpec reward)
    {
        if (reward.RewardEquipUniqueIndex != 0) return Make(reward.RewardEquipUniqueIndex, count: 1)[0];
        int group = Tables.EventRewards.SelectRandomEventRewardGachaEquipSpec(reward.RewardEquipGachaTableIndex, Realm.Random).EquipGachaID;
        return DrawItem(item => item.EquipGachaID == group);
    }

    private ItemInfo MakeEquipment(ItemGenBaseSpec spec)
    {
        ItemInstance item = Tables.Items.CreateVanillaEquipment(spec, fromGacha: true);
        Tables.Items.AddRandomOptions(item, ItemSourceType.Gacha);
        return item.Pack();
    }

    private void AddExperience(Player player, int amount)
    {
        Require.That(amount >= 0, ServerFailureType.MinusCount);
        AccountInfo account = player.Account;
        ExpGain gain = Tables.PlayerLevels.AddExp(account.level, account.exp, amount);
        account.exp = gain.Exp;
        while (account.level < gain.Level)
        {
            account.level++;
            Wallet.RefillStamina(player);
            Mail.Send(player, SharedConstants.MailType_LevelUpRewardGem, Goods.Of(CostType.Gem, GemsForALevel));
            Mail.Send(player, SharedConstants.MailType_LevelUpRewardGold, Goods.Of(CostType.Gold, GoldForEachLevelReached * account.level));
            Progress.ReportValue(player, QuestSpec.MissionTypes.InnLevel, account.level);
        }
    }
}
