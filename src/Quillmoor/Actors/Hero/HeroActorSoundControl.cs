namespace Quillmoor;

/// <summary>The sounds of a hero's body and skills. Steps, seats and the other events of its clips are silent.</summary>
public sealed class HeroActorSoundControl : ActorSoundControl
{
    public HeroActor heroActor;

    private static SoundControl Listener => Game.SoundControl;

    /// <summary>An answer to the player's finger, or a boss.</summary>
    private bool IsOfWeight =>
        heroActor == Game.User?.Actor || heroActor.HeroData is { HeroSpec.IsBoss: true } or { ActiveSkillController.IsTapped: true };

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
    public SoundSourceAndVolume? PlaySoundOneShotAt(string? soundName, Vector3 position, float loudness = 1)
    {
        SoundSourceAndVolume? entry = Find(soundName);
        entry?.sound?.PlayMusicOneShotAt(position, loudness);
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
    public AudioSource? PlaySoundOneShotAtSoundManager(string soundName, float volume) =>
        Find(soundName)?.sound?.PlayMusicOneShotUnderWithVolume(Listener.Owner, volume);

    /// <summary>To be called on the body that owns the skill.</summary>
    public void HitSound(Vector3 pos, SkillSpec skill, bool isCriticalHit) =>
        PlayInFight(isCriticalHit ? skill.SoundCriticalHit : skill.SoundHit, pos, IsOfWeight, isHeavy: isCriticalHit);

    /// <summary>For a body that is shown outside any level.</summary>
    public void PlaySoundForTest(SoundClip? sound)
    {
        if (Listener.effectSoundManager.InitEffectSoundSource(Owner, sound) is not { } source) return;
        source.PlayMusic();
        source.Owner.Add<AudioSourceDestroyer>();
    }

    public void ActorSound_Down(SoundClip? sound)
    {
        bool isLossOfPlayer = heroActor is { HeroData.FoeType: ActorFoeType.Friend, AmIAlive: false };
        if (IsInLevel) PlayInFight(heroActor.HeroActorSpec.DownSound, heroActor.Position, isLossOfPlayer || IsOfWeight);
        else PlaySoundForTest(sound);
    }

    public void ActorSound_Skill_Casting(SoundClip? sound)
    {
        if (IsInLevel) PlayInFight(heroActor.CurrentSkillSpec?.SoundSkillCasting, heroActor.Position, tells: true);
        else PlaySoundForTest(sound);
    }

    public void ActorSound_Skill_Main(SoundClip? sound)
    {
        if (IsInLevel && Game.IsGameStarted) PlayInFight(heroActor.CurrentSkillSpec?.SoundSkillMain, Listener.Owner.Position, IsOfWeight);
        else PlaySoundForTest(sound);
    }

    /// <summary>The smith's hammer sounds as a tap on the anvil does.</summary>
    public void ActorSound_BlacksmithNPC() =>
        heroActor.Scenery?.PlayWorkSoundAt(PickingObjectType.Eyecandy4, heroActor.Position);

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

    /// <param name="tells">It tells the player something, and is heard beside whatever else there is.</param>
    private void PlayInFight(string? soundName, Vector3 position, bool tells, bool isHeavy = false)
    {
        if (soundName is null || !HasSoundSource(soundName) || !heroActor.IsContainingLevelVisible) return;
        BlowSounds blows = Listener.blowSounds;
        float loudness = !tells ? blows.LoudnessOf(soundName, isHeavy) : blows.MayTell(soundName) ? 1 : 0;
        if (loudness > 0) PlaySoundOneShotAt(soundName, position, loudness);
    }
}
