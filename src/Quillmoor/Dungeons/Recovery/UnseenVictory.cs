namespace Quillmoor;

/// <summary>
/// A victory that the server has paid and the player has not collected. If the game is closed then, no run is left to take up,
/// so that only a word at the next start tells what has become of it.
/// </summary>
public static class UnseenVictory
{
    private static string SavePath => LocalFile.PathForAccount("unseen_victory");

    public static void Remember(StageSpec stage) => LocalFile.WriteText(SavePath, stage.UniqueName);

    public static void Forget() => LocalFile.Delete(SavePath);

    public static void Tell()
    {
        if (!File.Exists(SavePath)) return;
        Forget();
        UiWinSimpleNotification.CreateA1(ConstString.UI_VictoryBeforeClosing);
    }
}
