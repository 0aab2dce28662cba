/*
 * Counts a hero's mana up to a maximum and mirrors it on a bar with overlays for full, waiting and
 * blocked. Init must supply a hero before the count means anything. Changes go through AccumMana,
 * which caps the sum and redraws the bar, but callers choose the overlay with the Set and Reset
 * methods.
 */
namespace Quillmoor;

/// <summary>Holds a hero's mana. Made without its widgets, as for the other side of an arena fight, it only counts.</summary>
public sealed partial class ManaGauge : SceneComponent
{
    private const float PulseUpSeconds = .05f, PulseDownSeconds = .15f;

    private static readonly Vector2 PulseScale = new(1.02f, 1.1f);

    public ProgressBar? Gauge;
    public SceneObject? FullGauge, BlockedArea, Arrows, WaitSprite;

    private float maxManaCount;

    public HeroData? TargetHero { get; private set; }

    public float ManaCount { get; private set; }

    public bool IsFullMana => ManaCount >= maxManaCount;

    /// <summary>
    /// Made at first use, when Owner is there to be scaled. A gauge without widgets doesn't get
    /// this far, because AddManaWithAnimation checks Gauge first.
    /// </summary>
    private ScalePulse Pulse => field ??= new(Owner, PulseScale, PulseUpSeconds, PulseDownSeconds, Ease.InBounce);

    /// <summary>
    /// Null clears the widgets but leaves the hero, the mana and the maximum as they were.
    /// </summary>
    public void Init(HeroData? hero)
    {
        ResetFullGauge();
        ResetBlockGauge();
        Gauge?.Value = 0;
        if (hero is null) return;
        TargetHero = hero;
        ManaCount = 0;
        maxManaCount = hero.Parameters.MaxMana(heroOnly: false);
    }

    public bool HasEnoughMana(int count) => ManaCount >= count;

    /// <summary>
    /// Caps at the top alone: with a maximum of 100, 90 + 20 gives 100. UseMana passes a negative
    /// count, and nothing here stops the sum at zero.
    /// </summary>
    public void AccumMana(float count)
    {
        ManaCount = MathF.Min(ManaCount + count, maxManaCount);
        UpdateUI();
    }

    /// <summary>The mana and the callback don't wait for the pulse.</summary>
    public void AddManaWithAnimation(float count, Action? callback)
    {
        if (Gauge is not null) Pulse.Play();
        AccumMana(count);
        if (IsFullMana) Game.GlobalObjects.TutorialManager.CheckFullMana = false;
        callback?.Invoke();
    }

    /// <summary>Ask <see cref="HasEnoughMana"/> first.</summary>
    public void UseMana(int count)
    {
        if (count <= 0) return;
        ResetFullGauge();
        AccumMana(-count);
    }

    /// <summary>
    /// Since the mana is capped at the maximum, a maximum of zero ends in the first branch and
    /// isn't divided by.
    /// </summary>
    public void UpdateUI() => Gauge?.Value = ManaCount <= 0 ? 0 : ManaCount / maxManaCount;

    public void SetFullGauge()
    {
        ShowFull();
        ResetWaitGauge();
    }

    public void ResetFullGauge() => FullGauge?.Active = false;

    public void SetWaitGauge()
    {
        ShowFull();
        ShowWaiting(isWaiting: true);
    }

    public void ResetWaitGauge() => ShowWaiting(isWaiting: false);

    public void SetBlockGauge()
    {
        ResetFullGauge();
        BlockedArea?.Active = true;
    }

    public void ResetBlockGauge() => BlockedArea?.Active = false;

    private void ShowFull()
    {
        FullGauge?.Active = true;
        ResetBlockGauge();
    }

    /// <summary>
    /// Full and waiting share one overlay, so the hourglass and the arrows take turns in it.
    /// </summary>
    private void ShowWaiting(bool isWaiting)
    {
        WaitSprite?.Active = isWaiting;
        Arrows?.Active = !isWaiting;
    }
}
