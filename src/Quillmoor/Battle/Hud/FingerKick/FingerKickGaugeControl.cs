/*
 * Counts the kicks in cur, from 0 to max, and mirrors them in a progress bar. Init fills the
 * gauge, UpdateGauge refills it with time, and a kick asks CanUse before it calls Use. AnimControl
 * does the showing and fading; it is made at first use and needs the bar and warning sprite by
 * then.
 */
namespace Quillmoor;

/// <summary>How many kicks the player has left. One comes back each second.</summary>
public sealed class FingerKickGaugeControl : SceneComponent
{
    public const string Template = "UI2/FingerKickGauge/FingerKickGauge";
    public const int max = 100;

    private const float gaugeIncreaseInterval = 1;
    private const int Width = 240, Height = 26;

    public ProgressBar ProgressBar;
    public Sprite WarningColorSprite;

    private float elapsedTime;

    public int cur { get; private set; }

    public bool IsShown => ProgressBar.ActiveInTree;

    private FingerKickGaugeAnimationControl AnimControl => field ??= new(ProgressBar.Owner.Get<Widget>()!, WarningColorSprite);

    public void Init()
    {
        cur = max;
        SetProgressBar();
        ProgressBar.Owner.Active = true;
        // Leaves the bar active but transparent, so IsShown is true even before the first kick.
        AnimControl.HideImmediately();
    }

    public void Hide() => ProgressBar.Owner.Active = false;

    public void UpdateGauge(float deltaTime)
    {
        // A full gauge holds the time at zero, so cur can't pass max. One call adds at most one
        // kick: 2.5 seconds at once still give one.
        elapsedTime = cur < max ? elapsedTime + deltaTime : 0;
        if (elapsedTime < gaugeIncreaseInterval) return;
        elapsedTime = 0;
        cur++;
        SetProgressBar();
    }

    /// <summary>An empty gauge flashes.</summary>
    public bool CanUse()
    {
        if (cur <= 0) AnimControl.ShowEmpty();
        return cur > 0;
    }

    public void Use()
    {
        if (cur > 0) cur--;
        SetProgressBar();
        AnimControl.Show();
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        FingerKickGaugeControl gauge = new();
        SceneObject bar = Kit.Gauge("Bar", Width, Height, Hue.Lamp, "fist").Into(out gauge.ProgressBar);
        return Kit.Group("FingerKickGauge", bar.With(
            Kit.Picture("Empty", "gauge-fill", Width, Height, Hue.Coral.WithAlpha(0)).Into(out gauge.WarningColorSprite))).With(gauge);
    }

    /// <summary>
    /// Without the cast, whole-number division would turn 50 of 100 into 0 instead of .5.
    /// </summary>
    private void SetProgressBar() => ProgressBar.Value = cur / (float)max;
}
