/*
 * Watches who is in the inn as time passes: townsfolk, hired heroes and idle guests who can be
 * recruited. The constructor only starts the game, and each test enters the account it needs.
 * Tests then let time run or change the limit in the count manager, and compare its list of
 * wandering heroes with the bodies in the scene.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InnCustomizingTests;

public sealed class InnPopulationTests : IDisposable
{
    private readonly PlayedGame game = new();

    public InnPopulationTests() => game.StartOn("device");

    private static InnHeroCountManager Population => Game.InnHeroCountManager;

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("new", 3)]
    [InlineData("late", 6)]
    public void TheInnOpensWithTownsfolkAndAHeroComesEverySevenSeconds(string preset, int citizens)
    {
        EnterAs(preset);
        Assert.Equal(citizens, Game.InnCitizenCountManager.CurrentCount);
        Assert.NotNull(Game.User!.Actor!.CurrentSkillSpec);
        Until(() => IdleHeroes() > 0);
        // Moves the counting one second past an arrival. With a hero every seven seconds, the
        // looks at about 1, 8 and 15 seconds find 1, 2 and 3.
        Play("wait 1");
        Assert.Equal(1, IdleHeroes());
        Play("wait 7");
        Assert.Equal(2, IdleHeroes());
        Play("wait 7");
        Assert.Equal(3, IdleHeroes());

        static int IdleHeroes() => Population.InnWanderingHeroes.Count(HeroProcedure.CanRecruit);
    }

    [Fact]
    public void IdleGuestsLeaveInTimeAndNoBodyStaysBehind()
    {
        EnterAs("mid");
        Play("wait 20");
        List<HeroActor> first = Guests().FindAll(body => HeroProcedure.CanRecruit(body.HeroData));
        // Eight minutes outlast the stay of the guests noted above. The inn must never look empty
        // or overfull at the end of a minute, nor show two recruitable heroes of one name.
        for (int minute = 0; minute < 8; minute++)
        {
            Play("wait 60");
            Assert.InRange(Population.InnWanderingHeroes.Count, 1, Population.MaxInnHeroesCount);
            Assert.Distinct(Population.InnWanderingHeroes.Where(HeroProcedure.CanRecruit).Select(hero => hero.HeroSpec.ActorName));
        }

        Assert.DoesNotContain(first, body => body.Exists());
        // A hero still being created could be counted without a body, so the two lists are
        // compared only after that.
        Until(() => !Heroes.IsCreatingAnyActor);
        Assert.All(Guests(), body => Assert.NotNull(body.ContainingLevel));
        Assert.Equal(Guests().Count(body => body.HeroData.IsHired), Heroes.ActiveHiredHeroes.Count);
        Assert.NotEqual(0, Game.InnCitizenCountManager.CurrentCount);
        Assert.Empty(Game.HeroSpawnManager.SpawnedHeros);
    }

    [Fact]
    public void WhoMustStayStaysWhenTheInnShrinks()
    {
        EnterAs("new");
        Until(() => Population.InnWanderingHeroes.Count == Heroes.AllHiredHeroes.Count);
        HeroData held = Population.InnWanderingHeroes.Peek();
        Population.SetHeroMustStay(held);
        // With room for one, the others leave and the held hero remains.
        Population.MaxInnHeroesCount = 1;
        Until(() => Heroes.ActiveHiredHeroes.Count == 1);
        Assert.Equal([held], Population.InnWanderingHeroes);

        Population.FreeHeroFromMustStayState(held);
        // A limit below zero sends the last hero away too, now that nothing holds him.
        Population.MaxInnHeroesCount = -3;
        Until(() => held.Actor is null);

        game.AllowDrift();
        Game.EventProcedure.AccountLevelUp!(2);
        // The level-up sets the limit to 9, although it stood at -3.
        Assert.Equal(9, Population.MaxInnHeroesCount);
    }

    [Fact]
    public void AHeroWhoGetsWorkOnTheWayInStaysAway()
    {
        game.AllowDrift();
        EnterAs("new");
        EmptyTheInn();
        Population.AddHeroFromHired();
        HeroData hero = Heroes.AllHiredHeroes.Single(hired => hired.IsCreatingByInnHeroCountManager);
        // The work is given while the body is still being created, so the creation must notice it
        // and end without an actor.
        hero.ActionType.AddActionType(HeroActionType.Exploration);
        Until(() => !hero.IsCreatingByInnHeroCountManager);
        Assert.Null(hero.Actor);
        Assert.Empty(Guests());
    }

    /// <summary>
    /// Bodies without hero data fail the pattern and are left out.
    /// </summary>
    private static List<HeroActor> Guests() =>
        [.. Scene.FindAll<HeroActor>().Where(body => body.HeroData?.FoeType is ActorFoeType.Friend or ActorFoeType.Citizen)];
}
