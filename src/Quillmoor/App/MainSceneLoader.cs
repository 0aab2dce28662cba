namespace Quillmoor;

/// <summary>Takes the old game down and builds the main scene anew, between two frames.</summary>
public static class MainSceneLoader
{
    /// <summary>Asked for twice in one frame, it still happens once.</summary>
    public static void Restart()
    {
        Loop.FrameBegins -= Load;
        Loop.FrameBegins += Load;
    }

    private static void Load()
    {
        Loop.FrameBegins -= Load;
        Scene.Change(MainScene.Build);
    }
}
