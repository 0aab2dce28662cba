namespace Quillmoor.Server.Players;

/// <summary>What somebody who has never been here is given once. What every account must have comes from the families' Prepare.</summary>
internal static class NewAccount
{
    private const int FirstInventorySize = 100, FirstPartyCount = 5;

    // From the ground up; the owner's room carries the roof. Quests build the others.
    private static readonly LevelType[] FirstFloors = [LevelType.Lobby, LevelType.Pub, LevelType.DungeonGate, LevelType.InnOwnerRoom];

    public static Player Make(Realm realm, string accountId)
    {
        Player player = realm.Players.Add(realm.NewId(), accountId);
        AccountInfo account = player.Account;
        account.accountId = accountId;
        account.userId = player.UserId;
        SetValues(account, realm);
        realm.CatchUp(player);
        foreach (LevelType type in FirstFloors) realm.Progress.ReportFloorLevel(player, type, Floors.Add(realm, player, type).Level);
        return player;
    }

    private static void SetValues(AccountInfo account, Realm realm)
    {
        QuillmoorConstants constants = realm.Tables.Constants;
        account.level = account.confirmedLevel = 1;
        account.gold = constants.InitialGoldAmount;
        account.gem = constants.InitialGemAmount;
        account.mileage = constants.InitialHonorPoint;
        account.gameroommedal = constants.InitialMedalAmount;
        account.stamina = realm.Tables.MaxStamina(1);
        account.stamina_next_supply_time = realm.Clock.Now.AddMinutes(constants.StaminaSupplyIntervalMinutes);
        account.invensizeequip = account.invensizematerial = account.invenSizeHero = FirstInventorySize;
        account.maxpartysize = FirstPartyCount;
        account.sortingmethodhero = nameof(HeroSortingType.Grade);
        account.sortingmethoditem = nameof(EquipSortingType.Grade);
        account.AccountCreateTime = realm.Clock.Now;
    }
}
