using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Tests.Figures;

/// <summary>Starts with an empty scene, and fails if anything is logged: that is how a misspelt hat or a missing clip shows.</summary>
public abstract class FigureTest : IDisposable
{
    private readonly List<string> logged = [];

    protected FigureTest()
    {
        Loop.Reset();
        Host.Current = new HeadlessHost();
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Loop.Reset();
        GC.SuppressFinalize(this);
        Assert.Empty(logged);
    }

    protected static SceneObject Make(string name) => Scene.Build(FigureArt.Layout(name)!);

    protected static void Pass(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) Loop.Step();
    }

    private void Note(LogKind kind, string text, string stack)
    {
        lock (logged) logged.Add(text);
    }
}
