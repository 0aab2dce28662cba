/*
 * Checks what an unusual condition does to a body while it holds and that it leaves nothing
 * behind. Conditions are put on with AddBuff and end by time, by Clear or with death. What is
 * compared is the state of tactics and skills, the speed, the glaze of the material and the number
 * of effects on the body.
 */
namespace Quillmoor.Tests.BattleTests;

public class ConditionTests(Inn inn) : DuelTest(inn)
{
    private Material Look => Hero.Owner.Find<MeshBody>()!.Material;

    private int Markers => Hero.Owner.FindAll<Effect>().Count;

    /// <summary>
    /// The two flags are independent: a stun suspends the tactics without setting the limit on
    /// skills, silence does the reverse, and stone does both.
    /// </summary>
    [Theory]
    [InlineData(UnusualCondition.Stun, true, false)]
    [InlineData(UnusualCondition.Petrify, true, true)]
    [InlineData(UnusualCondition.Silence, false, true)]
    [InlineData(UnusualCondition.Freezing, false, false)]
    [InlineData(UnusualCondition.Confusion, false, false)]
    [InlineData(UnusualCondition.Poison, false, false)]
    [InlineData(UnusualCondition.Burn, false, false)]
    [InlineData(UnusualCondition.Bleed, false, false)]
    [InlineData(UnusualCondition.Aggro, false, false)]
    [InlineData(UnusualCondition.ClearAggro, false, false)]
    public void AConditionIsMarkedWhileItHoldsAndLeavesNoTrace(UnusualCondition condition, bool stopsTactics, bool forbidsSkills)
    {
        int markers = Markers;
        Hero.AddBuff(Condition(condition), Foe);
        Pass(2);
        // Effects are compared with the count taken before, since the body may carry others. The
        // condition still holds after 2 seconds and is over 1.1 later.
        Assert.Equal((true, markers + 1), (Hero.Is(condition), Markers));
        Assert.Equal((stopsTactics, forbidsSkills), (Hero.Tactics.isSuspended, Hero.Is(LimitedAction.Skill)));
        Pass(1.1f);
        Assert.Equal((false, markers, Color.Clear), (Hero.Is(condition), Markers, Look.Glaze));
        Assert.False(Hero.Tactics.isSuspended || Hero.Is(LimitedAction.Skill) || Hero.actorState.IsStunned || Hero.Status.IsPaused);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AStunHoldsABodyThatWasKnockedDown(bool isGettingUp)
    {
        Strike(Foe, Hero, knockBack: 1);
        // Without this wait the stun meets a body still on its way down; with it, one that can be
        // knocked back again.
        if (isGettingUp) Until(() => Hero.actorState.IsKnockbackable);
        Hero.AddBuff(Condition(UnusualCondition.Stun), Foe);
        Pass(2.5f);
        // Getting up must not set the tactics going while the stun lasts.
        Assert.True(Hero.Tactics.isSuspended);
        Until(() => Hero.actorState.IsStanding && !Hero.Tactics.isSuspended);
    }

    [Fact]
    public void TwoFuriesEachTakeBackTheirOwnSpeed()
    {
        Hero.AddBuff(Fury(seconds: 1), Hero);
        // AnimationSpeed divides the speed, so .5 doubles it and two furies give 4. Each end takes
        // back one doubling: 4, then 2, then 1.
        Hero.AddBuff(Fury(seconds: 2), Hero);
        Assert.Equal(4, Hero.CurrentActorSpeed);
        Pass(1);
        Assert.Equal(2, Hero.CurrentActorSpeed);
        Pass(1);
        Assert.Equal(1, Hero.CurrentActorSpeed);
    }

    [Fact]
    public void TheEndOfOneConditionLeavesTheLookOfAnother()
    {
        Hero.AddBuff(Fury(seconds: 1), Hero);
        Hero.AddBuff(Condition(UnusualCondition.Poison), Foe);
        Color poisoned = Look.Glaze;
        // Long enough to end the fury but not the poison, whose colour has to stay.
        Pass(2);
        Assert.NotEqual(Color.Clear, poisoned);
        Assert.Equal(poisoned, Look.Glaze);
    }

    [Fact]
    public void ALiftedConditionLeavesItsDebuffRunning()
    {
        BuffSpec ice = Condition(UnusualCondition.Freezing);
        ice.AnimationSpeed = 2;
        Hero.AddBuff(ice, Foe);
        // A mask without Freezing changes nothing. The mask after it contains Freezing among
        // others, and that is enough to lift it.
        Hero.Clear(UnusualCondition.Stun);
        Assert.Equal(.5f, Hero.CurrentActorSpeed);
        Hero.Clear(UnusualCondition.Stun | UnusualCondition.Freezing);
        Assert.False(Hero.Is(UnusualCondition.Freezing));
        Assert.Single(Hero.buffControl.DebuffList);
        Pass(4);
        // The debuff has run out by now. Its slowing was lifted before, so taking it back again
        // would leave the speed above 1.
        Assert.Equal(1, Hero.CurrentActorSpeed);
    }

    [Fact]
    public void AConfusedBodyThatDiesDoesNotFightOn()
    {
        Hero.AddBuff(Condition(UnusualCondition.Confusion), Foe);
        // The confusion is still running here, so death itself has to end the tactics.
        Hero.CheckAsDead();
        Assert.Equal("", Hero.Tactics.TacticsName);
    }

    private static BuffSpec Fury(float seconds)
    {
        BuffSpec fury = Buff();
        fury.ConditionType = UnusualCondition.Fury;
        fury.AnimationSpeed = .5f;
        fury.Duration = seconds;
        return fury;
    }
}
