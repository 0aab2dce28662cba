/*
 * Lays out and fills one row of the first-clear list: wave, tick, gems and a second reward. Build
 * places a gold icon holder and a texture on the same second spot, and OnSetItemData switches on
 * whichever fits the reward type. The row also keeps its window, whose status decides whether the
 * tick is seen.
 */
namespace Quillmoor;

/// <summary>What the first time at a wave pays: gems, and gold or a thing of which only the kind is known.</summary>
public sealed class InfiniteRewardsInfoListItem : BaseListItem
{
    public const int Pitch = 98;

    private const int Height = 94, IconSize = 80, Margin = 14, TickSize = 44;

    public StandardIconDefaultHolder FirstIconHolder, SecondIconHolder;
    public UITexture SecondRewardTexture;
    public Label WaveText;
    public SceneObject CompleteFader;
    /// <summary>
    /// Its status is read at fill time, not in Build, because the layout builds the row before Open
    /// has stored one.
    /// </summary>
    public UiWinPopupInfiniteFirstClearRewardInfo Window;

    public static SceneObject Build(int width, UiWinPopupInfiniteFirstClearRewardInfo window)
    {
        InfiniteRewardsInfoListItem row = new()
        {
            FirstIconHolder = new(),
            SecondIconHolder = new(),
            SecondRewardTexture = new() { Width = IconSize, Height = IconSize },
            Window = window,
        };
        return Kit.Card("Wave", width, Height, Kit.Horizontal("Parts", Margin,
            Kit.Text("Text", 24, width: width - IconSize * 2 - TickSize - Margin * 5, pivot: Pivot.Left).Into(out row.WaveText),
            Kit.Box("Done", TickSize, TickSize, Kit.Picture("Reached", "tick", TickSize, color: Hue.Leaf).Taken(out row.CompleteFader)),
            Place("First", row.FirstIconHolder),
            Place("Second", row.SecondIconHolder).With(new SceneObject("Thing") { row.SecondRewardTexture }))).With(row);

        static SceneObject Place(string name, StandardIconDefaultHolder holder) => Kit.Box(name, IconSize, IconSize,
            Kit.Group("Icon").Scaled((float)IconSize / StandardIconHandler.Size).With(holder));
    }

    public override void OnSetItemData(int index, object obj)
    {
        if (obj is not InfinitePointRewardSpec spec) return;
        bool isGold = spec.RewardType == InfinitePointRewardType.Gold;
        WaveText.Text = InfiniteTexts.Wave(spec.Point);
        // A wave just reached counts: with a MaxWave of 30, rows for 30 and below show the tick
        // and 40 doesn't. Without a status the comparison is false, so the tick is hidden.
        CompleteFader.Active = Window.currentStatus?.MaxWave >= spec.Point;
        FirstIconHolder.Icon.OtherItemIconControl.UpdateFromGem(spec.GemReward);
        SecondIconHolder.Icon.OtherItemIconControl.UpdateFromGold(spec.RewardAmount);
        // Both are set on every fill, so a row that showed a texture before can show gold again,
        // and the reverse.
        SecondIconHolder.Owner.Active = isGold;
        SecondRewardTexture.Owner.Active = !isGold;
        if (!isGold) Game.TextureResourceManager.SetTexture(SecondRewardTexture, spec.RewardTextureName);
    }
}
