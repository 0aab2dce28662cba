/*
 * Puts bodies into levels and checks counting, scale, weapons, doors, walks, deaths, crowding and
 * scenes. A test builds a level, adds bodies on a side, usually lets frames pass, and reads the
 * state back. Crowding has two separate answers: LevelActorCollisionManager changes the positions
 * themselves, while CrowdSpread leaves them and sets Aside, the offset at which a body is shown.
 * The crowding tests add these components to the scenery themselves.
 */
namespace Quillmoor.Tests.WorldTests;

public sealed class OccupantTests : IDisposable
{
    /// <summary>
    /// Inn.Frames counts frames, and 60 of them make a second of play.
    /// </summary>
    private const int Second = 60;

    /// <summary>
    /// xunit makes a new instance for each test and disposes of it afterwards, so bodies and levels
    /// are not carried over from one test to the next.
    /// </summary>
    private readonly Inn inn = new();

    public void Dispose() => inn.Dispose();

    [Fact]
    public void AGuestCountsFromItsReservationOnAndInOneFloorOnly()
    {
        LevelData pub = inn.Build("Pub_01"), lobby = inn.Build("Lobby_01", floor: 2);
        HeroActor guest = Inn.Body("Bodo_01");
        pub.AddActor(guest, ActorFoeType.Friend);
        pub.AddActor(guest, ActorFoeType.Friend);
        // An NPC is not counted, and adding the same guest twice counts once, so the pub holds
        // one.
        pub.AddActor(Inn.Body("Bellamy_01"), ActorFoeType.NPC);
        Assert.True(guest.ReserveSeat(1));

        guest.ReserveLevelToMoveIn(lobby);
        // Between the reservation and the move the guest counts in both levels. Entering the lobby
        // ends his place in the pub and frees the seat that he had reserved there.
        Assert.Equal((1, 1), (pub.CurrentPeopleCount, lobby.CurrentPeopleCount));

        lobby.AddActor(guest, ActorFoeType.Friend);
        Assert.Equal((0, 1), (pub.CurrentPeopleCount, lobby.CurrentPeopleCount));
        Assert.Null(pub.LvRendering!.GetFeature<LevelFeatureSit>(LevelFeatureType.Sit)!.EventStates[1]);
        Assert.True(lobby.LvRendering!.BoxConnector.PropMatrix!.IsValidPosition(guest.Position));

        guest.HeroData.ActionType.AddActionType(HeroActionType.PvP);
        // A guest whose action is PvP is not moved into another level: the call leaves him where
        // he is.
        pub.AddActor(guest, ActorFoeType.Friend);
        Assert.Same(lobby, guest.ContainingLevel);
    }

    [Fact]
    public void FightersAreSmallerAndDrawTheirWeapons()
    {
        LevelData pub = inn.Build("Pub_01"), cave = inn.Build("HuntingCave_01", floor: -1);
        HeroActor hero = Inn.Body("Bodo_01"), golem = Inn.Body("Golem_01");
        ActorActionBoxConnector points = hero.actionControl.boxConnector;
        Vector3 golemScale = golem.Owner.LocalScale;

        cave.AddActor(hero, ActorFoeType.Friend);
        cave.AddActor(golem, ActorFoeType.Enemy);
        // In a hunting level a hero is shown at .7 of his model scale and his weapon hangs on
        // WeaponParent_R, while an enemy keeps its scale. Entering the pub undoes both.
        Assert.Equal(.7f * hero.HeroActorSpec.ModelScale, hero.Owner.LocalScale.X);
        Assert.Equal(golemScale, golem.Owner.LocalScale);
        Assert.Same(points.WeaponParent_R, points.WeaponMesh_R!.Parent);

        pub.AddActor(hero, ActorFoeType.Friend);
        Assert.Equal(hero.HeroActorSpec.ModelScale, hero.Owner.LocalScale.X);
        Assert.Same(points.WeaponSwap_R, points.WeaponMesh_R.Parent);
    }

    [Fact]
    public void TheDoorIsHeldUntilWhoEntersHasWalkedIn()
    {
        LevelData pub = inn.Build("Pub_01");
        LevelActorAutoDoorManager door = ((FloorActor)pub.LvRendering!).Doors[1];
        HeroActor guest = Inn.Body("Bodo_01");

        pub.AddEnteringHeroFromDoor(guest.HeroData, ActorFoeType.Friend, enteringTacticsName: null, doorIndex: 1);
        // With no tactics named, the guest stays on the door's main position and in
        // UsingDoorActors. Walking him to InitPositionObject is what releases the door.
        Inn.Frames(Second);
        Assert.Equal(door.MainPositionObject!.Position, guest.Position);
        Assert.Contains(guest, door.UsingDoorActors);

        guest.moveControl.SetWalkDirectTargetPosition(door.InitPositionObject!.Position);
        Inn.Frames(3 * Second);
        Assert.Empty(door.UsingDoorActors);
    }

    [Theory]
    [InlineData(ActorFoeType.Friend)]
    [InlineData(ActorFoeType.Noblesse)]
    public void WhoWalksWhileHisFloorIsPushedUpArrivesOnThatFloor(ActorFoeType side)
    {
        LevelData pub = inn.Build("Pub_01");
        IReadOnlyList<LevelActorAutoDoorManager> doors = ((FloorActor)pub.LvRendering!).Doors;
        HeroActor guest = Inn.Body("Bodo_01");
        LevelData lobby = inn.Build("Lobby_01", floor: 3);
        pub.AddActor(guest, side, doors[0].InitPositionObject!);
        guest.moveControl.SetWalkTargetPosition(doors[1].InitPositionObject!.Position, null);
        Inn.Frames(Second);

        // The lobby takes floor 1 and the pub goes up to 2 in the middle of the walk. The target
        // was given as a world position at the old height, so it has to be carried along; the
        // door's position is therefore read anew below.
        Inn.Levels.RecursiveMoveFloors(lobby, floor: 1, pushUp: true);
        Inn.Frames(20 * Second);

        Assert.Equal(2, pub.Floor);
        Assert.InRange(Vector3.Distance(doors[1].InitPositionObject!.Position, guest.Position), 0, .001f);
    }

    [Fact]
    public void DeathsAreReportedInTheirOrderAndOnlyAFighterEndsAWave()
    {
        LevelData cave = inn.Build("HuntingCave_01", floor: -1);
        HeroActor hero = Inn.Body("Bodo_01"), boss = Inn.Body("SlimeBoss_01"), waiting = Inn.Body("Golem_01");
        cave.AddActor(hero, ActorFoeType.Friend);
        cave.AddActor(boss, ActorFoeType.Enemy);
        cave.AddActor(waiting, ActorFoeType.Enemy);
        // Only the boss is in battle, and that decides the wave: his death tells boss, enemy and
        // wave although the golem still lives. The golem's death, outside the battle, tells enemy
        // alone.
        boss.Status.SetIsInBattle(true);
        List<string> told = [];
        cave.OnBossEnemyDiedEvent += () => told.Add("boss");
        cave.OnEnemyDiedEvent += (_, _) => told.Add("enemy");
        cave.OnAllWaveEnemyDiedEvent += (_, _) => told.Add("wave");
        cave.OnPartyMemberDiedEvent += (_, _) => told.Add("member");
        cave.OnAllPartyMemberDiedEvent += (_, _) => told.Add("party");

        boss.CheckAsDead();
        Assert.Equal([waiting], cave.FindLiveEnemyFor(hero));
        waiting.CheckAsDead();
        Assert.False(cave.IsThereLiveEnemyFor(hero));
        hero.CheckAsDead();

        Assert.Equal(["boss", "enemy", "wave", "enemy", "member", "party"], told);
    }

    /// <summary>
    /// The two start .1 apart and must end at least two body radii apart when they fight on the
    /// same side. Rivals in the cave and guests in the pub are not pushed that far.
    /// </summary>
    [Theory]
    [InlineData("HuntingCave_01", ActorFoeType.Friend, true)]
    [InlineData("HuntingCave_01", ActorFoeType.Enemy, false)]
    [InlineData("Pub_01", ActorFoeType.Friend, false)]
    public void ComradesWhoStandInEachOtherMakeRoomInAFight(string spec, ActorFoeType otherSide, bool part)
    {
        LevelData level = inn.Build(spec);
        level.LvRendering!.Owner.Add(new LevelActorCollisionManager { levelActor = level.LvRendering });
        HeroActor one = Inn.Body("Bodo_01"), other = Inn.Body("Bodo_01");
        Vector3 middle = level.LvRendering.Owner.Position + Vector3.UnitZ;
        level.AddActor(one, ActorFoeType.Friend, middle, default);
        level.AddActor(other, otherSide, middle + new Vector3(.1f, 0, 0), default);

        Inn.Frames(2 * Second);

        Assert.Equal(part, Vector3.Distance(one.Position, other.Position) >= 2 * one.HeroActorSpec.BodyRadius);
    }

    /// <summary>A fight goes on at the places that it has, however the heap is shown.</summary>
    [Fact]
    public void MonstersInAHeapAreShownApartAndAroundAHero()
    {
        LevelData level = inn.Build("HuntingCave_01", floor: -1);
        level.LvRendering!.Owner.Add(new CrowdSpread { levelActor = level.LvRendering });
        HeroActor hero = Inn.Body("Bodo_01"), golem = Inn.Body("Golem_01"), other = Inn.Body("Golem_01");
        Vector3 middle = level.LvRendering.Owner.Position + Vector3.UnitZ;
        Vector3 left = middle - new Vector3(.1f, 0, 0), right = middle + new Vector3(.1f, 0, 0);
        level.AddActor(hero, ActorFoeType.Friend, middle, default);
        level.AddActor(golem, ActorFoeType.Enemy, left, default);
        level.AddActor(other, ActorFoeType.Enemy, right, default);

        Inn.Frames(2 * Second);

        // The comparison is exact because the spread works on Aside alone. Among monsters the
        // hero's own offset stays zero and the others are shown around him.
        Assert.Equal([middle, left, right], [hero.Position, golem.Position, other.Position]);
        Assert.Equal(default, hero.Owner.Aside);
        Assert.True(Vector3.Distance(golem.Owner.Aside, other.Owner.Aside) > golem.HeroActorSpec.BodyRadius);
    }

    [Fact]
    public void NobodyInAHeapIsShownBehindTheScenery()
    {
        LevelData cave = inn.Build("Cave_03");
        LevelActorPropMatrix grid = cave.LvRendering!.BoxConnector.PropMatrix!;
        cave.LvRendering.Owner.Add(new CrowdSpread { levelActor = cave.LvRendering });
        // Looks along row 7 from the middle to the right for the first cell whose right neighbour
        // is out of sight, the rim of what can be seen. The heap is laid from there to the left in
        // steps of .1.
        int row = 7, column = Enumerable.Range(grid.MatrixWidth / 2, grid.MatrixWidth / 2).First(column => !grid.IsInSight((column + 1, row)));
        Vector3 rim = grid.UnitIndexToRealPosition((column, row), cave.LvRendering.Owner.Position.Y);
        HeroActor[] golems = [Inn.Body("Golem_01"), Inn.Body("Golem_01"), Inn.Body("Golem_01")];
        for (int i = 0; i < golems.Length; i++) cave.AddActor(golems[i], ActorFoeType.Enemy, rim - new Vector3(.1f * i, 0, 0), default);

        Inn.Frames(2 * Second);

        Assert.All(golems, golem => Assert.True(grid.IsInSight(golem.Position + golem.Owner.Aside)));
        // The spread has to turn away from the rim. Merely dropping offsets that lead out of sight
        // would pass the check above but leave the heap unspread.
        Assert.Contains(golems, golem => golem.Owner.Aside.X < -golem.HeroActorSpec.BodyRadius / 2);
    }

    [Fact]
    public void WhoFightsBehindTheSceneryIsShownApartAsWell()
    {
        LevelData cave = inn.Build("Cave_03");
        LevelActorPropMatrix grid = cave.LvRendering!.BoxConnector.PropMatrix!;
        cave.LvRendering.Owner.Add(new CrowdSpread { levelActor = cave.LvRendering });
        (int, int) hidden = Enumerable.Range(0, grid.MatrixWidth * grid.MatrixHeight).Select(i => (i % grid.MatrixWidth, i / grid.MatrixWidth))
            .First(cell => grid.IsValidPosition(cell) && !grid.IsInSight(cell));
        // This is the first cell, row by row, that can be walked on but not seen. Staying in sight
        // cannot be asked of bodies that start out of it, and as both stand on the same point,
        // their positions give no direction in which to part.
        Vector3 place = grid.UnitIndexToRealPosition(hidden, cave.LvRendering.Owner.Position.Y);
        HeroActor golem = Inn.Body("Golem_01"), other = Inn.Body("Golem_01");
        cave.AddActor(golem, ActorFoeType.Enemy, place, default);
        cave.AddActor(other, ActorFoeType.Enemy, place, default);

        Inn.Frames(2 * Second);

        Assert.True(Vector3.Distance(golem.Owner.Aside, other.Owner.Aside) > golem.HeroActorSpec.BodyRadius);
    }

    [Fact]
    public void ARivalWhoStandsBehindAHeroIsShownBesideHim()
    {
        LevelData level = inn.Build("HuntingCave_01", floor: -1);
        level.LvRendering!.Owner.Add(new CrowdSpread { levelActor = level.LvRendering });
        HeroActor hero = Inn.Body("Bodo_01"), rival = Inn.Body("Bodo_02");
        Vector3 middle = level.LvRendering.Owner.Position + Vector3.UnitZ;
        level.AddActor(hero, ActorFoeType.Friend, middle, default);
        level.AddActor(rival, ActorFoeType.Enemy, middle + Vector3.UnitZ, default);
        // In PvP both give way, by equal and opposite offsets, whereas a hero among monsters keeps
        // his place. They stand one unit apart along Z, so it is the offset in X that shows them
        // side by side.
        foreach (HeroActor body in (HeroActor[])[hero, rival]) body.Status.SetIsPvP(true);

        Inn.Frames(2 * Second);

        Assert.True(MathF.Abs(hero.Owner.Aside.X - rival.Owner.Aside.X) > hero.HeroActorSpec.BodyRadius);
        Assert.Equal(-hero.Owner.Aside, rival.Owner.Aside);
    }

    /// <summary>The smithy lets the heroes of a scene stay; the training room hides them too. Both hide whoever comes in.</summary>
    [Theory]
    [InlineData("BlacksmithRoom_01", false)]
    [InlineData("TrainingRoom_01", true)]
    public void GuestsVanishForASceneAndComeBackToTheirPlaces(string spec, bool hidesEverybody)
    {
        LevelData level = inn.Build(spec);
        LevelActor room = level.LvRendering!;
        HeroActor guest = Inn.Body("Bodo_01"), star = Inn.Body("Bodo_02"), late = Inn.Body("Bodo_03"), leaver = Inn.Body("Bodo_01");
        foreach (HeroActor body in (HeroActor[])[guest, star, leaver]) level.AddActor(body, ActorFoeType.Friend);
        // The local position is kept because the level moves to floor 4 during the scene, which
        // changes the world position.
        Vector3 place = guest.Owner.LocalPosition;
        Assert.True(guest.DumpTrash());
        MeshBody find = room.Owner.Find<PropActor>(inactive: true)!.Owner.Find<MeshBody>(inactive: true)!;

        room.InitilizeEvent([star.HeroData]);
        Assert.False(find.Visible);
        level.AddActor(late, ActorFoeType.Friend);
        Assert.True(level.IsRestrictedRandomAccess);
        Assert.Equal((true, hidesEverybody, true), (guest.Status.IsHidden, star.Status.IsHidden, late.Status.IsHidden));

        level.RemoveActor(leaver);
        // This guest was there when the scene began and no longer exists when it ends, so
        // FinalizeEvent has to get by without him.
        leaver.Owner.DestroyNow();
        Inn.Levels.MoveLevelTo(level, 4);
        room.FinalizeEvent();
        Assert.True(find.Visible);
        Assert.False(level.IsRestrictedRandomAccess);
        // Ending the scene brings back the guest and the latecomer, but not its hero: where the
        // room hid the star, he is still hidden.
        Assert.Equal((false, hidesEverybody, false), (guest.Status.IsHidden, star.Status.IsHidden, late.Status.IsHidden));
        Assert.InRange(Vector3.Distance(place, guest.Owner.LocalPosition), 0, .001f);
    }
}
