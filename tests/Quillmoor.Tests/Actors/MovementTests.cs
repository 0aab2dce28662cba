/*
 * Moves HeroActor bodies through levels of a running Inn and checks where they end, how long they
 * take and which way they face. A test takes a level, puts bodies in it, starts a motion through
 * moveControl or actionControl, and lets frames pass until the actor state is back at Stand or a
 * set number of frames is over. Time is counted in frames, Second of them to a second, so a count
 * divided by Second gives seconds.
 */
namespace Quillmoor.Tests.ActorsTests;

public sealed class MovementTests(Inn inn) : BodyTest(inn)
{
    /// <summary>
    /// The way is √(3² + 1²) ≈ 3.16 units long, so walking at 1.5 takes about 2.1 s, running at 4
    /// about 0.8 s, and walking with the factor 2 about 1.05 s.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 1.5f)]
    [InlineData(true, 1, 4)]
    [InlineData(false, 2, 3)]
    public void ABodyTurnsRoundAndArrivesExactlyAtItsOwnSpeed(bool runs, float factor, float speed)
    {
        HeroActor body = Body(Room("Pub_01"));
        Vector3 goal = body.Position + new Vector3(3, 0, -1);
        body.SetAnimSpeed(factor);
        if (runs) body.moveControl.SetRunDirectTargetPosition(goal);
        else body.moveControl.SetWalkDirectTargetPosition(goal);

        float seconds = UntilState(body, HeroActorStateType.Stand) / (float)Second;

        // Compared without tolerance, because the last step has to land on the goal and not just
        // near or beyond it.
        Assert.Equal(goal, body.Position);
        Assert.Equal(MathF.Sqrt(10) / speed, seconds, tolerance: .2f);
        // The way (3, 0, -1) has the heading atan2(3, -1) ≈ 108 degrees.
        Assert.InRange(body.Owner.Angles.Y, 100, 125);
    }

    /// <summary>
    /// The side changes between 179.95 and 190, as it must for a body that starts at about heading
    /// 0: 190 degrees to the right are only 170 to the left.
    /// </summary>
    [Theory]
    [InlineData(0, HeroActorStateType.TurnR)]
    [InlineData(90, HeroActorStateType.TurnR)]
    [InlineData(179.95f, HeroActorStateType.TurnR)]
    [InlineData(190, HeroActorStateType.TurnL)]
    public void ATurnOnTheSpotTakesTheShorterWayAndEnds(float heading, HeroActorStateType turn)
    {
        HeroActor body = Body(Room("Pub_01"));
        Vector3 place = body.Position, direction = Vector3.Transform(Vector3.UnitZ, Maths.Rotation(new(0, heading, 0)));
        // Takes a point to look at, not an angle, hence the unit direction added to the body's
        // place.
        body.moveControl.SetRotateTargetAngle(place + direction);
        Assert.Equal(turn, body.actorState.type);
        // At least one frame has to pass even for heading 0, where there is next to nothing to
        // turn.
        Assert.InRange(UntilState(body, HeroActorStateType.Stand), 1, Second / 2);
        AssertNear(direction, body.Forward, .003f);
        Assert.Equal(place, body.Position);
    }

    [Theory]
    [InlineData("Pub_01")]
    [InlineData("Lobby_01")]
    [InlineData("Restaurant_01")]
    [InlineData("GameRoom_01")]
    public void EverySeatIsReachedTakenAndLeftAgain(string room)
    {
        LevelData level = Room(room);
        HeroActor body = Body(level);
        LevelFeatureBasicTwoState seats = level.LvRendering!.GetFeature<LevelFeatureBasicTwoState>(LevelFeatureType.Sit)!;
        Assert.NotEmpty(seats.EventMains);
        // Seats and the places in front of them belong together by index. One body visits them in
        // turn, so each round has to leave it standing for the next walk.
        foreach ((SceneObject? seat, SceneObject? before) in seats.EventMains.Zip(seats.EventInits))
        {
            Assert.Null(body.moveControl.SetWalkTargetPosition(before!.Position, null));
            UntilState(body, HeroActorStateType.Stand);
            body.moveControl.ImmediateRotate(seat!.Angles.Y);
            body.moveControl.SitBegin(seat.Position);
            Until(() => body.actorState.IsSat);
            AssertNear(seat.Position, body.Position);

            body.moveControl.StandUpFromChairBegin(before.Position);
            UntilState(body, HeroActorStateType.Stand);
            AssertNear(before.Position, body.Position);
        }
    }

    [Fact]
    public void APathGoesWithItsFloorAndAPausedBodyWaits()
    {
        LevelData level = Room("Pub_01");
        HeroActor body = Body(level);
        // With the two added points the path has corners: (1, 0, 0), then (1, 0, -1), then (2, 0,
        // -1) from the start.
        Vector3 goal = body.Position + new Vector3(2, 0, -1);
        body.moveControl.SetWalkDirectTargetPosition(body.Position + Vector3.UnitX);
        body.moveControl.AddTargetPosition(goal - Vector3.UnitX);
        body.moveControl.AddTargetPosition(goal);
        Inn.Frames(10);

        Vector3 paused = body.Position;
        body.Status.SetIsPaused(true);
        Inn.Frames(10);
        Assert.Equal(paused, body.Position);

        // The level moves while the body is paused halfway, so the points still ahead were given
        // for the old floor. X and Z of the goal stay, and only its height is read anew from the
        // level.
        Inn.Levels.MoveLevelTo(level, level.Floor + 1);
        body.Status.SetIsPaused(false);
        UntilState(body, HeroActorStateType.Stand);
        AssertNear(goal with { Y = level.LvRendering!.Owner.Position.Y }, body.Position);
    }

    [Fact]
    public void PushesMoveABodyButNeverIntoAWall()
    {
        LevelData cave = Cave();
        HeroActor body = Body(cave);
        float start = body.Position.X;
        for (int frame = 0; frame < 10 * Second; frame++)
        {
            // The push is added again before each step, for ten seconds, so that the body meets
            // the wall and goes on being pressed against it.
            body.moveControl.AddInfluenceVector(Vector3.UnitX);
            Loop.Step();
        }

        Assert.True(body.Position.X > start + 2);
        Assert.True(cave.LvRendering!.BoxConnector.PropMatrix!.IsValidPosition(body.Position));
    }

    [Fact]
    public void FusionCarriesTheSideHeroesTowardsTheMiddleUntilItIsDone()
    {
        LevelData level = Room("Pub_01");
        HeroActor left = Body(level), right = Body(level);
        // Serves for both bodies, which begin at the same spot.
        Vector3 start = left.Position;
        left.actionControl.FusionMotionBegin(FusionType.Left);
        right.actionControl.FusionMotionBegin(FusionType.Right);
        Until(() => left.Status.IsFusionMoveBegun && right.Status.IsFusionMoveBegun);
        Inn.Frames(Second);
        // Only the left one is stopped after the first second. It ends one second's way along +X,
        // while the right one ends two seconds' way along -X.
        left.Status.SetIsFusionMoveDone(true);
        Inn.Frames(Second);

        float speed = left.HeroActorSpec.FusionMoveSpeed;
        AssertNear(start + Vector3.UnitX * speed, left.Position, .05f);
        AssertNear(start - Vector3.UnitX * 2 * speed, right.Position, .05f);
    }

    [Fact]
    public void WalkingAllocatesNothing()
    {
        HeroActor body = Body(Room("Pub_01"));
        // At a tenth of 1.5 units a second, the 11 seconds below cover about 1.65 of the 3 units,
        // so the body is still walking when the count ends.
        body.SetAnimSpeed(.1f);
        body.moveControl.SetWalkDirectTargetPosition(body.Position + Vector3.UnitX * 3);
        // One second runs uncounted, so that what is allocated once at the start of a walk stays
        // out of the sum.
        Inn.Frames(Second);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Inn.Frames(10 * Second);
        // Eight bytes a frame are less than the smallest object takes, so one allocation in every
        // frame would break the limit, while a few single ones pass.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 10 * Second * 8);
        Assert.True(body.moveControl.isMoving);
    }
}
