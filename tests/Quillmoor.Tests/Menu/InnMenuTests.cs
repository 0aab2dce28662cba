using Hearth;
using Orvane.Network.API.Definitions.Types;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.MenuTests;

public sealed class InnMenuTests : IDisposable
{
    private const float Air = 4;

    public void Dispose() => Launch.Language = null;

    [Theory]
    [InlineData(LanguageType.English)]
    [InlineData(LanguageType.Spanish)]
    [InlineData(LanguageType.Portuguese)]
    public void CaptionsAtTheSidesAreWholeAndClearOfTheEdge(LanguageType language)
    {
        Launch.Language = language;
        using PlayedGame game = new();
        game.StartOn("device");
        LayoutCheck.UseRealFonts();
        EnterAs("late");
        InnMenu menu = MenuPanel.Instance!.InnMenuController;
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
            Assert.InRange(MathF.Max(-caption.ShownArea.Left, caption.ShownArea.Right), 0, InterfaceRoot.ReferenceWidth / 2f - Air);
        });
    }
}
