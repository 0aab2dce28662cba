namespace Quillmoor;

/// <summary>
/// A victory that the server has paid and the player has not collected. If the game is closed then, no run is left to take up,
/// so that only a word at the next start tells what has become of it, and brings the last words that were still to come.
/// </summary>
public static class UnseenVictory
{
    public static bool Exists => File.Exists(SavePath);

    private static string SavePath => LocalFile.PathForAccount("unseen_victory");

    public static void Remember(string stageWithLastWords = "") => LocalFile.WriteText(SavePath, stageWithLastWords);

    public static void Forget() => LocalFile.Delete(SavePath);

    public static void Tell()
    {
        if (!Exists) return;
        string stage = LocalFile.ReadText(SavePath) ?? "";
        List<StoryScriptSpec> lastWords = GameInstance.Instance.StoryScriptManager.GetScriptList(stage, StoryEntryPoint.Ending);
        if (lastWords.Count == 0) Forget();
        UiWinSimpleNotification.CreateA1(ConstString.UI_VictoryBeforeClosing, lastWords.Count == 0 ? null : TellLastWords);

        void TellLastWords() => UiWinStoryPlayer.Create(lastWords, Forget, needToTimeStop: false);
    }
}
