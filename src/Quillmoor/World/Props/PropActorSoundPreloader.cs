namespace Quillmoor;

/// <summary>The sounds of all props, loaded while the game starts, so that a prop is heard in the frame in which it appears.</summary>
public sealed class PropActorSoundPreloader
{
    private readonly Dictionary<string, SoundClip?> audioResourceMap = [];
    private bool preloadDone;

    /// <summary>All at once, or the loading screen would wait some frames for each.</summary>
    public IEnumerator<Wait> Preload()
    {
        preloadDone = false;
        IEnumerable<string> names = Game.PropActorSpec.SpecList.SelectMany(row => row.SoundNames)
            .Where(name => !CommonCalculator.IsEmptyOrNoneString(name) && !audioResourceMap.ContainsKey(name)).Distinct();
        foreach (FrameTask load in names.Select(name => Game.ResourceManager.Run(Load(name))).ToList()) yield return Wait.ForOutcome(load);
        preloadDone = true;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield return Wait.Until(() => preloadDone);
    }

    public SoundClip? GetAudioClip(string effectSoundName) => audioResourceMap.GetValueOrDefault(effectSoundName);

    private IEnumerator<Wait> Load(string name)
    {
        AudioClipContainer loaded = new();
        yield return Wait.For(Game.AudioClipResourceManager.GetAudioClip(loaded, name));
        audioResourceMap[name] = loaded.AudioClip;
    }
}
