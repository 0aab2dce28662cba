/*
 * Shows a hero's icon above a gauge and plays the gain of experience on it. Init must come first,
 * since it makes the icon through which the panel later finds its hero. GainExp then changes the
 * hero at once and returns the animation, which starts from the old level and calls back into
 * OnLevelReached as levels are passed. AllExpGained turns true when that animation has run out,
 * which is what the party panel waits for.
 */
namespace Quillmoor;

/// <summary>One hero's icon and experience in a result window.</summary>
public sealed class UiHeroExpResult : UiExpResultBase
{
    /// <summary>
    /// The icon, the gap and the gauge below it: Size + 34.
    /// </summary>
    public const int Height = StandardIconHandler.Size + GaugeGap + GaugeHeight;

    private const string Template = "UI2/Window/ResultWinBase/HeroExpResult";
    private const int GaugeGap = 10, GaugeHeight = 24, GaugeRim = 3, GainFont = 18, MarkerSize = 56;

    public SceneObject IconHolder;
    public Label GainLabel;
    private StandardIconHandler icon = null!;

    /// <summary>The gain has been shown to its end.</summary>
    public bool AllExpGained { get; set; }

    /// <summary>
    /// Valid only after Init, as icon is null until then.
    /// </summary>
    private HeroData Hero => icon.HeroIconControl.TargetHeroData!;

    public static UiHeroExpResult CreateIconObjectUnder(SceneObject parent)
    {
        UiHeroExpResult panel = CommonProcedure.CreateInstanceUnder<UiHeroExpResult>(parent, Template)!;
        panel.Owner.LocalScale = Vector3.One;
        panel.Owner.LocalPosition = default;
        return panel;
    }

    /// <summary>Tells the player of a hero who has just reached the highest level, for which a gift is in the mail.</summary>
    public static void AnnounceMaxLevel(HeroData hero)
    {
        UiWinSimpleNotification.CreateForMaxLevelHero(
            string.Format(ConstString.UI_HeroMaxLevelMsgFormat, Game.HeroNameLangSpec.FindByName(hero.HeroSpec.UiNameId)));
        Game.PlayerData.MailBox.UpdateNow();
    }

    public void Init(HeroData heroData)
    {
        icon = StandardIconHandler.CreateIconObjectUnder(IconHolder);
        icon.UpdateFrom(heroData, forDisplay: false);
        icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
        SetExp(heroData, heroData.CurrentLevel, heroData.CurrentExp);
        // At the highest level this text stands where the gain would be, and it stays there if
        // GainExp gets no steps back.
        if (heroData.CurrentLevel >= heroData.HeroSpec.MaxLevel) GainLabel.Text = ConstString.UI_FormationReinforcementMaxLevel;
        Prepare();
    }

    public void SetExp(HeroData heroData, int lv, long exp)
    {
        // At the highest level the need is 0, which leaves the gauge empty and avoids a division
        // by zero. Below it, 50 of 200 fills a quarter.
        long need = lv < heroData.HeroSpec.MaxLevel ? HeroProcedure.BaseExpNeededToLevelUp(heroData) : 0;
        ExpGauge.Value = need > 0 ? (float)exp / need : 0;
    }

    public void SetLevel(int lv, int maxLv) => icon.HeroIconControl.SetHeroLevelLabel(lv, maxLv);

    /// <summary>The hero gets the experience in this call; the steps that it returns only show that.</summary>
    public IEnumerator<Wait> GainExp(int gainedExp)
    {
        // Level and experience are read before HandleExpGained changes them, because the animation
        // has to start from the old state.
        int level = Hero.CurrentLevel;
        long exp = Hero.CurrentExp;
        List<long> needs = [];
        Give(() => needs = HeroProcedure.HandleExpGained(Hero, gainedExp));
        if (needs.Count > 0) GainLabel.Text = string.Format(CultureInfo.CurrentCulture, UiPointEarningAnimator.PrintFormatGained, gainedExp);
        // The whole gain is added to the old experience: with 40 before and 100 gained, the
        // animation starts at the old level with 140 to spread over needs.
        return Gaining(level, exp + gainedExp, needs);
    }

    /// <summary>
    /// The hero's record already has its final level by now, so the label takes the level that the
    /// animation has reached, not Hero.CurrentLevel.
    /// </summary>
    protected override void OnLevelReached(int level)
    {
        SetLevel(level, Hero.HeroSpec.MaxLevel);
        UiSoundManager.Instance?.PlayHeroLevelUp();
        if (level != Hero.HeroSpec.MaxLevel) return;
        AnnounceMaxLevel(Hero);
    }

    /// <summary>
    /// An iterator, unlike GainExp: nothing in here runs until the first step is taken.
    /// </summary>
    private IEnumerator<Wait> Gaining(int curLv, long curExp, List<long> maxExpList)
    {
        AllExpGained = false;
        SetLevel(curLv, Hero.HeroSpec.MaxLevel);
        yield return Wait.For(Fill(curLv, curExp, maxExpList));
        AllExpGained = true;
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int size = StandardIconHandler.Size;
        // The rim is taken off on both sides, so the fill is 6 smaller than the trough in width
        // and height.
        Sprite fill = new() { SpriteName = "gauge-fill", Width = size - GaugeRim * 2, Height = GaugeHeight - GaugeRim * 2, Color = Hue.Leaf };
        UiHeroExpResult panel = new() { ExpGauge = new() { Foreground = fill } };
        return Kit.Vertical("HeroExpResult", GaugeGap,
                Kit.Box("Icon", size, size).Taken(out panel.IconHolder),
                Kit.Picture("Gauge", "gauge-trough", size, GaugeHeight).With(panel.ExpGauge).With(
                    new SceneObject("Fill") { fill },
                    Kit.Text("Gain", GainFont, width: size - GaugeGap, outline: 2).Into(out panel.GainLabel)))
            .With(Kit.Picture("Level up", "arrow-up", MarkerSize, color: Hue.Lamp).At(0, size / 4f).Into(out panel.LevelUpMarker))
            .With(panel);
    }
}
