/*
 * Follows buffs and debuffs on the two fighters of a duel from the moment they are added to their
 * end. Most specs are made on the spot by Buff, Debuff or Condition and then altered, while a few
 * come from the game's table. Pass moves the time, and the outcome is read from the two lists, the
 * health and the attack. The last test looks at the table itself and needs no fight.
 */
namespace Quillmoor.Tests.BattleTests;

public class BuffTests(Inn inn) : DuelTest(inn)
{
    private IEnumerable<BuffSpec> Buffs => Hero.buffControl.BuffList.Select(buff => buff.buffSpec);

    private IEnumerable<BuffSpec> Debuffs => Hero.buffControl.DebuffList.Select(buff => buff.buffSpec);

    private float HeroAttack => Hero.HeroData.Parameters.Attack(heroOnly: false, HeroType.Physical);

    [Fact]
    public void MasksAreKeptApartAndCountedOnce()
    {
        AccruableFlag<LimitedAction> flag = new();
        flag.On(LimitedAction.Skill);
        flag.On(LimitedAction.Skill);
        flag.On(LimitedAction.Move | LimitedAction.BaseAttack);
        flag.On(LimitedAction.Move);
        flag.Off(LimitedAction.Skill);
        // This takes back only the mask that held Move alone. The Move that came together with
        // BaseAttack still counts, and clearing BaseAttack out of that mask leaves its Move in
        // force.
        flag.Off(LimitedAction.Move);
        Assert.True(flag.And(LimitedAction.Move | LimitedAction.BaseAttack));
        flag.Clear(LimitedAction.BaseAttack);
        Assert.True(flag.And(LimitedAction.Move));
        flag.Off(LimitedAction.Move);
        Assert.True(flag.And(LimitedAction.None));
    }

    [Theory]
    [InlineData("AttackUp", 125)]
    [InlineData("Tired", 75)]
    public void AStatIsChangedForAsLongAsTheBuffLasts(string name, float attack)
    {
        BuffSpec buff = Game.BuffSpecManager.Find(name)!;
        Hero.AddBuff(buff, Hero);
        Pass(buff.Duration - 1);
        // Adding it again restarts the time but does not add the effect twice. With a duration of
        // 10, the buff is renewed at 9, still holds at 18 with a single change of the attack, and
        // is gone at 19.1.
        Hero.AddBuff(buff, Hero);
        Pass(buff.Duration - 1);
        Assert.Equal(attack, HeroAttack);
        Pass(1.1f);
        Assert.Equal(Attack, HeroAttack);
    }

    [Fact]
    public void ANewcomerTakesThePlaceOfTheFirstThatCanBeRemoved()
    {
        BuffSpec[] firm = [.. Enumerable.Range(0, 3).Select(_ => Buff(buff => buff.IsRemove = false))];
        BuffSpec firmDebuff = Debuff(debuff => debuff.IsRemove = false);
        // There is room for three buffs and one debuff. The third firm buff pushes out the
        // removable one and goes to the end of the list, and the next newcomer is refused because
        // nothing can give way. Among the debuffs the firm one replaces the first and then keeps
        // out the last.
        foreach (BuffSpec buff in new[] { firm[0], Buff(), firm[1], firm[2], Buff(), Debuff(), firmDebuff, Debuff() }) Hero.AddBuff(buff, Foe);
        Assert.Equal(firm, Buffs);
        Assert.Equal([firmDebuff], Debuffs);
    }

    [Fact]
    public void AFullStackTurnsIntoTheNextBuff()
    {
        BuffSpec next = Debuff(), first = Debuff();
        first.MaxStack = 2;
        first.NextBuffSpec = next;
        Hero.AddBuff(first, Foe);
        Hero.AddBuff(first, Foe);
        Assert.Equal([first], Debuffs);
        // Two additions fill the stack of 2 and still show as one entry. The third goes over and
        // swaps the entry for the next buff.
        Hero.AddBuff(first, Foe);
        Assert.Equal([next], Debuffs);
    }

    [Fact]
    public void AnImmunityCuresAndRefusesItsOwnConditionOnly()
    {
        BuffSpec poison = Condition(UnusualCondition.Poison), thorn = Condition(UnusualCondition.Thorn);
        Hero.AddBuff(poison, Foe);
        Hero.AddBuff(Buff(buff => buff.ImmuneType = ImmuneType.Poison), Hero);
        Assert.Empty(Debuffs);
        // The immunity did more than cure once: as long as it lasts, the same poison is refused.
        Hero.AddBuff(poison, Foe);
        Assert.Empty(Debuffs);
        Hero.AddBuff(Buff(buff => buff.ImmuneType = ImmuneType.KnockDown), Hero);
        Hero.AddBuff(thorn, Foe);
        Assert.Equal([thorn], Debuffs);
    }

    [Fact]
    public void ResistanceIsTakenFromTheChance()
    {
        SkillSpec skill = new() { TargetBuffSpec = Condition(UnusualCondition.Stun), TargetBuffChance = 1 };
        // For the hero a chance of 1 less a resistance of 1 leaves 0, while the foe resists
        // nothing and is stunned for certain. Neither result hangs on luck.
        SpecOf(Hero).ResistStun = 1;
        Foe.buffControl.TargetBuff(Hero, skill);
        Hero.buffControl.TargetBuff(Foe, skill);
        Assert.Equal((false, true), (Hero.Is(UnusualCondition.Stun), Foe.Is(UnusualCondition.Stun)));
    }

    [Fact]
    public void ACutTakesAShareAndLeavesNothingBehind()
    {
        // An odd health shows the rounding: 101 less 30 percent is 70.7, of which 70 stays.
        SetHealth(Hero, 101);
        Hero.AddBuff(Debuff(debuff => debuff.CutHP = .3f), Foe);
        Assert.Equal(70, HealthOf(Hero));
        Assert.Empty(Debuffs);
    }

    [Fact]
    public void TheLastTickComesWithTheEnd()
    {
        SetHealth(Hero, 100);
        BuffSpec healing = Buff();
        healing.Heal = .1f;
        healing.Cycle = 1;
        Hero.AddBuff(healing, Hero);
        // Each tick heals a tenth of 1000. The gain of 300 takes three ticks, the last of which
        // falls on the very end of the buff and must not be lost with it.
        Pass(5);
        Assert.Equal(400, HealthOf(Hero));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyANaturalEndHandsOverAndDealsTheLastBlow(bool isCleared)
    {
        BuffSpec relay = Debuff(), first = Debuff();
        first.RelayBuffSpec = relay;
        first.LastDamageValue = 2;
        first.MulBuffs[ParamType.PhysicalAtk] = .5f;
        Hero.AddBuff(first, Foe);
        if (isCleared) Hero.buffControl.ClearDebuff();
        // Just past the end of the first debuff, so the relay has only begun. The last blow is
        // twice the attack of 100, hence about 200. A cleared debuff brings neither, but the
        // attack returns to normal both ways.
        Pass(3.1f);
        Assert.Equal(isCleared ? [] : [relay], Debuffs);
        AssertAbout(isCleared ? 0 : 200, Health - HealthOf(Hero));
        Assert.Equal(Attack, HeroAttack);
    }

    [Theory]
    [InlineData(20, 0)]
    [InlineData(0, 20)]
    public void ADebuffThatKillsAtItsEndIsUndoneOnceAndFellsItsBearer(float tick, float lastBlow)
    {
        BuffSpec deadly = Debuff();
        deadly.DamageValue = tick;
        // One cycle as long as the debuff puts its only tick on the moment it ends. Either row
        // then deals 20 times the attack, far above the hero's health, while the debuff is being
        // taken off.
        deadly.Cycle = deadly.Duration;
        deadly.LastDamageValue = lastBlow;
        deadly.MulBuffs[ParamType.PhysicalAtk] = .5f;
        Hero.AddBuff(Game.BuffSpecManager.Find("AttackUp")!, Hero);
        Hero.AddBuff(deadly, Foe);
        // The debuff must still work and kill when the one who cast it is no longer there.
        HeroProcedure.RemoveHeroActorOnly(Foe.HeroData);
        UntilState(Hero, HeroActorStateType.Die);
        Assert.Empty(Buffs.Concat(Debuffs));
        // Both changes of the attack have to be undone exactly once, though death and the end of
        // the debuff come together.
        Assert.Equal(Attack, HeroAttack);
    }

    [Fact]
    public void FightersUseEveryBuffOfTheTableAndEveryKindOfEffect()
    {
        // Each skill name is tried at levels 1 to 5, and OfType drops the levels that have no row.
        SkillSpec[] skills =
        [
            .. Game.HeroSpec.HeroList.SelectMany(hero => hero.SkillSpecNames).Distinct()
                .SelectMany(name => Enumerable.Range(1, 5).Select(level => Game.SkillSpec.FindByNameAndLevel(name, level))).OfType<SkillSpec>(),
        ];
        HashSet<BuffSpec> used = BuffSpecManager.WithFollowers(skills.SelectMany(skill => new[] { skill.TargetBuffSpec, skill.CancelBuff }));
        Assert.Empty(Game.BuffSpecManager.SpecList.Except(used).Select(buff => buff.UniqueName));
        // Only Max may be left over, so a condition that no skill brings about makes this fail.
        Assert.Equal([UnusualCondition.Max], Enum.GetValues<UnusualCondition>().Except(used.Select(buff => buff.ConditionType)));
        Assert.Contains(used, buff => buff.NextBuffSpec is not null);
        Assert.Contains(used, buff => buff.RelayBuffSpec is not null);
        Assert.Contains(used, buff => buff.LastDamageValue > 0);
        Assert.Contains(used, buff => buff.CutHP > 0);
        Assert.Contains(used, buff => buff is { BuffType: BuffType.Debuff, Heal: > 0 });
    }
}
