namespace Quillmoor.Server.Players;

/// <summary>What somebody who has never been here is given once. What every account must have comes from the families' Prepare.</summary>
internal static class NewAccount
{
    private const int FirstInventorySize = 100, FirstPartyCount = 5;

    // From the ground up; the owner's room carries the roof. Quests build the others.
    public static readonly LevelType[] FirstFloors = [LevelType.Lobby, LevelType.Pub, LevelType.DungeonGate, LevelType.InnOwnerRoom];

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

    public static void SetValues(AccountInfo account, Realm realm)
    {
        QuillmoorConstants constants = realm.Tables.Constants;
        account.level = account.confirmedLevel = 1;
        account.gold = constants.InitialGoldAmount;
        account.gem = constants.InitialGemAmount;
        account.mileage = constants.InitialHonorPoint;
        account.gameroommedal = constants.InitialMedalAmount;
        account.stamina = realm.Tables.MaxStamina(1);
        account.stamina_next_supply_time = realm.Clock.Now.AddMinutes(constants.StaminaSupplyIntervalMinutes);
        GiveRoom(account);
        account.sortingmethodhero = nameof(HeroSortingType.Grade);
        account.sortingmethoditem = nameof(EquipSortingType.Grade);
        account.AccountCreateTime = realm.Clock.Now;
    }

    /// <summary>As much as an inn begins with, where it has less.</summary>
    public static void GiveRoom(AccountInfo account)
    {
        account.invensizeequip = Math.Max(account.invensizeequip, FirstInventorySize);
        account.invensizematerial = Math.Max(account.invensizematerial, FirstInventorySize);
        account.invenSizeHero = Math.Max(account.invenSizeHero, FirstInventorySize);
        account.maxpartysize = Math.Max(account.maxpartysize, FirstPartyCount);
    }
}
