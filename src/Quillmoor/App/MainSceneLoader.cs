namespace Quillmoor;

/// <summary>Takes the old game down and builds the main scene anew, between two frames.</summary>
public static class MainSceneLoader
{
    private static bool isComing;

    public static void Restart()
    {
        if (isComing) return;
        isComing = true;
        Loop.FrameBegins += Load;
    }

    private static void Load()
    {
        Loop.FrameBegins -= Load;
        isComing = false;
        Scene.Change(() =>
        {
            GameInstance.ClearGameInstance();
            TextAssetManager.Instance.UnloadAllAssets();
            LoginProcedure.SetLoginRequestAvailable();
            GameTime.Scale = 1;
            MainScene.Build();
        });
    }
}
