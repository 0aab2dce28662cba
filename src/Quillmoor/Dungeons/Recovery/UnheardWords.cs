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
        List<StoryScriptSpec> words = GameInstance.Instance.StoryScriptManager.GetScriptList(LocalFile.ReadText(SavePath) ?? "", StoryEntryPoint.Ending);
        UiWinStoryPlayer.Create(words, Forget + then, needToTimeStop: false);
    }
}
