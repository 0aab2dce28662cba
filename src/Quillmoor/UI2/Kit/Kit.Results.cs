namespace Quillmoor;

public static partial class Kit
{
    private const int RewardPitch = 100;

    /// <summary>The account's level and its gauge, for a <see cref="UiPlayerExpResult"/>.</summary>
    public static SceneObject PlayerExp(string name, float x, float y, int width)
    {
        const int levelWidth = 112;
        UiPlayerExpResult panel = new() { ExpGauge = new() };
        float left = -width / 2f;
        Sprite fill = new() { SpriteName = "gauge-fill", Width = width - levelWidth - 6, Height = 22, Color = Hue.Lamp };
        panel.ExpGauge.Foreground = fill;
        return Group(name, x, y,
            Title("Level", left, 0, 29, "", levelWidth - 8, Pivot.Left).Into(out panel.Level),
            Picture("Gauge", levelWidth / 2f, 0, "gauge-trough", width - levelWidth, 28).With(panel.ExpGauge).With(new SceneObject("Fill") { fill }),
            Picture("Level up", left + levelWidth, 12, "arrow-up", 48).Into(out panel.LevelUpMarker)).With(panel);
    }

    /// <summary>Places for the icons of a <see cref="UiItemRewardResult"/>, in lines from the upper left.</summary>
    public static SceneObject Rewards(string name, float x, float y, int columns, int lines = 1)
    {
        UiItemRewardResult panel = new();
        for (int i = 0; i < columns * lines; i++)
            panel.ItemRewardResultHolders.Add(
                new("Place", (i % columns - (columns - 1) / 2f) * RewardPitch, ((lines - 1) / 2f - i / columns) * RewardPitch));
        return Picture(name, x, y, "", columns * RewardPitch, lines * RewardPitch).With(panel).With([.. panel.ItemRewardResultHolders]);
    }

    /// <summary>An icon and a number beside it, for a <see cref="UiPointEarningAnimator"/>.</summary>
    public static SceneObject Earning(string name, float x, float y, string icon, int width = 200)
    {
        UiPointEarningAnimator counter = new();
        return Group(name, x, y,
            Picture("Icon", 24 - width / 2f, 0, icon, 48),
            Title("Number", 56 - width / 2f, 0, 31, "", width - 56, Pivot.Left, Hue.Gain).Into(out counter.TargetLabel)).With(counter);
    }
}
