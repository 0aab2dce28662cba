/*
 * Runs two experience displays in a started game and compares what they end on with worked
 * numbers. One test drives the result panel of a single hero through several level-ups while it
 * polls the label; the other plays the row of heroes shown after a dungeon. QuietInn is created
 * per test and disposed after it.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.HeroManagementTests;

public sealed class HeroExperienceTests : IDisposable
{
    private readonly QuietInn inn = new();
    private readonly HeroData hero = PartySamples.Heroes()[0];

    private static SceneObject Root => MainUiConnector.Instance.UiRoot;

    public void Dispose() => inn.Dispose();

    [Fact]
    public void TheGaugeRollsOverAtEachLevel()
    {
        // Two whole levels plus half of the third are gained, so the hero must stop at level + 2
        // with the gauge at .5.
        int level = hero.CurrentLevel, gain = Need(level + 1) + Need(level + 2) + Need(level + 3) / 2;
        UiHeroExpResult panel = UiHeroExpResult.CreateIconObjectUnder(Root);
        panel.Init(hero);
        panel.Run(panel.GainExp(gain));
        Assert.Equal(level + 2, hero.CurrentLevel);

        HashSet<string> shown = [];
        Label label = panel.Owner.Find<HeroStandardIconControl>()!.LevelLabel;
        // Until polls while the animation runs, and the set collapses repeated texts, so a level
        // that is skipped on screen shows up as a missing entry.
        Until(() =>
        {
            shown.Add(label.Text);
            return panel.AllExpGained;
        });
        Assert.Equal([$"Lv{level}", $"Lv{level + 1}", $"Lv{level + 2}"], shown);
        Assert.Equal(.5f, panel.ExpGauge.Value, tolerance: .02f);
    }

    [Fact]
    public void TheRowOfHeroesEndsOnTheLastBarAndCoversItsFreePlaces()
    {
        Root.Add(UiWinPopUpScenarioDungeonClearHeroList.Build("Heroes", out UiWinPopUpScenarioDungeonClearHeroList list));
        list.Add(hero);
        // 40 old plus 300 gained makes 340; taking off 100 and then 150 leaves 90 of the last bar
        // of 200, which is the .45 expected below.
        list.UpdateHeroIcons(gainedExp: 300, oldExps: [40], maxExpsForLevelUp: [[100, 150, 200]]);
        Play("wait 2");
        Assert.Equal(.45f, list.EXPGauge[0].FillAmount, tolerance: .001f);
        Assert.Equal([false, true, true, true, true], list.BlockedHeroIcons.Select(cover => cover.Owner.Active));
    }

    private int Need(int level) => (int)Game.LevelUp.GetExp(hero.HeroSpec.Grade, level)!.Exp;
}
