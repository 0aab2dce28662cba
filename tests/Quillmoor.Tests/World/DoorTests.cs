/*
 * Tries the automatic doors of one room: who holds them open, when they shut, how a lock overrides
 * requests and how guests fade in the doorway. Each test builds its own GameRoom_01 in the shared
 * inn and Dispose removes it again. Requests go to the first door, Inn.Frames lets time pass, and
 * IsOpen judges the result by the turn of the leaf rather than by the door's own state.
 */
using OpenState = Quillmoor.LevelActorAnimation.OpenState;

namespace Quillmoor.Tests.WorldTests;

public sealed class DoorTests : IClassFixture<Inn>, IDisposable
{
    private const int Second = 60;

    private readonly HeroActor ada = new(), ben = new();
    private readonly LevelData level;
    private readonly GameRoom_01_Actor room;
    private readonly LevelActorAutoDoorManager door;
    private readonly SceneObject leaf;
    private readonly Quaternion rest;

    public DoorTests(Inn inn)
    {
        level = inn.Build("GameRoom_01");
        room = (GameRoom_01_Actor)level.LvRendering!;
        door = room.Doors[0];
        leaf = room.Owner.FindObject("Door_L")!;
        // Read before anything asks the door to open, since IsOpen measures against this closed
        // rotation.
        rest = leaf.LocalRotation;
    }

    /// <summary>
    /// The dot product of two unit quaternions is the cosine of half the angle between them, so .95
    /// means open from about 36 degrees.
    /// </summary>
    private bool IsOpen => Quaternion.Dot(rest, leaf.LocalRotation) < .95f;

    public void Dispose() => Inn.Levels.RemoveLevelData(level);

    [Fact]
    public void ADoorStaysOpenUntilItsLastUserHasPassed()
    {
        door.RequestOpenDoor(ada);
        door.RequestOpenDoor(ben);
        door.RequestCloseDoor(ada);
        Inn.Frames(2 * Second);
        Assert.True(IsOpen);

        door.RequestCloseDoor(ben);
        Inn.Frames(Second);
        Assert.False(IsOpen);
        Assert.Equal(OpenState.Ready, door.DoorAnimation!.State);
    }

    /// <summary>While it opens, while it is about to close, and while it closes.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(33)]
    [InlineData(45)]
    public void WhoComesJustAfterAnotherDecidesWhetherItIsOpen(int framesLater)
    {
        // The round that ends closed comes first, so the second one also starts from a shut door.
        foreach (bool stays in (bool[])[false, true])
        {
            door.RequestOpenDoor(ada);
            door.RequestCloseDoor(ada);
            Inn.Frames(framesLater);
            door.RequestOpenDoor(ben);
            if (!stays) door.RequestCloseDoor(ben);
            Inn.Frames(3 * Second);
            Assert.Equal(stays, IsOpen);
        }
    }

    [Fact]
    public void UsersWhoNeverReportBackAreForgotten()
    {
        door.RequestOpenDoor(ada);
        door.RequestOpenDoor(ben);
        Inn.Frames(5 * Second);
        // Five seconds alone do not shut the door, but four more without a close request empty the
        // list, renewed request included.
        door.RequestOpenDoor(ada);
        Assert.True(IsOpen);

        Inn.Frames(4 * Second);
        Assert.False(IsOpen);
        Assert.Empty(door.UsingDoorActors);
    }

    [Fact]
    public void ALockedRoomKeepsItsDoorsShutWhereverItsFloorIs()
    {
        door.RequestOpenDoor(ada);
        Inn.Frames(Second);
        Inn.Levels.MoveLevelTo(level, 3);
        room.LockLevel();
        // Locks are counted: after two locks and one unlock the room is still locked and ignores
        // ben.
        room.LockLevel();
        room.UnlockLevel();
        door.RequestCloseDoor(ada);
        door.RequestOpenDoor(ben);
        for (int frame = 0; frame < Second; frame++)
        {
            Inn.Frames(1);
            Assert.False(IsOpen);
        }

        Assert.Equal(room.Owner.Position.Y, leaf.Position.Y, .01f);
        room.UnlockLevel();
        door.RequestOpenDoor(ben);
        Inn.Frames(Second);
        Assert.True(IsOpen);
    }

    [Fact]
    public void WhoPassesFadesInTheDoorwayWithAllThatHeCarries()
    {
        HeroActor guest = Inn.Body("Bodo_01");
        Vector3 inside = door.InitPositionObject!.Position, outside = door.MainPositionObject!.Position;
        level.AddActor(guest, ActorFoeType.Friend);
        guest.CreateBlacksmithBoxProp();
        door.RequestOpenDoor(guest);
        Assert.Equal([0, 1], [OpacityAt(outside), OpacityAt(inside)]);
        Assert.InRange(OpacityAt(Vector3.Lerp(outside, inside, .75f)), .2f, .8f);

        // Who waits in a doorway after it has been shut stays out of sight.
        OpacityAt(outside);
        door.RequestCloseDoor(guest);
        // The same place gives 0 and then 1: he stays hidden while he remains there, but once seen
        // inside he no longer fades behind a shut door.
        Assert.Equal([0, 1, 1], [OpacityAt(outside), OpacityAt(inside), OpacityAt(outside)]);

        float OpacityAt(Vector3 place)
        {
            guest.SetPosition(place);
            Inn.Frames(1);
            // Distinct and Single together demand one common opacity, so the carried box has to
            // fade with the body.
            return Assert.Single(guest.Owner.FindAll<MeshBody>().Select(mesh => mesh.DrawnMaterial!.Tint.A).Distinct());
        }
    }

    [Fact]
    public void AWrapperPlaysAnAnimationAgainUntilItIsStopped()
    {
        LevelActorAnimation swing = LevelActorAnimation.Create(room, "GameRoom_01_DoorL_OpenStart_01", "GameRoom_01_DoorL_OpenEnd_01");
        LevelActorAnimationController again = LevelActorRandomAnimationWrapper.Create(swing, baseElapseInS: 2).Start();
        Assert.InRange(OpeningsWithin(10 * Second), 3, 5);

        again.Stop();
        // Lets a swing that was under way at the stop finish, so it is not counted below.
        Inn.Frames(2 * Second);
        Assert.Equal(0, OpeningsWithin(5 * Second));
    }

    private int OpeningsWithin(int frames)
    {
        int openings = 0;
        for (int frame = 0; frame < frames; frame++)
        {
            bool wasOpen = IsOpen;
            Inn.Frames(1);
            // Counts only the change from shut to open, so a door that stays open for many frames
            // is one opening.
            if (IsOpen && !wasOpen) openings++;
        }

        return openings;
    }
}
