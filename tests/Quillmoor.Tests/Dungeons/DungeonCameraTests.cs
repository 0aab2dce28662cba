/*
 * Measures where the dungeon camera goes when heroes and foes are moved, slain or widened by hand.
 * The constructor enters a stage and brings all actors to a halt. A test then notes the camera's
 * place, changes something, lets the game run for a while and compares. Places are checked either
 * in the world, through Eye, or as a share of the screen, through WorldToView, where .5 is the
 * middle.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class DungeonCameraTests : IDisposable
{
    private readonly PlayedRun run = new();

    public DungeonCameraTests()
    {
        run.Enter("Cave_Easy_01");
        // Both are needed: without tactics no new moves are chosen, and Stop ends those already
        // begun. After that, bodies stand where the tests put them.
        Dungeon.LevelData.StopTacticsOfAllActors();
        Dungeon.LevelData.ForEachActor(body => body.moveControl.Stop());
        Play("wait 1");
    }

    private static Vector3 Eye => Game.CameraManager.DungeonCamera.Eye;

    public void Dispose() => run.Dispose();

    [Fact]
    public void TheCameraFollowsTheHindmostOfTheLivingAndEachRunBeginsAtTheSamePlace()
    {
        Vector3 start = Eye;
        List<HeroActor> party = [.. Dungeon.AllFriendList.OrderBy(hero => hero.Position.Z)];
        // The way from the hindmost hero to where the foremost will stand after his step of 2.
        // With the hindmost at 1 and the foremost at 4 it is 4 + 2 - 1 = 5.
        float way = party[^1].Position.Z + 2 - party[0].Position.Z;
        party[^1].moveControl.SetPosition(party[^1].Position + 2 * Vector3.UnitZ);
        Play("wait 1");
        // The foremost hero's step alone doesn't move the camera, which keeps to the hindmost.
        AssertNear(start, Eye);

        party[..^1].ForEach(Slay);
        Play("wait 2");
        AssertNear(start + way * Vector3.UnitZ, Eye);

        Slay(party[^1]);
        Play("tap ReturnToInnButton");
        Until(() => !IsRunning);
        run.Enter("Cave_Easy_01");
        AssertNear(start, Eye);
    }

    [Fact]
    public void TheCameraStepsAsideForWhoeverWouldBeCutOffAndBackAgain()
    {
        Vector3 start = Eye;
        HeroActor hero = Dungeon.AllFriendList[0];
        Vector3 place = hero.Position;
        // Goes outwards in small steps, so that the hero is checked both before and after the
        // camera has to give way.
        for (float way = 3.6f; way <= 5.2f; way += .2f)
        {
            hero.moveControl.SetPosition(place + way * Vector3.UnitX);
            Play("wait 1.5");
            AssertWhole();
        }

        Assert.InRange(Eye.X - start.X, .35f, 1.6f);
        Slay(hero);
        Play("wait 0.4");
        // Slain but not yet marked as killed: while he is falling he must still be wholly in view.
        Assert.False(hero.isKilled);
        AssertWhole();

        hero.moveControl.SetPosition(place);
        Play("wait 3");
        AssertNear(start, Eye);

        void AssertWhole()
        {
            // The hero's outer edge with a small margin, not his middle, must lie within the right
            // half of the screen.
            Vector3 side = (hero.HeroActorSpec.BodyRadius + .15f) * Vector3.UnitX;
            Assert.InRange(Game.CameraManager.DungeonCamera.WorldToView(hero.Position + side).X, .5f, 1);
        }
    }

    [Fact]
    public void NoFoeIsLeftBehindByTheLastOfThePartyFarUpTheField()
    {
        HeroActor last = Dungeon.AllFriendList[0], foe = Foes[0];
        // The foe stands level with the hindmost hero, who is slain below. If the camera followed
        // the last hero alone, 7 further up the field, the foe would drop out of the picture.
        foe.moveControl.SetPosition(Dungeon.AllFriendList.MinBy(hero => hero.Position.Z)!.Position);
        last.moveControl.SetPosition(last.Position + 7 * Vector3.UnitZ);
        Dungeon.AllFriendList.FindAll(hero => hero != last).ForEach(Slay);
        Play("wait 2");
        Assert.All([last, foe], body => Assert.InRange(Game.CameraManager.DungeonCamera.WorldToView(body.Position).Y, .2f, .8f));
    }

    [Fact]
    public void TheCameraStepsAsideForWideWingsOfTheLiving()
    {
        Vector3 start = Eye;
        HeroActor fallen = Foes[1], foe = Foes[0];
        Slay(fallen);
        Spread(fallen);
        Play("wait 0.3");
        // Not yet marked as killed, and wide enough to matter, but a falling foe gets no room from
        // the camera.
        Assert.False(fallen.isKilled);
        AssertNear(start, Eye);

        Spread(foe);
        Play("wait 2");
        // The reach of the wings to one side: the mesh's furthest point, brought to the size the
        // body has in the world.
        float span = foe.BaseModelObjects[0].Get<MeshBody>()!.Mesh!.Highest.X * foe.Owner.WorldScale.X;
        // Makes sure the foe really is wide. With a narrow one the next check would prove nothing.
        Assert.InRange(span, 2, 3);
        Assert.InRange(Game.CameraManager.DungeonCamera.WorldToView(foe.Position + span * Vector3.UnitX).X, .5f, 1);

        static void Spread(HeroActor body)
        {
            body.Owner.LocalScale *= 4;
            body.moveControl.SetPosition(Dungeon.AllFriendList[0].Position with { X = Eye.X + 3.2f });
        }
    }

    [Fact]
    public void ALostFightEndsInTheMiddleOfItsStage()
    {
        Vector3 start = Eye;
        Dungeon.AllFriendList[0].moveControl.SetPosition(Dungeon.AllFriendList[0].Position + 5 * Vector3.UnitX);
        Play("wait 1.5");
        // The camera must first have left the middle, or its return below would mean nothing.
        Assert.True(Eye.X > start.X + .35f);

        Dungeon.AllFriendList.ForEach(Slay);
        Play("wait ReturnToInnButton", "wait 2");
        Assert.InRange(MathF.Abs(Eye.X - start.X), 0, .1f);
    }

    /// <summary>
    /// The short wait breaks into the death camera's flight early, the long one comes well into it.
    /// </summary>
    [Theory]
    [InlineData(.3f)]
    [InlineData(2)]
    public void ARebirthBringsTheCameraBackFromADeathHoweverSoonItComes(float seconds)
    {
        Vector3 start = Eye;
        ModuleDungeonCameraMoveControl camera = new();
        Game.Run(camera.PlayDeathCamera());
        Play(FormattableString.Invariant($"wait {seconds}"));
        // The lower bound proves that the camera has set out, the upper one that it goes no
        // further than about 3.
        Assert.InRange(Vector3.Distance(start, Eye), 1, 3.01f);
        Game.Run(camera.PlayRebirthCamera());
        Until(() => camera.canAutoMoveCamera);
        AssertNear(start, Eye);
    }

    [Theory]
    [InlineData(DungeonCameraClips.Clear)]
    [InlineData("DungeonUseActiveSkillCam2")]
    public void AFlightThatTurnsKeepsItsSubjectInTheMiddle(string clip)
    {
        DungeonCameraController rig = Game.CameraManager.DungeonCameraController;
        FrameTask flight = rig.Run(rig.Fly(clip));
        float furthest = 0;
        // The condition is asked again and again during the flight, so it also serves to gather
        // the largest error on the way.
        Until(() =>
        {
            Ray gaze = Game.CameraManager.DungeonCamera.ViewToRay(new(.5f));
            // How far along the gaze the height of 1 above the subject's place is reached. From a
            // height of 11 above that place with a downward direction of -.5, it is (1 - 11) / -.5
            // = 20.
            float way = (rig.CamPos.Y + 1 - gaze.Origin.Y) / gaze.Direction.Y;
            furthest = MathF.Max(furthest, MathF.Abs(gaze.Origin.X + gaze.Direction.X * way - rig.CamPos.X));
            return flight.IsDone;
        });
        Assert.InRange(furthest, 0, .1f);
    }

    [Fact]
    public void ASkillCameraReturnsInAnArcWhileTheGameStandsStill()
    {
        SceneObject camera = new("Skill camera");
        SkillCameraRestoreMover mover = new(camera);
        mover.Init(new(0, 0, 8), Quaternion.Identity);
        // Time stands still for the game, so a way that followed the scaled clock would make no
        // progress.
        Game.TimeScaler.Push(0, duration: 5);
        FrameTask way = Game.Run(mover.Restore());
        float widest = 0;
        Until(() =>
        {
            widest = Math.Max(widest, camera.Position.X);
            return way.IsDone;
        });
        // The way ends at X 0, so the reach of almost 2 to the side is the arc itself.
        Assert.InRange(widest, 1.9f, 2);
        AssertNear(new(0, 0, 8), camera.Position);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) => Assert.InRange(Vector3.Distance(expected, actual), 0, .1f);
}
