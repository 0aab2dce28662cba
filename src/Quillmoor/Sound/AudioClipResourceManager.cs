namespace Quillmoor;

/// <summary>Takes a loaded clip; stays empty when there is none.</summary>
public sealed class AudioClipContainer
{
    public SoundClip? AudioClip { get; private set; }

    public void Set(SoundClip? clip) => AudioClip = clip;
}

public sealed class AudioClipResourceManager
{
    public IEnumerator<Wait> GetAudioClip(AudioClipContainer container, string audioName)
    {
        AssetResource loaded = new();
        yield return Wait.For(GameInstance.Instance.AssetResourceLoader.LoadAsset<SoundClip>(loaded, audioName, ResourceManager.GetAudioClipAssetName(audioName)));
        container.Set(loaded.Asset as SoundClip);
    }

    public void UnloadAudioClip(string audioName) => GameInstance.Instance.AssetResourceLoader.UnloadAsset(ResourceManager.GetAudioClipAssetName(audioName));
}
