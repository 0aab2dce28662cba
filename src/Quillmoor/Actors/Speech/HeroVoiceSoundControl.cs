namespace Quillmoor;

/// <summary>Lets one voice be heard at a time in the whole game. A line that comes meanwhile is lost.</summary>
public sealed class HeroVoiceSoundControl
{
    private AudioSource? playingSound;

    public bool IsPlayingSoundExists() => playingSound.Exists() && playingSound.IsPlaying;

    public void PlaySound(HeroActor hero, HeroVoiceType type)
    {
        if (IsPlayingSoundExists()) return;
        string name = GameInstance.Instance.HeroVoiceSpecManager.GetVoiceSoundSourceName(hero.HeroData?.HeroSpec.HeroVoiceSpec, type);
        if (name.Length > 0) playingSound = hero.soundControl.PlaySoundOneShotAtSoundManagerWithMaxVolume(name);
    }
}
