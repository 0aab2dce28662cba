namespace Quillmoor.Server;

public sealed class GameServerOptions
{
    /// <summary>The player's data folder; the server keeps everything in its subfolder "server".</summary>
    public required string DataFolder { get; init; }

    /// <summary>The game's tables.</summary>
    public required string TablesFolder { get; init; }

    /// <summary>The bundles that clients download when they start; without it there are none.</summary>
    public string? PatchFolder { get; init; }

    /// <summary>Brings the bundles in the patch folder up to date. Runs only in the server that has the saved game.</summary>
    public Action<string>? PackPatch { get; init; }

    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Makes every draw repeatable.</summary>
    public int? Seed { get; init; }

    /// <summary>With which a new guest begins. Without one, as in most tests, that is the inn itself.</summary>
    public string FirstTutorial { get; init; } = "";

    /// <summary>Lets clients send developer commands.</summary>
    public bool DeveloperCommands { get; init; }

    /// <summary>Hears after each game request how long it has taken, on any thread.</summary>
    public Action<TimeSpan>? Answered { get; init; }

    /// <summary>Until then, by the machine's date at the start, players are told to come back later.</summary>
    public DateTimeOffset? MaintenanceUntil { get; init; }
}
