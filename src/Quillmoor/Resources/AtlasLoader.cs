namespace Quillmoor;

public sealed class AtlasLoader
{
    public static bool IsUiReady { get; private set; }

    public void ReloadEventAtlas(Action done) => done();

    public IEnumerator<Wait> LoadAtlasAssetsCoroutine()
    {
        IsUiReady = true;
        yield break;
    }
}
