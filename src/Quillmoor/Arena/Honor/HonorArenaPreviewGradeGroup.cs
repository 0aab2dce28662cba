/*
 * Draws the banner of one hero grade, with its latest known winner and a button to the grade's
 * hall of fame. Init fills it and stores the winner and the grade, which the two click handlers
 * use later, so it has to run before a click can do anything useful. The winner's mascot leads to
 * the winning party, the lower button asks the server for all winners of the grade and opens their
 * window with the answer.
 */
namespace Quillmoor;

/// <summary>The banner of a grade, with who has won its last season. The running season's banner is in colour.</summary>
public sealed class HonorArenaPreviewGradeGroup : SceneComponent
{
    public const string Template = "UI2/Window/HonorArena/HonorArenaPreviewGradeGroup";
    /// <summary>
    /// 256 for the banner, 52 for the button and 6 between them make 314.
    /// </summary>
    public const int Width = 194, Height = BannerHeight + ButtonHeight + Gap;

    private const int BannerHeight = 256, ButtonHeight = 52, Gap = 6, FrameMargin = 8, FaceSize = 92, FaceY = 62, NameY = -8, SeasonY = -42;
    private const int TextWidth = Width - 36;

    public UITexture BackgroundImage, WinnerMascotIcon;
    public SceneObject SelectedFrame;
    public Label WinnerName, HallOfFameButtonLabel, WinnerSeasonIndex;
    /// <summary>
    /// Null when no season of this grade is known; a UserID of 0 means a season that nobody won.
    /// </summary>
    private ArenaRankerShortProfile? info;
    private HeroGrade grade;

    public void Init(ArenaRankerShortProfile? winner, HeroGrade ofGrade, int currentSeasoIndex)
    {
        info = winner;
        grade = ofGrade;
        // The pattern is false for null as well as for UserID 0, which is why the winner can be
        // used below wherever hasWinner is true. The banner counts as running when the current
        // season's index maps to its grade.
        bool hasWinner = winner is { UserID: not 0 }, isRunning = grade == HonorArenaRules.GradeOf(currentSeasoIndex);
        HallOfFameButtonLabel.Text = ConstString.UI_HonorArena_Preview_HallOfFameButtonLabel;
        // Grade values start at 0 but the pictures are named by stars: value 2 gives
        // ui_img_pvp_3star while its season runs and ui_img_pvp_3star_g otherwise.
        Game.TextureResourceManager.SetTexture(BackgroundImage, $"ui_img_pvp_{(int)grade + 1}star{(isRunning ? "" : "_g")}");
        SelectedFrame.Active = isRunning;
        WinnerMascotIcon.ShowMascot(hasWinner ? winner!.Mascot : null);
        WinnerName.Text = hasWinner ? winner!.UserName : ConstString.UI_HonorArena_Preview_WinnerEmpty;
        // This asks for null and not for hasWinner, so a season that nobody won still shows its
        // number next to the placeholder name.
        WinnerSeasonIndex.Text = winner is null
            ? ""
            : string.Format(ConstString.UI_HonorArena_SeasonIndexFomat, HonorArenaRules.CycleOf(winner.AchievedSeasonIndex));
    }

    public void OnClickedWinnerIconButton()
    {
        if (info is { UserID: not 0 }) HonorArenaPrevieWinnerProcedure.ShowWinnerOf(info.AchievedSeasonIndex);
    }

    public void OnClickedShowHallOfFameButton() => Game.Network.HonorArena.GetHonorArenaRankerOfTheGradeListInfo(
        grade, winners => UIWinPopUpHonorArenaHallOfFame.Create(grade, winners));

    [Layout(Template)]
    private static SceneObject Layout()
    {
        HonorArenaPreviewGradeGroup group = new();
        // The frame comes first in the box, behind the cloth, and is 8 larger each way, so that
        // only its rim can be seen around the banner.
        SceneObject made = Kit.Vertical("Grade", Gap,
            Kit.Box("Banner", Width, BannerHeight,
                Kit.Picture("Frame", "slot-chosen", Width + FrameMargin, BannerHeight + FrameMargin).Taken(out group.SelectedFrame),
                new SceneObject("Cloth") { new UITexture { Width = Width, Height = BannerHeight } }.Into(out group.BackgroundImage),
                Kit.Portrait("Winner", FaceSize).At(0, FaceY).Into(out group.WinnerMascotIcon)
                    .With(new Button { Clicked = group.OnClickedWinnerIconButton }),
                Kit.Title("Name", 24, width: TextWidth, color: Hue.White, outline: 2.5f).At(0, NameY).Into(out group.WinnerName),
                Kit.Text("Season", 20, width: TextWidth, color: Hue.White, outline: 2.5f).At(0, SeasonY).Into(out group.WinnerSeasonIndex)),
            Kit.Button("HallOfFame", Width, Tone.Violet, group.OnClickedShowHallOfFameButton, height: ButtonHeight)
                .Into(out group.HallOfFameButtonLabel));
        // A player's name is shown as typed, without reading markup in it.
        group.WinnerName.ReadsMarkup = false;
        return made.With(group);
    }
}
