/*
 * Shows one reward, either for a score or for a tier of the ranking. OnSetItemData chooses by the
 * type of the object and reads the status from the popup that holds the list, and Show writes the
 * result. An object of another type leaves the row as it was.
 */
namespace Quillmoor;

/// <summary>The gems for a tier of the arena's ranking, or for a score.</summary>
public sealed class ArenaRewardInfoListItem : BaseListItem
{
    public const int Pitch = 100;

    private const int Height = 96, IconSize = 84, Margin = 10, TickSize = 40;

    public StandardIconDefaultHolder GemIconHolder;
    public Label RankText;
    public SceneObject CompleteFader;
    public UiWinPopupArenaRewardInfo Window;

    public static SceneObject Build(int width, UiWinPopupArenaRewardInfo window)
    {
        ArenaRewardInfoListItem row = new() { GemIconHolder = new(), Window = window };
        // Measured from the card's centre. For a width of 500 the text runs from -230 to 116, the
        // tick from 116 to 156 and the icon from 156 to 240, so the three meet without
        // overlapping.
        float textX = Margin * 2 - width / 2f, iconX = (width - IconSize) / 2f - Margin, tickX = iconX - (IconSize + TickSize) / 2f;
        return Kit.Card("Tier", width, Height,
            Kit.Text("Text", 23, width: width - IconSize - TickSize - Margin * 3, pivot: Pivot.Left).At(textX, 0).Into(out row.RankText),
            Kit.Group("Gems").At(iconX, 0).Scaled((float)IconSize / StandardIconHandler.Size).With(row.GemIconHolder),
            Kit.Picture("Reached", "tick", TickSize, color: Hue.Leaf).At(tickX, 0).Taken(out row.CompleteFader)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        ArenaStatusInfo status = Window.Status;
        if (obj is PointRewardData score)
        {
            // The higher of the two scores counts: with 1200 now and 1500 last rewarded, the row
            // for 1400 keeps its tick.
            bool isReached = Math.Max(status.Score, status.LastReceiveRewardScore) >= score.Point;
            Show(ArenaTexts.Points(score.Point), score.Gems(status.ArenaRewardEventActivated), isReached);
        }
        else if (obj is RankingRewardData tier)
        {
            // The better tier's ranking goes into the text too, or null if there is none.
            RankingRewardData? better = Game.ArenaRankRewardSpecManager.TryGetNextRankingData(tier, 0);
            Show(ArenaTexts.Tier(tier.RankType, tier.Ranking, better?.Ranking), tier.Gems(status.ArenaRewardEventActivated), isReached: false);
        }
    }

    private void Show(string text, int gems, bool isReached)
    {
        RankText.Text = text;
        GemIconHolder.Icon.OtherItemIconControl.UpdateFromGem(gems);
        CompleteFader.Active = isReached;
    }
}
