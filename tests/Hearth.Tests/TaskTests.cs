/*
 * Runs coroutines as FrameTasks on a component and checks when a wait lets go and how a task ends:
 * finished, stopped or failed. Say is the usual coroutine: it writes 'begins', waits, then writes
 * 'ends', and its finally block writes even if the task is stopped midway, so 'finally' without
 * 'ends' in Heard marks a task that was cut short. Frames moves time on by a sixtieth of a second
 * per frame. A task is bound to the component it was run on.
 */
namespace Hearth.Tests;

public sealed class TaskTests : EngineTest
{
    private readonly Speaker owner = new();

    public TaskTests() => new SceneObject("Owner").Add(owner);

    private IEnumerator<Wait> Say(string name, params Wait[] waits)
    {
        try
        {
            Heard.Add(name + " begins");
            foreach (Wait wait in waits) yield return wait;
            Heard.Add(name + " ends");
        }
        finally
        {
            Heard.Add(name + " finally");
        }
    }

    private IEnumerator<Wait> Nothing()
    {
        Heard.Add("nothing");
        yield break;
    }

    [Fact]
    public void FirstPartRunsAtOnceAndWhatIsDoneCostsNoFrame()
    {
        FrameTask done = owner.Run(Nothing());
        // An iterator runs nothing until it is first advanced, so the second 'nothing' comes after
        // 'a begins' although Nothing() is called before.
        FrameTask task = owner.Run(Say("a", Wait.For(Nothing()), Wait.For(done), Wait.Until(() => true)));
        Assert.True(done.IsDone && task.IsDone);
        Assert.Equal(["nothing", "a begins", "nothing", "a ends", "a finally"], Heard);
    }

    /// <summary>
    /// 60 frames make a second, and even a wait of 0 costs one frame.
    /// </summary>
    [Theory]
    [InlineData(0f, 1)]
    [InlineData(.1f, 6)]
    [InlineData(1f, 60)]
    public void SecondsTakeTheirFrames(float seconds, int frames)
    {
        FrameTask task = owner.Run(Say("a", Wait.Seconds(seconds)));
        Frames(frames - 1);
        Assert.False(task.IsDone);
        Frames(1);
        Assert.True(task.IsDone);
    }

    [Fact]
    public void GameTimeStandsStillWhileRealTimeGoesOn()
    {
        GameTime.Scale = 0;
        FrameTask game = owner.Run(Say("game", Wait.Seconds(.1f))), real = owner.Run(Say("real", Wait.RealSeconds(.1f)));
        FrameTask frame = owner.Run(Say("frame", Wait.Frame));
        Frames(7);
        Assert.Equal((false, true, true), (game.IsDone, real.IsDone, frame.IsDone));
    }

    [Fact]
    public void WaitersGoOnInTheSameStepAndEndWithWhatWasStopped()
    {
        FrameTask inner = owner.Run(Say("inner", Wait.Frame));
        FrameTask outer = owner.Run(Say("outer", Wait.For(inner)));
        Frames(1);
        Assert.True(outer.IsDone && !outer.WasStopped);

        FrameTask longer = owner.Run(Say("long", Wait.Seconds(9)));
        // For passes a stop on to the waiter, while ForOutcome lets the waiter go on after it.
        FrameTask follows = owner.Run(Say("follows", Wait.For(longer))), asks = owner.Run(Say("asks", Wait.ForOutcome(longer)));
        longer.Stop();
        Assert.True(follows is { IsDone: true, WasStopped: true } && asks is { IsDone: true, WasStopped: false });
    }

    /// <summary>
    /// With ForOutcome the outer task would go on once inner is stopped. Both belong to the
    /// destroyed object, so it must be ended without getting that chance.
    /// </summary>
    [Fact]
    public void WhoIsStoppedTogetherWithAnotherDoesNotGoOnAfterIt()
    {
        FrameTask inner = owner.Run(Say("inner", Wait.Seconds(9)));
        owner.Run(Say("outer", Wait.ForOutcome(inner)));
        owner.Owner.DestroyNow();
        Assert.DoesNotContain("outer ends", Heard);
    }

    [Fact]
    public void FailureEndsOnlyTheTaskAndFreesItsWaiters()
    {
        IEnumerator<Wait> Fail()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("broken");
        }

        FrameTask bad = owner.Run(Fail()), good = owner.Run(Say("good", Wait.For(bad)));
        Frames(1);
        // A failure, unlike a stop, does not spread through For: the waiter goes on and ends
        // normally.
        Assert.True(bad.HasFailed && good is { IsDone: true, WasStopped: false });
        Assert.Contains("broken", Assert.Single(Logged));
    }

    [Fact]
    public void TasksEndWithTheirOwnerAndPausingOnesSleep()
    {
        FrameTask task = owner.Run(Say("task", Wait.For(Say("nested", Wait.Seconds(1)))));
        FrameTask sleeper = owner.RunPausing(Say("sleeper", Wait.Seconds(.1f)));
        Frames(3);
        owner.Owner.Active = false;
        Assert.Equal(["nested finally", "task finally"], Heard[^2..]);
        Frames(60);
        owner.Owner.Active = true;
        // The sleeper needs 6 frames and had 3 before it slept. The 60 in between do not count, so
        // 2 more are too few and the third ends it.
        Assert.True(task.IsDone && !sleeper.IsDone);
        Frames(2);
        Assert.False(sleeper.IsDone);
        Frames(1);
        Assert.True(sleeper.IsDone && !sleeper.WasStopped);
        owner.Owner.Active = false;
        // On a switched-off owner Run gives back a task that is already done, and one message is
        // logged. RunPausing instead holds back even the first part until the owner is on again.
        Assert.True(owner.Run(Nothing()).IsDone);
        Assert.Single(Logged);

        FrameTask late = owner.RunPausing(Say("late", Wait.Frame));
        Frames(3);
        Assert.DoesNotContain("late begins", Heard);
        owner.Owner.Active = true;
        Frames(2);
        Assert.True(late is { IsDone: true, WasStopped: false });
    }

    [Fact]
    public void TaskThatDestroysItsOwnerRunsOnToItsNextWait()
    {
        IEnumerator<Wait> Leave()
        {
            try
            {
                yield return Wait.Frame;
                // The running part cannot be cut short from inside itself, so the task is ended at
                // its next yield, where the finally block runs.
                owner.Owner.DestroyNow();
                Heard.Add("still here");
                yield return Wait.Frame;
                Heard.Add("never");
            }
            finally
            {
                Heard.Add("finally");
            }
        }

        owner.Run(Leave());
        Frames(3);
        Assert.Equal(["still here", "finally"], Heard);
    }

    [Fact]
    public void EndOfFrameAndPictureHaveTheirMoments()
    {
        owner.Heard = Heard;
        owner.Run(Say("end", Wait.EndOfFrame));
        FrameTask picture = owner.Run(Say("picture", Wait.Picture));
        // A step draws nothing, so the wait for the picture lasts until Loop.Draw.
        Frames(1);
        Assert.True(Heard.IndexOf("late") < Heard.IndexOf("end ends"));
        Assert.False(picture.IsDone);
        Loop.Draw();
        Assert.True(picture.IsDone);
    }

    [Fact]
    public void ATaskLivesWithItsOwnerNotWithItsStarterOrItsNeighbour()
    {
        Speaker starter = new SceneObject("Starter").Add<Speaker>(), neighbour = owner.Owner.Add<Speaker>();
        FrameTask? hosted = null;
        // Destroy, unlike DestroyNow, leaves the starter its next OnFrame; otherwise hosted would
        // stay null.
        starter.OnFrame = () => hosted = owner.Run(Say("hosted", Wait.Seconds(1)));
        FrameTask beside = neighbour.Run(Say("beside", Wait.Seconds(1)));
        starter.Owner.Destroy();
        Frames(2);
        Assert.False(hosted!.IsDone);

        owner.StopTasks();
        Assert.True(hosted.WasStopped && !beside.IsDone);
    }

    [Fact]
    public void AConditionIsAskedEachFrameAlsoWhileGameTimeStands()
    {
        GameTime.Scale = 0;
        // The condition holds in frame 3 alone, so a single frame without asking would leave the
        // task waiting.
        FrameTask task = owner.Run(Say("a", Wait.Until(() => GameTime.Frame == 3)));
        Frames(2);
        Assert.False(task.IsDone);
        Frames(1);
        Assert.True(task.IsDone);
    }

    [Fact]
    public void TheNextFrameIsNotTheRestOfThisOne()
    {
        FrameTask? task = null;
        // The task starts in the midst of frame 1, so its wait must last into frame 2. The ??=
        // keeps later frames from starting another.
        owner.OnFrame = () => task ??= owner.Run(Say("a", Wait.Frame));
        Frames(1);
        Assert.False(task!.IsDone);
        Frames(1);
        Assert.True(task.IsDone);
    }

    [Fact]
    public void ASleeperHearsLaterThatWhatItWaitedForHasEnded()
    {
        FrameTask load = new SceneObject("Loader").Add<Speaker>().Run(Say("load", Wait.Frame));
        FrameTask sleeper = owner.RunPausing(Say("sleeper", Wait.For(load)));
        // The load ends while the sleeper's owner is off, so its end must be noticed on waking and
        // not be lost.
        owner.Owner.Active = false;
        Frames(3);
        Assert.False(sleeper.IsDone);

        owner.Owner.Active = true;
        Frames(1);
        Assert.Contains("sleeper ends", Heard);
    }
}
