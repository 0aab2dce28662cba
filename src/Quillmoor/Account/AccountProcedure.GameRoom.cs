/*
 * Forwards the game room's reads and changes to the signed-in account, with no range check, sound
 * or server request of its own. The Account property is evaluated at each call, so a call reaches
 * whichever account PlayerData holds at that moment. Indexes go straight to the account's lists,
 * and one outside their length throws.
 */
namespace Quillmoor;

// What the game room keeps in the account.
public static partial class AccountProcedure
{
    public static void IncreaseGameMachinePlayCnt(int index) => Account.AddGameMachinePlayCnt(index);

    public static void ClearGameMachinePlayCnt() => Account.ClearGameMachinePlayCnt();

    public static UTCDateTime GetGameMachineUseTime() => Account.GameMachineUseTime;

    public static void SetGameMachineUseTime(UTCDateTime time) => Account.SetGameMachineUseTime(time);

    /// <summary>
    /// Replaces the list of indexes only; the check flags are a separate list and keep their values
    /// until they are set one by one.
    /// </summary>
    public static void SetGameMachineRecommendCondition(List<int> indexes) => Account.SetGameMachineRecommendCondition(indexes);

    public static bool GetGameMachineRecommendConditionCheck(int index) => Account.GameMachineRecommendConditionCheck[index];

    public static void SetGameMachineRecommendConditionCheck(int index, bool check) => Account.SetGameMachineRecommendConditionCheck(index, check);

    public static long GetGameMachineRecentUseHeroId(int index) => Account.GetGameMachineRecentUseHeroId(index);

    public static void SetGameMachineRecentUseHeroId(int index, long heroId) => Account.SetGameMachineRecentUseHeroId(index, heroId);

    /// <summary>
    /// Stores the time only; the timer event is registered in InitGameRoom, for the time held then.
    /// </summary>
    public static void SetGameRoomGuestInitTime(UTCDateTime time) => Account.SetGameRoomGuestInitTime(time);

    public static void IncreaseGameRoomClearingHouseItemPurchaseCnt(int index) => Account.AddGameRoomClearingHouseItemPurchaseCnt(index);

    public static void ClearGameRoomClearingHouseItemPurchaseCnt() => Account.ClearGameRoomClearingHouseItemPurchaseCnt();

    public static void SetGameRoomClearingHouseInitTime(UTCDateTime time) => Account.SetGameRoomClearingHouseInitTime(time);

    public static void SetGameRoomClearingHouseDailyItem(int index) => Account.SetGameRoomClearingHouseDailyItem(index);
}
