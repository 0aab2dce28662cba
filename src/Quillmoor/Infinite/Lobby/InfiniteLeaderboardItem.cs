/*
 * Shows one player of the ranking: Build makes the row and its two labels, OnSetItemData fills
 * them, and a click on the mascot fetches that player's party. The profile last set is kept for
 * the click.
 */
namespace Quillmoor;

/// <summary>A player in the endless dungeon's ranking of the day.</summary>
public sealed class InfiniteLeaderboardItem : RankerListItem
{
    public Label ScoreLabel, WaveLabel;
    private InfiniteRankerShortProfile? connectedData;

    public static SceneObject Build(int width)
    {
        const int gap = 4;
        InfiniteLeaderboardItem row = new();
        return Form(row, width, Kit.Vertical("Results", gap,
            Kit.Text("Score", 23, width: ScoreWidth, pivot: Pivot.Right, color: Hue.Plum).Into(out row.ScoreLabel),
            Kit.Text("Wave", 20, width: ScoreWidth, pivot: Pivot.Right, color: Hue.Second).Into(out row.WaveLabel)));
    }

    public override void OnSetItemData(int index, object obj)
    {
        // An object of another type becomes null here. The labels then keep their text, but a
        // click does nothing.
        connectedData = obj as InfiniteRankerShortProfile;
        if (connectedData is not { } profile) return;
        ShowRanker(profile.Mascot, profile.Rank, profile.UserName);
        ScoreLabel.Text = ArenaTexts.Points(profile.Score);
        WaveLabel.Text = InfiniteTexts.Wave(profile.Wave);
    }

    /// <summary>
    /// The window opens when the server has answered.
    /// </summary>
    public override void OnMascotClicked()
    {
        if (connectedData is { } profile) Game.Network.Infinite.GetPartyInfo(profile.UserID, user => UiWinPopupInfiniteUserInfo.Create(user));
    }
}
