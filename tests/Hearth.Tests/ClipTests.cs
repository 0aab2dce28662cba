/*
 * Plays short clips on a skeleton of two bones and checks events, blending, poses and time. The
 * constructor adds three clips and receivers that write event names into Heard, the list many
 * tests compare in order. Frames(n) advances time by n sixtieths of a second, so a clip of .1
 * seconds lasts six frames. The clips hold constant angles of 10, 30 and 0 degrees, which lets a
 * test read the blending weights from the angle of bone 1.
 */
namespace Hearth.Tests;

public sealed class ClipTests : EngineTest
{
    private readonly ClipPlayer player;

    public ClipTests()
    {
        player = new SceneObject("Body").Add<ClipPlayer>();
        // The arm hangs from the root and turns about a pivot one unit above it.
        player.Skeleton = new(["Root", "Arm"], [-1, 0], [default, new(0, 1, 0)]);
        player.Add(Clip("Hit", .1f, false, 10, new(0, "start"), new(.05f, "strike"), new(.1f, "end")));
        player.Add(Clip("Walk", .1f, true, 30, new ClipEvent(.05f, "step")));
        player.Add(Clip("Stand", 1, true, 0));
        foreach (string name in (string[])["start", "strike", "end", "step"]) player.On(name, () => Heard.Add(name));
    }

    private static Clip Clip(string name, float length, bool loops, float angle, params ClipEvent[] events) =>
        new(name, length, (_, pose) => pose[1].Angles = new(angle, 0, 0)) { Loops = loops, Events = events };

    [Fact]
    public void EveryReceiverHearsAnEventWithItsArgumentsEvenAfterOneHasThrown()
    {
        player.Add(Clip("Shout", .1f, false, 0, new ClipEvent(.05f, "strike", Number: 2, Text: "left")));
        // This receiver stands between two others, so the test fails if its exception keeps the
        // last one from hearing the event.
        player.On("strike", () => throw new InvalidOperationException("broken"));
        player.On("strike", strike => Heard.Add($"{strike.Text} {strike.Number}"));
        player.Play("Shout");
        Frames(6);
        Assert.Equal(["strike", "left 2"], Heard);
        Assert.Single(Logged);
    }

    [Fact]
    public void EndsInItsLastFrameWithEachEventOnce()
    {
        player.Play("Hit");
        // Five frames are .083 seconds, just short of the end; the sixth reaches it.
        Frames(5);
        Assert.True(player.IsPlaying("Hit"));
        Frames(1);
        Assert.False(player.IsPlaying("Hit") || player.IsPlayingAny);
        Frames(3);
        Assert.True(player.TimeOf("Hit") > .1f);
        Assert.Equal(["start", "strike", "end"], Heard);
    }

    [Fact]
    public void FastLoopTellsTheEventsOfEachTurn()
    {
        // At speed 24 one frame covers .4 seconds, four turns of the clip, and so four steps.
        player.SetSpeed("Walk", 24);
        player.Play("Walk");
        Frames(1);
        Assert.Equal(4, Heard.Count);
        Frames(1);
        Assert.Equal(8, Heard.Count);
    }

    [Fact]
    public void CrossFadedClipPlaysAtOnceAndMissingOneNever()
    {
        player.Play("Stand");
        Frames(1);
        player.CrossFade("Walk", .1f);
        Assert.True(player.IsPlaying("Walk"));
        Frames(3);
        // Three of the six frames of the fade have passed: half of 30 and half of 0 make 15.
        Assert.Equal(15, player.CurrentPose()![1].Angles.X, 1e-2f);
        Frames(3);
        Assert.False(player.IsPlaying("Stand"));
        player.Play("Fly");
        // Asking again for a missing clip adds no second message, and neither call disturbs the
        // clip that plays.
        player.Play("Fly");
        Assert.True(!player.IsPlaying("Fly") && !player.Has("Fly") && player.IsPlaying("Walk"));
        Assert.Single(Logged);
    }

    [Fact]
    public void ReceiverMayPlayTheNextClipAndPausedBodiesRest()
    {
        // The receiver changes what plays while the player is still handing out the event.
        player.On("strike", () => player.Play("Walk"));
        player.Play("Hit");
        Frames(4);
        Assert.True(player.IsPlaying("Walk") && !player.IsPlaying("Hit"));
        float time = player.TimeOf("Walk");
        player.IsPaused = true;
        Frames(5);
        Assert.Equal(time, player.TimeOf("Walk"));
    }

    [Fact]
    public void BonesTurnAboutTheirPivotsAndCarryColliders()
    {
        player.Add(Clip("Up", 1, true, -90));
        player.Owner.Position = new(5, 0, 0);
        player.Owner.Add(new BoxCollider { Bone = 1, Center = new(0, 0, 0), Size = new(.2f) });
        player.Play("Up");
        Frames(1);
        Vector3 hand = Vector3.Transform(Vector3.Zero, player.BoneMatrices()![1]);
        // The point at the origin lies one below the arm's pivot. A turn of -90 about x swings it
        // to one in front of the pivot, at (0, 1, 1).
        Assert.True((hand - new Vector3(0, 1, 1)).Length() < 1e-5f);
        List<Hit> hits = [];
        Picking.Along(new(new(5, 1, -10), Vector3.UnitZ), 100, hits);
        // The collider follows the bone to z = 1 and is .2 deep, so its near face is at .9, which
        // is 10.9 from the ray's start at -10.
        Assert.Equal(10.9f, Assert.Single(hits).Distance, 1e-3f);
    }

    [Fact]
    public void ClipsMoveTheThingsOfARoomAndSampleWithoutPlaying()
    {
        SceneObject door = new("Door") { LocalPosition = new(1, 0, 0) };
        player.Bind(1, door);
        player.Sample("Walk", 0);
        Assert.Equal(30, door.LocalAngles.X, 1e-2f);
        Assert.False(player.IsPlayingAny);
        // The clip sets only angles, so the door keeps the place it had.
        Assert.Equal(new Vector3(1, 0, 0), door.LocalPosition);
    }

    [Fact]
    public void AClipOfOneBoneHasItToItself()
    {
        // The angle runs from 0 to 60 in .1 seconds, and in "Close" back again. After ten frames
        // the clip is past its end, yet its last angle must hold against "Stand", which has 0 for
        // the same bone.
        player.Add(new("Open", .1f, (time, pose) => pose[1].Angles = new(0, time * 600, 0)) { Bone = 1 });
        player.Add(new("Close", .1f, (time, pose) => pose[1].Angles = new(0, 60 - time * 600, 0)) { Bone = 1 });
        player.Play("Stand");
        for (int turn = 0; turn < 2; turn++)
        {
            player.Blend("Open", seconds: .05f);
            Frames(10);
            Assert.Equal(60, player.CurrentPose()![1].Angles.Y, 1e-2f);
            player.Blend("Close", seconds: .05f);
            Frames(10);
            Assert.Equal(0, player.CurrentPose()![1].Angles.Y, 1e-2f);
        }
    }

    [Fact]
    public void ABlendedClipGivesTheBodyBackWhenItEnds()
    {
        player.Play("Walk");
        player.Blend("Hit", seconds: 0);
        Frames(2);
        // Without a fade both clips count in full, so 30 and 10 average to 20. Once "Hit" has
        // ended, "Walk" alone gives 30.
        Assert.Equal(20, player.CurrentPose()![1].Angles.X, 1e-2f);
        Frames(20);
        Assert.Equal(30, player.CurrentPose()![1].Angles.X, 1e-2f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BonesShowThisFramesTimeWhoeverHasAskedBefore(bool movesAThing)
    {
        player.Add(new("Rise", 1, (time, pose) => pose[0].Shift = new(0, time * 60, 0)));
        if (movesAThing) player.Bind(0, new("Lift"));
        // Asks for the bone during each frame. A pose kept from such a question must not be given
        // out later as the newest: after three frames the shift is .05 * 60 = 3.
        player.Owner.Add(new Speaker { OnFrame = () => player.BonePosition(0) });
        player.Play("Rise");
        Frames(3);
        Assert.Equal(3, player.BonePosition(0).Y, 1e-3f);

        player.Stop();
        Assert.Equal(0, player.BonePosition(0).Y);
    }

    [Fact]
    public void AnUnseenBodyIsNotPosedAndMayRunOnRealTime()
    {
        // The pose function reports when it is called. Nothing draws the body or asks for its
        // pose, so only the event may be heard.
        player.Add(new("Bow", .1f, (_, _) => Heard.Add("posed")) { Events = [new(.1f, "end")] });
        // Game time stands still, so the clip reaches its end only by the real clock.
        GameTime.Scale = 0;
        player.Clock = Clock.Real;
        player.Play("Bow");
        Frames(6);
        Assert.Equal(["end"], Heard);
    }

    [Fact]
    public void AJumpLeavesOutEarlierEventsAndAStopLaterOnes()
    {
        player.SetLoops("Hit", true);
        player.Play("Hit");
        // The jump passes over "start" and "strike" without telling them. Three frames lead from
        // .06 to .11, past the end at .1 and into the next turn, which begins with "start".
        player.SetTime("Hit", .06f);
        Frames(3);
        Assert.Equal(["end", "start"], Heard);

        player.On("strike", player.Stop);
        // One frame now covers .167 seconds and would pass "strike", "end", "start" and "strike"
        // again. The stop at the first of them silences the rest.
        player.Speed = 10;
        Frames(1);
        Assert.Equal(["end", "start", "strike"], Heard);
    }

    [Fact]
    public void ABodyThatGoesInItsEventCostsTheNextNoStep()
    {
        // The clone is made before the receiver that destroys its owner is added, so only the
        // first body goes. The second must still take its step in that same frame.
        ClipPlayer next = player.Owner.Clone().Get<ClipPlayer>()!;
        player.On("start", player.Owner.DestroyNow);
        player.Play("Hit");
        next.Play("Hit");
        Frames(1);
        Assert.Equal(["start", "start"], Heard);
    }

    [Fact]
    public void ASoftCutEasesThePoseButNotTheClockAndAFrozenPoseStays()
    {
        player.SoftCutSeconds = .1f;
        player.Play("Walk");
        // Nothing played before, so there is no pose to ease from and the angle is 30 at once.
        Assert.Equal(30, player.CurrentPose()![1].Angles.X);
        player.Play("Stand");
        Frames(3);
        Assert.False(player.IsPlaying("Walk"));
        // Halfway through the .1 seconds the pose is midway between 30 and 0, although "Walk" has
        // already stopped playing.
        Assert.Equal(15, player.CurrentPose()![1].Angles.X, tolerance: .1);

        player.Play("Walk");
        Frames(7);
        player.Freeze();
        Frames(7);
        Assert.False(player.IsPlayingAny);
        // Seven frames had finished the easing before the freeze, so the full 30 stays although no
        // clip plays.
        Assert.Equal(30, player.CurrentPose()![1].Angles.X);
    }
}
