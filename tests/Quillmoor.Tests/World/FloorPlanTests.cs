/*
 * Checks that the furniture, doors, seats and staff places of the built floors suit the grid on
 * which guests walk. OnEveryFloor builds each floor, hands its FloorActor to a check and removes
 * it again. The checks ask the game's own FindPath and IsValidPosition, and IsWalked and IsClear
 * sample the straight legs between waypoints, so a path that cuts through furniture is caught.
 */
namespace Quillmoor.Tests.WorldTests;

/// <summary>Every floor is built by the game and tried with the game's own rules.</summary>
public sealed class FloorPlanTests(Inn inn) : IClassFixture<Inn>
{
    private const float Stride = .05f, SeatDistance = .8f, BedDistance = .95f;

    [Fact]
    public void EveryPlaceIsReachedFromEveryOtherWithoutTouchingFurniture() => OnEveryFloor(room =>
    {
        LevelActorPropMatrix grid = room.BoxConnector.PropMatrix!;
        IEnumerable<SceneObject?> approaches = room.Owner.FindAll<LevelFeatureBasicTwoState>().SelectMany(feature => feature.EventInits);
        List<SceneObject> places = [.. approaches.OfType<SceneObject>(), .. room.Line, .. room.BoxConnector.NpcPositions];
        foreach (SceneObject from in places)
        {
            // The spawn position is drawn anew for each place, so the open floor is tried at
            // several points.
            Assert.True(IsWalked(grid, from.Position, room.GenRandomSpawnPosition___TEMP()), $"{from.Name} to the open floor");
            foreach (SceneObject to in places) Assert.True(IsWalked(grid, from.Position, to.Position), $"{from.Name} to {to.Name}");
        }
    });

    [Fact]
    public void EveryDoorMovesAndWhoCountsAsInItsWayCanWalkStraightOut() => OnEveryFloor(room =>
    {
        LevelActorPropMatrix grid = room.BoxConnector.PropMatrix!;
        Assert.InRange(room.Doors.Count, 2, 3);
        Assert.All(room.Doors, door => Assert.NotEqual(0, room.GetClipLengthInS(door.DoorAnimation!.StartingClipName)));
        Assert.All(room.Doors, door => Assert.NotEqual(0, room.GetClipLengthInS(door.DoorAnimation!.TerminatingClipName)));
        foreach (LevelActorAutoDoorManager door in room.Doors.Take(2))
        {
            Vector3 inside = door.InitPositionObject!.Position, doorway = door.MainPositionObject!.Position;
            Assert.InRange(MathF.Abs(inside.X - doorway.X), .01f, .2f);
            Assert.True(Vector3.Dot(door.InitPositionObject.Forward, Vector3.Normalize(doorway - inside)) > .95f, "turns to the door");
            Assert.True(Vector3.Dot(door.MainPositionObject.Forward, Vector3.Normalize(inside - doorway)) > .95f, "looks into the room");
            // Only Z changes on this way, from the spot inside the door to one grid unit past the
            // room's origin, so it has to be free without a turn.
            Assert.True(IsClear(grid, inside, inside with { Z = room.Owner.Position.Z + grid.UnitSize }), door.Owner.Name);
        }
    });

    [Fact]
    public void EveryRoomHasSeatsAndGuestsStandRightBeforeSeatsAndBeds() => OnEveryFloor(room =>
    {
        if (room.LvData!.IsInnLevel) Assert.NotNull(room.GetFeature<LevelFeatureSit>(LevelFeatureType.Sit));
        foreach (LevelFeatureType type in (LevelFeatureType[])[LevelFeatureType.Sit, LevelFeatureType.SleepL, LevelFeatureType.SleepR])
        {
            // A floor need not have each kind; only inn levels are required to have seats.
            if (room.GetFeature<LevelFeatureBasicTwoState>(type) is not { } feature) continue;
            foreach ((SceneObject? place, SceneObject? before) in feature.EventMains.Zip(feature.EventInits))
            {
                // The guest's spot lies .8 before a seat or .95 before a bed along its forward
                // direction. Height is taken from the room, because the seat or bed may lie above
                // the floor.
                Vector3 expected = place!.Position + place.Forward * (type == LevelFeatureType.Sit ? SeatDistance : BedDistance);
                Assert.True(Vector3.Distance(expected with { Y = room.Owner.Position.Y }, before!.Position) < .01f, place.Name);
                Assert.False(room.BoxConnector.PropMatrix!.IsValidPosition(place.Position), $"Guests walk through {place.Name}.");
            }
        }
    });

    [Fact]
    public void StaffHasAPlaceAndLooksOutOfTheRoom() => OnEveryFloor(room =>
    {
        // Forward is a unit vector, so -1 faces straight along negative Z and -.4 allows a clear
        // turn aside; the extra .01 absorbs rounding.
        if (room.LvData!.Spec.NpcActorName.Length > 0) Assert.InRange(Assert.Single(room.BoxConnector.NpcPositions).Forward.Z, -1.01f, -.4f);
    });

    private static bool IsWalked(LevelActorPropMatrix grid, Vector3 from, Vector3 to)
    {
        Stack<Vector3> way = [];
        grid.FindPath(way, from, to, ticket: null);
        // A stack is read from the top, so the next waypoint comes first: with A above B the legs
        // are from to A and A to B.
        return way.Prepend(from).Zip(way).All(leg => IsClear(grid, leg.First, leg.Second));
    }

    private static bool IsClear(LevelActorPropMatrix grid, Vector3 from, Vector3 to)
    {
        // The added one keeps the divisor above zero when both points coincide. A distance of .12
        // gives 2 + 1 = 3 strides, so four points .04 apart are tried.
        int strides = (int)(Vector3.Distance(from, to) / Stride) + 1;
        return Enumerable.Range(0, strides + 1).All(stride => grid.IsValidPosition(Vector3.Lerp(from, to, (float)stride / strides)));
    }

    private void OnEveryFloor(Action<FloorActor> check)
    {
        IEnumerable<LevelActorSpec> floors = Game.LevelSpec.SpecList
            .Where(spec => spec.LevelCategory != LevelActorGroupType.LargeDungeon && spec.Type != LevelType.Decoration);
        // Assert.All goes on after a failure and reports the failing floors together, which is why
        // the level is removed in a finally block.
        Assert.All(floors.Select(spec => spec.UniqueName), name =>
        {
            LevelData level = inn.Build(name);
            try
            {
                check(Assert.IsAssignableFrom<FloorActor>(level.LvRendering));
            }
            finally
            {
                Inn.Levels.RemoveLevelData(level);
            }
        });
    }
}
