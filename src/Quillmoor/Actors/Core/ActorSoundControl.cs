namespace Quillmoor;

/// <summary>
/// A body's own sounds by name, as loud as the level that the body is in. A source is made when it is first heard: a guest has two dozen, and
/// most of them keep silent.
/// </summary>
public class ActorSoundControl : SceneComponent
{
    private readonly Dictionary<string, SoundClip?> clips = [];
    private readonly List<string> loadedClips = [];
    private string[] soundNames = [];
    private LevelActorSoundVolumeControl? levelSounds;

    public SceneObject SoundEffectObject { get; private set; } = null!;

    public Dictionary<string, SoundSourceAndVolume> SoundsMap { get; } = [];

    public Actor? actor => GetActor();

    public virtual Actor? GetActor() => null;

    public IEnumerator<Wait> Init(int count, string[] names)
    {
        Prepare(count, names);
        yield return Wait.For(InitSoundSources());
    }

    /// <summary>At once, from the clips that were loaded for props at the start.</summary>
    public void InitForPropActor(int count, string[] names)
    {
        Prepare(count, names);
        foreach (string name in soundNames)
            if (IsWanted(name)) clips.Add(name, Game.PropActorSoundPreloader.GetAudioClip(name));
    }

    /// <summary>Does not wait for the voice.</summary>
    public virtual IEnumerator<Wait> InitSoundSources()
    {
        yield return Wait.For(RegisterEffectSounds(soundNames));
        if (this.Exists()) RunPausing(InitHeroVoiceSoundSources());
    }

    public IEnumerator<Wait> InitHeroVoiceSoundSources()
    {
        if (actor is not HeroActor { HeroData: { } hero }) yield break;
        if (Game.HeroVoiceSpecManager.GetVoiceSpec(hero.HeroSpec.HeroVoiceSpec) is not { } voice) yield break;
        yield return Wait.For(RegisterEffectSounds(Game.HeroVoiceSpecManager.GetVoiceSounceSourceNamesList(voice)));
    }

    /// <summary>All at once; a clip that is loaded already costs no frame.</summary>
    public IEnumerator<Wait> RegisterEffectSounds(IEnumerable<string> names)
    {
        List<FrameTask>? loads = null;
        foreach (string name in names)
        {
            if (!IsWanted(name)) continue;
            if (Game.AudioClipResourceManager.TakeLoaded(name) is { } known) Keep(name, known);
            else (loads ??= []).Add(Game.ResourceManager.Run(RegisterEffectSound(name)));
        }

        foreach (FrameTask load in loads ?? []) yield return Wait.ForOutcome(load);
    }

    public IEnumerator<Wait> RegisterEffectSound(string soundName)
    {
        if (!IsWanted(soundName)) yield break;
        AudioClipContainer loaded = new();
        yield return Wait.For(Game.AudioClipResourceManager.GetAudioClip(loaded, soundName));
        if (this.Exists() && IsWanted(soundName)) Keep(soundName, loaded.AudioClip);
        else if (loaded.AudioClip is not null) Game.AudioClipResourceManager.UnloadAudioClip(soundName);
    }

    public bool HasSoundSource(string name) => clips.ContainsKey(name);

    public void AddSoundSource(SoundSource sound, string name) => SoundsMap[name] = new() { sound = sound, volume = sound.GetVolume() };

    public void InitializeForLevel()
    {
        levelSounds = actor?.ContainingLevel?.LvRendering?.SoundControl;
        levelSounds?.AddSoundsInLevel(SoundsMap);
    }

    public void finalizeForLevel()
    {
        levelSounds?.RemoveSoundsInLevel(SoundsMap);
        levelSounds = null;
    }

    /// <summary>Gives back the clips that this body has loaded itself; the sources stay.</summary>
    public void UnloadSoundSources()
    {
        foreach (string name in loadedClips) Game.AudioClipResourceManager.UnloadAudioClip(name);
        loadedClips.Clear();
    }

    protected override void Destroyed()
    {
        if (GameInstance.Exists) UnloadSoundSources();
    }

    /// <summary>Null for a sound that this body has not loaded.</summary>
    protected SoundSourceAndVolume? Find(string? name)
    {
        if (name is null || !clips.TryGetValue(name, out SoundClip? clip)) return null;
        return SoundsMap.GetValueOrDefault(name) ?? MakeSource(name, clip);
    }

    private SoundSourceAndVolume? MakeSource(string name, SoundClip? clip)
    {
        EffectSoundSourceContainer made = new();
        Game.SoundControl?.effectSoundManager.GetEffectSoundSource(SoundEffectObject, clip, name, made);
        if (made.EffectSoundSource is not { } source) return null;
        AddSoundSource(source, name);
        levelSounds?.AddSound(SoundsMap[name]);
        return SoundsMap[name];
    }

    private void Keep(string name, SoundClip? clip)
    {
        clips.Add(name, clip);
        if (clip is not null) loadedClips.Add(name);
    }

    private bool IsWanted(string? name) => !CommonCalculator.IsEmptyOrNoneString(name) && !HasSoundSource(name!);

    private void Prepare(int count, string[] names)
    {
        SoundsMap.Clear();
        SoundEffectObject = new("EffectSound", Owner);
        soundNames = [.. names.Take(count)];
    }
}
