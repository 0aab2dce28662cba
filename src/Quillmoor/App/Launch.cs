namespace Quillmoor;

/// <summary>What the program was started with.</summary>
public static class Launch
{
    public static string ServerUrl { get; set; } = "";

    public static string PatchUrl { get; set; } = "";

    /// <summary>Where other games on this machine are to join this one.</summary>
    public static int Port { get; set; }

    /// <summary>Where the inns of this machine are saved; empty when a server elsewhere keeps them.</summary>
    public static string SaveFolder { get; set; } = "";

    /// <summary>Tells servers apart where only a number can be kept: the program's own, and others on this machine by their port.</summary>
    public static long ServerNumber => SaveFolder.Length > 0 ? -1 : new Uri(ServerUrl).Port;

    /// <summary>
    /// The damaged file in whose place there is a backup; empty if nothing was left of it. The title says so until the player has read it.
    /// </summary>
    public static string? DamagedFile { get; set; }

    /// <summary>When that backup was made.</summary>
    public static DateTime BackupTime { get; set; }

    /// <summary>Told, on a worker, that the player has read of the damaged file.</summary>
    public static Action ForgetRescue { get; set; } = () => { };

    /// <summary>Tells of an account id what it finds in that folder.</summary>
    public static Func<string, KeyFit> TryKey { get; set; } = _ => KeyFit.NothingKnown;

    /// <summary>Told before each login which account is this program's own. All others on its server are guests from other games.</summary>
    public static Action<string>? SetOwnAccount { get; set; }

    /// <summary>Makes every chance of a session repeatable.</summary>
    public static int? Seed { get; set; }

    /// <summary>Overrides the language of the settings.</summary>
    public static LanguageType? Language { get; set; }
}
