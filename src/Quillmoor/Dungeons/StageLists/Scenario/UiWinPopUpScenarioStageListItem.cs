/*
 * Draws one campaign stage as a list row and answers its clicks. Build lays out the backgrounds
 * and marks, Init picks the sprites for the stage's world, and Refresh reads the player's progress
 * again to switch the lock, the check mark, the goblin and the quest star. Locked or not is asked
 * anew at each use and never stored, so a click follows the present progress.
 */
namespace Quillmoor;

/// <summary>A stage of the campaign: locked, open or cleared, in the colours of its world.</summary>
public sealed class UiWinPopUpScenarioStageListItem : StageListItem
{
    public Sprite DeactivatedBackgroundSprite;
    public SceneObject ClearedMark, GuerrillaMark;
    public QuestNotiIconControl MainQuestNotiIcon;

    /// <summary>The main quest for which the stage waits; <see cref="StageLocks.NoQuest"/> if it only waits for the stage before it.</summary>
    public int LockedByMainQuestID => StageLocks.QuestThatOpens(Stage)?.Id ?? StageLocks.NoQuest;

    /// <summary>
    /// Usable only once the row has been given its data, which must hold a campaign stage;
    /// otherwise this throws.
    /// </summary>
    private ScenarioDungeonStageSpec Stage => (ScenarioDungeonStageSpec)ConnectedData!.StageSpec;

    private bool IsLocked => !Game.StageClearInfoManager.IsOpened(Stage);

    public override void OnClickedItem()
    {
        if (!IsLocked) base.OnClickedItem();
        else if (StageLocks.ReasonFor(Stage) is { Length: > 0 } reason) UiWinSimpleNotification.CreateA1(reason);
    }

    public void SetHonorSpriteGroup(bool isHonor)
    {
        ActivatedBackgroundSprite.SpriteName = isHonor ? "stage-row-honor" : "card";
        SelectedBackgroundSprite.SpriteName = isHonor ? "stage-row-honor-chosen" : "stage-row-chosen";
        DeactivatedBackgroundSprite.SpriteName = isHonor ? "stage-row-honor-locked" : "stage-row-locked";
    }

    public static SceneObject Build()
    {
        UiWinPopUpScenarioStageListItem row = new();
        // The lock and the check mark share the first place; the goblin stands one pitch to the
        // left and the star two. The lock is a child of the locked background, so one switch shows
        // or hides both.
        return Build(row,
            Kit.Picture("Guerrilla", "goblin", MarkSize).At(FirstMarkX - MarkPitch, LineY).Taken(out row.GuerrillaMark),
            Kit.Picture("Locked", "stage-row-locked", Width, Height).Into(out row.DeactivatedBackgroundSprite)
                .With(Kit.Picture("Lock", "lock", MarkSize).At(FirstMarkX, LineY)),
            Kit.Picture("Cleared", "check_leaf", MarkSize).At(FirstMarkX, LineY).Taken(out row.ClearedMark),
            QuestNotiIconControl.Build("Main quest", "star", out row.MainQuestNotiIcon).At(FirstMarkX - MarkPitch * 2, LineY));
    }

    /// <summary>
    /// The world depends on the stage alone, so the sprites are chosen here and not at each
    /// refresh.
    /// </summary>
    protected override void Init(Data data) => SetHonorSpriteGroup(ScenarioDungeonStageSpecManager.IsOfHonorWorld(Stage));

    protected override void Refresh(Data data)
    {
        base.Refresh(data);
        DeactivatedBackgroundSprite.Owner.Active = IsLocked;
        ClearedMark.Active = Game.StageClearInfoManager.IsCleared(Stage);
        // The goblin shows that a guerrilla stage is hidden in this stage, not that it has been
        // found.
        GuerrillaMark.Active = GuerrillaDungeonDataManager.HiddenIn(Stage) is not null;
        MainQuestNotiIcon.SetShown(MainQuestNotifyIconChecker.NeedMainQuestNotification(
            PubRareRequestPlayType.DungeonClear, PubRareRequestMissionType.Dungeon, Stage.UniqueName));
    }
}
