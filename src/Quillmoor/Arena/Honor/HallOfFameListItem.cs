/*
 * Shows one past season of the hall of fame as a card with season, mascot, name and score. Build
 * lays the card out once and hands its parts to the row's fields; OnSetItemData then fills them
 * from a Data record and keeps that record for the mascot's button. A profile with UserID 0 stands
 * for a season without a winner, so it gets a placeholder name, no mascot, no score and no
 * reaction to a tap.
 */
namespace Quillmoor;

/// <summary>A past winner. A tap on the mascot shows the party that won.</summary>
public sealed class HallOfFameListItem : BaseListItem
{
    /// <summary>
    /// The distance from one row to the next: the card's height of 88 and 4 of free space.
    /// </summary>
    public const int Pitch = 92;

    private const int Height = 88, Gap = 10, FaceSize = 74, SeasonWidth = 110, ScoreWidth = 110, Font = 22;

    public Label SeasonIndexLabel, UserNameLabel, ScoreLabel;
    public UITexture Mascot;
    private Data connectedData = null!;

    public static SceneObject Build(int width)
    {
        HallOfFameListItem row = new();
        SceneObject made = Kit.Card("Winner", width, Height, Kit.Horizontal("Parts", Gap,
            Kit.Text("Season", Font, width: SeasonWidth, color: Hue.Heading).Into(out row.SeasonIndexLabel),
            Kit.Portrait("Mascot", FaceSize).Into(out row.Mascot).With(new Button { Clicked = row.OnMascotClicked }),
            Kit.Title("Name", 25, width: width - SeasonWidth - FaceSize - ScoreWidth - Gap * 6, pivot: Pivot.Left).Into(out row.UserNameLabel),
            Kit.Text("Score", Font, width: ScoreWidth, pivot: Pivot.Right, color: Hue.Plum).Into(out row.ScoreLabel)));
        // Player names are shown letter for letter, so markup characters in a name can't change
        // the label.
        row.UserNameLabel.ReadsMarkup = false;
        return made.With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        connectedData = (Data)obj;
        ArenaRankerShortProfile winner = connectedData.Profile;
        SeasonIndexLabel.Text = string.Format(ConstString.UI_HonorArena_SeasonIndexFomat, HonorArenaRules.CycleOf(winner.AchievedSeasonIndex));
        // Both cases set all the parts, so a row that gets another item keeps nothing of the
        // former one.
        bool hasWinner = winner.UserID != 0;
        Mascot.ShowMascot(hasWinner ? winner.Mascot : null);
        UserNameLabel.Text = hasWinner ? winner.UserName : ConstString.UI_HonorArena_Preview_WinnerEmpty;
        ScoreLabel.Text = hasWinner ? ArenaTexts.Score(winner.Score) : "";
    }

    public void OnMascotClicked()
    {
        if (connectedData.Profile.UserID != 0) HonorArenaPrevieWinnerProcedure.ShowWinnerOf(connectedData.Profile.AchievedSeasonIndex);
    }

    public sealed record Data(ArenaRankerShortProfile Profile);
}
