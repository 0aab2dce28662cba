/*
 * Holds the account's game room state: play counts, recent heroes and recommended conditions by
 * machine, purchase counts by clearing-house slot, and the times that go with them. InitGameRoom
 * fills it from the server's record and registers a timer event for the guest time and one for the
 * clearing-house time. After that the setters change single values in memory and send nothing. The
 * lists get their length from the record, so the indexed methods throw until InitGameRoom has run.
 */
namespace Quillmoor;

public sealed partial class AccountData
{
    private List<long> recentHeroes = [];

    /// <summary>By machine.</summary>
    public List<int> GameMachinePlayCnt { get; private set; } = [];

    public UTCDateTime GameMachineUseTime { get; private set; }

    public List<int> GameMachineRecommendConditionIndexList { get; private set; } = [];

    public List<bool> GameMachineRecommendConditionCheck { get; private set; } = [];

    public UTCDateTime GameRoomGuestInitTime { get; private set; }

    /// <summary>By slot of the clearing-house.</summary>
    public List<int> GameRoomClearingHouseItemPurchaseCnt { get; private set; } = [];

    public UTCDateTime GameRoomClearingHouseInitTime { get; private set; }

    public int GameRoomClearingHouseDailyItemIndex { get; private set; }

    public void AddGameMachinePlayCnt(int index) => GameMachinePlayCnt[index]++;

    public void ClearGameMachinePlayCnt() => Clear(GameMachinePlayCnt);

    public void SetGameMachineUseTime(UTCDateTime time) => GameMachineUseTime = time;

    /// <summary>
    /// Keeps the caller's list itself, where InitGameRoom makes a copy, so a later change to that
    /// list shows here too.
    /// </summary>
    public void SetGameMachineRecommendCondition(List<int> indexes) => GameMachineRecommendConditionIndexList = indexes;

    public void SetGameMachineRecommendConditionCheck(int index, bool check) => GameMachineRecommendConditionCheck[index] = check;

    public void SetGameMachineRecentUseHeroId(int index, long heroId) => recentHeroes[index] = heroId;

    public long GetGameMachineRecentUseHeroId(int index) => recentHeroes[index];

    public void SetGameRoomGuestInitTime(UTCDateTime time) => GameRoomGuestInitTime = time;

    public void AddGameRoomClearingHouseItemPurchaseCnt(int index) => GameRoomClearingHouseItemPurchaseCnt[index]++;

    public void ClearGameRoomClearingHouseItemPurchaseCnt() => Clear(GameRoomClearingHouseItemPurchaseCnt);

    public void SetGameRoomClearingHouseInitTime(UTCDateTime time) => GameRoomClearingHouseInitTime = time;

    public void SetGameRoomClearingHouseDailyItem(int index) => GameRoomClearingHouseDailyItemIndex = index;

    private static void Clear(List<int> counts)
    {
        // Zeroes in place and keeps the length: [3, 0, 2] becomes [0, 0, 0]. Emptying the list
        // instead would make the next increment by index throw.
        for (int i = 0; i < counts.Count; i++) counts[i] = 0;
    }

    private void InitGameRoom(AccountInfo info)
    {
        // Each spread makes a new list, so increments and zeroing leave the lists inside the
        // record untouched.
        GameMachinePlayCnt = [.. info.GameMachinePlayCnt];
        recentHeroes = [.. info.GameMachineRecentUseHeroId];
        GameMachineRecommendConditionIndexList = [.. info.GameMachineRecommendConditionIndexList];
        GameMachineRecommendConditionCheck = [.. info.GameMachineRecommendConditionCheck];
        GameRoomClearingHouseItemPurchaseCnt = [.. info.GameRoomClearingHouseItemPurchaseCnt];
        GameMachineUseTime = info.GameMachineUseTime;
        GameRoomClearingHouseDailyItemIndex = info.GameRoomClearingHouseDailyItemIndex;
        GameRoomGuestInitTime = info.GameRoomGuestInitTime;
        GameRoomClearingHouseInitTime = info.GameRoomClearingHouseInitTime;
        // Comes after the assignments because both times are read here; earlier, the events would
        // be registered for default times.
        RealTimeEventManager timers = Game.RealTimeEventManager;
        timers.RegisterInstantEvent(GameRoomGuestInitTime, UiGameRoomGuest.GameMachinePlaycntAndRecommendConditionInitialization);
        timers.RegisterInstantEvent(GameRoomClearingHouseInitTime, UiGameRoomClearingHouse.GameRoomClaeringHouseInitialization);
    }
}
