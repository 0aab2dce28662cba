/*
 * Checks which heroes the player's HeroDataManager holds, and how their bodies come and go. Record
 * produces the packed form from which heroes are registered, and RefreshHeroInventory replaces the
 * holdings with a new set of such records. Bodies are created by coroutines, which Inn.Finish runs
 * to the end, so the tests can overlap creation, waiting and removal on purpose.
 */
namespace Quillmoor.Tests.HeroManagementTests;

public class HeroRegistryTests : GameScene
{
    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    [Fact]
    public void OnlyThePlayersOwnHeroesAreRegisteredAndCollected()
    {
        HeroData rival = Heroes.CreateHeroDataFromHeroInfo(Record(7), isMine: false);
        Assert.Equal((0, 0, 0), (Heroes.HeroCount, Account.CollectedHeroSet.Count, Account.AccountMascotUnlockState.Count));

        HeroData own = Heroes.CreateHeroDataFromHeroInfo(Record(7), isMine: true);
        Assert.Equal(["Bodo_01"], Account.CollectedHeroSet);
        Assert.Contains(own.HeroSpec.SetID, Account.AccountMascotUnlockState.Keys);

        // The rival has the same id as the player's hero; removing it must go by the instance and
        // not take the hero with id 7 along.
        HeroProcedure.RemoveHero(rival);
        Assert.Same(own, Heroes.FindById(7));
        HeroProcedure.RemoveHero(own);
        Assert.Empty(Heroes.AllHiredHeroes);
        Assert.Equal("Failed to find Hero InstanceID : 7", Assert.Throws<KeyNotFoundException>(() => Heroes.FindById(7)).Message);
    }

    [Fact]
    public void AHeroInTheArenaKeepsItsRecord()
    {
        HeroData fighting = Heroes.CreateHeroDataFromHeroInfo(Record(7), isMine: true);
        fighting.ActionType.AddActionType(HeroActionType.PvP);
        // While the first hero is in PvP, a second object made from its record must not replace it
        // in the registry, and removing that twin must not unregister it.
        HeroData twin = Heroes.CreateHeroDataFromHeroInfo(fighting.ToHeroInfo(), isMine: true);
        HeroProcedure.RemoveHero(twin);
        Assert.Same(fighting, Heroes.FindById(7));
        Assert.Equal([fighting], Heroes.AllHiredHeroes);
    }

    [Fact]
    public void ARefreshKeepsKnownRecordsWithTheirJobsAndWoundsAndTheLevelsTheyHadBeforeTheirRun()
    {
        HeroData busy = Heroes.CreateHeroDataFromHeroInfo(Record(1), isMine: true), gone = Heroes.CreateHeroDataFromHeroInfo(Record(2), isMine: true);
        busy.ActionType.AddActionType(HeroActionType.Dungeon);
        busy.Parameters.CurHP = 3;
        Inn.Finish(Heroes.CreateActor(gone));
        // The body is remembered here because the hero may no longer refer to it after the
        // refresh.
        HeroActor body = gone.Actor!;

        // Id 2 is missing and goes together with its body, id 3 is new. The busy hero keeps its
        // object, its 3 health and its level 1, although the record says 9.
        Heroes.RefreshHeroInventory(77, new() { [1] = Record(1, level: 9), [3] = Record(3) });
        Assert.Equal([1, 3], Heroes.AllHiredHeroes.Select(hero => hero.InstanceID));
        Assert.Same(busy, Heroes.FindById(1));
        Assert.Equal((1, 3, HeroActionType.Dungeon), (busy.CurrentLevel, busy.Parameters.CurHP, busy.ActionType.Type));
        Assert.False(body.Exists());
        Assert.Equal((2, 0, 77), (Heroes.HeroCount, Heroes.ActiveHiredHeroes.Count, Account.HeroInventorySize));
    }

    [Fact]
    public void ARefreshLeavesThoseWhoStillPlayTheirLastScene()
    {
        HeroData consumed = Heroes.CreateHeroDataFromHeroInfo(Record(2), isMine: true);
        Inn.Finish(Heroes.CreateActor(consumed));
        // A hero marked as having to stay keeps its body through a refresh that no longer lists
        // it; once freed, the next refresh clears it away.
        Game.InnHeroCountManager.SetHeroMustStay(consumed);
        Heroes.RefreshHeroInventory(77, []);
        Assert.True(consumed.Actor.Exists());

        Game.InnHeroCountManager.FreeHeroFromMustStayState(consumed);
        Heroes.RefreshHeroInventory(77, []);
        Assert.Equal((null, 0), (consumed.Actor, Heroes.HeroCount));
    }

    [Fact]
    public void TwoWhoAskForABodyAtOnceGetTheSame()
    {
        HeroData hero = Heroes.CreateHeroDataFromHeroInfo(Record(7), isMine: true);
        // The first request is left running while the second one is finished; both must end with
        // the one body found in the scene.
        Heroes.StartCreatingActor(hero);
        Inn.Finish(Heroes.CreateActor(hero));
        Assert.Equal([hero], Heroes.ActiveHiredHeroes);
        Assert.Equal([hero.Actor!], Scene.FindAll<HeroActor>());
        // MoveNext belongs inside the lambda, since the body of an iterator first runs there.
        // Asking again for a hero that already has its body is an error.
        Assert.Throws<InvalidOperationException>(() => Heroes.CreateActor(hero).MoveNext());
    }

    [Fact]
    public void ABodyThatCannotBeMadeReleasesThoseWhoWaitForIt()
    {
        // No prefab has this name, so creation fails. The wait below must still come to an end,
        // with no actor set.
        Game.HeroActorSpec.FindByName("Bodo_01")!.PrefabName = "Nobody";
        HeroData hero = Heroes.CreateHeroDataWithActor("Bodo_01", 7, level: 1);
        Inn.Finish(Heroes.WaitForActorCreationgDone(hero));
        Assert.Null(hero.Actor);
    }

    [Fact]
    public void ABodyThatIsRemovedAtTheEndOfTheFrameLeavesTheNextOneAlone()
    {
        HeroData hero = Heroes.CreateHeroDataFromHeroInfo(Record(7), isMine: true);
        Inn.Finish(Heroes.CreateActor(hero));
        HeroActor old = hero.Actor!;
        // The removal is only due at the end of the frame, and a new body is made meanwhile. The
        // late removal has to destroy the old body, not whichever one the hero holds by then.
        HeroProcedure.RemoveHeroDelayed(hero);
        Inn.Finish(Heroes.CreateActor(hero));
        Assert.False(old.Exists());
        Assert.True(hero.Actor.Exists());
        Assert.Equal([hero], Heroes.ActiveHiredHeroes);
    }

    [Fact]
    public void ACopyWearsItemsOfItsOwn()
    {
        HeroInfo record = Record(7, level: 5);
        record.EquipmentsPacked[0] = Items.CreateVanillaEquipment(Items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade3)!, fromGacha: true).Pack();
        // The copy gets its own id and is not registered, so HeroCount stays at 1.
        HeroData hero = Heroes.CreateHeroDataFromHeroInfo(record, isMine: true), copy = Heroes.CopyHeroDataWithoutActor(hero, -5);
        Assert.Equal(hero.Parameters.BattlePower(), copy.Parameters.BattlePower());
        Assert.NotSame(hero.Equipments[0], copy.Equipments[0]);
        Assert.Equal((1, 1), (copy.EquipedItemsCount, Heroes.HeroCount));
    }

    private static HeroInfo Record(long id, int level = 1)
    {
        HeroInfo record = HeroDataManager.CreateDummyHeroData(Game.HeroSpec.FindByName("Bodo_01"), level).ToHeroInfo();
        // Set on the packed record, so several records of one kind can be registered side by side.
        record.InstanceID = id;
        return record;
    }
}
