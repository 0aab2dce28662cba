namespace Hearth;

/// <summary>The frame: one sixtieth of a second, always in this order.</summary>
public static class Loop
{
    private static double unfixed;

    /// <summary>Raised first in every frame, for what other threads have left for the main thread.</summary>
    public static event Action? FrameBegins;

    public static void Step()
    {
        GameTime.Advance();
        Scene.Guard(FrameBegins);
        Touch.Deliver();
        Scene.StartFresh();
        unfixed += GameTime.Scale;
        for (; unfixed >= 1 - 1e-6; unfixed--) Scene.StepFixed();
        Scene.StepAll();
        FrameTask.StepAll();
        ClipPlayer.StepAll();
        Tween.StepAll();
        Scene.StartFresh();
        Scene.StepLate();
        FrameTask.StepWaitingFor(WaitKind.EndOfFrame);
        Scene.RemoveLeaving();
    }

    /// <summary>Draws a picture if the host shows any; then goes on whoever has waited for one.</summary>
    public static void Draw()
    {
        Scene.StartFresh();
        Pictures.DrawAll();
        FrameTask.StepWaitingFor(WaitKind.Picture);
    }

    /// <summary>In place of <see cref="Draw"/> where nobody looks: whoever has waited for a picture goes on without one.</summary>
    public static void SkipPicture()
    {
        Scene.StartFresh();
        FrameTask.StepWaitingFor(WaitKind.Picture);
    }

    /// <summary>Forgets everything: objects, tasks, tweens, clocks.</summary>
    public static void Reset()
    {
        FrameTask.Reset();
        Scene.Reset();
        Tween.Reset();
        Touch.Reset();
        GameTime.Reset();
        Log.Reset();
        FrameBegins = null;
        unfixed = 0;
    }
}
