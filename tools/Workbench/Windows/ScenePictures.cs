using Hearth;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Workbench;

/// <summary>Plays every scene of the story over the inn of the account "mid", a picture for each line.</summary>
public static class ScenePictures
{
    private static string folder = "", problem = "";
    private static string[] words = [];

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0) return 2;
        folder = Directory.CreateDirectory(arguments[0]).FullName;
        words = [.. arguments[1..].Where(word => !Enum.IsDefined(typeof(LanguageType), word))];
        Launch.Language = arguments[1..].Except(words).Select(Enum.Parse<LanguageType>).DefaultIfEmpty(LanguageType.English).First();
        ReadyMadeGame.Run("Scenes", () => MainUiConnector.Instance.UiRoot.Find<UiWindowStack>(inactive: true)!.Run(EnterAndPlayAll()));
        if (problem.Length > 0) Console.Error.WriteLine(problem);
        return problem.Length > 0 ? 1 : 0;
    }

    private static void Fail(string failure) => problem = failure;

    private static IEnumerator<Wait> EnterAndPlayAll()
    {
        yield return Wait.For(ReadyMadeGame.Play("scenes", ["account mid", "wait 1"], Fail));
        IEnumerable<string> names = GameInstance.Instance.StoryScriptManager.SpecList.Select(line => line.StageUniqueName).Distinct();
        foreach (string name in names.Where(name => words.Length == 0 || words.Any(name.Contains)))
        {
            if (problem.Length > 0) break;
            yield return Wait.For(PlayScene(name));
        }

        Host.Current.Quit();
    }

    private static IEnumerator<Wait> PlayScene(string name)
    {
        List<StoryScriptSpec> lines = GameInstance.Instance.StoryScriptManager.GetScriptList(name, StoryEntryPoint.Beginning);
        UiWinStoryPlayer player = UiWinStoryPlayer.Create(lines, callback: null);
        foreach (StoryScriptSpec line in lines)
        {
            yield return Wait.Until(() => player.CanSkip);
            yield return Wait.For(ReadyMadeGame.TakePicture(Path.Combine(folder, $"{line.ScriptLangId}.{Launch.Language}.png"), Fail));
            player.Skip();
        }

        yield return Wait.Until(() => !player.IsInStack);
    }
}
