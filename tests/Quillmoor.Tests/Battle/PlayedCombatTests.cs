/*
 * Fights with a strong party and compares what the battle rules report with what the scene shows.
 * One test listens to the damage event and checks numbers, gauges and the boss meter at each poll,
 * then that none of them outlives the fight; the other checks that a buff ends with the run in
 * which it was given.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class PlayedCombatTests : IDisposable
{
    private readonly PlayedRun run = new(("Brann_01", 20), ("Pott_01", 20), ("Fizz_01", 20), ("Barley_01", 20));

    public void Dispose() => run.Dispose();

    [Fact]
    public void EveryBlowOfAFightShowsItsNumberAndTheBossItsMeter()
    {
        List<(HeroData Hero, int Damage)> blows = [];
        int shown = 0;
        bool hadMeter = false;
        run.Enter("Cave_Easy_05");
        Play("tap AutoSkill");
        // Blows gather here between two polls; the wait below reads the last one and then clears
        // the list.
        BattleProcedure.Damage += (_, defender, damage) => blows.Add((defender, damage));
        Until(() =>
        {
            // Only the latest blow is looked for, and only if it did damage: after 40 and then 25
            // in one poll, 25 must be on show.
            if (blows is [.., { Damage: > 0 } last])
            {
                // Where texts crowd, a newer one such as a miss takes the number's place at once, and nobody owns it any more.
                List<DamageNum> numbers = Scene.FindAll<DamageNum>(inactive: true);
                Assert.Contains($"{last.Damage:n0}", numbers.FindAll(made => made.OwnerHero is null || made.OwnerHero == last.Hero).Select(Digits));
                shown++;
            }

            blows.Clear();
            hadMeter |= Scene.Find<BossLifeMeter>() is not null;
            // A gauge may outlast its owner, but only while its background is fully transparent.
            Assert.All(Scene.FindAll<HPGauge>(), gauge => Assert.True(gauge.Background.Alpha == 0 || ((HeroActor)gauge.TargetActor).AmIAlive));
            return Dungeon.IsBossDefeated;
        });
        // Guards against passing on an empty fight, in which the checks above would never have
        // run.
        Assert.True(shown > 10 && hadMeter);

        Assert.True(FightToTheEnd());
        TakeReward();
        Assert.DoesNotContain(Scene.FindAll<SceneComponent>(), part => part is HPGauge or BossLifeMeter or DamageTextBase);
    }

    [Fact]
    public void AHeroKeepsNoBuffOfARunThatWasGivenUp()
    {
        HeroData hero = Game.PlayerData.HeroManager.AllHiredHeroes.First(hired => hired.HeroSpec.UniqueName == "Brann_01");
        // Taken before the fight as the value to which the hero must return.
        int power = hero.Parameters.BattlePower();
        run.Enter("Cave_Easy_05");
        hero.Actor!.AddBuff(Game.BuffSpecManager.Find("Rage")!, hero.Actor);
        Dungeon.UIController.PlayingUI!.ClickedGiveUp();
        Until(() => !IsRunning);
        Play("wait 20");
        Assert.Equal(power, hero.Parameters.BattlePower());
    }

    /// <summary>
    /// Each sprite's name ends in the character it draws, so the names' last characters, in order,
    /// spell the number with its separators.
    /// </summary>
    private static string Digits(DamageNum number) => string.Concat(number.DigitSprites.Select(digit => digit.SpriteName[^1]));
}
