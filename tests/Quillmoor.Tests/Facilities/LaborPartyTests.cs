/*
 * Sets heroes to work in the inn's rooms without going through any window, and checks how they
 * share the work, hand it over and become free again. Hire finds or makes heroes and marks them as
 * busy, Start forms the party and runs its work on the actor controller, and Dismiss ends the job
 * in the reverse order. Time passes only through Play, Until and Step, so each test decides how
 * far a job has come before it ends.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FacilitiesTests;

public sealed class LaborPartyTests : IDisposable
{
    private readonly PlayedGame game = new();

    public LaborPartyTests()
    {
        game.StartOn("device");
        EnterAs("mid");

        // The server knows nothing of these jobs.
        game.AllowDrift();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void BuildersCarryBoxesAndTakeTurnsOnEveryFloor()
    {
        List<HeroLaborEventParty> parties =
        [
            .. FloorTexts.ListedFloors.Cast<LevelType>().Where(type => type != LevelType.Pub)
                .Select(type => Start(Hire(3), HeroLaborEventType.FloorReinforce, type)),
        ];
        // A set, so a hero who delivers twice counts once. The total of three per party is reached
        // only when every one of them has been to his place in the line.
        HashSet<HeroData> delivered = [];
        Until(() =>
        {
            foreach (HeroLaborEventParty party in parties)
            {
                // Holds at every turn, not just at the end: of three builders two are at work,
                // also while they change over.
                Assert.Equal(2, party.CurrentWorkingHeroes.Count);
                delivered.UnionWith(party.Party.Where(hero => hero.Actor is { Line: { } line } body && body.IsAt(line.Position)));
            }

            return delivered.Count == parties.Count * 3;
        });
    }

    [Fact]
    public void TheWorkersOfASecondJobTakeOverTheDoors()
    {
        List<HeroData> first = Hire(4), second = Hire(2);
        HeroLaborEventParty party = Start(first, HeroLaborEventType.CookingFood, LevelType.Restaurant);
        Play("wait 5");
        Game.ActorController.Run(party.AddHeroesToParty(second));
        Play("wait 1");

        Dismiss(party, first);
        Play("wait 10");
        // Sorted, because it does not matter which of the two stands at which door, as long as
        // both doors are taken.
        Assert.Equal([0, 1], second.Select(hero => hero.WorkingDungeonPartyInfo.WorkingDoorIndex).Order());
        Assert.All(second, hero => Assert.Equal("Labor_Restaurant", hero.Actor?.Tactics.TacticsName));
        Assert.All(first, AssertIsFree);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(40)]
    [InlineData(200)]
    public void NobodyIsLeftBehindWheneverTheJobEnds(int frames)
    {
        // With 0 frames the job ends before a single step is made; the other counts catch the
        // workers at later stages, and all must end up equally free.
        List<HeroData> workers = Hire(3);
        HeroLaborEventParty party = Start(workers, HeroLaborEventType.AlchemyItem, LevelType.Shop);
        for (int frame = 0; frame < frames; frame++) Step();

        Dismiss(party, workers);
        Play("wait 8");
        Assert.Empty(party.Party);
        Assert.All(workers, AssertIsFree);
    }

    [Fact]
    public void WhoHasWorkedIsSentAwayLikeAnyGuest()
    {
        List<HeroData> workers = Hire(2);
        for (int job = 0; job < 3; job++)
        {
            // Dismiss has set them idle at the end of the round before, so they must be made busy
            // again for each new job.
            JobProcedure.SetBusy(workers, ownerId: 1, HeroActionType.Cooking);
            HeroLaborEventParty party = Start(workers, HeroLaborEventType.CookingFood, LevelType.Restaurant);
            Until(() => workers.TrueForAll(hero => hero.Actor?.ContainingLevel is not null));
            Dismiss(party, workers);
        }

        // The account has workers of its own, who stay.
        InnHeroCountManager inn = Game.InnHeroCountManager;
        // Leaves room only for those who must stay: with nine in the inn of whom seven must stay,
        // the limit is 7 and the workers have to go.
        inn.MaxInnHeroesCount = inn.InnWanderingHeroes.Count(inn.MustStay);
        Until(() => workers.TrueForAll(hero => hero.Actor is null));
    }

    private static List<HeroData> Hire(int count)
    {
        // Take gives fewer heroes when not enough are free; the loop below fills the list up to
        // the count.
        List<HeroData> heroes = [.. Game.PlayerData.HeroManager.AllHiredHeroes.Where(hero => hero.OwnerPartyID == 0).Take(count)];

        // Many of the account's own heroes are busy already.
        while (heroes.Count < count)
        {
            string kind = Game.HeroSpec.CollectableHeroSpecs[0].UniqueName;
            heroes.Add(Game.PlayerData.HeroManager.CreateHeroDataWithoutActor(kind, ClientConstants.GenerateTempID(), level: 1, isHired: true));
        }

        JobProcedure.SetBusy(heroes, ownerId: 1, HeroActionType.Cooking);
        return heroes;
    }

    private static HeroLaborEventParty Start(List<HeroData> heroes, HeroLaborEventType type, LevelType room)
    {
        HeroLaborEventParty party = HeroLaborEventParty.Create(heroes, type, Game.PlayerData.LevelManager.FindLevel(room)!);
        Game.ActorController.Run(party.StartWorking());
        return party;
    }

    private static void Dismiss(HeroLaborEventParty party, List<HeroData> heroes)
    {
        JobProcedure.SetIdle(heroes, HeroActionType.Cooking);
        // Hands over a copy, so that the caller can still check its own list, whatever becomes of
        // this one.
        party.RemoveHeroesFromParty([.. heroes]);
    }

    private static void AssertIsFree(HeroData hero)
    {
        Assert.False(hero.WorkingDungeonPartyInfo.IsWorking);
        Assert.False(Game.InnHeroCountManager.MustStay(hero));
        // A hero without an actor has left the inn and is free. One who is still there must be
        // inside a level and no longer follow the tactics of a job.
        if (hero.Actor is not { } body) return;

        Assert.NotNull(body.ContainingLevel);
        Assert.DoesNotContain("Labor", body.Tactics.TacticsName);
    }
}
