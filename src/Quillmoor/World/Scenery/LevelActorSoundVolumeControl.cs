namespace Quillmoor;

/// <summary>The sounds of one level. Its murmur and the sounds of those in it share one volume; taps and doors keep their own.</summary>
public sealed class LevelActorSoundVolumeControl
{
    public const string DoorOpenSoundName = "Inn_wooddooropen_01";
    public const string DoorCloseSoundName = "Inn_wooddoorclose_01";

    private readonly List<SoundSourceAndVolume> soundsInLevel = [];
    private readonly Dictionary<PickingObjectType, SoundSourceAndVolume> pickingSounds = [];
    private readonly List<string> loadedClips = [];
    private SceneObject soundEffectObject = null!;
    private LevelsSoundManager? soundManager;
    private LevelData? soundedLevel;

    public SoundSourceAndVolume? SoundDoorOpen { get; private set; }

    public SoundSourceAndVolume? SoundDoorClose { get; private set; }

    /// <summary>0 until the camera has come near.</summary>
    public float SoundVolume { get; private set; }

    /// <summary>Loads all sounds at once: one after the other they would hold the level up by some frames apiece.</summary>
    public IEnumerator<Wait> Init(LevelActor actor, int count, string[] names)
    {
        soundEffectObject = new("EffectSound", actor.Owner);
        if (Game.SoundControl is not { } control || actor.LvData is not { } level) yield break;
        soundedLevel = level;
        soundManager = level.IsInnLevel ? control.innLevelManager : control.dungeonLevelManager;

        List<FrameTask> loads = [];
        foreach (string name in names.Take(count)) loads.Add(actor.Run(Load(name, StartAmbientSound)));
        foreach (LevelPickingSoundSpec row in Game.LevelPickingSoundSpecManager.FindSoundList(level.Spec.UniqueName) ?? [])
            loads.Add(actor.Run(Load(row.SoundName, sound => pickingSounds[row.Type] = sound)));
        loads.Add(actor.Run(Load(DoorOpenSoundName, sound => SoundDoorOpen = sound)));
        loads.Add(actor.Run(Load(DoorCloseSoundName, sound => SoundDoorClose = sound)));
        foreach (FrameTask load in loads) yield return Wait.ForOutcome(load);
    }

    public void InitVolume() => soundManager?.AdjustSounds();

    /// <summary>The sounds of a body that has come in.</summary>
    public void AddSoundsInLevel(Dictionary<string, SoundSourceAndVolume> sounds)
    {
        foreach (SoundSourceAndVolume sound in sounds.Values) AddSound(sound);
    }

    public void AddSound(SoundSourceAndVolume sound)
    {
        if (!soundsInLevel.Contains(sound)) soundsInLevel.Add(sound);
        sound.sound?.SetVolume(SoundVolume * sound.volume);
    }

    public void RemoveSoundsInLevel(Dictionary<string, SoundSourceAndVolume> sounds)
    {
        foreach (SoundSourceAndVolume sound in sounds.Values) soundsInLevel.Remove(sound);
    }

    public void SetVolume(float vol)
    {
        SoundVolume = vol;
        soundsInLevel.RemoveAll(static sound => !sound.sound.Exists());
        foreach (SoundSourceAndVolume sound in soundsInLevel)
        {
            sound.sound!.SetVolume(sound.volume * vol);
            sound.sound.FollowSetting();
        }
    }

    /// <summary>A clip without a row in the table of sounds, as loud as the level is.</summary>
    public void PlayOnce(SoundClip? clip, Vector3 position)
    {
        if (Game.SoundControl.effectSoundManager.InitEffectSoundSource(soundEffectObject, clip) is not { } source) return;
        source.SetVolume(source.GetVolume() * SoundVolume);
        source.PlayMusicOneShotAt(position);
        source.Owner.Destroy();
    }

    public SoundSource? FindPickingSound(PickingObjectType type) => pickingSounds.GetValueOrDefault(type)?.sound;

    public void UnloadSounds()
    {
        foreach (string name in loadedClips) Game.AudioClipResourceManager.UnloadAudioClip(name);
        loadedClips.Clear();
        if (soundedLevel is not null) soundManager?.Forget(soundedLevel);
    }

    /// <summary>It starts as loud as the level is, or every floor far from the camera would be heard at once.</summary>
    private void StartAmbientSound(SoundSourceAndVolume sound)
    {
        sound.sound!.SetVolume(sound.volume * SoundVolume);
        sound.sound.ResumeMusic();
        soundsInLevel.Add(sound);
    }

    private IEnumerator<Wait> Load(string name, Action<SoundSourceAndVolume> keep)
    {
        EffectSoundSourceContainer loaded = new();
        yield return Wait.For(Game.SoundControl.effectSoundManager.InitEffectSoundSource(soundEffectObject, name, loaded));
        if (loaded.EffectSoundSource is not { } source) yield break;
        if (source.AudioSource.Clip is not null) loadedClips.Add(name);
        keep(new() { sound = source, volume = source.GetVolume() });
    }
}
