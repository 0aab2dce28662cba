namespace Quillmoor;

/// <summary>A sound of a body, a prop, a level or the game as a whole. It fades with its distance from the listener.</summary>
public sealed class EffectSoundSource : SoundSource
{
    public const string Template = ClientConstants.SoundPrefabDirectoryName + EffectSoundManager.EffectSoundSourcePrefabName;

    private const float PitchSpread = .05f;

    private bool isFanfare;

    /// <summary>Without a row it plays once, at full volume.</summary>
    public void Init(SoundSourceSettingSpec? spec)
    {
        Demute();
        SetVolume(spec?.Volume ?? 1);
        SetLoop(spec?.Loop ?? false);
        isFanfare = spec is { Type: SoundSourceType.BGM };
        if (isFanfare) AudioSource.PitchSpread = 0;
    }

    /// <summary>A fanfare has a key and a pace of its own.</summary>
    protected override void Begun(AudioSource playing)
    {
        if (isFanfare && !playing.Mute) Game.SoundControl.bgmManager.StepBackFor(playing);
    }

    [Layout(Template)]
    private static SceneObject Layout() =>
        new(EffectSoundManager.EffectSoundSourcePrefabName)
        {
            new AudioSource { NearRange = 12, Range = 60, PitchSpread = PitchSpread },
            new EffectSoundSource(),
        };
}

/// <summary>Takes a source whose clip had to be loaded first.</summary>
public sealed class EffectSoundSourceContainer
{
    public EffectSoundSource? EffectSoundSource { get; set; }

    public void Set(EffectSoundSource? source) => EffectSoundSource = source;
}
