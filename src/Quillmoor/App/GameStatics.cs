namespace Quillmoor;

/// <summary>
/// The little state of a game that does not live on <see cref="GameInstance"/> or in its scene, because it is asked for before they exist
/// or from other threads. It starts anew here, before a game's scene is built and whenever it has gone. What belongs to the program goes on:
/// the server's time, the picture's quality, caches, switches for developers, an invite, and work on other threads, for which the next game waits.
/// </summary>
public static class GameStatics
{
    public static void ResetWithScene()
    {
        Reset();
        Scene.SceneReset -= Reset;
        Scene.SceneReset += Reset;
    }

    /// <summary>What a player sees once in each start of the program, however often the scene is built. Only tests start it twice.</summary>
    public static void ResetWithProgram()
    {
        CILoader.CIWasShowed = false;
        Purchaser.OfferWasMade = false;
        NetworkEnvironment.LessonCutOff = "";
    }

    private static void Reset()
    {
        GameInstance.ClearGameInstance();
        GameInitializer.ResetStatics();
        ClientConstants.ResetTempID();
        DoOnMainThread.Clear();
        AccumManaProcedure.Reset();
        TextAssetManager.Instance.UnloadAllAssets();
        LoginProcedure.SetLoginRequestAvailable();
        ResourceManager.LoadPatchDone = true;
        GameTime.Scale = 1;
        HotKeyDungeonSimulator.OnDungeonDestroyed();
        HotKeyHeroCreationMemoryTest.Forget();
        HotKeyMonsterCreationMemoryTest.Forget();
        HotKeyPropDumpMemoryTest.Forget();
    }
}
