/*
 * Checks the inn's main screen for texts that do not fit and for what the back key does. The
 * layout test runs once for each language and measures captions and signs with real fonts. The
 * language is a static setting, so it is chosen before the game starts and cleared after each
 * test.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.MenuTests;

public sealed class InnMenuTests : IDisposable
{
    /// <summary>
    /// Space that has to stay free between a caption and the edge of the screen.
    /// </summary>
    private const float Air = 4;

    public void Dispose() => Launch.Language = null;

    [Theory]
    [InlineData(LanguageType.English)]
    [InlineData(LanguageType.Spanish)]
    [InlineData(LanguageType.Portuguese)]
    public void SignsAndCaptionsAreWholeAndClearOfTheEdge(LanguageType language)
    {
        Launch.Language = language;
        using PlayedGame game = new();
        game.StartOn("device");
        // The widths mean something only with real fonts, so these are set before the screen is
        // entered.
        LayoutCheck.UseRealFonts();
        EnterAs("late");
        InnMenu menu = MenuPanel.Instance!.InnMenuController;
        // Both are switched on by hand so that their captions are laid out too, and the step lets
        // that happen.
        menu.AdventPrepare.Active = menu.AdventDungeon.Active = true;
        Step();

        Label[] captions =
        [
            menu.MailButtonLabel, menu.EventButtonLabel, menu.AdventPrepareLabel, menu.AdventDungeonLabel,
            menu.Owner.Find<InnMenuTopLeftSubMenuControl>()!.MenuLabel,
        ];
        Assert.All(captions, caption =>
        {
            Assert.False(caption.IsCut, caption.Text);
            // Takes whichever side reaches farther from the middle: a caption from -300 to 280
            // counts as 300, which must not exceed half the width less the margin.
            Assert.InRange(MathF.Max(-caption.ShownArea.Left, caption.ShownArea.Right), 0, InterfaceRoot.ReferenceWidth / 2f - Air);
        });

        List<LevelBaseUIForInn> signs = MainUiConnector.Instance.UiRoot.FindAll<LevelBaseUIForInn>(inactive: true);
        // Hidden signs are included in the search. This makes sure the training room's is among
        // them before all are measured.
        Assert.Contains(signs, sign => sign.AttachedLevelData.Spec.Type == LevelType.TrainingRoom);
        Assert.All(signs, sign => Assert.False(sign.LevelNameLabel.IsCut, sign.LevelNameLabel.Text));
    }

    [Fact]
    public void TheBackKeyAsksToLeaveAlsoWhileTheFloorsAreOut()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("mid");
        Play("tap MenuCategory_Inn", "wait 1", "key Escape");
        Assert.Equal(ConstString.UI_ApplicationExitMsg, Await<UiWinSimpleConfirm>().MessageLabel.Text);
        Play("key Escape", "gone UiWinSimpleConfirm");

        // A category that opens a window does so again once that is closed.
        for (int i = 0; i < 2; i++) Play("tap MenuCategory_Quest", "wait UiWinQuest", "wait 1", "key Escape", "gone UiWinQuest", "wait 1");
    }
}
