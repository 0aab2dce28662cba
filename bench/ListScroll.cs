using System.Diagnostics;

namespace Quillmoor.Bench;

/// <summary>Times the frames in which the rows of a list pass by.</summary>
internal static class ListScroll
{
    private const int FramesPerRow = 4, FramesPerSecond = 60;
    private const double FrameBudget = 25;

    /// <summary>Pictures are painted beside the frames, and need real time to arrive.</summary>
    public static void AwaitNextFrame() => Thread.Sleep(TimeSpan.FromSeconds(1.0 / FramesPerSecond));

    /// <param name="passing">Called after each frame, outside the time that counts.</param>
    public static void Run(SceneObject list, float rowHeight, int rows, Action? passing = null)
    {
        ScrollView view = list.Find<ScrollView>()!;
        List<double> times = [];
        for (int frame = 0; frame < rows * FramesPerRow; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            view.MoveBy(new(0, rowHeight / FramesPerRow));
            Loop.Step();
            Loop.Draw();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            passing?.Invoke();
            AwaitNextFrame();
        }

        times.Sort();
        Measure.Figure("the longest frame of scrolling through them", times[^1], "ms", FrameBudget);
        Measure.Figure("the median frame of that", times[times.Count / 2], "ms", FrameBudget);
    }
}
