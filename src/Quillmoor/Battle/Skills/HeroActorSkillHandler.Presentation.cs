namespace Quillmoor;

// What is seen and heard of a hit.
public sealed partial class HeroActorSkillHandler
{
    /// <summary>Lines of the training room beyond this one face its second dummy.</summary>
    private const int LastLineOfFirstDummy = 1;

    private const string MeleeHitEffect = "HitMelee_01";

    /// <summary>The effect of a finger's blow is drawn this far above its place.</summary>
    private static readonly Vector3 EffectLift = new(0, 1.47f, 0);

    private Vector3 fingerKickHitPosition;

    /// <summary>The player's own hero, who strikes where the finger has tapped.</summary>
    private bool IsFinger => Game.User?.Actor == actor;

    public void SetFingerKickHitPosition(Vector3 position) => fingerKickHitPosition = position;

    public void ShowSkillMiss() => DamageTextManager.Manager.CreateText(actor.HeroData, DamageText.Type.TextMiss);

    public void ShowSkillBuffIgnored() => DamageTextManager.Manager.CreateText(actor.HeroData, DamageText.Type.TextImmune);

    public void CreateHitEffectAndSound(HeroActor target, SkillSpec skill, bool isCritical)
    {
        Vector3 position = CreateHitEffect(target, skill);
        CreateHitSound(skill == Game.User?.FindMainAttackSkill() ? Game.SoundControl.Owner.Position : position, skill, isCritical);
    }

    /// <summary>Gives the place of the hit.</summary>
    public Vector3 CreateHitEffect(HeroActor target, SkillSpec skill)
    {
        Vector3 position = IsFinger ? fingerKickHitPosition - EffectLift : HitEffectHandler.GetHitPosition(target, skill);
        HitEffectHandler.AddSkillHitEffect(target, position, skill);
        ShakeCamera(skill.CameraShakeDuration, skill.CameraShakeStrength);
        return position;
    }

    public void CreateHitSound(Vector3 position, SkillSpec skill, bool isCritical) => actor.soundControl.HitSound(position, skill, isCritical);

    /// <summary>A practice hit: the dummy of the training room answers as it does to a tap, but softly.</summary>
    public void CreateFakeHitEffectAndSound(HeroActor target, SkillSpec skill)
    {
        PickingObjectType dummy = Game.PlayerData.TrainingDataManager.GetTrainingLineIndex(actor.HeroData) > LastLineOfFirstDummy
            ? PickingObjectType.Eyecandy2
            : PickingObjectType.Eyecandy1;
        CreateFakeHitSound(CreateFakeHitEffect(target, dummy, skill), dummy);
    }

    public Vector3 CreateFakeHitEffect(HeroActor target, PickingObjectType type, SkillSpec skill)
    {
        Vector3 position = HitEffectHandler.GetHitPosition(target, skill) - (skill.EffectHit == MeleeHitEffect ? EffectLift : default);
        HitEffectHandler.AddSkillHitEffect(target, position, skill);
        target.Scenery?.OnEyeCandyClicked(type, position);
        return position;
    }

    public void CreateFakeHitSound(Vector3 position, PickingObjectType type) => actor.Scenery?.PlayWorkSoundAt(type, position);

    internal static void ShakeCamera(float seconds, float strength)
    {
        if (seconds > 0) Game.CameraManager.SetShaking(ScreenType.ScenarioDungeon, seconds, strength);
    }
}
