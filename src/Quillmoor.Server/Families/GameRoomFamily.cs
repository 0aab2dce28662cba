namespace Quillmoor.Server.Families;

/// <summary>The game room starts every day afresh; its games follow.</summary>
[Awaits("Game room")]
internal sealed class GameRoomFamily(Realm realm) : Family(realm)
{
    private const int Machines = 5, ClearingHouseProducts = 8;

    public override void Prepare(Player player)
    {
        AccountInfo account = player.Account;
        if (account.GameMachineRecommendConditionIndexList.Count == Machines) return;
        account.GameMachineRecommendConditionCheck = [.. new bool[Machines]];
        account.GameMachineRecentUseHeroId = [.. new long[Machines]];
        BeginDayOfMachines(account);
        BeginDayOfClearingHouse(account);
    }

    public override void CatchUp(Player player)
    {
        if (player.Account.GameRoomGuestInitTime <= Clock.Now) BeginDayOfMachines(player.Account);
        if (player.Account.GameRoomClearingHouseInitTime <= Clock.Now) BeginDayOfClearingHouse(player.Account);
    }

    private void BeginDayOfMachines(AccountInfo account)
    {
        account.GameMachinePlayCnt = [.. new int[Machines]];
        account.GameMachineRecommendConditionIndexList =
            account.GameMachinePlayCnt.ConvertAll(_ => Rewards.Draw(Tables.ArcadeGuestConditions.SpecList, row => row.Frequency).UniqueIndex);
        account.GameRoomGuestInitTime = Clock.NextMidnight;
    }

    private void BeginDayOfClearingHouse(AccountInfo account)
    {
        account.GameRoomClearingHouseItemPurchaseCnt = [.. new int[ClearingHouseProducts]];
        account.GameRoomClearingHouseDailyItemIndex =
            Rewards.Draw(Tables.ArcadeShopData.SpecList.Where(row => row.IsDailyItem), row => row.DailyItemFrequency).UniqueIndex;
        account.GameRoomClearingHouseInitTime = Clock.NextMidnight;
    }
}
