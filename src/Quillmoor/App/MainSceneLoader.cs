namespace Quillmoor;

/// <summary>Takes the old game down and builds the main scene anew.</summary>
public static class MainSceneLoader
{
    public static void Restart()
    {
        DoOnMainThread.Add(() => Scene.Change(() =>
        {
            GameInstance.ClearGameInstance();
            TextAssetManager.UnloadAllAssets();
            LoginProcedure.SetLoginRequestAvailable();
            GameTime.Scale = 1;
            MainScene.Build();
        }));
    }
}
