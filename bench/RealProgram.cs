using System.Diagnostics;

namespace Quillmoor.Bench;

/// <summary>Runs the program that people start, compiled as they get it, and hears the notes of its script.</summary>
internal static class RealProgram
{
    private static readonly string Starter = Path.Combine(Program.ContentRoot, "..", "play");

    /// <summary>One script after the other on the same data folder, which is empty at first, on a morning far from any midnight.</summary>
    /// <returns>The notes of the last.</returns>
    public static Dictionary<string, Note> Play(params IEnumerable<string>[] scripts)
    {
        // Builds it, if need be, before any time counts.
        Listen(Starter, "--help");
        DirectoryInfo home = Directory.CreateTempSubdirectory("quillmoor-bench-");
        try
        {
            string script = Path.Combine(home.FullName, "script"), data = Path.Combine(home.FullName, "data");
            Dictionary<string, Note> notes = [];
            foreach (IEnumerable<string> commands in scripts)
            {
                File.WriteAllLines(script, commands);
                notes = Listen(Starter, "--data-dir", data, "--lang", "en", "--seed", "1", "--date", "2026-03-04T08:00", "--script", script);
            }

            return notes;
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    /// <summary>Runs a program to its end and keeps its notes by name.</summary>
    public static Dictionary<string, Note> Listen(string program, params string[] arguments)
    {
        Stopwatch clock = Stopwatch.StartNew();
        ProcessStartInfo start = new(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        using Process process = Process.Start(start)!;
        Task<string> complaints = process.StandardError.ReadToEndAsync();
        Dictionary<string, Note> notes = [];
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.Split(": ") is [string name, string figures]) notes[name] = new(clock.Elapsed.TotalSeconds, figures);
        process.WaitForExit();
        return process.ExitCode == 0 ? notes : throw new InvalidOperationException($"{program} has failed: {complaints.Result}");
    }
}
