namespace Quillmoor;

// The list of quests, which slides in from the right edge behind its button.
public sealed partial class InnMenu
{
    private const float QuestSlideSeconds = .5f;
    private static readonly Vector3 LocalPositionQuestHide = new(535, -175, 0), LocalPositionQuestShow = new(215, -175, 0);

    public SceneObject QuestInfoList;
    public Sprite QuestInfoButton;
    public QuestInfo QuestInfo;

    public bool IsQuestInfoShown { get; private set; }

    public void OnClickQuestInfoButton()
    {
        IsQuestInfoShown = !IsQuestInfoShown;
        QuestInfoButton.SpriteName = IsQuestInfoShown ? "arrow-right" : "arrow-left";
        QuestInfo.Owner.Active = true;
        Tween.KillAll(QuestInfoList);
        Tween.Move(QuestInfoList, IsQuestInfoShown ? LocalPositionQuestShow : LocalPositionQuestHide, QuestSlideSeconds, Clock.Real, Ease.OutCubic)
            .Then(() => QuestInfo.Owner.Active = IsQuestInfoShown);
    }

    private SceneObject BuildQuestList()
    {
        const int ArrowSize = 26;
        float screenEdge = InterfaceRoot.ReferenceWidth / 2f - LocalPositionQuestHide.X;
        SceneObject toggle = Kit.RoundButton("To do", Tone.Leaf, "scroll", OnClickQuestInfoButton, size: Size)
            .With(Kit.Picture("Arrow", -Size / 2f, 0, "arrow-left", ArrowSize).Into(out QuestInfoButton));
        return QuestInfoList = Kit.Group("Quest list", LocalPositionQuestHide.X, LocalPositionQuestHide.Y,
            QuestInfo.Build(PanelDepth + 1, out QuestInfo).At(screenEdge + QuestInfo.Width / 2f, 0).Hidden(),
            toggle.At(ColumnX - LocalPositionQuestHide.X, (QuestInfo.Height - Size) / 2f));
    }
}
