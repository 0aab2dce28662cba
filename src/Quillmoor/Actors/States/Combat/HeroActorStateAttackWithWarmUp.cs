/*
 * Runs a skill through a start, a loop and an end clip, and lets taps break it off during the
 * loop. OnAnimationStop leads from clip to clip, while UpdateState watches time and taps.
 * WarmUpDone only records the outcome and stops the clip; CheckLoopEnd then uses the skill or
 * knocks the body back. Tactics stay suspended and super armor stays on until FinalizeState, which
 * also destroys the effects and releases the materials.
 */
namespace Quillmoor;

/// <summary>Winds up, gathers strength for a while, and lets go, unless the player taps the body often enough meanwhile.</summary>
public sealed class HeroActorStateAttackWithWarmUp : HeroActorStateSkill
{
    private const string DragonBreathSkill = "Dragon_01_Skill_01";

    private readonly SkillSpec skill;
    private readonly WarmUpMaterialControl materialControl;
    private readonly FingerKickNotiControl pickingNotiControl;
    private SceneObject? mainEffect, loopEffect;

    /// <summary>Below 0 while the body only rears up.</summary>
    private float elapsed;
    /// <summary>
    /// Lets IsMaterialChangeDone come true also when the state is left before there is an outcome.
    /// </summary>
    private bool isFinalized;

    public HeroActorStateAttackWithWarmUp(HeroActor actor) : base(HeroActorStateType.AttackWithWarmUp, actor)
    {
        // Kept for the whole state, so the limits stay the same if the hero's current skill
        // changes. It must be set before construction.
        skill = actor.CurrentSkillSpec!;
        materialControl = new(actor, skill, this);
        pickingNotiControl = new(actor);
    }

    public bool IsWarmUpStarted { get; private set; }

    public bool IsWarmUpDone { get; private set; }

    public bool IsWarmUpSuccess { get; private set; }

    /// <summary>Until it lets go.</summary>
    public float SecondsLeft => IsWarmUpDone ? 0 : MathF.Max(0, skill.PickingWaitDuration - elapsed);

    public bool IsMaterialChangeDone => IsWarmUpDone || isFinalized;

    public override void StartState()
    {
        CrossFadeAnimation(HeroAnimationType.SKILLSTART_01);
        // Starts at minus the length of the start clip, so the count reaches about 0 when the loop
        // begins. With a clip of 1.5 s and a wait of 4 s, SecondsLeft begins at 5.5.
        // CurrentAnimation must already be the start clip, hence the cross-fade first; a missing
        // clip counts as 0.
        elapsed = -(Actor.actionControl.Animation?.ClipOf(CurrentAnimation.ClipName())?.Length ?? 0);
        Actor.Tactics.SuspendTactics();
        Actor.WearSuperArmor();
        AfterDelay(skill.CastingEffectTime, () => CreateCastingEffect(skill.CastingEffect));
    }

    public override void UpdateState()
    {
        elapsed += GameTime.Step;
        if (IsWarmUpStarted && !IsWarmUpDone && Actor.AmIAlive)
        {
            // Taps are checked before time, so enough of them still cancel in the very frame in
            // which the wait is over.
            if (Actor.PickingCount >= skill.PickingCountToCancel) WarmUpFailed();
            else if (elapsed >= skill.PickingWaitDuration) WarmUpSuccess();
        }

        base.UpdateState();
    }

    public override void FinalizeState()
    {
        HeroActorActionControl.PlayingDungeonUI?.BreakWarning(Actor);
        Actor.Tactics.ResumeTactics();
        mainEffect?.Destroy();
        loopEffect?.Destroy();
        isFinalized = true;
        Actor.RemoveSuperArmor();
        pickingNotiControl.Hide();
        materialControl.ReleaseResources();
    }

    public void WarmUpSuccess() => WarmUpDone(isSuccess: true);

    public void WarmUpFailed() => WarmUpDone(isSuccess: false);

    protected override void OnAnimationStop()
    {
        // A body that has died goes no further from the start or loop clip, so it can't let the
        // skill go.
        if (!Actor.AmIAlive && CurrentAnimation != HeroAnimationType.SKILLEND_01) return;
        if (CurrentAnimation == HeroAnimationType.SKILLSTART_01) StartLoop();
        else if (CurrentAnimation == HeroAnimationType.SKILLLOOP_01) CheckLoopEnd();
        else Actor.moveControl.StartStand();
    }

    private void StartLoop()
    {
        PlayAnimation(HeroAnimationType.SKILLLOOP_01);
        if (skill.SkillName == DragonBreathSkill) loopEffect = AtMouth(EffectProcedure.CreateBreathLoopEffect(Actor));
        // A skill with a count of 0 can't be cancelled: no warm-up starts, and the end of the loop
        // clip alone decides when it lets go.
        if (skill.PickingCountToCancel > 0) ProcessWarmUp();
    }

    private void ProcessWarmUp()
    {
        IsWarmUpStarted = true;
        // Drops what the start clip was too long or too short by, so that the loop gets its full
        // wait. Taps made during the start clip are forgotten as well.
        elapsed = 0;
        Actor.ResetPickingCount();
        materialControl.StartToChange();
        pickingNotiControl.Show();
    }

    private void WarmUpDone(bool isSuccess)
    {
        IsWarmUpSuccess = isSuccess;
        IsWarmUpDone = true;
        pickingNotiControl.Hide();
        Actor.actionControl.StopAnimation();
    }

    private void CheckLoopEnd()
    {
        // The loop clip ended without an outcome, which counts as success.
        if (!IsWarmUpDone) WarmUpSuccess();
        loopEffect?.Destroy();
        if (IsWarmUpSuccess)
        {
            UseSkill();
            return;
        }

        // Knocked back by the player's finger, which has no place in the level: straight backwards.
        Actor.actionControl.StartPowerfullyHit(Actor.Position + Actor.Forward, byActiveSkill: false, byKilled: false);
        if (skill.CancelBuff is { } buff) Actor.AddBuff(buff, Actor);
    }

    private void UseSkill()
    {
        // Prefers the hero's current skill and falls back on the one kept from the start if there
        // is none now.
        Actor.actionControl.ProcessSkillEffect(Actor.CurrentSkillSpec ?? skill);
        PlayAnimation(HeroAnimationType.SKILLEND_01);
        if (skill.SkillName == DragonBreathSkill) mainEffect = AtMouth(EffectProcedure.CreateBreathMainEffect(Actor));
    }

    private SceneObject? AtMouth(SceneObject? effect)
    {
        effect?.SetParent(Actor.projectile, Keep.Scale);
        return effect;
    }
}
