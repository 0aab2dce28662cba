/*
 * Lays out and fills one row of a ranking reward list: the tier's text, a coin icon and an amount.
 * Build runs first and leaves the created labels in the row's fields. OnSetItemData then
 * overwrites them for each spec it is given, so the row keeps nothing of the tier itself.
 */
namespace Quillmoor;

/// <summary>The mimic coins for a tier of the day's ranking.</summary>
public sealed class InfiniteRewardInfoListItem : BaseListItem
{
    public const int Pitch = 84;

    private const int Height = 80, IconSize = 68, Margin = 14, CoinsWidth = 120;

    public StandardIconDefaultHolder MimicIconHolder;
    public Label RankText, MimicCoinReward;

    public static SceneObject Build(int width)
    {
        InfiniteRewardInfoListItem row = new() { MimicIconHolder = new() };
        return Kit.Card("Tier", width, Height, Kit.Horizontal("Parts", Margin,
            Kit.Text("Ranks", 23, width: width - IconSize - CoinsWidth - Margin * 4, pivot: Pivot.Left).Into(out row.RankText),
            Kit.Box("Place", IconSize, IconSize,
                Kit.Group("Coins").Scaled((float)IconSize / StandardIconHandler.Size).With(row.MimicIconHolder)),
            Kit.Text("Amount", 24, width: CoinsWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out row.MimicCoinReward))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // Any other object, null included, leaves the row as it was.
        if (obj is not InfiniteRankingRewardSpec spec) return;
        InfiniteRankingRewardSpec? better = Game.InfiniteRankRewardSpecManager.TryGetNextRankingData(spec, 0);
        RankText.Text = ArenaTexts.Tier(spec.RankType, spec.Ranking, better?.Ranking);
        // The format groups thousands and keeps a zero visible: in an English culture 12500 gives
        // 12,500 and 0 gives 0.
        MimicCoinReward.Text = ConstString.UI_Infinite_MimicCoin.Replace("{value}", $"{spec.PointReward:#,##0}", StringComparison.Ordinal);
        MimicIconHolder.Icon.OtherItemIconControl.UpdateFromMimicCoin(spec.PointReward);
    }
}
