namespace Quillmoor;

/// <summary>The last words of a stage that is won. If the program ends before they are over, they come at the next start.</summary>
public static class UnheardWords
{
    public static bool Exist => File.Exists(SavePath);

    private static string SavePath => LocalFile.PathForAccount("unseen_victory");

    public static void Remember(string stage) => LocalFile.WriteText(SavePath, stage);

    public static void Forget() => LocalFile.Delete(SavePath);

    public static void Tell(Action then)
    {
        string stage = LocalFile.ReadText(SavePath) ?? "";
        UiWinStoryPlayer.Create(Game.StoryScriptManager.GetScriptList(stage, StoryEntryPoint.Ending), Forget + then, needToTimeStop: false);
    }
}
