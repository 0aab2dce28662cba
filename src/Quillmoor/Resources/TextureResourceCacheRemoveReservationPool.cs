namespace Quillmoor;

/// <summary>Pictures that nobody shows any more, kept until the last window has closed.</summary>
public sealed class TextureResourceCacheRemoveReservationPool
{
    private readonly Dictionary<string, int> reservationMap = new(StringComparer.Ordinal);

    public void ReserveRelease(string bundleName) => reservationMap[bundleName] = reservationMap.GetValueOrDefault(bundleName) + 1;

    public void ReleaseAll() => Game.Run(ReleaseInNextFrame());

    private IEnumerator<Wait> ReleaseInNextFrame()
    {
        yield return Wait.Frame;
        foreach ((string bundle, int count) in reservationMap) Game.AssetResourceLoader.UnloadAsset(bundle, count);
        reservationMap.Clear();
    }
}
