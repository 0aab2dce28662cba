/*
 * Measures the program from outside: each of three rounds starts it as a bare window and then
 * plays a scripted session, and both answer with named notes whose medians are reported. The names
 * after "note" in the script are the keys that Run looks up, so the two have to change together.
 * ShowBareWindow is the far end of the baseline: it prints the one note that Run reads from the
 * bare runs.
 */
using Raylib_cs;

namespace Quillmoor.Bench;

/// <summary>Times the program that people start, from an empty data folder to a quiet moment in the inn.</summary>
public static class StartBench
{
    /// <summary>The argument that turns this program into the baseline.</summary>
    public const string BareWindow = "--bare-window";

    /// <summary>
    /// Odd, so that a median is a figure that was measured: of three sorted values, the one at
    /// index 3 / 2 = 1.
    /// </summary>
    private const int Rounds = 3;

    private static readonly string[] Script =
    [
        "wait 0.01", "note picture",
        "tap OK unless Touch", "wait Touch 60", "note prompt",
        "account new", "note inn",
        "drag Finger 0 -700", "wait 2", "drag Finger 0 700", "wait 2", "note tour",
        "wait 3", "note rest",
    ];

    public static void Run()
    {
        List<Dictionary<string, Note>> games = [], bare = [];
        for (int i = 0; i < Rounds; i++)
        {
            bare.Add(RealProgram.Listen(Environment.ProcessPath!, BareWindow));
            games.Add(RealProgram.Play(Script));
        }

        double window = Median(bare, "picture", note => note.At), memory = Median(bare, "picture", note => note["memory-mb"]);
        Measure.Figure("first picture", Median(games, "picture", note => note.At), "s", 1.5, window);
        Measure.Figure("touch prompt, after patching", Median(games, "prompt", note => note.At), "s", 5, window);
        Measure.Figure("from the touch through signing in to the inn", Median(games, "inn", note => note["seconds"]), "s", 5, window);
        Measure.Figure("memory in the inn", Median(games, "rest", note => note["memory-mb"]), "MB", 600, memory);
        Measure.Figure("longest frame of a first look at all floors", Median(games, "tour", note => note["longest-ms"]), "ms", 50, 1000 / 60.0);
    }

    public static void ShowBareWindow()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitWindow(720, 1280, "Bare");
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Purple);
        Raylib.EndDrawing();
        // Run asks for exactly this note name and key. Shifting by 20 bits turns bytes into whole
        // megabytes.
        Console.WriteLine($"picture: memory-mb={Environment.WorkingSet >> 20}");
        Raylib.CloseWindow();
    }

    private static double Median(List<Dictionary<string, Note>> runs, string name, Func<Note, double> figure) =>
        runs.Select(notes => figure(notes[name])).Order().ElementAt(runs.Count / 2);
}
