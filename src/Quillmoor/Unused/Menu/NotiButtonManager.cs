/*
 * Keeps notification buttons in a row whose order is that of the Buttons list. Insert places a
 * button off to the side, and EachFrame moves the active ones towards the slot of their index
 * until they are fixed. After a click or a removal, RefreshActiveButton shows the first five and
 * lets them slide to their new slots. The tutorial lock also applies to buttons inserted while it
 * lasts.
 */
using static Quillmoor.NotiButtonBase;

namespace Quillmoor;

/// <summary>A row of notification buttons that slide to their places. Beyond five, a mark says that more are waiting.</summary>
public sealed class NotiButtonManager : SceneComponent
{
    private const int MostShown = 5;
    /// <summary>
    /// Each frame covers .15 of the way left, so 100 units become 85, then 72.25. That alone would
    /// only creep up on the slot, hence the snap within 3 units.
    /// </summary>
    private const float EntryX = -1000, SlideSeconds = .3f, SnapDistance = 3, EaseShare = .15f;

    public SceneObject InnGridManager, NotiEtc;
    public float CellWidth;

    private bool isLockClickButtonsForTutorial;

    public List<NotiButtonBase> Buttons { get; } = [];

    public void Insert(NotiButtonBase button)
    {
        Buttons.Add(button);
        button.Owner.SetParent(InnGridManager, Keep.Local);
        button.Owner.At(EntryX, 0).Scaled(1);
        // Counts the new button too, so the sixth is the first to be hidden.
        if (Buttons.Count > MostShown)
        {
            button.Owner.Active = false;
            NotiEtc.Active = true;
        }

        if (isLockClickButtonsForTutorial) SetClickable(button, isClickable: false);
    }

    /// <summary>Sends it to the end of the row.</summary>
    public void NotiButtonClicked(NotiButtonBase button)
    {
        Buttons.Remove(button);
        // Puts the button back at the entry, from where it slides in again. Of 7 buttons, a
        // clicked one goes to index 6 and is hidden, and the former sixth comes into view.
        Insert(button);
        RefreshActiveButton();
    }

    public void RemoveNotiButton(NotiButtonBase button)
    {
        // Taken out before it is destroyed, so that EachFrame does not come upon a dead button and
        // warn.
        Buttons.Remove(button);
        button.Owner.DestroyNow();
        RefreshActiveButton();
    }

    /// <summary>
    /// Acts on the first match and does nothing if there is none. What happens then is up to the
    /// button's own override.
    /// </summary>
    public void RemoveStoreCloseNotiButton(long targetStoreLevelId) => Find(NotiButtonType.Store, targetStoreLevelId)?.RemoveThisButton();

    public void RemovePeddlerReturnedNotiButton(long targetStoreLevelId) =>
        Find(NotiButtonType.PeddlerReturned, targetStoreLevelId)?.RemoveThisButton();

    public NotiButtonBase? FindQuestClearNotiButton() => Find(NotiButtonType.QuestClear);

    public NotiButtonBase? FindLevelUpNotiButton() => Find(NotiButtonType.LevelUp);

    public void HideQuestClearNotiButton() => FindQuestClearNotiButton()?.RemoveThisButton();

    public void HideLevelUpNotiButton() => FindLevelUpNotiButton()?.RemoveThisButton();

    public void LockClickButtonsForTutorial() => SetLocked(isLocked: true);

    public void UnlockClickButtonsForTutorial() => SetLocked(isLocked: false);

    protected override void Started() => Tween.Move(InnGridManager, ClientConstants.InnNotiGridAnchorPos, SlideSeconds, Clock.Game);

    protected override void EachFrame()
    {
        // Catches buttons that were destroyed without RemoveNotiButton; the rest close the gap.
        if (Buttons.RemoveAll(static button => !button.Exists()) > 0)
        {
            LoggerQM.Warning("NotiButton is null");
            RefreshActiveButton();
        }

        for (int i = 0; i < Buttons.Count; i++)
        {
            NotiButtonBase button = Buttons[i];
            // A hidden button stays where it is and starts to slide once it is shown.
            if (button.IsFixed || !button.Owner.Active) continue;
            // The first button rests at 0 and later ones to its left: with a cell width of 100,
            // index 2 goes to -200.
            Vector3 slot = new(-i * CellWidth, 0, 0), place = button.Owner.LocalPosition;
            bool hasArrived = Vector3.Distance(place, slot) <= SnapDistance;
            button.Owner.LocalPosition = hasArrived ? slot : Vector3.Lerp(place, slot, EaseShare);
            // Set after the move, because the setter records the position as the resting place.
            button.IsFixed = hasArrived;
        }
    }

    private static void SetClickable(NotiButtonBase button, bool isClickable) => button.Owner.Get<Button>()?.Enabled = isClickable;

    /// <summary>
    /// Without a level, the type alone decides.
    /// </summary>
    private NotiButtonBase? Find(NotiButtonType type, long? levelId = null) =>
        Buttons.Find(button => button.ButtonType == type && (levelId is null || button.TargetLevelID == levelId));

    private void SetLocked(bool isLocked)
    {
        isLockClickButtonsForTutorial = isLocked;
        foreach (NotiButtonBase button in Buttons) SetClickable(button, !isLocked);
    }

    private void RefreshActiveButton()
    {
        NotiEtc.Active = Buttons.Count > MostShown;
        for (int i = 0; i < Buttons.Count; i++)
        {
            // Any index may have changed, so each button must look for its slot again; one already
            // there is fixed at the next frame it is active.
            Buttons[i].IsFixed = false;
            Buttons[i].Owner.Active = i < MostShown;
        }
    }
}
