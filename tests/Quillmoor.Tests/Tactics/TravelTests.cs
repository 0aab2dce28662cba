/*
 * Sends heroes through doors, between floors and towards targets, and checks where they end up and
 * whether doors and reservations are released. Most tests start an action with Begin, use Until to
 * catch a certain moment, disturb the hero there and then wait for the outcome. Doing exposes the
 * running ActionProcMoveToLevel, whose State tells how far a journey has come. A hero's Doors
 * belong to the room that contains it, so they change when it arrives.
 */
using Travel = Quillmoor.ActionProcMoveToLevel.State;

namespace Quillmoor.Tests.TacticsTests;

public sealed class TravelTests : Stage
{
    [Theory]
    [InlineData("MoveToLevel")]
    [InlineData("MoveToLevel RUN")]
    public void AGuestGoesOutByOneDoorAndComesInByAnother(string action)
    {
        LevelData lobby = Room("Lobby_01"), pub = Room("Pub_01");
        HeroActor guest = Guest(lobby);
        // Kept because guest.Doors refers to the other room after the journey, and the doors left
        // behind are checked too.
        LevelFeatureDoor left = guest.Doors!;
        // Evaluating this condition also reserves the floor it finds. That is why the pub counts
        // one person on the next line while the guest still stands in the lobby.
        Assert.True(Holds(guest, "SelectLevel Pub"));
        Assert.Equal(1, pub.CurrentPeopleCount);

        Begin(guest, action);
        Until(() => Doing<ActionProcMoveToLevel>(guest)?.CurrentState == Travel.CheckForExit);
        Assert.Equal(action.EndsWith("RUN", StringComparison.Ordinal), guest.actorState.IsRunning);
        Assert.Single(left.DoorManagers, door => door.UsingDoorActors.Contains(guest));
        Until(() => guest.Tactics.Index == 1);

        Assert.Equal((0, 1), (lobby.CurrentPeopleCount, pub.CurrentPeopleCount));
        Assert.Contains(guest.Doors!.EventInits, inside => guest.IsAt(inside!.Position));
        Assert.All(left.DoorManagers.Concat(guest.Doors!.DoorManagers), door => Assert.Empty(door.UsingDoorActors));
    }

    /// <summary>
    /// The two earlier states are called off and leave the guest in the lobby. From
    /// RandomWaitForEntering on, the journey is finished in the pub before the interrupting script
    /// starts.
    /// </summary>
    [Theory]
    [InlineData(Travel.MovingToDoorInit, false)]
    [InlineData(Travel.CheckForExit, false)]
    [InlineData(Travel.RandomWaitForEntering, true)]
    [InlineData(Travel.MovingToNewDoorInit, true)]
    public void WhoIsCalledAwayBehindTheDoorArrivesFirst(Travel when, bool arrives)
    {
        LevelData lobby = Room("Lobby_01"), pub = Room("Pub_01");
        HeroActor guest = Guest(lobby);
        guest.ReserveLevelToMoveIn(pub);
        Begin(guest, "MoveToLevel");
        Until(() => Doing<ActionProcMoveToLevel>(guest)?.CurrentState == when);

        CallAway(guest);
        Until(() => guest.Tactics.TacticsName == "JustStay");

        Assert.Same(arrives ? pub : lobby, guest.ContainingLevel);
        Assert.All(guest.Doors!.DoorManagers, door => Assert.Empty(door.UsingDoorActors));
    }

    [Fact]
    public void OnlyFloorsThatTakeGuestsAreSelected()
    {
        LevelData lobby = Room("Lobby_01"), full = Room("Pub_01"), free = Room("Pub_01"), office = Room("InnOwnerRoom_01");
        HeroActor guest = Guest(lobby);
        while (full.HasRoom) Guest(full);

        // Twenty tries, alternating the two conditions, because a random choice could hit the free
        // pub by luck once.
        for (int i = 0; i < 20; i++)
            Assert.True(Holds(guest, i % 2 == 0 ? "SelectLevel Pub" : "SelectRandomLevel") && guest.ReservedLevelToMoveIn == free);
        // Neither kind of room has been built here, so there is nothing to select, not even by
        // force.
        Assert.False(Holds(guest, "SelectLevel Restaurant") || Holds(guest, "SelectLevelInForce DungeonGate"));

        Assert.True(Holds(guest, "SelectLevelInForce InnOwnerRoom"));
        // A guest holds one reservation at a time: choosing the office takes back the one in the
        // free pub.
        Assert.Equal((0, 1), (free.ReservedHeroes.Count, office.ReservedHeroes.Count));

        while (free.HasRoom) Guest(free);
        // With both pubs full the condition still holds, but the move that follows ends within two
        // frames and leaves the guest where he was.
        Assert.True(Holds(guest, "SelectRandomLevel"));
        Assert.InRange(Do(guest, "MoveToLevel"), 1, 2);
        Assert.Same(lobby, guest.ContainingLevel);
    }

    [Fact]
    public void AFloorThatIsGoneIsNotEntered()
    {
        LevelData lobby = Room("Lobby_01"), pub = Room("Pub_01");
        HeroActor guest = Guest(lobby);
        guest.ReserveLevelToMoveIn(pub);
        Begin(guest, "MoveToLevel RUN");
        // Lets the guest set out first, so that the floor vanishes during the journey and not
        // before it.
        Inn.Frames(5);

        Inn.Levels.RemoveLevelData(pub);
        Until(() => guest.Tactics.Index == 1);

        Assert.Same(lobby, guest.ContainingLevel);
    }

    [Fact]
    public void WhoWaitsForAPathKeepsItsTurnOrGivesItUp()
    {
        LevelData pub = Room("Pub_01");
        HeroActor patient = Guest(pub), hasty = Guest(pub);
        PathFinderManager paths = Game.PathFinderManager;
        // Uses up the path calculations that may run at once, so both heroes have to wait for a
        // turn.
        for (int i = 0; i < PathFinderManager.MaxCalcCount; i++) paths.CheckAvailability(null);
        Vector3 start = patient.Position;
        Begin(hasty, "MoveToLeftDoor WALK");
        Begin(patient, "Wandering");
        Inn.Frames(10);

        // The hasty hero asked first and now drops out. When EndCalc frees one turn, it must reach
        // the patient hero instead of being lost on the one who left.
        hasty.Tactics.StartTactics("JustStay", clearAttachments: true);
        paths.EndCalc();

        Assert.InRange(Until(() => patient.actorState.IsWalking), 0, 1);
        Until(() => patient.Tactics.Index == 1);
        Assert.True(Vector3.Distance(start, patient.Position) > 1);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AMonsterRunsThroughTheRoomAndIsGone(int door)
    {
        LevelData pub = Room("Pub_01");
        HeroActor monster = Guest(pub, side: ActorFoeType.Enemy), guest = Guest(pub);
        // With an enemy in the room, wandering is passed over within two frames.
        Assert.InRange(Do(guest, "Wandering"), 1, 2);
        monster.DoorIndex = door;
        pub.AddEnteringHeroFromDoor(monster.HeroData, ActorFoeType.Enemy, ClientConstants.Tactics_InnSpawn, door);

        // 1 - door is the opposite door: a monster that enters by 0 has to reach door 1, and the
        // other way round.
        Until(() => monster.IsAt(guest.Doors!.EventMains[1 - door]!.Position));
        Until(() => !monster.Exists());

        Assert.Empty(pub.EnemyActors);
        Assert.All(guest.Doors!.DoorManagers, passed => Assert.Empty(passed.UsingDoorActors));
    }

    [Fact]
    public void ARecalledHeroGetsUpAndRunsIntoTheGate()
    {
        LevelData gate = Room("DungeonGate_01");
        HeroActor guest = Guest(Room("Pub_01"));
        Do(guest, "SitDown");

        guest.RecallForBasement();

        Until(() => guest.ContainingLevel == gate && guest.IsAt(guest.Doors!.EventMains[ActionProcDoorway.DungeonDoor]!.Position));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(-2)]
    public void MoveStraightGoesAlongTheFacing(int units)
    {
        HeroActor guest = Guest(Room("Lobby_01"));
        // Worked out before the move, since Position changes with it. With -2 the goal lies behind
        // the hero, who must reach it all the same.
        Vector3 goal = guest.Position + guest.Forward * units;
        Do(guest, $"MoveStraight {units} RUN");
        Assert.True(guest.IsAt(goal));
    }

    [Fact]
    public void AFighterFollowsItsTargetUntilTheSkillReaches()
    {
        LevelData room = Room("Lobby_01");
        HeroActor fighter = Guest(room), target = Guest(room, side: ActorFoeType.Enemy);
        // The two start at different doors, so that the target is out of reach and the fighter has
        // to walk.
        fighter.moveControl.SetPosition(fighter.Doors!.EventInits[0]!.Position);
        target.moveControl.SetPosition(fighter.Doors!.EventInits[1]!.Position);
        fighter.TargetChange(target);
        // Without a selected skill there is no distance to aim for, and the tick reports failure.
        Assert.Equal(TacticsActionProcessor.Return.Failure, ActionProcMoveToTarget.Instance.DoTick(fighter.Tactics));
        fighter.Tactics.SelectedSkill = new() { SkillDistance = 3 };

        // The condition itself drives the action: it ticks once before each frame, as no script
        // does it here.
        Until(() => ActionProcMoveToTarget.Instance.DoTick(fighter.Tactics) == TacticsActionProcessor.Return.Success);

        // The reach is measured from the edge of the target's body, not its centre. With a radius
        // of .5, for instance, the centres would be 3.5 to 4.5 apart.
        Assert.InRange(Vector3.Distance(fighter.Position, target.Position) - target.HeroActorSpec.BodyRadius, 3, 4);
        Assert.True(fighter.actorState.IsStanding);
    }
}
