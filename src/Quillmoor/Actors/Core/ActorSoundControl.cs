namespace Quillmoor;

/// <summary>A body's own sound sources by name. They are as loud as the level that the body is in.</summary>
public class ActorSoundControl : SceneComponent
{
    private readonly List<string> loadedClips = [];
    private string[] soundNames = [];

    public SceneObject SoundEffectObject { get; private set; }

    public Dictionary<string, SoundSourceAndVolume> SoundsMap { get; } = [];

    public Actor? actor => GetActor();

    private static GameInstance Game => GameInstance.Instance;

    private LevelActorSoundVolumeControl? LevelSounds => actor?.ContainingLevel?.LvRendering?.SoundControl;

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
        if (Game.SoundControl is not { } control) return;
        foreach (string name in soundNames)
        {
            if (!IsWanted(name)) continue;
            EffectSoundSourceContainer made = new();
            control.effectSoundManager.GetEffectSoundSource(SoundEffectObject, Game.PropActorSoundPreloader.GetAudioClip(name), name, made);
            if (made.EffectSoundSource is { } source) AddSoundSource(source, name);
        }
    }

    /// <summary>Does not wait for the voice.</summary>
    public virtual IEnumerator<Wait> InitSoundSources()
    {
        if (Game.SoundControl is not { } control) yield break;
        foreach (string name in soundNames)
            if (!TakeLoaded(control, name)) yield return Wait.For(RegisterEffectSound(control, name));
        if (this.Exists()) RunPausing(InitHeroVoiceSoundSources());
    }

    public IEnumerator<Wait> InitHeroVoiceSoundSources()
    {
        if (actor is not HeroActor { HeroData: { } hero }) yield break;
        if (Game.HeroVoiceSpecManager.GetVoiceSpec(hero.HeroSpec.HeroVoiceSpec) is not { } voice) yield break;
        foreach (string name in Game.HeroVoiceSpecManager.GetVoiceSounceSourceNamesList(voice))
            if (!TakeLoaded(Game.SoundControl, name)) yield return Wait.For(RegisterEffectSound(Game.SoundControl, name));
    }

    public IEnumerator<Wait> RegisterEffectSound(SoundControl soundController, string? soundName)
    {
        if (!IsWanted(soundName)) yield break;
        EffectSoundSourceContainer loaded = new();
        yield return Wait.For(soundController.effectSoundManager.InitEffectSoundSource(SoundEffectObject, soundName, loaded));
        Keep(loaded, soundName!);
    }

    public bool HasSoundSource(string name) => SoundsMap.ContainsKey(name);

    public void AddSoundSource(SoundSource sound, string name) => SoundsMap[name] = new() { sound = sound, volume = sound.GetVolume() };

    public void InitializeForLevel() => LevelSounds?.AddSoundsInLevel(SoundsMap);

    public void finalizeForLevel() => LevelSounds?.RemoveSoundsInLevel(SoundsMap);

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

    /// <summary>False if the clip has to be loaded first.</summary>
    private bool TakeLoaded(SoundControl control, string? name)
    {
        if (!IsWanted(name)) return true;
        if (Game.AudioClipResourceManager.TakeLoaded(name!) is not { } clip) return false;
        EffectSoundSourceContainer made = new();
        control.effectSoundManager.GetEffectSoundSource(SoundEffectObject, clip, name!, made);
        Keep(made, name!);
        return true;
    }

    private void Keep(EffectSoundSourceContainer made, string name)
    {
        if (made.EffectSoundSource is not { } source) return;
        if (source.AudioSource.Clip is not null) loadedClips.Add(name);
        AddSoundSource(source, name);
    }

    private bool IsWanted(string? name) => !CommonCalculator.IsEmptyOrNoneString(name) && !HasSoundSource(name!);

    private void Prepare(int count, string[] names)
    {
        SoundsMap.Clear();
        SoundEffectObject = new("EffectSound", Owner);
        soundNames = [.. names.Take(count)];
    }
}
