namespace Quillmoor;

public sealed class AtlasLoader
{
    public static bool IsUiReady { get; private set; }

    public IEnumerator<Wait> LoadAtlasAssetsCoroutine()
    {
        yield break;
    }
}
