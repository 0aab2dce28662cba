using static Quillmoor.TargetProcedure;

namespace Quillmoor;

/// <summary>Fires a hero's big skill: takes the body from its tactics, aims it, lets it strike, and gives it back.</summary>
public sealed class ActiveSkillController(HeroData targetHero)
{
    private const float AttackPollSeconds = .1f;

    private SkillSpec? targetSkillSpec = targetHero.FindUsableSkill(SkillType.Active);

    /// <summary>From the start of the firing until it has ended or was cancelled.</summary>
    public bool IsSkillUsing { get; set; }

    /// <summary>The skill that is under way was called by the player's finger.</summary>
    public bool IsTapped { get; private set; }

    /// <summary>Null for a hero without an active skill.</summary>
    public SkillSpec? GetSkillSpec() => targetSkillSpec;

    public int GetRequiredManaCount() => targetSkillSpec?.ManaCost ?? 0;

    public void Clear() => IsSkillUsing = IsTapped = false;

    public void LevelUpSkill()
    {
        if (targetSkillSpec is { } skill) targetSkillSpec = Game.SkillSpec.FindByNameAndLevel(skill.SkillName, skill.Level + 1);
        IsSkillUsing = false;
    }

    /// <summary>The caller has paid the mana, which is lost if the skill is cancelled.</summary>
    public void UseSkill(bool isTapped = false)
    {
        IsTapped = isTapped;
        if (targetSkillSpec is { } skill && targetHero.Actor is { } body) body.RunPausing(Fire(body, skill));
    }

    public void RemoveUsingActiveSkillStatus()
    {
        targetHero.Actor?.Status.SetIsUsingActiveSkill(false);
        targetHero.Actor?.TargetChange(null);
    }

    /// <summary>Of the dungeon that the body is in; null anywhere else.</summary>
    internal static ModuleDungeonHeroSkillControlUI? SkillBarOf(HeroActor body) =>
        ModuleDungeonPlayingUIBase.Of(body.ContainingLevel)?.BattleUIController;

    private static void ReadyForActiveSkill(HeroActor body)
    {
        body.Status.SetIsUsingActiveSkill(true);
        body.Tactics.SuspendTactics();
        body.moveControl.Stop();
    }

    private static void SetSkillTarget(HeroActor body, SkillSpec skill) => body.TargetChange(skill.SkillTarget switch
    {
        SkillTargetType.Party or SkillTargetType.PartyAll =>
            FindAliveTarget(body, TargetingPriority.LowestHpRatio, TargetingGroup.Party),
        SkillTargetType.Self => body,
        // The blow that filled the mana has often slain the target, and a priest's target may be the friend just mended.
        _ when body.ActionTargetActor.IsLiving() && body.ActionTargetActor.IsEnemy != body.IsEnemy => body.ActionTargetActor,
        _ => FindAliveTarget(body, TargetingPriority.Nearest, TargetingGroup.Enemy),
    });

    private static bool CanAttack(HeroActor body) => body.AmIAlive && body.actorState.IsAttackable && !body.Is(UnusualCondition.Petrify);

    private IEnumerator<Wait> Fire(HeroActor body, SkillSpec skill)
    {
        IsSkillUsing = true;
        Game.HeroVoiceSoundControl.PlaySound(body, HeroVoiceType.Skill);
        ReadyForActiveSkill(body);
        SkillBarOf(body)?.OnHeroSkillStartUsing(targetHero);
        SetSkillTarget(body, skill);
        EffectProcedure.CreateEngBurstEffect(body);
        body.moveControl.SetRotateTargetAngleForStaring(skill);
        while (body.actorState.IsTurnning) yield return Wait.Frame;

        if (CanAttack(body))
            for (float left = skill.AttackReadyInS - GameTime.Step; left > 0; left -= GameTime.Step) yield return Wait.Frame;

        if (!CanAttack(body))
        {
            CancelledSkill(body);
            yield break;
        }

        body.actionControl.UseSkill(skill);
        if (Game.ShowActiveSkillCamera && ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is { } dungeon)
            dungeon.GetTaskRunner().Run(dungeon.ShowActiveSkillCamera(body));
        while (body.actorState.IsAttacking) yield return Wait.Seconds(AttackPollSeconds);

        Finish(body);
        if (body.Is(UnusualCondition.Stun)) RemoveUsingActiveSkillStatus();
        else ReadyForBattle(body);
    }

    private void CancelledSkill(HeroActor body)
    {
        Finish(body);
        ReadyForBattle(body);
    }

    private void Finish(HeroActor body)
    {
        SkillBarOf(body)?.OnHeroSkillFinishUsing(targetHero);
        IsSkillUsing = false;
    }

    private void ReadyForBattle(HeroActor body)
    {
        RemoveUsingActiveSkillStatus();
        body.Tactics.RestartTactics();
        // Getting up resumes the tactics.
        if (body.actorState.type == HeroActorStateType.Down) body.Tactics.SuspendTactics();
    }
}
