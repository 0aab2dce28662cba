/*
 * Shows one tier of the ranking rewards as a card, with the ranks on the left and the honor points
 * on the right; Build makes the card and OnSetItemData fills it.
 */
namespace Quillmoor;

/// <summary>The honor points for a tier of the honor arena's ranking.</summary>
public sealed class HonorArenaRewardInfoListItem : BaseListItem
{
    public const int Pitch = 60;

    private const int Height = 56, Margin = 18, Font = 23;

    public Label RankText, PointText;

    public static SceneObject Build(int width)
    {
        HonorArenaRewardInfoListItem row = new();
        // Two equal halves that leave a margin on each side: a width of 600 gives 282 for each
        // text.
        int half = width / 2 - Margin;
        return Kit.Card("Tier", width, Height, Kit.Horizontal("Parts", 0,
            Kit.Text("Ranks", Font, width: half, pivot: Pivot.Left).Into(out row.RankText),
            Kit.Text("Points", Font, width: half, pivot: Pivot.Right, color: Hue.Plum).Into(out row.PointText))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // An item of another type leaves the row as it is.
        if (obj is not HonorArenaRankingRewardSpec tier) return;
        // A tier stores a single ranking, so the neighbouring tier's ranking is passed along for
        // the text, or null when there is no neighbour.
        HonorArenaRankingRewardSpec? better = Game.HonorArenaRankRewardSpecManager.TryGetNextRankingData(tier, 0);
        RankText.Text = ArenaTexts.Tier(tier.RankType, tier.Ranking, better?.Ranking);
        PointText.Text = string.Format(ConstString.UI_HonorArena_RewardPointFormat, tier.HonorPointReward);
    }
}
