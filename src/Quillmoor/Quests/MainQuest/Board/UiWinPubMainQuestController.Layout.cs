/*
 * Builds the board's scene by arithmetic from a few sizes, with positions measured from the centre
 * and y growing upwards. Build creates the controller first, because the labels are written into
 * its fields and the buttons call its methods. The locked and the opened group share one column
 * beside the client's face. Both start hidden, as does the all-cleared text, until the
 * controller's Init chooses what to show.
 */
namespace Quillmoor;

public sealed partial class UiWinPubMainQuestController
{
    public const int Width = 608, Height = 250;

    private const int Margin = 18, Gap = 8, FaceSize = 128, HeadingHeight = 34, GoalHeight = 62, ButtonWidth = 196, ButtonHeight = 62;
    /// <summary>
    /// Inside is 608 - 36 = 572, and the column gets 572 - 128 - 18 = 426. Its centre at 73 makes
    /// it span -140 to 286, which ends at the right inner edge and leaves one margin beside the
    /// face, whose right edge is at -158.
    /// </summary>
    private const int Inside = Width - Margin * 2, ColumnWidth = Inside - FaceSize - Margin, ColumnX = (Inside - ColumnWidth) / 2;
    private const int HeadingY = Height / 2 - Margin - HeadingHeight / 4, TitleY = HeadingY - HeadingHeight - Gap;
    /// <summary>
    /// ButtonY is 18 + (62 - 250) / 2 = -76, so a button's lower edge at -107 keeps the margin
    /// above the card's edge at -125. GoalY is -76 + 62 = -14, which rests the goal text directly
    /// on the buttons.
    /// </summary>
    private const int ButtonY = Margin + (ButtonHeight - Height) / 2, GoalY = ButtonY + (ButtonHeight + GoalHeight) / 2;

    /// <summary>The board, <see cref="Width"/> by <see cref="Height"/>, for the layout of this window.</summary>
    public static SceneObject Build(string name, UiWindow window, out UiWinPubMainQuestController board)
    {
        board = new() { Window = window };
        board.NotClearedArea = Kit.Group("Current",
            Kit.Portrait("Client", FaceSize).At((FaceSize - Inside) / 2f, -Gap * 2).Into(out board.ClientFace),
            Kit.Text("Number", 23, width: Inside / 3, pivot: Pivot.Right, color: Hue.Second).At(Inside / 2f, HeadingY).Into(out board.QuestTitle),
            Locked(out board.LockedGroup).At(ColumnX, 0).Hidden(),
            Opened(board, out board.OpenedGroup).At(ColumnX, 0).Hidden());
        board.AllClearedArea = Kit.Text("All cleared", 27, width: Inside, height: Height / 2).Into(out board.AllClearedLabel).Hidden();
        return Kit.Card(name, Width, Height,
            Kit.Title("Heading", 25, width: Inside / 2, pivot: Pivot.Left, color: Hue.Heading).At(-Inside / 2f, HeadingY)
                .Into(out board.StoryNumberLabel),
            board.NotClearedArea,
            board.AllClearedArea).With(board);
    }

    private static SceneObject Locked(out UiWinPubMainQuestControllerLockedGroup group)
    {
        group = new();
        return Kit.Group("Locked", TitleLine().Into(out group.LockedMessageLabel), GoalLine().Into(out group.OpenConditionLabel)).With(group);
    }

    private static SceneObject Opened(UiWinPubMainQuestController board, out UiWinPubMainQuestControllerOpenedGroup group)
    {
        // (426 - 196) / 2 = 115 puts the buttons flush with both ends of the column. Take and
        // Collect share the right-hand place, so at most one of them may be active; the group's
        // Show sees to that.
        const int side = (ColumnWidth - ButtonWidth) / 2;
        group = new();
        group.DetailViewButton = BoardButton("Details", -side, Tone.Sky, board.OnDetailViewButtonClicked).Into(out group.DetailViewButtonLabel);
        group.StartButton = BoardButton("Take", side, Tone.Leaf, board.OnStartButtonClicked).Into(out group.StartButtonLabel)
            .With(Mark(out group.StartNotiIcon));
        group.CompleteButton = BoardButton("Collect", side, Tone.Honey, board.OnCompleteButtonClicked).Into(out group.CompleteButtonLabel)
            .With(Mark(out group.CompleteNotiIcon));
        return Kit.Group("Opened",
            TitleLine().Into(out group.QuestSimpleExplain),
            GoalLine().Into(out group.QuestClearCondition),
            group.DetailViewButton,
            group.StartButton,
            group.CompleteButton).With(group);
    }

    private static SceneObject TitleLine() => Kit.Title("Name", 31, width: ColumnWidth, pivot: Pivot.Left).At(-ColumnWidth / 2f, TitleY);

    private static SceneObject GoalLine() =>
        Kit.Text("Goal", 23, width: ColumnWidth, height: GoalHeight, pivot: Pivot.Left).At(-ColumnWidth / 2f, GoalY);

    private static SceneObject BoardButton(string name, int x, Tone tone, Action clicked) =>
        Kit.Button(name, ButtonWidth, tone, clicked, height: ButtonHeight).At(x, ButtonY);

    /// <summary>
    /// Set in from the button's upper right corner by one gap each way, at (90, 23).
    /// </summary>
    private static SceneObject Mark(out QuestNotiIconControl mark) =>
        QuestNotiIconControl.Build("Main quest", "star", out mark).At(ButtonWidth / 2f - Gap, ButtonHeight / 2f - Gap);
}
