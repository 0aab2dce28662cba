/*
 * Starts the whole game on a ready-made account, either to be played by hand or to run a script
 * and quit. Run reads the arguments and waits for the game to end, while Play works inside it and
 * leaves any failure in the shared problem, which decides the exit code.
 */
namespace Quillmoor.Workbench;

/// <summary>Plays a ready-made account with the developers' controls on screen.</summary>
public static class DeveloperGame
{
    private const string ScriptOption = "--script";

    private static string problem = "";

    public static int Run(string[] arguments)
    {
        // The option must stand next to last: "mid --script a.txt" gives the account mid, and
        // "--script a.txt" alone gives late.
        string? script = arguments is [.., ScriptOption, string file] ? file : null;
        string account = arguments is [string name, ..] && name != ScriptOption ? name : "late";
        ReadyMadeGame.Run("Developer", () => MainUiConnector.Instance.UiRoot.Find<UiWindowStack>(inactive: true)!.Run(Play(account, script)));
        if (problem.Length > 0) Console.Error.WriteLine(problem);
        return problem.Length > 0 ? 1 : 0;
    }

    private static IEnumerator<Wait> Play(string account, string? script)
    {
        yield return Wait.For(ReadyMadeGame.Play("start", [$"account {account}"], failure => problem = failure));
        if (problem.Length == 0)
        {
            MainTopPanel.Instance.ObjectsForDevelopment.Active = true;
            if (script is null) yield break;
            yield return Wait.For(ReadyMadeGame.Play(script, File.ReadAllLines(script), failure => problem = failure));
        }

        // Also reached when the account could not be entered, so a failed run does not wait for
        // somebody to close the window.
        Host.Current.Quit();
    }
}
