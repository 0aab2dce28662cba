/*
 * Turns down operations that the server knows by path but doesn't carry out. Each handler takes
 * the player and goes straight to Refuse, which throws a GameServerException, so nothing of the
 * player is read or changed on the way. To support one of these operations, give its handler a
 * body of its own and leave Refuse to the rest.
 */
namespace Quillmoor.Server.Families;

/// <summary>What the client's library could send, and no window does: quests are counted here, and some features belong to other editions.</summary>
internal sealed class UnsentFamily(Realm realm) : Family(realm)
{
    [Operation("/mainquest/cancel")]
    public void CancelMainQuest(Player player) => Refuse();

    [Operation("/eventquest/cancel")]
    public void CancelEventQuest(Player player) => Refuse();

    [Operation("/autoearning/maintenanceexpense")]
    public void HarvestMaintenanceExpense(Player player) => Refuse();

    [Operation("/gameroom/slotmachine2linewinplay")]
    public void PlayForTwoLines(Player player) => Refuse();

    [Operation("/gameroom/slotmachine2lineonemoreplay")]
    public void PlayForAFreeSpin(Player player) => Refuse();

    [Operation("/hero/hirenoticheck")]
    public void CheckHireNotice(Player player) => Refuse();

    [Operation("/luckyshop/forcerefresh")]
    public void RefreshLuckyShop(Player player) => Refuse();

    /// <summary>
    /// Only the player is passed in, so no receipt is looked at before the refusal.
    /// </summary>
    [Operation("/iap/verifyapple")]
    public void VerifyAppleReceipt(Player player) => Refuse();

    [Operation("/purchaselimitbyage/checkagelimit")]
    public void CheckAgeLimit(Player player) => Refuse();

    /// <summary>
    /// No age is taken or stored.
    /// </summary>
    [Operation("/purchaselimitbyage/setage")]
    public void SetAge(Player player) => Refuse();

    [Operation("/intro/battle")]
    public void FightInTheIntroduction(Player player) => Refuse();

    [Operation("/tutorial/removesubtutorialclearflag")]
    public void RemoveSubTutorialClearFlag(Player player) => Refuse();

    [Operation("/store/registerequipmentstosell")]
    public void RegisterEquipmentsToSell(Player player) => Refuse();

    [Operation("/store/buyequipmentbyhero")]
    public void BuyEquipmentByHero(Player player) => Refuse();

    [Operation("/store/closestore")]
    public void CloseStore(Player player) => Refuse();

    /// <summary>Stages are found, never asked for.</summary>
    [Operation("/guerrilladungeon/addstage")]
    public void AddGuerrillaStage(Player player) => Refuse();

    /// <summary>
    /// Throws instead of returning a result, so no handler that calls it ends normally. The failure
    /// type is the same for all of them: a caller can't tell from it which operation was refused.
    /// </summary>
    private static void Refuse() => throw new GameServerException(ServerFailureType.InvalidOperation);
}
