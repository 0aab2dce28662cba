using Hearth;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Workbench;

/// <summary>Plays every scene of the story over the inn of the account "mid", a picture for each line.</summary>
public static class ScenePictures
{
    public static int Run(string[] arguments) => Album.Fill(
        "Scenes", arguments, album => MainUiConnector.Instance.UiRoot.Find<UiWindowStack>(inactive: true)!.Run(EnterAndPlayAll(album)));

    private static IEnumerator<Wait> EnterAndPlayAll(Album album)
    {
        yield return Wait.For(ReadyMadeGame.Play("scenes", ["account mid", "wait 1"], album.Fail));
        IEnumerable<string> names = GameInstance.Instance.StoryScriptManager.SpecList.Select(line => line.StageUniqueName).Distinct();
        foreach (string name in names.Where(album.Wants))
        {
            if (album.Problem.Length > 0) break;
            yield return Wait.For(PlayScene(name, album));
        }

        Host.Current.Quit();
    }

    private static IEnumerator<Wait> PlayScene(string name, Album album)
    {
        List<StoryScriptSpec> lines = GameInstance.Instance.StoryScriptManager.GetScriptList(name, StoryEntryPoint.Beginning);
        UiWinStoryPlayer player = UiWinStoryPlayer.Create(lines, callback: null);
        foreach (StoryScriptSpec line in lines)
        {
            yield return Wait.Until(() => player.CanSkip);
            yield return Wait.For(album.Take(line.ScriptLangId));
            player.Skip();
        }

        yield return Wait.Until(() => !player.IsInStack);
    }
}
