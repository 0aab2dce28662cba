/*
 * Shows a boss's name, health ratio and buffs, and makes the bar swell briefly whenever the ratio
 * changes. ShowBossLifeMeter fills in the name and readies the buff row, then UpdateBossLifeGuage
 * runs as a coroutine that feeds the bar frame by frame. LateFrame turns the time since the last
 * change into a scale. Visibility hangs on two separate flags that meet in UpdateAlpha.
 */
namespace Quillmoor;

/// <summary>The name, health and buffs of one boss, at the top of the screen.</summary>
public sealed partial class BossLifeMeter : SceneComponent
{
    private const float SwellSeconds = .05f, ShrinkSeconds = .15f;

    private static readonly Vector3 SwollenScale = new(1.04f, 1.1f, 1);

    public Widget BossLifeMeterWidget;
    public Label BossMonsterName;
    public ProgressBar BossHpGaugeBar;
    public SceneObject BossLifeGaugeBar;
    public BuffIconGroupControl BossBuffControl;

    /// <summary>
    /// Kept apart so that the end of a cut-scene does not bring back a meter that was hidden for
    /// its own sake.
    /// </summary>
    private bool isShown, isHiddenCommonUI;
    private float sincePulse = float.PositiveInfinity;

    public void ShowBossLifeMeter(HeroData boss)
    {
        BossMonsterName.Text = Game.HeroNameLangSpec.FindByName(boss.HeroSpec.UiNameId);
        BossBuffControl.Init(boss);
        isShown = true;
        UpdateAlpha();
    }

    public void HideBossLifeMeter()
    {
        isShown = false;
        UpdateAlpha();
    }

    /// <summary>For a cut-scene.</summary>
    public void HideCommonUI()
    {
        isHiddenCommonUI = true;
        UpdateAlpha();
    }

    public void RestoreCommonUI()
    {
        isHiddenCommonUI = false;
        UpdateAlpha();
    }

    /// <summary>Follows the boss until its health is gone.</summary>
    public IEnumerator<Wait> UpdateBossLifeGuage(HeroData boss)
    {
        // Set before the loop, so that the first pass finds no change and a new meter does not
        // pulse.
        BossHpGaugeBar.Value = boss.Parameters.HealthRatio;
        while (boss.Parameters.CurHP > 0)
        {
            float before = BossHpGaugeBar.Value;
            BossHpGaugeBar.Value = boss.Parameters.HealthRatio;
            if (BossHpGaugeBar.Value != before) AnimateBossLifeMeter();
            BossBuffControl.UpdateBuffIcons(boss.Actor, GameTime.Step);
            yield return Wait.Frame;
        }
    }

    /// <summary>Starts the bar's pulse anew.</summary>
    public void AnimateBossLifeMeter() => sincePulse = 0;

    protected override void LateFrame()
    {
        sincePulse += GameTime.Step;
        // Grows for .05 s to 1.04 by 1.1, then bounces back to its plain size by .2 s. A new hit
        // in between starts again from the plain size.
        float swelling = sincePulse < SwellSeconds
            ? Easing.At(Ease.OutQuad, sincePulse / SwellSeconds)
            : 1 - Easing.At(Ease.InBounce, (sincePulse - SwellSeconds) / ShrinkSeconds);
        BossLifeGaugeBar.LocalScale = Vector3.Lerp(Vector3.One, SwollenScale, swelling);
    }

    private void UpdateAlpha() => BossLifeMeterWidget.Alpha = isShown && !isHiddenCommonUI ? 1 : 0;
}
