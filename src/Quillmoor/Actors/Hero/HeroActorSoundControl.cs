namespace Quillmoor;

/// <summary>The sounds of a hero's body and skills. Steps, seats and the other events of its clips are silent.</summary>
public sealed class HeroActorSoundControl : ActorSoundControl
{
    public HeroActor heroActor;

    private static SoundControl Listener => GameInstance.Instance.SoundControl;

    private bool IsInLevel => heroActor.ContainingLevel?.Spec is not null;

    public override Actor? GetActor() => heroActor;

    public override IEnumerator<Wait> InitSoundSources()
    {
        yield return Wait.For(base.InitSoundSources());
        IEnumerable<SkillSpec> skills = (heroActor.HeroData?.HeroSkill?.ActiveSkills ?? []).OfType<SkillSpec>();
        yield return Wait.For(RegisterEffectSounds(skills.SelectMany(
            skill => (string[])[skill.SoundSkillCasting, skill.SoundSkillMain, skill.SoundCriticalHit, skill.SoundHit])));
    }

    /// <summary>Null for a sound that this body has not loaded.</summary>
    public SoundSourceAndVolume? PlaySoundOneShotAt(string? soundName, Vector3 position)
    {
        SoundSourceAndVolume? entry = Find(soundName);
        entry?.sound?.PlayMusicOneShotAt(position);
        return entry;
    }

    /// <summary>Moves the source itself there.</summary>
    public bool PlaySoundAt(string? soundName, Vector3 position)
    {
        SoundSourceAndVolume? entry = Find(soundName);
        entry?.sound?.PlayMusicAt(position);
        return entry is not null;
    }

    /// <summary>At the listener, however far and soft the body's level is. Null when nothing is played.</summary>
    public AudioSource? PlaySoundOneShotAtSoundManagerWithMaxVolume(string soundName) =>
        Find(soundName)?.sound?.PlayMusicOneShotUnderWithVolume(Listener.Owner, volume: 1);

    /// <summary>To be called on the body that owns the skill.</summary>
    public void HitSound(Vector3 pos, SkillSpec skill, bool isCriticalHit) =>
        PlayBlowIfSeen(isCriticalHit ? skill.SoundCriticalHit : skill.SoundHit, pos, isHeavy: isCriticalHit);

    /// <summary>For a body that is shown outside any level.</summary>
    public void PlaySoundForTest(SoundClip? sound)
    {
        if (Listener.effectSoundManager.InitEffectSoundSource(Owner, sound) is not { } source) return;
        source.PlayMusic();
        source.Owner.Add<AudioSourceDestroyer>();
    }

    public void ActorSound_Down(SoundClip? sound)
    {
        if (IsInLevel) PlayBlowIfSeen(heroActor.HeroActorSpec.DownSound, heroActor.Position, isHeavy: false);
        else PlaySoundForTest(sound);
    }

    public void ActorSound_Skill_Casting(SoundClip? sound)
    {
        if (IsInLevel) PlayIfSeen(heroActor.CurrentSkillSpec?.SoundSkillCasting, heroActor.Position);
        else PlaySoundForTest(sound);
    }

    public void ActorSound_Skill_Main(SoundClip? sound)
    {
        if (IsInLevel && GameInstance.Instance.IsGameStarted) PlayIfSeen(heroActor.CurrentSkillSpec?.SoundSkillMain, Listener.Owner.Position);
        else PlaySoundForTest(sound);
    }

    /// <summary>The smith's hammer sounds as a tap on the anvil does.</summary>
    public void ActorSound_BlacksmithNPC()
    {
        if (heroActor.IsContainingLevelVisible)
            heroActor.Scenery?.PlayPickingSoundAt(PickingHitBox.PickingObjectType.Eyecandy4, heroActor.Position);
    }

    protected override void Created()
    {
        if (Owner.Find<ClipPlayer>(inactive: true) is not { } clips) return;
        clips.On(nameof(ActorSound_Down), cue => ActorSound_Down(SoundOf(cue)));
        clips.On(nameof(ActorSound_Skill_Casting), cue => ActorSound_Skill_Casting(SoundOf(cue)));
        clips.On(nameof(ActorSound_Skill_Main), cue => ActorSound_Skill_Main(SoundOf(cue)));
        clips.On(nameof(ActorSound_BlacksmithNPC), ActorSound_BlacksmithNPC);
    }

    /// <summary>An event may name a sound of its own in its text.</summary>
    private static SoundClip? SoundOf(ClipEvent cue) => cue.Text is null ? null : BuiltInSounds.Load(cue.Text);

    /// <summary>The player's own are all heard, since each answers a tap.</summary>
    private void PlayBlowIfSeen(string? soundName, Vector3 position, bool isHeavy)
    {
        if (soundName is null || !heroActor.IsContainingLevelVisible) return;
        if (heroActor == GameInstance.Instance.User?.Actor || Listener.blowSounds.Admit(soundName, isHeavy)) PlaySoundOneShotAt(soundName, position);
    }

    private void PlayIfSeen(string? soundName, Vector3 position)
    {
        if (heroActor.IsContainingLevelVisible) PlaySoundOneShotAt(soundName, position);
    }
}
