namespace Quillmoor;

/// <summary>
/// Lets one voice be heard at a time in the whole game. A line that comes meanwhile is lost, and so is what somebody calls out by himself where
/// the player isn't looking.
/// </summary>
public sealed class HeroVoiceSoundControl
{
    /// <summary>Skills that go by themselves would have somebody shout all the time.</summary>
    private const double PauseBetweenShouts = 8;

    /// <summary>Of what somebody says by himself, again and again. It counts twice, as that of every one-shot.</summary>
    private const float VolumeUnasked = .75f;

    private AudioSource? playingSound;
    private double nextShout;

    public bool IsPlayingSoundExists() => playingSound.Exists() && playingSound.IsPlaying;

    public void PlaySound(HeroActor hero, HeroVoiceType type)
    {
        if (IsPlayingSoundExists()) return;
        if (type is HeroVoiceType.Skill or HeroVoiceType.Die or HeroVoiceType.Revive or HeroVoiceType.Train && !hero.IsContainingLevelVisible) return;
        bool isUnasked = type == HeroVoiceType.Train;
        if (type == HeroVoiceType.Skill)
        {
            isUnasked = hero.HeroData is not { ActiveSkillController.IsTapped: true };
            if (isUnasked && GameTime.RealNow < nextShout) return;
            nextShout = GameTime.RealNow + PauseBetweenShouts;
        }

        string name = Game.HeroVoiceSpecManager.GetVoiceSoundSourceName(hero.HeroData?.HeroSpec.HeroVoiceSpec, type);
        if (name.Length > 0) playingSound = hero.soundControl.PlaySoundOneShotAtSoundManager(name, isUnasked ? VolumeUnasked : 1);
    }
}
