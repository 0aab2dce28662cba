/*
 * Drives the training room's four kinds of work, reinforcing, evolving, skill enhancement and
 * training, through client requests and checks the failure or the result each one gives.
 * OpenRoomAndHire comes first in every test: it adds the floor, moves the main quest on and hires
 * heroes of the single kind that Kind picks. The tests then change the player directly through Do
 * and send further requests, so the order within a test matters: later answers rest on what
 * earlier ones spent, consumed or left alone.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class TrainingRoomTests : RealmTest
{
    private const string Reinforce = "/trainingroom/reinforce", Evolve = "/trainingroom/evolution", Enhance = "/trainingroom/skillenhance";
    private const string Begin = "/trainingroom/starttraining", Complete = "/trainingroom/completetraining";

    /// <summary>
    /// Looked up anew at each use. The first match in table order wins, so all hires are of one
    /// kind and the specs looked up from it fit them.
    /// </summary>
    private HeroSpec Kind => Realm.Tables.Heroes.CollectableHeroSpecs.First(spec => spec is { Grade: HeroGrade.Grade1, EvolutionLevel: 0 });

    [Fact]
    public async Task Reinforcement_costs_what_the_table_says_whatever_the_client_lists()
    {
        long hero = OpenRoomAndHire(1)[0];
        // Costs of the step to level 1. Twice its first material is given, which is just enough
        // for two steps and leaves nothing over for the last request.
        HeroReinforceSpec step = Realm.Tables.HeroReinforcements.GetSpec(Kind.HeroClassType, Kind.Grade, 1)!;
        Do(player => Give(player, step.Material1, step.Quantity1 * 2));

        // A fresh hire stands at level 0, so asking for 0 is no rise, and 100 is refused as a
        // level too, although the listed material would match the steps.
        Assert.Equal(TrainingRoom_InvalidReinforceLevel, await client.Fail(Reinforce, To(level: 0, steps: 0)));
        Assert.Equal(TrainingRoom_InvalidReinforceLevel, await client.Fail(Reinforce, To(level: 100, steps: 100)));
        // From 0 to 2 takes two steps, so material for one is a wrong count. The refusal takes
        // nothing, or the exact stock would not cover the next request.
        Assert.Equal(TrainingRoom_InvalidReinforceMaterialCount, await client.Fail(Reinforce, To(level: 2, steps: 1)));
        Assert.Equal(2, (await client.Call<TrainingRoomReinforcePermitInfo>(Reinforce, To(level: 2, steps: 2))).Level);
        // From 2 to 9 is seven steps, so the list is right this time. What is missing is the
        // stock, which the rise to 2 has used up.
        Assert.Equal(NotEnoughMaterial, await client.Fail(Reinforce, To(level: 9, steps: 7)));

        // The entry of item 0 with count 0 goes along in all requests and must not hinder the
        // valid one.
        TrainingRoomReinforceRequestInfo To(int level, int steps) =>
            new() { HeroId = hero, NewReinforceLevel = level, Materials = new() { [0] = 0, [step.Material1] = step.Quantity1 * steps } };
    }

    [Fact]
    public async Task Only_a_hero_at_its_top_level_evolves_and_a_refusal_costs_nothing()
    {
        TrainingRoomEvolutionRequestInfo request = new() { HeroId = OpenRoomAndHire(1)[0] };
        HeroEvolutionSpec step = Realm.Tables.HeroEvolutions.GetStepFrom(Kind)!;
        Assert.Equal(TrainingRoom_Evolution_NotEnoughLevel, await client.Fail(Evolve, request));

        Do(player =>
        {
            // Level, gold and the first material are now exact and only the second material is
            // missing. As gold and the first one are not given again, the later success proves
            // that the refusal took neither.
            Realm.Roster.Find(player, request.HeroId).CurrentLevel = Kind.MaxLevel;
            player.Account.gold = step.GoldCost;
            Give(player, step.Material1, step.Quantity1);
        });
        Assert.Equal(NotEnoughMaterial, await client.Fail(Evolve, request));

        Do(player => Give(player, step.Material2, step.Quantity2));
        HeroInfo evolved = (await client.Call<TrainingRoomEvolutionPermitInfo>(Evolve, request)).Hero;
        // Evolving keeps the instance and its level and changes the kind.
        Assert.Equal(
            (request.HeroId, Realm.Tables.Heroes.FindEvolvedByName(Kind)!.UniqueName, Kind.MaxLevel),
            (evolved.InstanceID, evolved.UniqueName, evolved.CurrentLevel));
        // The same level is below the top of the evolved kind, so the unchanged request fails as
        // it did at first.
        Assert.Equal(TrainingRoom_Evolution_NotEnoughLevel, await client.Fail(Evolve, request));
    }

    [Fact]
    public async Task A_skill_rises_to_five_by_free_unlocked_heroes_of_the_line()
    {
        // Roles by index: 0 is raised, 1 to 4 are consumed, 5 is left for the attempt beyond the
        // top, 6 is locked and 7 is in training.
        long[] kin = OpenRoomAndHire(8);
        long stranger = 0;
        Do(player =>
        {
            Realm.Roster.Find(player, kin[6]).IsLocked = true;
            stranger = Realm.Roster.Hire(player, Realm.Tables.Heroes.CollectableHeroSpecs.First(spec => spec.SetID != Kind.SetID)).InstanceID;
        });
        await client.Call<HeroTrainingInfo>(Begin, new TrainingRoomStartTrainingRequestInfo { HeroId = kin[7] });

        // A hero cannot be consumed for itself, which is answered just like a hero of another set.
        Assert.Equal(TrainingRoom_SkillEnhance_NoMatchingHero, await client.Fail(Enhance, Consuming(kin[0])));
        Assert.Equal(TrainingRoom_SkillEnhance_NoMatchingHero, await client.Fail(Enhance, Consuming(stranger)));
        Assert.Equal(TrainingRoom_HeroIsLocked, await client.Fail(Enhance, Consuming(kin[6])));
        Assert.Equal(BusyHero, await client.Fail(Enhance, Consuming(kin[7])));
        // The skill starts at 1: kin[1] raises it to 2 and so on until kin[4] raises it to 5.
        for (int level = 2; level <= 5; level++)
            Assert.Equal(level, (await client.Call<TrainingRoomSkillEnhancePermitInfo>(Enhance, Consuming(kin[level - 1]))).SkillInfo.SkillLevel);
        // kin[1] is already consumed. Its absence is reported although the skill is at its top, so
        // the hero is looked for before the level is judged.
        Assert.Equal(NoHero, await client.Fail(Enhance, Consuming(kin[1])));
        Assert.Equal(TrainingRoom_SkillEnhance_NoMoreLevel, await client.Fail(Enhance, Consuming(kin[5])));

        TrainingRoomSkillEnhanceRequestInfo Consuming(long other) => new() { HeroId = kin[0], ConsumedHeroId = other };
    }

    [Fact]
    public async Task A_dummy_takes_one_hero_and_pays_out_once()
    {
        long[] heroes = OpenRoomAndHire(2);
        // A room that was just added has a spec for dummy 0 but none for dummy 1.
        Assert.Equal(TrainingRoom_NoSpecForSuchLevel, await client.Fail(Begin, At(dummy: 1, heroes[0])));
        HeroTrainingInfo training = await client.Call<HeroTrainingInfo>(Begin, At(dummy: 0, heroes[0]));
        Assert.Equal(TrainingRoom_BusyScareCrow, await client.Fail(Begin, At(dummy: 0, heroes[1])));

        // Names no gems, so the same request is refused while time remains and accepted once it
        // has run out.
        TrainingRoomCompleteTrainingRequestInfo forNothing = new() { HeroId = heroes[0] };
        Assert.Equal(TooLowGemCostToImmediatelyComplete, await client.Fail(Complete, forNothing));
        // Moves the clock by exactly the training's length: the finish time itself already counts
        // as finished.
        clock.Now += training.FinishTime - training.StartTime;
        await client.Call<object>(Complete, forNothing);
        Assert.Equal(Hero_NotInTraining, await client.Fail(Complete, forNothing));

        // The dummy is free again by now, so the refusal is due to the hero's top level.
        Do(player => Realm.Roster.Find(player, heroes[1]).CurrentLevel = Kind.MaxLevel);
        Assert.Equal(InvalidHero, await client.Fail(Begin, At(dummy: 0, heroes[1])));

        static TrainingRoomStartTrainingRequestInfo At(int dummy, long hero) => new() { SacreCrowIndex = dummy, HeroId = hero };
    }

    [Fact]
    public async Task Each_work_waits_for_the_quest_that_opens_it()
    {
        long hero = OpenRoomAndHire(1)[0];
        // Takes back the quest progress that OpenRoomAndHire has just given.
        Do(player => player.Account.MainQuestInfo.CurrentQuestIndex = 1);
        // A body with nothing but HeroId is enough, because the quest is checked before the
        // missing fields matter.
        foreach (string work in (string[])[Reinforce, Evolve, Enhance, Begin])
            Assert.Equal(MainQuestNotCleared, await client.Fail(work, new { HeroId = hero }));
    }

    /// <summary>
    /// Do has run its action by the time it returns, so ids is filled when it is handed back. The
    /// count of all main quests serves as an index late enough to open the four works.
    /// </summary>
    private long[] OpenRoomAndHire(int count)
    {
        long[] ids = [];
        Do(player =>
        {
            Floors.Add(Realm, player, LevelType.TrainingRoom);
            player.Account.MainQuestInfo.CurrentQuestIndex = Realm.Tables.MainQuests.AllSpecs.Count;
            Realm.Wallet.Earn(player, CostType.Gold, 100_000);
            ids = [.. Enumerable.Range(0, count).Select(_ => Realm.Roster.Hire(player, Kind).InstanceID)];
        });
        return ids;
    }

    private void Give(Player player, int item, int count) => Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(item, count) });
}
