/*
 * Fills a ranking row with a player and opens that player's party on a tap. Build puts the score
 * label into the shared form, and OnSetItemData keeps the profile that OnMascotClicked reads
 * later.
 */
namespace Quillmoor;

/// <summary>A player in the ranking of either arena.</summary>
public sealed class ArenaLeaderboardItem : RankerListItem
{
    public Label ScoreLabel;
    private ArenaRankerShortProfile? connectedData;

    public static SceneObject Build(int width)
    {
        ArenaLeaderboardItem row = new();
        return Form(row, width, Kit.Text("Score", 23, width: ScoreWidth, pivot: Pivot.Right, color: Hue.Plum).Into(out row.ScoreLabel));
    }

    public override void OnSetItemData(int index, object obj)
    {
        // Any other object leaves null here, which also turns off the tap.
        connectedData = obj as ArenaRankerShortProfile;
        if (connectedData is not { } profile) return;
        ShowRanker(profile.Mascot, profile.Rank, profile.UserName);
        ScoreLabel.Text = ArenaTexts.Points(profile.Score);
    }

    public override void OnMascotClicked()
    {
        if (connectedData is not { } profile) return;
        // A season index other than 0 selects the honor arena's service.
        new ArenaService(IsHonorArena: profile.AchievedSeasonIndex != 0).GetPartyInfo(profile.UserID, user => UIWinPopUpArenaUserInfo.Create(user));
    }
}
