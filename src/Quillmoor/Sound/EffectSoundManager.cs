namespace Quillmoor;

/// <summary>Turns the name of a sound into a source below an object, set up as the table of sounds says.</summary>
public sealed class EffectSoundManager
{
    public const string EffectSoundSourcePrefabName = "EffectSoundSource";

    /// <summary>No name gives no source; a clip that can't be loaded gives a silent one.</summary>
    public IEnumerator<Wait> InitEffectSoundSource(SceneObject parent, string? effectSoundName, EffectSoundSourceContainer soundSourceContainer)
    {
        if (CommonCalculator.IsEmptyOrNoneString(effectSoundName)) yield break;
        AudioClipContainer loaded = new();
        yield return Wait.For(Game.ResourceManager.Run(Game.AudioClipResourceManager.GetAudioClip(loaded, effectSoundName!)));
        if (parent.Exists()) GetEffectSoundSource(parent, loaded.AudioClip, effectSoundName!, soundSourceContainer);
        else if (loaded.AudioClip is not null) Game.AudioClipResourceManager.UnloadAudioClip(effectSoundName!);
    }

    /// <summary>At once, from a clip that is loaded already.</summary>
    public void GetEffectSoundSource(SceneObject parent, SoundClip? clip, string effectSoundName, EffectSoundSourceContainer soundSourceContainer)
    {
        SoundSourceSettingSpec? row = Game.SoundSourceSettingSpecManager.FindByName(effectSoundName);
        if (row is null) LoggerQM.Log(" null sound : " + effectSoundName);
        EffectSoundSource? source = Create(parent, clip, row);
        source?.Owner.Name = effectSoundName;
        soundSourceContainer.Set(source);
    }

    /// <summary>For a clip that has no row; null without a clip.</summary>
    public EffectSoundSource? InitEffectSoundSource(SceneObject parent, SoundClip? clip) => clip is null ? null : Create(parent, clip, null);

    private static EffectSoundSource? Create(SceneObject parent, SoundClip? clip, SoundSourceSettingSpec? row)
    {
        EffectSoundSource? source = Templates.Create<EffectSoundSource>(EffectSoundSource.Template, parent);
        source?.AudioSource.Clip = clip;
        source?.Init(row);
        return source;
    }
}
