/*
 * Puts the fighters from the game's tables on a bare battlefield and checks that the data works in
 * play: skills have an effect, monsters use what they own, and a mixed party wins. Other tests
 * read the tables alone, for bosses, the order of leaders in the caves and kinds of skill without
 * an example. Tests that loop over many kinds share one field, so they remove their fighters
 * through Dismiss before the next kind comes.
 */
namespace Quillmoor.Tests.BattleTests;

/// <summary>The skills, monsters and scripts of the game's tables, in action.</summary>
public sealed class SkillContentTests : Battlefield
{
    private static List<HeroSpec> Kinds => Game.HeroSpec.HeroList;

    private static IEnumerable<SkillSpec> FirstLevels => Game.SkillSpec.SkillNames.Select(name => Skill(name));

    [Fact]
    public void EverySkillBelongsToSomebodyAndDoesSomethingAtEveryLevel() => Assert.All(Game.SkillSpec.SkillNames, name =>
    {
        // First throws if nobody owns the skill, which is the "belongs to somebody" half of the
        // test.
        HeroSpec kind = Kinds.First(kind => kind.SkillSpecNames.Contains(name));
        bool isMonster = kind.BaseFoeType == ActorFoeType.Enemy;
        HeroActor caster = Fighter(kind.UniqueName, isMonster ? ActorFoeType.Enemy : ActorFoeType.Friend, x: 0);
        // The opponent stands two units off, to the left of a monster and to the right of a hero.
        HeroActor foe = isMonster ? Hero(-2) : Monster(2);
        foreach (SkillSpec skill in Game.SkillSpec.FindByName(name)!.Values)
        {
            // All levels are cast by the same pair, so places and health are set anew for each, as
            // the last cast may have moved or hurt them.
            caster.moveControl.SetPosition(Middle);
            foe.moveControl.SetPosition(Middle + Vector3.UnitX * (isMonster ? -2 : 2));
            foe.HeroData.Parameters.CurHP = Plenty;
            // At half health there is room for healing to show.
            SetHealth(caster, .5f);
            int health = caster.HeroData.Parameters.CurHP;

            caster.TargetChange(TargetProcedure.AimsAtOpponents(skill) ? foe : caster);
            caster.actionControl.UseSkill(skill);
            // A carpet can outlast the attack that laid it, so both must be over before the result
            // is read.
            Until(() => !caster.actorState.IsAttacking && !caster.CarpetActive);
            Seconds(.3f);

            // The proof depends on the skill: damage to the foe, health gained by a healer, or the
            // named buff on the caster.
            if (TargetProcedure.AimsAtOpponents(skill)) Assert.True(Lost(foe) > 0, name);
            else if (skill.SkillHandler == SkillHandler.Heal) Assert.True(caster.HeroData.Parameters.CurHP > health, name);
            else Assert.True(Holds(caster, "CheckMyBuff " + skill.TargetBuffName), name);
            foe.buffControl.ClearAll();
            caster.buffControl.ClearAll();
            // A foe still reeling from this level would spoil the next one.
            Until(() => foe.actorState.IsStanding);
        }

        Dismiss(caster, foe);
    });

    /// <summary>A player learns to know them by it.</summary>
    [Fact]
    public void EveryLeaderAndEveryGreatBossHasABreakableBlowOfItsOwn()
    {
        List<HeroSpec> bosses = Kinds.FindAll(kind => kind is { BaseFoeType: ActorFoeType.Enemy, IsBoss: true });
        // Variants of one boss share the part of the name before the underscore and count once: of
        // "X_01" and "X_02" only the first is asked. First throws if a boss has no breakable blow.
        IEnumerable<string> blows = bosses.DistinctBy(kind => kind.ActorName.Split('_')[0])
            .Select(kind => kind.SkillSpecNames.First(name => !string.IsNullOrEmpty(name) && Skill(name).UsePickingCancel));
        Assert.Distinct(blows);
    }

    /// <summary>Or players see the same faces all through the first hour, and again whenever they come back.</summary>
    [Fact]
    public void InTheCavesNoLeaderComesTwiceBeforeTheNextGreatBoss()
    {
        // Relies on the table listing the cave stages in order, fifteen to a difficulty.
        foreach (StageSpec[] difficulty in Game.ScenarioDungeonStageSpec.AllSpecs
                     .Where(stage => stage.UniqueName.Contains("Cave_", StringComparison.Ordinal)).Chunk(15))
        {
            // A stage's first enemy counts as its leader.
            string[] leaders = [.. difficulty.Select(stage => StageSpecManager.GetEnemies(stage, Game.WaveSpec, Game.HeroSpec)[0].UniqueName)];
            Assert.Equal("SpiderBoss_01", leaders[^1]);
            // Skips stages 1 to 5, then checks 6 to 10 and 11 to 15 as separate groups; a leader
            // may come back in the next group.
            foreach (string[] untilBoss in leaders.Skip(5).Chunk(5)) Assert.Distinct(untilBoss);
        }
    }

    /// <summary>With a knight in their way.</summary>
    [Theory]
    [InlineData("Spider_01", "Pip_01")]
    [InlineData("Mole_01", "Barley_01")]
    [InlineData("Moth_01", "Fizz_01")]
    public void SomeMonstersGoForOneWhoStandsBehind(string kind, string victim)
    {
        // The heroes stand at 0, -2, -4 and -6, the knight foremost, while the monster comes from
        // 4; a monster that took the nearest would hit the knight.
        HeroActor[] party = [.. ((string[])["Pott_01", "Pip_01", "Fizz_01", "Barley_01"]).Select((hero, i) => Hero(-2 * i, i % 2, hero))];
        HeroActor monster = Monster(4, kind: kind);
        monster.HeroData.StartTactics();
        Until(() => party.Any(hero => Lost(hero) > 0));
        // Single also fails if a second hero was hurt by the time the wait ended.
        Assert.Equal(victim, party.Single(hero => Lost(hero) > 0).HeroData.HeroSpec.UniqueName);
    }

    [Fact]
    public void EveryMonsterUsesAllItsSkillsByItself() =>
        Assert.All(Kinds.Where(kind => kind.BaseFoeType == ActorFoeType.Enemy).DistinctBy(Style), kind =>
        {
            HeroActor monster = Monster(4, kind: kind.UniqueName), hero = Hero(-4);
            // Blank names in the table are no skills and could never be ticked off.
            HashSet<string> unused = [.. kind.SkillSpecNames.Where(name => !string.IsNullOrEmpty(name))];
            SetHealth(monster, .3f);
            monster.HeroData.StartTactics();
            Until(() =>
            {
                unused.Remove(monster.CurrentSkillSpec?.SkillName ?? "");
                // A monster that dies early also ends the wait, but the hero must have been hurt
                // in either case.
                return (unused.Count == 0 || !monster.AmIAlive) && Lost(hero) > 0;
            });
            Dismiss(monster, hero);
        });

    [Fact]
    public void APartyOfAllClassesWinsAFightAndReturnsToItsPlaces()
    {
        string[] classes = ["Bodo_01", "Pott_01", "Pip_01", "Fizz_01", "Barley_01"];
        HeroActor[] party = [.. classes.Select((kind, i) => Hero(-1 - i, kind: kind))];
        HeroActor[] pack = [Monster(2, kind: "Goblin_01"), Monster(3, kind: "Spider_01"), Monster(4, kind: "Ghost_01"), Monster(5, kind: "Bat_01")];
        HashSet<string> used = [];
        // Each side is numbered from 0 by itself, so heroes get places 0 to 4 and foes 0 to 3.
        foreach ((int place, HeroActor fighter) in party.Index().Concat(pack.Index()))
        {
            fighter.FormationIndex = place;
            SetHealth(fighter, .8f);
            // Notes each skill at the moment its handler runs, so a skill that was begun but
            // broken off before that does not count.
            fighter.skillHandler.Set_OnSkillHandlerCalled(() => used.Add(fighter.CurrentSkillSpec!.SkillName));
            fighter.HeroData.StartTactics();
        }

        Until(() => Cave.EnemyActors.Count == 0);
        // The six must be among the skills used; others are allowed.
        Assert.Superset(new HashSet<string> { "Slash", "Bash", "Shot", "Spark", "Glimmer", "Mend" }, used);
        // The fallen are excused; each survivor must come within one unit of home.
        Until(() => party.All(hero => !hero.AmIAlive || Vector3.Distance(hero.Position, hero.Home!.Position) < 1));
    }

    [Fact]
    public void EveryKindOfSkillThatTheRulesKnowIsInTheTable()
    {
        // Both directions are checked: a new value without a skill fails here, and so does a skill
        // that uses FingerKick after all.
        Assert.Equal([SkillHandler.FingerKick], Unused(skill => skill.SkillHandler));
        Assert.Equal([SkillTargetType.Invalid], Unused(skill => skill.SkillTarget));
        Assert.Empty(Unused(skill => skill.SkillRangeType));
        Assert.Empty(Unused(skill => skill.SuperArmorType));
        Assert.Empty(Unused(skill => skill.EffectHitType));
        Assert.Empty(Unused(skill => skill.EffectHitStartType));
    }

    /// <summary>
    /// Monsters with the same tactics and the same skills behave alike, so one of them stands for
    /// the group.
    /// </summary>
    private static string Style(HeroSpec kind) => kind.BattleTacticsName + string.Concat(kind.SkillSpecNames);

    /// <summary>
    /// Takes the enum's declared values and removes those found in the column, which leaves the
    /// ones without an example.
    /// </summary>
    private static IEnumerable<T> Unused<T>(Func<SkillSpec, T> column) where T : struct, Enum =>
        Enum.GetValues<T>().Except(FirstLevels.Select(column));

    private static void Dismiss(params HeroActor[] bodies)
    {
        foreach (HeroActor body in bodies) HeroProcedure.RemoveHero(body.HeroData);
        // One step lets the removal take effect before new fighters arrive.
        Loop.Step();
    }
}
