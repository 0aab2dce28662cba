/*
 * Builds the quest list with its toggle button and slides both as one group. IsQuestInfoShown
 * flips at the click, and the arrow, target and final visibility all follow from it. The list
 * object is active only while shown or moving.
 */
namespace Quillmoor;

// The list of quests, which slides in from the right edge behind its button.
public sealed partial class InnMenu
{
    private const float QuestSlideSeconds = .5f, QuestListY = -175;
    private static readonly Vector3 LocalPositionQuestHide = new(535, QuestListY, 0), LocalPositionQuestShow = new(215, QuestListY, 0);

    public SceneObject QuestInfoList;
    public Sprite QuestInfoButton;
    public QuestInfo QuestInfo;

    public bool IsQuestInfoShown { get; private set; }

    public void OnClickQuestInfoButton()
    {
        IsQuestInfoShown = !IsQuestInfoShown;
        QuestInfoButton.SpriteName = IsQuestInfoShown ? "arrow-right" : "arrow-left";
        // Needed before sliding in; on the way out it is active already.
        QuestInfo.Owner.Active = true;
        Tween.KillAll(QuestInfoList);
        // The last step reads IsQuestInfoShown when the slide ends, not when it begins.
        Tween.Move(QuestInfoList, IsQuestInfoShown ? LocalPositionQuestShow : LocalPositionQuestHide, QuestSlideSeconds, Clock.Real, Ease.OutCubic)
            .Then(() => QuestInfo.Owner.Active = IsQuestInfoShown);
    }

    private SceneObject BuildQuestList()
    {
        // Children are placed relative to the group at x 535. The toggle's offset is 322 - 535 =
        // -213, so it stands in the button column while hidden and at 215 - 213 = 2 when shown.
        // The list starts just past the screen edge.
        float hiddenX = LocalPositionQuestHide.X, screenEdge = InterfaceRoot.ReferenceWidth / 2f - hiddenX;
        SceneObject quests = QuestInfo.Build(PanelDepth + 1, out QuestInfo).At(screenEdge + QuestInfo.Width / 2f, 0).Hidden();
        SceneObject toggle = Kit.RoundButton("To do", Tone.Leaf, "scroll", OnClickQuestInfoButton, size: Size)
            .At(ColumnX - hiddenX, (QuestInfo.Height - Size) / 2f)
            .With(Kit.Picture("Arrow", "arrow-left", 26).At(-Size / 2f, 0).Into(out QuestInfoButton));
        return QuestInfoList = Kit.Group("Quest list", quests, toggle).At(hiddenX, QuestListY);
    }
}
