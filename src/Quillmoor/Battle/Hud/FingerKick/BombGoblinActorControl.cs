namespace Quillmoor;

/// <summary>The goblin that the player can blow up with its own bomb.</summary>
public static class BombGoblinActorControl
{
    public const string BombGoblinName = "BombGoblin_01";

    private const string BombName = "Bomb";

    private static readonly Vector3 sparkLocalPosition = new(-.329f, -.198f, 1.616f), sparkLocalRotation = new(34.23735f, -66.52895f, -52.34029f);

    /// <summary>Lights their fuses and asks the player to tap them. An unmarked goblin ignores taps.</summary>
    public static void MarkGoblins(List<HeroActor> monsters)
    {
        foreach (HeroActor goblin in monsters.Where(monster => monster.Exists() && monster.HeroActorSpec.PrefabName == BombGoblinName))
        {
            AddBombSparkEffect(goblin);
            goblin.CreatePickingNotiIndicator();
        }
    }

    public static void AddBombSparkEffect(HeroActor goblin)
    {
        foreach (SceneObject bomb in goblin.Owner.FindObjects(name => name == BombName))
        {
            if (EffectProcedure.CreateSuicideBombSparkEffect(goblin) is not { } spark) return;
            spark.SetParent(bomb, Keep.World);
            spark.LocalPosition = sparkLocalPosition;
            spark.LocalAngles = sparkLocalRotation;
        }
    }

    /// <summary>Blows the goblin up if it has been tapped often enough.</summary>
    public static void CheckFingerCancel(HeroActor goblin)
    {
        SkillSpec? skill = goblin.HeroData.HeroSkill.ActiveSkills.FirstOrDefault(known => known?.Type == SkillType.Active);
        if (skill is not { UsePickingCancel: true } || goblin.PickingCount < skill.PickingCountToCancel) return;
        goblin.SetCurrentSkillSpec(skill);
        BlowUp(goblin, skill, blownFrom: Game.User!.Actor!.Position);
    }

    /// <summary>The blast and the goblin's own end. It hurts nobody else.</summary>
    public static void BlowUp(HeroActor goblin, SkillSpec skill, Vector3 blownFrom)
    {
        EffectProcedure.CreateSkillCastingEffect(goblin, goblin.Position, skill.CastingEffect)?.SetParent(Game.EffectBase);
        goblin.FirstHitBox?.PowerfulHit(blownFrom, byActiveSkill: false, byKilled: true);
        goblin.CheckAsDead();
        int health = (int)goblin.HeroData.Parameters.MaxHP(heroOnly: false);
        DamageTextManager.Manager.CreateDamageText(goblin.HeroData, health, DamageTextManager.TextType.Normal);
        goblin.soundControl.ActorSound_Skill_Main(sound: null);
        goblin.HeroData.StopTactics();
        while (goblin.GetTargetedActors() > 0) goblin.SubTargetedActor();
    }
}
