/*
 * Gives tests a clean engine and a record of what it did. The loop, the host and the log are
 * reached through static members, so the constructor resets them before a test and Dispose undoes
 * it afterwards. Logged collects the engine's messages, while Heard takes the notes of the Speaker
 * parts that share the list.
 */
namespace Hearth.Tests;

/// <summary>Every test starts with an empty scene and collects what the engine has logged.</summary>
public abstract class EngineTest : IDisposable
{
    protected readonly List<string> Logged = [];

    /// <summary>What happened, in order.</summary>
    protected readonly List<string> Heard = [];

    protected EngineTest()
    {
        Loop.Reset();
        Host.Current = new HeadlessHost();
        Log.Written += Note;
    }

    public void Dispose()
    {
        // The event is static and would otherwise keep this finished test listening to later ones.
        Log.Written -= Note;
        Loop.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count)
    {
        // Steps without drawing; a test that needs a picture calls Loop.Draw itself.
        for (int i = 0; i < count; i++) Loop.Step();
    }

    private void Note(LogKind kind, string text, string stack) => Logged.Add(text);
}

/// <summary>Says each callback it gets.</summary>
public sealed class Speaker : SceneComponent
{
    public List<string> Heard = [];
    public string Name = "";
    public Action? OnCreated, OnStarted, OnFrame, OnLate, OnDeactivated, OnDestroyed;
    public Speaker? Friend;

    protected override void Created() => Say("created", OnCreated);

    protected override void Started() => Say("started", OnStarted);

    protected override void EachFrame() => Say("frame", OnFrame);

    protected override void FixedStep() => Say("fixed", null);

    protected override void LateFrame() => Say("late", OnLate);

    protected override void Activated() => Say("activated", null);

    protected override void Deactivated() => Say("deactivated", OnDeactivated);

    protected override void Destroyed() => Say("destroyed", OnDestroyed);

    private void Say(string what, Action? then)
    {
        // The note is written before the action runs, so a callback that throws is still heard.
        // Trim leaves just "fixed" or "frame" for a speaker without a name.
        Heard.Add($"{Name} {what}".Trim());
        then?.Invoke();
    }
}
