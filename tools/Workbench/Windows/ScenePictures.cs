/*
 * Enters the account, then plays the story's scenes one by one and has the album take a picture at
 * each line. EnterAndPlayAll chooses the scenes, and PlayScene steps the player through one of
 * them.
 */
namespace Quillmoor.Workbench;

/// <summary>Plays every scene of the story over the inn of the account "mid", a picture for each line.</summary>
public static class ScenePictures
{
    public static int Run(string[] arguments) => Album.Fill(
        "Scenes", arguments, album => MainUiConnector.Instance.UiRoot.Find<UiWindowStack>(inactive: true)!.Run(EnterAndPlayAll(album)));

    private static IEnumerator<Wait> EnterAndPlayAll(Album album)
    {
        yield return Wait.For(ReadyMadeGame.Play("scenes", ["account mid", "wait 1"], album.Fail));
        StoryScriptSpecManager scenes = Game.StoryScriptManager;
        // Many lines share a scene; a scene is told apart by its stage's name and its moment
        // together.
        foreach ((string name, StoryEntryPoint moment) in scenes.SpecList.Select(line => (line.StageUniqueName, line.EntryPoint)).Distinct())
        {
            // A failure to enter or to take a picture ends the round, but the game still quits
            // below.
            if (album.Problem.Length > 0) break;
            if (album.Wants(name)) yield return Wait.For(PlayScene(scenes.GetScriptList(name, moment), album));
        }

        Host.Current.Quit();
    }

    private static IEnumerator<Wait> PlayScene(List<StoryScriptSpec> lines, Album album)
    {
        UiWinStoryPlayer player = UiWinStoryPlayer.Create(lines, callback: null);
        foreach (StoryScriptSpec line in lines)
        {
            // One skip for each line keeps the player in step with the list, from which the
            // picture gets its name.
            yield return Wait.Until(() => player.CanSkip);
            yield return Wait.For(album.Take(line.ScriptLangId));
            player.Skip();
        }

        yield return Wait.Until(() => !player.IsInStack);
    }
}
