/*
 * Compares how client and server work out a hero's power, experience, gear and health. Changes
 * made through HeroProcedure touch the client, those made in game.OnServer touch the server, and
 * game.Differences lists where the two disagree. A test that changes one side therefore has to
 * repeat the change on the other, or expect a difference. Heroes are matched across the two sides
 * by InstanceID.
 */
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.HeroManagementTests;

public sealed class PlayedHeroTests : IDisposable
{
    private readonly PlayedGame game = new();

    public PlayedHeroTests() => game.StartOn("device");

    private static List<HeroData> Hired => Game.PlayerData.HeroManager.AllHiredHeroes;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ClientAndServerWorkOutTheSamePowerAndMastery()
    {
        EnterAs("late");
        // Without worn gear the comparison would say nothing about what gear adds.
        Assert.Contains(Hired, hero => hero.EquipedItemsCount > 0);
        // Both sequences follow the order of Hired, so a mismatch points to the hero at that
        // place.
        game.OnServer((realm, player) => Assert.Equal(
            Hired.Select(hero => (hero.Parameters.BattlePower(), hero.Parameters.Mastery(HeroMasteryType.Cook))),
            Hired.Select(hero => realm.Tables.StatsOf(player.Heroes[hero.InstanceID]))
                .Select(stats => (stats.BattlePower(), stats.Mastery(HeroMasteryType.Cook)))));
    }

    [Fact]
    public void ExperienceAndAChangeOfClothesAreTheSameAfterARestart()
    {
        EnterAs("mid");
        // At least three levels must be left, so that the gain can't run into the maximum: level 7
        // of 10 will do, level 8 won't.
        HeroData learner = Hired.First(hero => hero.CurrentLevel + 2 < hero.HeroSpec.MaxLevel);
        // Enough to finish this level with 1 point over. If the level needs 100 and 30 are there,
        // the gain is 71.
        long first = HeroProcedure.BaseExpNeededToLevelUp(learner), gain = first - learner.CurrentExp + 1;
        List<long> needs = HeroProcedure.HandleExpGained(learner, gain);
        // The result holds the need of the level just passed, then that of the new one, which is
        // why the second value is asked for after the gain.
        Assert.Equal([first, HeroProcedure.BaseExpNeededToLevelUp(learner)], needs);

        HeroData wearer = Hired.First(hero => hero.Equipments[0] is not null), bare = Hired.First(hero => hero.Equipments[0] is null);
        ItemInstance weapon = HeroProcedure.UnequipItem(wearer, 0)!;
        Assert.Same(weapon, Game.PlayerData.InventoryData.FindEquipmentItem(weapon.InstanceID));
        HeroProcedure.EquipItem(bare, weapon, 0);
        // So far the client alone has changed, so a difference has to show.
        Assert.NotEmpty(game.Differences());

        // The same three changes in the same order: the weapon must be off its wearer before
        // another hero can put it on.
        game.OnServer((realm, player) =>
        {
            realm.Roster.AddExperience(player, player.Heroes[learner.InstanceID], gain);
            realm.Inventory.TakeOff(player, player.Heroes[wearer.InstanceID], 0);
            realm.Inventory.PutOn(player, player.Heroes[bare.InstanceID], 0, weapon.InstanceID);
        });
        game.StartOn("device");
        EnterAgain();
        // The 1 point over from the gain, now read back from what the server kept.
        Assert.Equal(1, Game.PlayerData.HeroManager.FindById(learner.InstanceID).CurrentExp);
        Assert.Equal(bare.InstanceID, Game.PlayerData.InventoryData.FindEquipmentItemWithHeroInventory(weapon.InstanceID)!.OwnerHeroInstanceId);
    }

    [Fact]
    public void InAFightABetterPieceCostsNoHealthAndNobodyKeepsThatOfOneTakenOff()
    {
        const int corkCharm = 131040, locket = 135040, slot = (int)ItemSlotType.Accessory;
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            // The charm is worn from the start, while the locket stays in the inventory to be the
            // one candidate for the swap.
            realm.Inventory.PutOn(player, player.Heroes.First(), slot, Give(corkCharm));
            Give(locket);

            long Give(int item) => realm.Inventory.Add(player, realm.Rewards.Make(item, 1)[0]).Id;
        });
        Play("enter Cave_Easy_01");
        Until(() => PlayedRun.IsInBattle);
        // Foes that went on fighting could change the fighter's health and spoil the comparison
        // below.
        PlayedRun.Foes.ForEach(foe => foe.HeroData.StopTactics());
        HeroData fighter = Hired.First(hero => hero.Equipments[slot] is not null);
        int health = fighter.Parameters.CurHP;

        OpenSlot();
        Play("tap Candidates/StandardIcon", "tap Answers/Equip", "gone Candidates");
        // The piece has changed, but current health must be the same number as before.
        Assert.Equal((locket, health), (fighter.Equipments[slot]!.BaseItemIndex, fighter.Parameters.CurHP));
        OpenSlot();
        Play("tap Take off", "gone Take off");
        // Once the piece is off, current health must fit the smaller maximum; health left over
        // from the piece would push the ratio above 1.
        Assert.Equal(1, fighter.Parameters.HealthRatio, .01f);

        void OpenSlot() => UIWinPopUpHeroDetailEquipItemControl.Create(fighter, equipment: null, relics: null, runes: null, slot);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void TheHighestLevelCountsForItsEventUnlessAVisitorIsHere(bool hasVisitor, int counted)
    {
        EnterAs("new");
        // Skipping a day is what brings the visitor, and it has to happen before the events are
        // worked out for the present time.
        if (hasVisitor) game.Clock.Skip(TimeSpan.FromDays(1));
        game.OnServer((realm, _) =>
        {
            realm.Tables.Calendar.SpecList.Add(new() { UniqueName = "Summit", EventType = LimitedEventType.HeroMaxLevel, Days = 7, EveryDays = 7 });
            PlayedGame.Account.EventInfo = realm.Tables.Calendar.EventsAt(TimeManager.Now);
        });
        HeroData hero = Hired[0];
        // A single point doesn't reach the highest level, so nothing may be recorded yet.
        HeroProcedure.HandleExpGained(hero, 1);
        Assert.Empty(PlayedGame.Account.MaxLevelHeroSet);

        HeroProcedure.HandleExpGained(hero, int.MaxValue);
        // The client notes the hero with or without a visitor; the counts checked on the server
        // below are what differ.
        Assert.Equal([hero.HeroSpec.UniqueName], PlayedGame.Account.MaxLevelHeroSet);
        game.OnServer((realm, player) =>
        {
            realm.Roster.AddExperience(player, player.Heroes[hero.InstanceID], int.MaxValue);
            Assert.Equal((counted, counted), (PlayedGame.Account.FinishedHeroes.Ids.Count, player.Account.HeroMaxLevelCount));
        });
        Game.PlayerData.MailBox.UpdateNow();
    }

    [Theory]
    [InlineData(ServerFailureType.BusyHero)]
    [InlineData(ServerFailureType.NoHeroInventorySpace)]
    [InlineData(ServerFailureType.NoEquipmentInventorySpace)]
    [InlineData(ServerFailureType.NoMiscInventorySpace)]
    public void ARefusalBringsAWrongListUpToDate(ServerFailureType failure)
    {
        EnterAs("mid");
        game.OnServer((realm, player) =>
        {
            // Each refusal gets a server list that the client doesn't know yet: one hero more, one
            // piece of equipment less or one material less.
            if (failure is ServerFailureType.BusyHero or ServerFailureType.NoHeroInventorySpace)
                realm.Roster.Hire(player, realm.Tables.Heroes.FindByName("Bodo_05"));
            else if (failure == ServerFailureType.NoEquipmentInventorySpace) realm.Inventory.Remove(player, player.Equipment.First().Id);
            else realm.Inventory.Take(player, player.Materials.First().BaseItemIndex, 1);
        });
        Assert.NotEmpty(game.Differences());
        // The failure is handed over directly, without a request, so any update comes from its
        // handling alone.
        Game.NetworkEnvironment.DefaultFailOver(failure);
        Await<UiPopUp>();
        Assert.Empty(game.Differences());
    }
}
