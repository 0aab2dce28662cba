/*
 * Runs timed components in a stepped game loop and checks what they do and when. Each test adds
 * one component to the managers object, and During steps the loop and returns the words that
 * callbacks have left in calls since it last looked. The loop is shared between tests, so it is
 * reset before and after each one.
 */
namespace Quillmoor.Tests.FoundationTests;

public sealed class GameTimeTests : IDisposable
{
    private readonly List<string> calls = [];
    private readonly SceneObject managers;

    public GameTimeTests()
    {
        Loop.Reset();
        managers = new("Managers");
    }

    public void Dispose() => Loop.Reset();

    [Fact]
    public void EventsSlowDownWithGameTimeAndEndWhenTheyAreTakenBack()
    {
        InGameTimeEventManager events = managers.Add<InGameTimeEventManager>();
        events.RegisterInstantEvent(-1, () => calls.Add("now"));
        events.DeregisterEvent(events.RegisterInstantEvent(.1f, () => calls.Add("never")));
        events.RegisterPermanentEvent(0, .1f, () => throw new InvalidOperationException());
        int tick = events.RegisterPermanentEvent(1, 1, () => calls.Add("tick"));
        int once = 0;
        once = events.RegisterPermanentEvent(.5f, .1f, () =>
        {
            calls.Add("once");
            events.DeregisterEvent(once);
        });
        // Even the event at -1 stays silent until ProcessEvents has been called.
        Assert.Equal("", During(2));
        events.ProcessEvents();
        Assert.Equal("now once tick tick", During(2.1f));
        GameTime.Scale = .25f;
        // Four seconds at a quarter of the speed are one second of game time, hence one tick.
        Assert.Equal("tick", During(4));
        events.DeregisterEvent(tick);
        Assert.Equal("", During(8));
    }

    [Fact]
    public void APauseHoldsBackWhatWaitsBehindItAndATimedOneEnds()
    {
        TimeScaleController scaler = managers.Add<TimeScaleController>();
        scaler.Push(.5f, 1);
        scaler.InsertExclusiveAtFirst(0, 2);
        // The samples fall at 0.9, 1.8, 2.7 and 3.6 seconds. The inserted 0 lasts 2 seconds, and
        // the .5 behind it still gets its whole second.
        foreach (float scale in (float[])[0, 0, .5f, 1])
        {
            During(.9f);
            Assert.Equal(scale, GameTime.Scale);
        }
    }

    [Fact]
    public void DelayedTasksRunOnceAtTheEndOfTheFrameEvenAfterOneThatThrows()
    {
        DelayedTaskManager delayed = managers.Add<DelayedTaskManager>();
        delayed.AddTask(new Work(() => throw new InvalidOperationException()));
        delayed.AddTask(new Work(() => calls.Add("swept")));
        Assert.Equal(("swept", ""), (During(1 / 60f), During(1)));
    }

    private string During(float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds * 60); i++) Loop.Step();
        string made = string.Join(' ', calls);
        calls.Clear();
        return made;
    }

    private sealed class Work(Action work) : DelayedTask
    {
        public override void Process() => work();
    }
}
