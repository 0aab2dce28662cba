namespace Quillmoor;

public sealed class AudioClipResourceManager
{
    private static AssetResourceLoader Loader => GameInstance.Instance.AssetResourceLoader;

    /// <summary>A clip that can't be loaded leaves the container empty.</summary>
    public IEnumerator<Wait> GetAudioClip(AudioClipContainer container, string audioName) =>
        Loader.LoadAsset<SoundClip>(container, audioName, ResourceManager.GetAudioClipAssetName(audioName));

    /// <summary>The same at once, if it is loaded already.</summary>
    public SoundClip? TakeLoaded(string audioName) => Loader.TakeLoaded<SoundClip>(audioName, ResourceManager.GetAudioClipAssetName(audioName));

    public void UnloadAudioClip(string audioName) => Loader.UnloadAsset(ResourceManager.GetAudioClipAssetName(audioName));
}
