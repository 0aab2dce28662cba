using System.Diagnostics;
using System.Reflection;
using Hearth.Desktop.Tests;

namespace Playthrough;

/// <summary>A built program with a screen and an empty data folder of its own.</summary>
internal sealed class InstalledGame : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);
    private readonly DirectoryInfo home = Directory.CreateTempSubdirectory("quillmoor-play-");
    private readonly Display display = new();

    /// <summary>Where pictures and dumps go, and stay for people to look at.</summary>
    public static string Pictures { get; } = Directory.CreateDirectory(
        typeof(InstalledGame).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "Pictures").Value!).FullName;

    /// <summary>The program, with what comes before its options.</summary>
    public string[] Program { get; set; } = ["dotnet", Path.Combine(AppContext.BaseDirectory, "Quillmoor.Desktop.dll")];

    /// <summary>Is deleted with the game.</summary>
    public string Home => home.FullName;

    public string DataFolder => Path.Combine(Home, "data");

    /// <summary>Variables that the program finds changed.</summary>
    public Dictionary<string, string> Environment { get; } = new() { ["LC_ALL"] = "en_US.UTF-8" };

    /// <summary>Parts of the warnings that may come.</summary>
    public List<string> Allowed { get; } = ["no sound card"];

    public static string[] Script(string name) => File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", name + ".txt"));

    /// <summary>
    /// Plays to the end of the script, in a hurry unless it says otherwise.
    /// The program may complain of nothing else than what is allowed, and every picture must show something.
    /// </summary>
    public void Play(IEnumerable<string> script, params string[] options)
    {
        string[] lines = ["hurry 10", .. script];
        (int exitCode, _, string complaints) = Run([.. options, "--script", Write(lines)]);
        Assert.True(exitCode == 0, complaints);
        Assert.True(complaints.Split('\n', StringSplitOptions.RemoveEmptyEntries).All(line => Allowed.Exists(line.Contains)), complaints);
        foreach (string shot in lines.Where(line => line.StartsWith("shot "))) Screen.AssertIsPainted(shot["shot ".Length..]);
    }

    /// <summary>Pulls the plug as soon as the data folder holds a file like this.</summary>
    public void PlayUntilKilled(IEnumerable<string> script, string filePattern)
    {
        Directory.CreateDirectory(DataFolder);
        using Process game = Start(["--script", Write(script)]);
        game.BeginErrorReadLine();
        Assert.True(SpinWait.SpinUntil(() => game.HasExited || Directory.EnumerateFiles(DataFolder, filePattern).Any(), Patience));
        Assert.False(game.HasExited, $"The game has ended before it wrote {filePattern}.");
        game.Kill();
        game.WaitForExit();
    }

    public (int ExitCode, string Output, string Complaints) Run(params string[] options) => Run(_ => { }, options);

    public (int ExitCode, string Output, string Complaints) Run(Action<Process> meanwhile, params string[] options)
    {
        using Process game = Start(options);
        Task<string> output = game.StandardOutput.ReadToEndAsync(), complaints = game.StandardError.ReadToEndAsync();
        meanwhile(game);
        if (!game.WaitForExit(Patience)) game.Kill();
        game.WaitForExit();
        return (game.ExitCode, output.Result, complaints.Result);
    }

    public void Dispose()
    {
        display.Dispose();
        home.Delete(recursive: true);
    }

    private string Write(IEnumerable<string> script)
    {
        string file = Path.Combine(home.FullName, "script");
        File.WriteAllLines(file, script);
        return file;
    }

    private Process Start(string[] options)
    {
        ProcessStartInfo start = new(Program[0], [.. Program[1..], "--data-dir", DataFolder, "--seed", "1", "--date", "2026-03-04T10:00", .. options])
        {
            WorkingDirectory = Pictures,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        foreach ((string name, string value) in Environment) start.Environment[name] = value;
        return Process.Start(start)!;
    }
}
