using System.Reflection;
using Orvane.Base.Common.Heroes;
using Orvane.Base.Common.Items;
using Orvane.Base.Common.Rules;
using Orvane.Network.API.Definitions.ItemGen;

namespace Quillmoor.Server.Players;

/// <summary>What somebody who has never been here finds: a small inn, its first heroes and something for them to wear.</summary>
internal static class NewAccount
{
    private const int FirstInventorySize = 100;
    private const int FirstPartyCount = 5;
    private const int DialogsAQuest = 5;
    private const int GameMachines = 5;
    private const int ClearingHouseProducts = 8;

    // From the ground up; the owner's room carries the roof. Quests build the others.
    private static readonly LevelType[] firstFloors = [LevelType.Lobby, LevelType.Pub, LevelType.DungeonGate, LevelType.InnOwnerRoom];

    public static Player Make(Realm realm, string accountId)
    {
        Player player = realm.Players.Add(realm.NewId(), accountId);
        AccountInfo account = player.Account;
        LeaveNothingNull(account);
        account.accountId = accountId;
        account.userId = player.UserId;
        SetValues(account, realm);
        foreach ((int floor, LevelType type) in firstFloors.Index())
        {
            LevelInfo level = new()
            {
                InstanceID = realm.NewId(),
                SpecName = CommonCalculator.GetLevelSpecNameFromInnLevelType(type),
                floor = floor + 1,
                Level = 1,
            };
            account.LevelInventory.Add(level.InstanceID.ToString(), level);
        }
        foreach (HeroSpec hero in realm.Tables.Heroes.HeroList.Where(hero => hero.GivenAtInitialization)) Hire(player, hero, realm);
        return player;
    }

    private static void SetValues(AccountInfo account, Realm realm)
    {
        (QuillmoorConstants constants, UTCDateTime now) = (realm.Tables.Constants, realm.Clock.Now);
        (account.level, account.confirmedLevel) = (1, 1);
        account.gold = constants.InitialGoldAmount;
        account.gem = constants.InitialGemAmount;
        account.mileage = constants.InitialHonorPoint;
        account.gameroommedal = constants.InitialMedalAmount;
        account.stamina = realm.Tables.MaxStamina(1);
        account.stamina_next_supply_time = now.AddMinutes(constants.StaminaSupplyIntervalMinutes);
        (account.invensizeequip, account.invensizematerial, account.invenSizeHero) = (FirstInventorySize, FirstInventorySize, FirstInventorySize);
        account.maxpartysize = FirstPartyCount;
        account.sortingmethodhero = nameof(HeroSortingType.Grade);
        account.sortingmethoditem = nameof(EquipSortingType.Grade);
        account.AccountCreateTime = now;

        account.MainQuestInfo = new() { CurrentQuestIndex = 1, ClearedQuests = [], DialogShown = new bool[DialogsAQuest] };
        account.EventQuestInfo = new() { ClearedQuests = [], DialogShown = new bool[DialogsAQuest] };
        account.AdventQuestInfo = new() { ClearedQuests = [], CurrentQuest = new() };
        account.PubRequestInfo = new()
        {
            NextFreeCommissionTime = now,
            CurrentCommissionList = [],
            PurchasedCommissionList = [],
            CompletedCommissionList = [],
            CanceledCommissionList = [],
            ClearedUniqueRequests = [],
        };
        account.MercenaryBroker = new() { TradeIds = [], NextUpdateTime = now };
        account.EventInfo = new();
        account.GameMachinePlayCnt = [.. new int[GameMachines]];
        account.GameMachineRecommendConditionCheck = [.. new bool[GameMachines]];
        account.GameMachineRecentUseHeroId = [.. new long[GameMachines]];
        account.GameRoomClearingHouseItemPurchaseCnt = [.. new int[ClearingHouseProducts]];
    }

    private static void Hire(Player player, HeroSpec spec, Realm realm)
    {
        UTCDateTime now = realm.Clock.Now;
        HeroInfo hero = new()
        {
            InstanceID = realm.NewId(),
            UniqueName = spec.UniqueName,
            CurrentLevel = 1,
            LastDungeonTimeString = now.ToWireString(),
            HiredTimeStampString = now.ToWireString(),
            EquipmentsPacked = [.. new ItemInfo[(int)ItemSlotType.MAX]],
            HeroSkill = new HeroSkill(realm.Tables.Skills, realm.Tables.PassiveSkills, spec, null).GenSkillInfo(),
            AcquiredTime = now,
        };
        hero.EquipmentsPacked[(int)ItemSlotType.Weapon] = SimplestWeapon(spec.HeroClassType, realm)!;
        player.Heroes.Add(hero.InstanceID, hero);

        AccountMascotInfo mascot = new() { SetID = spec.SetID, Grade = spec.Grade };
        player.Account.AccountMascotUnlockState.Add(hero.InstanceID, mascot);
        player.Account.AccountMascot ??= mascot;
        player.Account.CollectedHeroSet.Add(spec.UniqueName);
    }

    private static ItemInfo? SimplestWeapon(ClassType heroClass, Realm realm)
    {
        ItemGenSpecManager items = realm.Tables.Items;
        ItemGenBaseSpec? spec = items.GetAllIItemSpecs()
            .Where(item => item.ItemSubCategory == ItemSubCategory.Weapon)
            .Where(item => EquippableClassProcedure.GetEquippableClassTypes(item).Contains(heroClass))
            .MinBy(item => item.Rarity);
        if (spec is null) return null;
        ItemInstance weapon = new(items)
        {
            InstanceID = realm.NewId(),
            BaseItemIndex = spec.UniqueIndex,
            InnerGrade = ItemInnerGrade.Grade1,
            MainValueFactor = 1,
            AcquiredTime = realm.Clock.Now,
        };
        weapon.SetStackCount(1);
        return weapon.Pack();
    }

    // The client reads every list, map and text of the record.
    private static void LeaveNothingNull(AccountInfo account)
    {
        foreach (FieldInfo field in typeof(AccountInfo).GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            if (field.FieldType == typeof(string)) field.SetValue(account, "");
            else if (field.FieldType.IsGenericType) field.SetValue(account, Activator.CreateInstance(field.FieldType));
        }
    }
}
