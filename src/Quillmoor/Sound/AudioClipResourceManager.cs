namespace Quillmoor;

public sealed class AudioClipResourceManager
{
    private readonly Queue<SoundClip> expected = [];

    private static AssetResourceLoader Loader => Game.AssetResourceLoader;

    /// <summary>A clip that can't be loaded leaves the container empty.</summary>
    public IEnumerator<Wait> GetAudioClip(AudioClipContainer container, string audioName)
    {
        yield return Wait.For(Loader.LoadAsset<SoundClip>(container, audioName, ResourceManager.GetAudioClipAssetName(audioName)));
        Expect(container.AudioClip);
    }

    /// <summary>The same at once, if it is loaded already.</summary>
    public SoundClip? TakeLoaded(string audioName) => Loader.TakeLoaded<SoundClip>(audioName, ResourceManager.GetAudioClipAssetName(audioName));

    public void UnloadAudioClip(string audioName) => Loader.UnloadAsset(ResourceManager.GetAudioClipAssetName(audioName));

    /// <summary>A short sound would begin late if it were only made when it is to be heard. Music and murmurs fade in.</summary>
    public void Expect(SoundClip? clip)
    {
        if (clip is { IsMade: false, HasKnownLength: false } && Host.Current.Audio.IsHeard) expected.Enqueue(clip);
    }

    /// <summary>Has the expected sounds made from now on, one after the other, so that they never take more than one worker from the game.</summary>
    public IEnumerator<Wait> MakeExpected()
    {
        while (Host.Current.Audio.IsHeard)
        {
            yield return Wait.Until(() => expected.Count > 0);
            SoundClip next = expected.Dequeue();
            if (next.IsMade || !SoundControl.IsOn(SettingDataLocalStorage.SettingTypes.EffectSound)) continue;
            Task making = Workers.Run(() => _ = next.Samples);
            yield return Wait.Until(() => making.IsCompleted);
        }
    }
}
