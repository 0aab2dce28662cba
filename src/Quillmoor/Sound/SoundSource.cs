namespace Quillmoor;

/// <summary>The audio source of its object, as the player's settings allow it to be heard.</summary>
public class SoundSource : SceneComponent
{
    private AudioSource? audioSource;

    public AudioSource AudioSource => audioSource.Exists() ? audioSource : audioSource = Owner.GetOrAdd<AudioSource>();

    /// <summary>The switch of the settings that silences it.</summary>
    protected virtual SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.EffectSound;

    private bool IsWanted => SoundControl.IsOn(Setting);

    public bool IsPlaying() => AudioSource.IsPlaying;

    public float Time() => AudioSource.Time;

    /// <summary>Starts from the beginning; switched off in the settings, it runs muted.</summary>
    public void PlayMusic()
    {
        FollowSetting();
        AudioSource.Play();
        Begun(AudioSource);
    }

    public void PlayMusicAt(Vector3 position)
    {
        Owner.Position = position;
        PlayMusic();
    }

    public void ResumeMusic()
    {
        if (!IsPlaying()) PlayMusic();
    }

    public void StopMusic() => AudioSource.Stop();

    public void Mute() => AudioSource.Mute = true;

    public void Demute() => AudioSource.Mute = false;

    /// <summary>Mutes or unmutes it as the settings say.</summary>
    public void FollowSetting() => AudioSource.Mute = !IsWanted;

    public void SetVolume(float vol) => AudioSource.Volume = vol;

    public float GetVolume() => AudioSource.Volume;

    public void SetLoop(bool flag) => AudioSource.Loops = flag;

    public void PlayMusicOneShot() => PlayMusicOneShotAt(Owner.Position);

    /// <summary>Plays a copy once, beside whatever sounds already. The volume counts twice: as the copy's own and as that of the shot.</summary>
    /// <param name="loudness">The part of its usual volume.</param>
    public void PlayMusicOneShotAt(Vector3 position, float loudness = 1)
    {
        if (NewCopy() is not { } copy) return;
        copy.Owner.Position = position;
        copy.PlayOnce(copy.Clip, GetVolume() * loudness);
        Begun(copy);
    }

    public AudioSource? PlayMusicOneShotUnder(SceneObject parent) => PlayMusicOneShotUnderWithVolume(parent, GetVolume());

    /// <summary>Plays a copy once that moves and ends with the parent. Null when nothing is played.</summary>
    public AudioSource? PlayMusicOneShotUnderWithVolume(SceneObject parent, float volume)
    {
        if (!parent.Exists() || NewCopy() is not { } copy) return null;
        CommonProcedure.SetParent(parent, copy.Owner);
        copy.Volume = volume;
        copy.PlayOnce(copy.Clip, volume);
        Begun(copy);
        return copy;
    }

    /// <param name="playing">This source, or its copy that plays once.</param>
    protected virtual void Begun(AudioSource playing) { }

    private AudioSource? NewCopy() =>
        this.Exists() && GameInstance.Exists && IsWanted ? Game.AudioSourceCache.GetNewInstanceForOneShot(AudioSource) : null;
}
