namespace Quillmoor;

/// <summary>The sounds of all props, loaded while the game starts, so that a prop is heard in the frame in which it appears.</summary>
public sealed class PropActorSoundPreloader
{
    private readonly Dictionary<string, SoundClip?> audioResourceMap = [];
    private bool preloadDone;

    private static GameInstance Game => GameInstance.Instance;

    public IEnumerator<Wait> Preload()
    {
        preloadDone = false;
        foreach (string name in Game.PropActorSpec.SpecList.SelectMany(row => row.SoundNames))
        {
            if (CommonCalculator.IsEmptyOrNoneString(name) || audioResourceMap.ContainsKey(name)) continue;
            AudioClipContainer loaded = new();
            yield return Wait.For(Game.AudioClipResourceManager.GetAudioClip(loaded, name));
            audioResourceMap[name] = loaded.AudioClip;
        }

        preloadDone = true;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield return Wait.Until(() => preloadDone);
    }

    public SoundClip? GetAudioClip(string effectSoundName) => audioResourceMap.GetValueOrDefault(effectSoundName);
}
