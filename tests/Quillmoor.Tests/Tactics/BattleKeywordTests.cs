/*
 * Tries the conditions and actions of tactics scripts on heroes and monsters placed on a
 * battlefield. Each test sets up positions, targets and health, then runs single script phrases
 * through helpers such as Holds, Do and Begin, and looks at what became of the fighters. Only the
 * bomber runs the tactics it brings along.
 */
using Quillmoor.Tests.BattleTests;

namespace Quillmoor.Tests.TacticsTests;

public sealed class BattleKeywordTests : Battlefield
{
    [Fact]
    public void ConditionsLookAtHealthReachAndSkills()
    {
        HeroActor archer = Hero(-3, kind: "Pip_01"), fallen = Hero(-5), boss = Monster(2, kind: "SlimeBoss_01");
        archer.TargetChange(boss);
        // A quarter of its health puts the archer between the limits 24 and 26. The party's ratio
        // passes the same limits, so the fallen hero does not shift it.
        SetHealth(archer, .25f);
        fallen.CheckAsDead();
        Afflict(boss, "Tired", archer);
        string[] holding =
        [
            "HasTarget", "HPLessThan 26", "PartyHPRatioLessThan 26", "PartyHPRatioMoreThan 24", "CheckTargetBuff TIRED", "TargetInRange Base",
            "TargetAttackType Melee", "SelfInTargetAttackRange False", "CheckSkillCondition2 Shot", "AttackCountLessThan 1", "IsInSight",
        ];
        string[] failing =
        [
            "HPLessThan 24", "PartyHPRatioMoreThan 26", "CheckMyBuff Tired", "TargetAttackType Ranged", "SelfInTargetAttackRange True",
            "CheckSkillCondition2 Slash", "AttackCountMoreThan 0",
        ];

        // Filtering both lists together names the culprit on failure: a condition that wrongly
        // fails is missing, one that wrongly holds is extra.
        Assert.Equal(holding, holding.Concat(failing).Where(condition => Holds(archer, condition)));
        Assert.False(Holds(boss, "CheckSkillCondition Active"));
        // The boss's active skill is not ready at the start; it becomes so once its cooldown has
        // passed, with a tenth of a second to spare.
        Seconds(Skill("KingSplat").CoolTime + .1f);
        Assert.True(Holds(boss, "CheckSkillCondition Active"));
    }

    [Fact]
    public void AnAttackIsDroppedWhenItsTargetDiesOrBlowsAreForbidden()
    {
        HeroActor hero = Hero(0), slime = Monster(1.2f);
        hero.TargetChange(slime);
        // Switching the limit on forbids the plain attack but not the skill, so only the second of
        // the next two actions may cost the slime health.
        hero.On(LimitedAction.BaseAttack);
        Do(hero, "Attack");
        Assert.Equal(0, Lost(slime));
        Do(hero, "UseSkill Active");
        Assert.True(Lost(slime) > 0);

        hero.Off(LimitedAction.BaseAttack);
        Begin(hero, "Attack");
        // The target has to die after the attack has begun but before the blow; index 1 then shows
        // that the script has moved past the dropped attack.
        Until(() => Doing<ActionProcAttack>(hero)?.AttackState == ActionProcAttack.State.AttackReady);
        slime.CheckAsDead();
        Until(() => hero.Tactics.Index == 1);
        Assert.Equal("BreadKnife", hero.CurrentSkillSpec?.SkillName);
    }

    [Fact]
    public void FightersStepAsideBlinkAwayAndGoHome()
    {
        HeroActor mage = Hero(-2, kind: "Fizz_01"), slime = Monster(2);
        mage.TargetChange(slime);
        Do(mage, "ChangeAttackPos");
        // The angle is measured at the slime, from the side where the mage stood: a step aside of
        // 5 to 30 degrees.
        Assert.InRange(Maths.AngleBetween(mage.Position - slime.Position, -Vector3.UnitX), 5, 30);

        mage.moveControl.SetPosition(Middle + Vector3.UnitX);
        mage.HeroData.StatAttackCountAtPos = 3;
        Do(mage, "TeleportToSafeAttackPos");
        Assert.True(Vector3.Distance(mage.Position, slime.Position) > 2 && mage.HeroData.StatAttackCountAtPos == 0);

        // The action ends almost at once while the hero is still on its way, so the arrival is
        // awaited separately.
        Assert.True(Do(mage, "Comeback_NoWait") < 3);
        Until(() => Vector3.Distance(mage.Position, mage.Home!.Position) < .2f);
    }

    [Fact]
    public void ABomberTakesItselfAndHurtsAllWhoStandNear()
    {
        HeroActor bomber = Monster(4, kind: "BombGoblin_01"), near = Hero(0), beside = Hero(0, 1.2f), far = Hero(-5);
        int killed = 0;
        Cave.OnEnemyDiedEvent += (_, _) => killed++;
        near.TargetChange(bomber);
        bomber.HeroData.StartTactics();
        Until(() => !bomber.Exists());
        // One death in all means that the bomber is the only enemy lost, while the hero farthest
        // away stays unhurt.
        Assert.True(killed == 1 && Lost(near) > 0 && Lost(beside) > 0 && Lost(far) == 0);
    }
}
