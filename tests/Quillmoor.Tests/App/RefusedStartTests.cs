/*
 * Builds the scene that stands in for the game when it can't start, and checks that its notice
 * gives the reason in the player's language and that OK quits. Each row sets the launch values,
 * lets the notice come up and looks for a telling piece of its text.
 */
namespace Quillmoor.Tests.AppTests;

public sealed class RefusedStartTests
{
    private const string Folder = "/home/marla/inns";

    /// <summary>
    /// InUse has two texts: without a server address it speaks of another window, with one it names
    /// the --data-dir option.
    /// </summary>
    [Theory]
    [InlineData(StartProblem.InUse, LanguageType.English, "already open in another window")]
    [InlineData(StartProblem.InUse, LanguageType.Spanish, "ya está abierta en otra ventana")]
    [InlineData(StartProblem.InUse, LanguageType.English, "--data-dir", "http://127.0.0.1:5000")]
    [InlineData(StartProblem.PortTaken, LanguageType.English, "port 5000")]
    [InlineData(StartProblem.Newer, LanguageType.Portuguese, "versão mais nova")]
    [InlineData(StartProblem.Damaged, LanguageType.English, Folder)]
    [InlineData(StartProblem.Unreadable, LanguageType.Spanish, "no se puede leer")]
    [InlineData(StartProblem.Forbidden, LanguageType.English, Folder)]
    [InlineData(StartProblem.DiskFull, LanguageType.English, "make some room")]
    [InlineData(StartProblem.Unknown, LanguageType.English, Folder)]
    public void ThePlayerReadsWhyTheGameCannotStartAndClosesIt(StartProblem problem, LanguageType language, string reason, string server = "")
    {
        (Launch.Language, Launch.SaveFolder, Launch.Port) = (language, Folder, 5000);
        try
        {
            using Inn inn = new(() =>
            {
                // Set before the scene is built, so that the notice can be worded by it.
                Launch.ServerUrl = server;
                MainScene.BuildAround(() => RefusedStart.Build(problem));
            });
            Inn.Frames(60);
            UiWinSimpleNotification notice = MainUiConnector.Instance.WindowStack.FindWindow<UiWinSimpleNotification>()!;
            Assert.Contains(reason, notice.MessageLabel.Text);
            // Calls the handler of the button directly, with no touch in between.
            notice.OnClicked_OK();
            Assert.True(Host.Current.HasQuit);
        }
        finally
        {
            (Launch.Language, Launch.SaveFolder, Launch.Port) = (null, "", 0);
        }
    }
}
