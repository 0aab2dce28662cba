namespace Quillmoor.Bench;

/// <summary>Watches the inn of the late account fill up in the real program. The baseline is the same inn soon after it has opened.</summary>
public static class InnBench
{
    private const int SecondsToFill = 190, Glides = 4;
    private const double SixtiethInMs = 1000 / 60.0;

    public static readonly string[] Glide = ["drag Finger 0 -900", "wait 1", "drag Finger 0 -900", "wait 1", "drag Finger 0 900", "wait 1",
        "drag Finger 0 900", "wait 1"];

    public static void Run()
    {
        Dictionary<string, Note> notes = RealProgram.Play(
        [
            "account late", "wait 2", .. Glide, "note toured", "wait 3", "note opened",
            // One step a picture, as always, but nothing waits for the clock.
            "hurry 1", $"wait {SecondsToFill}", "note filling", "hurry 0",
            "wait 20", "note at rest",
            .. Enumerable.Repeat(Glide, Glides).SelectMany(commands => commands), "note gliding",
        ]);
        Note opened = notes["opened"];
        foreach (string name in (string[])["at rest", "gliding"])
        {
            Note full = notes[name];
            Measure.Figure($"median frame {name}", full["median-ms"], "ms", 12, opened["median-ms"]);
            Measure.Figure($"99 of 100 frames {name}", full["p99-ms"], "ms", 25, opened["p99-ms"]);
            Measure.Figure($"a step without drawing {name}", full["step-ms"], "ms", .5, opened["step-ms"]);
            Measure.Figure($"allocated in an average frame {name}", BytesAFrame(full), "bytes", 1024, BytesAFrame(opened));
        }

        Measure.Figure("longest frame in which guests and things of new kinds come", notes["filling"]["longest-new-ms"], "ms", 50, SixtiethInMs);
    }

    private static double BytesAFrame(Note note) => note["allocated-bytes"] / note["frames"];
}
