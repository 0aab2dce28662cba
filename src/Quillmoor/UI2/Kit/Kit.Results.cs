/*
 * Builds panels that show what was earned: account experience, item rewards and a counted number.
 * Each method creates the component that runs its panel, hands it the labels, sprites or places it
 * works on, and attaches it to the returned object.
 */
namespace Quillmoor;

public static partial class Kit
{
    private const int RewardPitch = 100;

    /// <summary>The account's level and its gauge, for a <see cref="UiPlayerExpResult"/>.</summary>
    public static SceneObject PlayerExp(string name, int width)
    {
        const int levelWidth = 112, troughHeight = 28;
        UiPlayerExpResult panel = new() { ExpGauge = new() };
        // The gauge takes what the level leaves: at width 400 the trough is 288 wide and centred
        // at 56, so it runs from -88 to the right edge at 200.
        int troughWidth = width - levelWidth;
        float left = -width / 2f;
        SceneObject fill = Picture("Fill", "gauge-fill", troughWidth - InkWidth * 2, troughHeight - InkWidth * 2, Hue.Lamp);
        panel.ExpGauge.Foreground = fill.Get<Sprite>();
        return Group(name,
            Title("Level", 29, width: levelWidth - 8, pivot: Pivot.Left).At(left, 0).Into(out panel.Level),
            Picture("Gauge", "gauge-trough", troughWidth, troughHeight).At(levelWidth / 2f, 0).With(panel.ExpGauge).With(fill),
            Picture("Level up", "arrow-up", 48).At(left + levelWidth, 12).Into(out panel.LevelUpMarker)).With(panel);
    }

    /// <summary>Places for the icons of a <see cref="UiItemRewardResult"/>, in lines from the upper left.</summary>
    public static SceneObject Rewards(string name, int columns, int lines = 1)
    {
        UiItemRewardResult panel = new();
        // Places run left to right, then down, centred on the middle. With 3 columns and 2 lines,
        // place 4 lands at x 0, y -50. The list must be full before the return, which copies it
        // into the children.
        for (int i = 0; i < columns * lines; i++)
            panel.ItemRewardResultHolders.Add(
                new("Place", (i % columns - (columns - 1) / 2f) * RewardPitch, ((lines - 1) / 2f - i / columns) * RewardPitch));
        return Picture(name, width: columns * RewardPitch, height: lines * RewardPitch).With(panel).With([.. panel.ItemRewardResultHolders]);
    }

    /// <summary>An icon and a number beside it, for a <see cref="UiPointEarningAnimator"/>.</summary>
    public static SceneObject Earning(string name, string icon, int width = 200)
    {
        // At width 200 the icon spans -100 to -52 and the number starts at -44, leaving a gap of
        // 8.
        const int iconSize = 48, numberX = iconSize + 8;
        UiPointEarningAnimator counter = new();
        SceneObject number = Title("Number", 31, width: width - numberX, pivot: Pivot.Left, color: Hue.Gain).Into(out counter.TargetLabel);
        return Group(name,
            Picture("Icon", icon, iconSize).At((iconSize - width) / 2f, 0),
            number.At(numberX - width / 2f, 0)).With(counter);
    }
}
