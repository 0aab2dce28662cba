namespace Quillmoor;

public static class TextAssetManager
{
    public static ITableSource Source => GameTables.BuiltIn;

    public static int LoadedCount => 0;

    public static int TargetCount => 0;

    public static void PreLoadAsset(SceneComponent runner) { }

    public static void UnloadAllAssets() { }
}
