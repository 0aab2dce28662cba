/*
 * Opens from Create when the current event quest carries a branch spec, and Open then fills two
 * items from that spec. A tap on an item comes back through Choose, which keeps the id in
 * selectedQuestId and redraws both items. The confirm button calls Hide, which checks that id,
 * completes the choice quest and starts the chosen one. Leave takes the window away at the end of
 * that chain, while CloseAtOnce drops it and leaves the quests as they are.
 */
namespace Quillmoor;

/// <summary>Lets the player choose which of two event quests comes next. Closing it confirms the choice.</summary>
public sealed class UiWinPopupEventQuestBranch : UiWindow
{
    public Label DescriptionLabel, ScriptLabel, ConfirmButtonLabel;
    public Sprite FaceIcon;
    public UiWinPopupEventQuestBranchItem SelectItem1, SelectItem2;

    /// <summary>
    /// 0 until a way is tapped, and 0 again when the choice is taken back. Hide looks it up only on
    /// confirming, and an id without a quest keeps the window open with a notice.
    /// </summary>
    private int selectedQuestId;

    private static EventQuestDataManager Quests => Game.PlayerData.EventQuestDataManager;

    /// <summary>Null unless the current quest is a choice that is not being asked already.</summary>
    public static UiWinPopupEventQuestBranch? Create() =>
        Quests.CurrentQuestSpec?.QuestBranchSpec is { } choice
        && MainUiConnector.Instance.WindowStack.FindWindow<UiWinPopupEventQuestBranch>() is null
            ? Open(choice)
            : null;

    /// <summary>
    /// The choice quest must be completed before the chosen one can start, so the start sits in the
    /// callback of the completion. A refusal at either step ends in Leave as well, so the window
    /// does not stay behind with a choice that was already sent.
    /// </summary>
    public override void Hide()
    {
        // Without a running event or a started quest there is nothing to complete, so the window
        // just closes.
        if (!EventQuestDataManager.IsEventRunning || Quests.StartedQuest is not { } choice) HideImmediately();
        else if (Game.EventQuestSpecManager.FindQuestByIndex(selectedQuestId) is not { } chosen)
            UiWinSimpleNotification.CreateA1(ConstString.UI_EventQuest_ScriptNotSelected);
        else if (WhyClosed(chosen) is { } reason) UiWinSimpleNotification.CreateA1(reason);
        else Quests.CompleteQuest(choice, () => Quests.StartQuest(chosen, Leave, refused: Leave), refused: Leave);
    }

    /// <summary>Nothing is chosen; the visitor asks again.</summary>
    public override void CloseAtOnce() => WindowStack.RemoveWindowFromStack(this);

    /// <summary>Nobody can go back on a choice, so it must not lead to a spot that waits for a later quest.</summary>
    private static string? WhyClosed(EventQuestSpec quest)
    {
        // Only an exploration can be closed to the player here; a quest with another mission, or
        // with none, gives null and may be chosen.
        if (RequestRules.MissionOf(quest) is not { MissionType: PubRareRequestMissionType.Exploration } mission) return null;
        // For an exploration the target is the number of the spot written as text; anything but a
        // whole number would throw here.
        int spot = int.Parse(mission.MissionTarget, CultureInfo.InvariantCulture);
        return Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(spot) ? null : ExplorationRegionDataManager.UnlockCondition(spot);
    }

    private static string Line(string key) =>
        MessageFormatter.FormatWithPreDefinedKeyWords(Game.StoryScriptLang.FindByName(key), Game.PlayerData.AccountData);

    /// <summary>
    /// Fills the texts and both items before Show. It does not look at the state of the quests, so
    /// the checks belong to Create.
    /// </summary>
    private static UiWinPopupEventQuestBranch Open(PubQuestBranchSpec choice)
    {
        UiWinPopupEventQuestBranch window = Push<UiWinPopupEventQuestBranch>(hideBackWindow: false);
        window.DescriptionLabel.Text = ConstString.UI_EventQuest_Branch_Description;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.ScriptLabel.Text = Line(choice.StoryScriptId);
        window.FaceIcon.SpriteName = choice.FaceIcon;
        window.SelectItem1.Init(choice.BranchQuestId1, Line(choice.BranchQuestDesc1), window.Choose);
        window.SelectItem2.Init(choice.BranchQuestId2, Line(choice.BranchQuestDesc2), window.Choose);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/EventQuest/WinPopupEventQuestBranch")]
    private static SceneObject Layout()
    {
        // The text gets what is left beside the face: 170 for the picture and 5 * 8 = 40 for gaps
        // come off the inner width.
        const int faceWidth = 170, faceHeight = 221, gap = 8, textWidth = Kit.PopUpInside - faceWidth - gap * 5;
        UiWinPopupEventQuestBranch win = new();
        return Kit.PopUp(win, close: null,
            Kit.Card("Question", Kit.PopUpInside, faceHeight + gap * 2, Kit.Horizontal("Parts", gap,
                Kit.Picture("Face", width: faceWidth, height: faceHeight).Into(out win.FaceIcon),
                Kit.Text("Script", 26, width: textWidth, height: faceHeight, pivot: Pivot.Left).Into(out win.ScriptLabel))),
            UiWinPopupEventQuestBranchItem.Build("First").Into(out win.SelectItem1),
            UiWinPopupEventQuestBranchItem.Build("Second").Into(out win.SelectItem2),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.Hide).Into(out win.ConfirmButtonLabel))).Into(out win.DescriptionLabel);
    }

    [Sample]
    private static void Sample() => Open(Game.EventQuestSpecManager.FindBranchQuestByIndex(1)!);

    private void Choose(int questId)
    {
        // Both items are set on each tap, so choosing one clears the other. With the ways 11 and
        // 12, a tap on 12 marks the second and unmarks the first; a 0 matches neither and clears
        // both.
        selectedQuestId = questId;
        SelectItem1.SetSelected(questId == SelectItem1.QuestId);
        SelectItem2.SetSelected(questId == SelectItem2.QuestId);
    }

    /// <summary>The chosen quest's scene, or the reason of a refusal, may lie above by now, and stays.</summary>
    private void Leave()
    {
        // The window may have left the stack before the callback comes, so it is removed only if
        // it is still there.
        if (IsInStack) WindowStack.RemoveWindowOnlyFromStack(this);
        QuestInfo.Refresh();
    }
}
