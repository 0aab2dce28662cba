/*
 * Turns a tap into a request to the server, and its answer into a reward. One of the SetClick
 * methods puts a handler in UserClickEvent, the hit box calls it, and the handler gives Collect a
 * request and a matching Take method. The Take methods are static and are handed the place, so
 * they need nothing from the prop itself.
 */
namespace Quillmoor;

// Picking a prop up. The server says what it is worth, and may do so when the prop is long gone.
public sealed partial class PropActor
{
    public Action? UserClickEvent;

    private bool isCollected;

    public void OnPickingBoxHit(PickingHitBox hitBox) => UserClickEvent?.Invoke();

    public void SetDefaultClickEventHandler() => UserClickEvent = null;

    public void SetClickTrashCollectHandler() => UserClickEvent = OnTrashClicked;

    public void SetClickItemCollectHandler() => UserClickEvent = OnEventPropClicked;

    public void SetClickGoldPropCollectHandler() => UserClickEvent = OnGoldPropClicked;

    public void SetClickGemPropCollectHandler() => UserClickEvent = OnGemPropClicked;

    public void OnTrashClicked()
    {
        // Asked before Collect sets the flag, so a second tap on the same trash does not count
        // again.
        if (!isCollected) MainTopPanel.Instance.EmergencyController.CountTap(PubEmergencyRequestMissionType.TouchTrash);
        Collect(Game.Network.TouchEvent.GetTrash, TakeTrash);
    }

    public void OnEventPropClicked() => Collect(Game.Network.CollectEvent.GetPropFromInn, TakeEventItem);

    public void OnGoldPropClicked() => Collect(Game.Network.TouchEvent.GetGold, TakeGold);

    public void OnGemPropClicked() => Collect(Game.Network.TouchEvent.GetGem, TakeGems);

    private static void TakeItem(int baseIndex, Vector3 place)
    {
        // An index below 1 is no item, so nothing is added or shown.
        if (baseIndex < 1) return;
        Game.PlayerData.InventoryData.AddMiscItem(baseIndex, 1);
        TrashPickingEventRewardIconProcedure.ShowItemIcon(baseIndex, 1, place);
    }

    private static void TakeTrash(int baseIndex, Vector3 place)
    {
        TakeItem(baseIndex, place);
        // After EndTrash the second test holds back further messages when several answers say the
        // same.
        if (baseIndex != SharedConstants.NoTrashItemsToday || !Game.DumpPropControl.CanDropTrash()) return;
        Game.DumpPropControl.EndTrash();
        UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_Drops_DayIsOver);
    }

    private static void TakeEventItem(int baseIndex, Vector3 place)
    {
        TakeItem(baseIndex, place);
        // Here 0 or less ends the day, while trash waits for one particular value.
        if (baseIndex > 0 || !Game.DumpPropControl.CanDropEventItem()) return;
        Game.DumpPropControl.EndEventItems();
        UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_Drops_DayIsOver);
    }

    private static void TakeGold(int amount, Vector3 place)
    {
        AccountProcedure.IncreaseGold(amount, needSoundExplicitly: true);
        TrashPickingEventRewardIconProcedure.ShowGoldIcon(amount, place);
    }

    private static void TakeGems(int amount, Vector3 place)
    {
        AccountProcedure.IncreaseGem(amount);
        TrashPickingEventRewardIconProcedure.ShowGemIcon(amount, place);
    }

    private void Collect(Action<CallbackDelegate<int>> request, Action<int, Vector3> take)
    {
        if (isCollected) return;
        // Set before the request goes out, so more taps during the clip or the wait do nothing.
        isCollected = true;
        ChangeState(PropAnimationType.Hit_01);
        DestroySelfAfterAnimation(PropAnimationType.Hit_01);
        // Read now, because the answer may find the prop destroyed.
        Vector3 place = Position;
        request(reward => take(reward, place));
    }
}
