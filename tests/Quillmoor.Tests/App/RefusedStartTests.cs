using Hearth;
using Orvane.Network.API.Definitions.PlatformAccounts;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Tests.AppTests;

public sealed class RefusedStartTests
{
    private const string Folder = "/home/marla/inns";

    [Theory]
    [InlineData(StartProblem.InUse, LanguageType.English, "already open in another window")]
    [InlineData(StartProblem.InUse, LanguageType.Spanish, "ya está abierta en otra ventana")]
    [InlineData(StartProblem.Newer, LanguageType.Portuguese, "versão mais nova")]
    [InlineData(StartProblem.Damaged, LanguageType.English, Folder)]
    [InlineData(StartProblem.Unreadable, LanguageType.Spanish, "no se puede leer")]
    [InlineData(StartProblem.Forbidden, LanguageType.English, Folder)]
    [InlineData(StartProblem.DiskFull, LanguageType.English, "make some room")]
    [InlineData(StartProblem.Unknown, LanguageType.English, Folder)]
    public void ThePlayerReadsWhyTheGameCannotStartAndClosesIt(StartProblem problem, LanguageType language, string reason)
    {
        (Launch.Language, Launch.SaveFolder) = (language, Folder);
        try
        {
            using Inn inn = new(() => MainScene.BuildAround(() => RefusedStart.Build(problem)));
            Inn.Frames(60);
            UiWinSimpleNotification notice = MainUiConnector.Instance.WindowStack.FindWindow<UiWinSimpleNotification>()!;
            Assert.Contains(reason, notice.MessageLabel.Text);
            notice.OnClicked_OK();
            Assert.True(Host.Current.HasQuit);
        }
        finally
        {
            (Launch.Language, Launch.SaveFolder) = (null, "");
        }
    }
}
