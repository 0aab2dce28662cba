/*
 * Pins down what happens within a frame and in which order: touches, starts, fixed steps, frame
 * calls, tasks, clips, tweens, late calls, removals and the picture. Speakers and small tasks
 * write into the shared Heard list, and the tests compare that list with the expected sequence.
 * Heard is often cleared after the set-up, because adding a part already calls Created and
 * Activated. The last test measures allocations instead of order.
 */
namespace Hearth.Tests;

public sealed class FrameTests : InterfaceTest
{
    private Speaker Put(string name)
    {
        Speaker part = new() { Name = name, Heard = Heard };
        new SceneObject(name).Add(part);
        return part;
    }

    /// <summary>
    /// Nothing in here runs until the task is run; the note is written when the wait is over, so
    /// its place in Heard shows when that kind of wait resumes.
    /// </summary>
    private IEnumerator<Wait> Say(string what, Wait after)
    {
        yield return after;
        Heard.Add(what);
    }

    [Fact]
    public void AFrameHasItsOrder()
    {
        Build(Target("finger"));
        Speaker root = Put("root"), leaving = Put("leaving");
        ClipPlayer player = root.Owner.Add<ClipPlayer>();
        player.Add(new("Wave", 1, (_, _) => { }) { Events = [new(0, "wave")] });
        player.On("wave", () => Heard.Add("clip"));

        root.Run(Say("picture", Wait.Picture));
        root.Run(Say("end of frame", Wait.EndOfFrame));
        // A tween of length 0 ends in the first frame, so "made" is born after the clips and
        // before the late calls, and must still be started in time for its late call.
        Tween.Value(null, 0, 1, 0, Clock.Game, _ => { }).Then(() => Put("made"));
        player.Play("Wave");
        root.Run(Say("first task", Wait.Seconds(0)));
        leaving.Run(Say("second task", Wait.Frame));
        // Destroy takes effect at the end of the frame: "leaving" still gets its start, steps,
        // task and late call.
        leaving.Owner.Destroy();
        Touch.Press(Vector2.Zero);
        Heard.Clear();
        Frames(1);
        // The task that waits for the picture resumes here, not in the step.
        Loop.Draw();

        Assert.Equal(
            [
                "finger press", "root started", "leaving started", "root fixed", "leaving fixed", "root frame", "leaving frame", "first task",
                "second task", "clip", "made created", "made activated", "made started", "root late", "leaving late", "made late", "end of frame",
                "leaving deactivated", "leaving destroyed", "picture",
            ],
            Heard);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1 / 6f, 10)]
    [InlineData(1, 60)]
    [InlineData(2.5f, 150)]
    public void FixedStepsFollowGameTimeAndFramesDoNot(float scale, int steps)
    {
        Put("");
        GameTime.Scale = scale;
        Frames(60);
        // 60 frames are one real second, and a fixed step is 1/60 s of game time. At scale 1/6
        // that makes 10 steps, at 2.5 it makes 150, and at 0 none, while the frame calls stay at
        // 60.
        Assert.Equal((steps, 60), (Heard.Count(call => call == "fixed"), Heard.Count(call => call == "frame")));
        Assert.Equal(scale, GameTime.Now, 1e-5);
        Assert.Equal(1, GameTime.RealNow, 1e-9);
    }

    [Fact]
    public void WhatIsAddedDuringAPassIsStartedBeforeItsFirstStep()
    {
        Speaker maker = Put("maker");
        maker.OnFrame = () =>
        {
            Put("new");
            // Without this a new speaker would be made in the second frame too.
            maker.OnFrame = null;
        };
        Frames(2);
        // Born during the frame pass, it misses that frame's fixed and frame calls but is started
        // and gets the late call. The second frame is its first full one. The slice cuts off "new
        // ".
        Assert.Equal(["created", "activated", "started", "late", "fixed", "frame", "late"],
            Heard.Where(call => call.StartsWith("new")).Select(call => call[4..]));
    }

    [Fact]
    public void NothingIsDrawnBeforeItHasStarted()
    {
        Label label = new();
        Build(new("Late") { label, new Speaker { OnStarted = () => label.Text = "ab" } });
        // No frame has been stepped, so drawing itself must run the start that sets the two
        // letters.
        Assert.Equal(2, Picture().Count);
    }

    [Fact]
    public void TheSwitchStopsStepsButNotTasks()
    {
        Speaker part = Put("part");
        // Gets the start out of the way, so that later notes come from steps or tasks alone.
        Frames(1);
        part.Run(Say("task", Wait.Frame));
        part.Enabled = false;
        Heard.Clear();
        Frames(2);
        Assert.Equal(["task"], Heard);
    }

    [Fact]
    public void WhateverThrowsIsLoggedWithItsStackAndEndsAlone()
    {
        List<string> stacks = [];
        void Keep(LogKind kind, string text, string stack) => stacks.Add(stack);
        static void Fail() => throw new InvalidOperationException("broken");
        Log.Written += Keep;
        Loop.FrameBegins += Fail;
        Loop.FrameBegins += () => Heard.Add("next handler");
        Speaker part = Put("part");
        part.OnStarted = Fail;
        ClipPlayer player = part.Owner.Add<ClipPlayer>();
        player.Skeleton = new(["Door"], [-1], [default]);
        player.Bind(0, new("Door"));
        player.Add(new("Broken", 1, (_, _) => Fail()));
        player.Play("Broken");
        Tween.Value(null, 0, 1, 1, Clock.Game, _ => Fail());

        Frames(1);
        // Stops listening before the checks, so that a failing one leaves no handler on the static
        // event.
        Log.Written -= Keep;

        // One for each place that fails: the frame handler, the start, the clip and the tween.
        Assert.Equal(4, stacks.Count(stack => stack.Contains(nameof(Fail))));
        Assert.Contains("next handler", Heard);
        // The late call comes last, which shows that the frame went on after the failures.
        Assert.Equal("part late", Heard[^1]);
    }

    [Fact]
    public void ASceneChangeInMidFrameLeavesNothingOfTheOldScene()
    {
        Speaker first = Put("first"), second = Put("second");
        // This task and the tween below are due after .1 s, or 6 frames. The test runs 10, so
        // either would be heard if it outlived its scene.
        second.Run(Say("old task", Wait.Seconds(.1f)));
        Tween.Value(null, 0, 1, .1f, Clock.Real, _ => { }).Then(() => Heard.Add("old tween"));
        Scene.SceneReset += () => Heard.Add("reset");
        first.OnFrame = () =>
        {
            // Drops what was heard so far, so the list begins with the change itself. That "second
            // frame" is missing from it shows that the pass over the old scene stops there.
            Heard.Clear();
            Scene.Change(() => Put("new"));
        };

        Frames(10);

        // Old objects go from last to first, and the reset is told before the new scene is built.
        Assert.Equal(["second deactivated", "second destroyed", "first deactivated", "first destroyed", "reset", "new created"], Heard[..6]);
        Assert.All(Heard[6..], call => Assert.StartsWith("new", call));
        Assert.Equal("new", Assert.Single(Scene.Roots).Name);
        Assert.Empty(Logged);
    }

    [Fact]
    public void AWarmFrameAllocatesNothing()
    {
        SceneObject eye = new("Eye", 0, 0, -10) { new Camera { Target = new(80, 80) }, new SoundListener() };
        SceneObject body = new("Body")
        {
            new MeshBody { Mesh = CameraTests.Cube },
            new ClipPlayer { Skeleton = new(["Root"], [-1], [default]) },
            new Effect { Recipe = new EffectTests.Dot(1, true) },
            new SoundSource { Clip = new("Hum", new short[100]), Loops = true, PlaysWhenCreated = true, Range = 50 },
        };
        ClipPlayer player = body.Get<ClipPlayer>()!;
        player.Add(new("Walk", .1f, (time, pose) => pose[0].Angles = new(time)) { Loops = true, Events = [new(.05f, "step")] });
        // The clip fades into itself in each round, so cross-fading is part of what is measured.
        player.On("step", () => player.CrossFade("Walk", .1f));
        player.Play("Walk");
        Sprite clock = new() { Atlas = "Squares", SpriteName = "plain", Fill = Fill.Clockwise };
        Build(new("List") { new Panel { Clips = true, ClipRegion = new(0, 0, 90, 90) }, new ScrollView(), new SceneObject("Clock") { clock } });
        Tween.Value(null, 0, 1, .2f, Clock.Real, value => clock.FillAmount = value).Repeat(Loops.Restart);
        Tween.Sequence(eye, Clock.Game, (0, Tween.Move(eye, new(1, 0, -10), .1f, Clock.Game))).Repeat(Loops.Restart);
        player.Run(Wander());
        Touch.Press(Vector2.Zero);

        // The first turn is not measured and lets lists and caches fill; the same work is then
        // repeated under measurement.
        Turn();
        Assert.Equal(0, Allocations.Least(Turn));
        // Makes sure that the measured frames had a body in view.
        Assert.Single(Assert.Single(Screen.Views).Bodies);

        void Turn()
        {
            for (int i = 0; i < 100; i++)
            {
                // The finger climbs from 0 to 39 and jumps back, so touch handling has work in
                // each frame.
                Touch.Move(new(0, i % 40));
                Loop.Step();
                Loop.Draw();
                player.BoneMatrices();
            }
        }

        static IEnumerator<Wait> Wander()
        {
            while (true) yield return Wait.Seconds(.05f);
        }
    }
}
