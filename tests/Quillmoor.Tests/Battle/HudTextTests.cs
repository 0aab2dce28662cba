/*
 * Plays one cave fight in three languages and asks LayoutCheck, at the fullest moments of the
 * screen, for texts that are cut or overlap. The test forces warning, boss meter, help item and
 * auto battle onto the screen together, checks, then repeats the check after the last wave and
 * after a defeat. An empty result from LayoutCheck means that nothing was found.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class HudTextTests : IDisposable
{
    private const int GoldenPotion = 410004;

    /// <summary>
    /// The language is static and would otherwise carry over into whichever test runs next.
    /// </summary>
    public void Dispose() => Launch.Language = null;

    [Theory]
    [InlineData(LanguageType.English)]
    [InlineData(LanguageType.Spanish)]
    [InlineData(LanguageType.Portuguese)]
    public void NoTextIsCutOrLiesOnAnotherInAFightOrAfterADefeat(LanguageType language)
    {
        // Must come before the run is built, so that the game starts in this language.
        Launch.Language = language;
        using PlayedRun run = new();
        LayoutCheck.UseRealFonts();
        run.Enter("Cave_Easy_15");
        ModuleDungeonPlayingUIBase screen = Dungeon.UIController.PlayingUI!;
        // Warnings cover the road along which it comes.
        screen.ClearWaveIcon(waveIndex: 2);
        screen.ShowBossLifeMeter(Foes[0].HeroData);
        screen.ShowWarning(Foes[0]);
        screen.BreakWarning(Foes[0]);
        screen.SetHelpItem(Game.ItemGenSpec.FindBaseSpec(GoldenPotion));
        screen.OnShowHelpItemDesc();
        while (screen.FingerKickGauge.cur > 0) screen.FingerKickGauge.Use();
        screen.BattleUIController.ForceAutoBattle();
        screen.BattleUIController.AutoSkillMark.OnClicked();
        Play("wait 0.3");
        Assert.Empty(LayoutCheck.Window(screen.Owner));
        Assert.Empty(MainTopPanel.Instance.Owner.FindObjects(name => name == "Shelf")
            .SelectMany(shelf => LayoutCheck.Behind(shelf.Get<Sprite>()!, screen.Owner)));

        // With the last wave the road goes, and the boss's meter takes its place.
        screen.HideWaveGauge();
        Play("wait 1");
        // The earlier warning was broken, so a new one is needed to check it beside the meter's
        // new place.
        screen.ShowWarning(Foes[0]);
        Play("wait 0.3");
        Assert.Empty(LayoutCheck.Window(screen.Owner));

        Dungeon.AllFriendList.ForEach(Slay);
        Play("wait FailedPanel", "wait 1");
        Assert.Empty(LayoutCheck.Window(screen.Owner));
    }
}
