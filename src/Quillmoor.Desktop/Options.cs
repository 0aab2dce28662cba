/*
 * Turns the command line into one Options object. Read walks through the arguments, and for each
 * name TakerOf returns an action that checks the value after it and stores it in that same object.
 * What isn't named keeps its default of null, 0 or false, and Program decides what that means. A
 * bad argument throws a FormatException, which Main shows together with Help.
 */
using System.Globalization;
using Hearth;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Desktop;

/// <summary>What the program can be told when it is started.</summary>
public sealed record Options
{
    public const string Help = """
        Usage: Quillmoor.Desktop [options]

          --data-dir DIR      where the game keeps its files; by default a folder among your own
          --server URL        plays on that game server instead of the one inside the program
          --port N            where the server inside the program listens, so that other games on this machine can join it
          --seed N            makes every chance repeatable
          --date TIME         starts the game's clock there (UTC), like 2026-03-04T10:00
          --lang CODE         en, es or pt, whatever the settings say
          --invite LINK       follows an invitation that a friend has copied for you
          --screenshot FILE   takes a picture when the title waits for a touch, or the script ends, and quits
          --script FILE       plays by a file of commands (see docs/playthrough.md) and quits
          --help              shows this text
        """;

    /// <summary>
    /// Ignores case, so ES finds Spanish; TakerOf lowers the code itself before keeping it.
    /// </summary>
    private static readonly Dictionary<string, LanguageType> Languages = new(StringComparer.OrdinalIgnoreCase)
    {
        ["en"] = LanguageType.English,
        ["es"] = LanguageType.Spanish,
        ["pt"] = LanguageType.Portuguese,
    };

    /// <summary>
    /// Null leaves the choice to Program.Play, which then also treats the folder as the program's
    /// own.
    /// </summary>
    public string? DataFolder { get; private set; }
    public Uri? Server { get; private set; }

    /// <summary>0 lets the server take any that is free.</summary>
    public int Port { get; private set; }

    public int? Seed { get; private set; }
    /// <summary>
    /// Counts only with the server inside the program, and a later time kept in the data folder
    /// wins over it.
    /// </summary>
    public DateTimeOffset? Date { get; private set; }
    public LanguageType? Language { get; private set; }

    /// <summary>The two letters of <see cref="Language"/>.</summary>
    public string? LanguageCode { get; private set; }

    public string? Invite { get; private set; }

    public string? Screenshot { get; private set; }
    public string? Script { get; private set; }
    public bool WantsHelp { get; private set; }

    /// <summary>Throws <see cref="FormatException"/> with a sentence for the player.</summary>
    public static Options Read(IReadOnlyList<string> arguments)
    {
        Options options = new();
        for (int i = 0; i < arguments.Count; i++)
        {
            string name = arguments[i];
            // Help doesn't end the reading: a wrong option after it still throws.
            if (name is "--help" or "-h")
            {
                options.WantsHelp = true;
                continue;
            }

            // Looked up before the value, so that an unknown name is reported as such even when
            // nothing follows it.
            Action<string> take = options.TakerOf(name);
            // Takes the next argument whatever it looks like: after --script, even --help is a
            // file name. A missing or empty value is refused.
            take(++i < arguments.Count && arguments[i].Length > 0 ? arguments[i] : throw new FormatException($"{name} needs a value."));
        }

        return options;
    }

    /// <summary>
    /// A repeated option overwrites its earlier value, so the last one counts. A server needs its
    /// scheme: localhost:5000 is read as an address with the scheme localhost, and refused. A port
    /// is 1 to 65535, since 0 already means that none was chosen. A date without an offset is taken
    /// as UTC.
    /// </summary>
    private Action<string> TakerOf(string name) => name switch
    {
        "--data-dir" => value => DataFolder = Path.GetFullPath(value),
        "--server" => value => Server = Uri.TryCreate(value, UriKind.Absolute, out Uri? address) && address.Scheme is "http" or "https"
            ? address : throw new FormatException($"'{value}' is no address of a server."),
        "--port" => value => Port = ushort.TryParse(value, CultureInfo.InvariantCulture, out ushort port) && port > 0
            ? port : throw new FormatException($"'{value}' is no port."),
        "--seed" => value => Seed = int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int seed)
            ? seed : throw new FormatException($"'{value}' is no whole number."),
        "--date" => value => Date =
            !DateTimeOffset.TryParse(value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out DateTimeOffset date)
                ? throw new FormatException($"'{value}' is no date.")
                : date < SteppedClock.End ? date : throw new FormatException($"The game's calendar ends before {value}."),
        "--lang" => value => (Language, LanguageCode) = Languages.TryGetValue(value, out LanguageType language)
            ? (language, value.ToLowerInvariant()) : throw new FormatException($"The game doesn't speak '{value}'."),
        "--invite" => value => Invite = value,
        "--screenshot" => value => Screenshot = value,
        "--script" => value => Script = value,
        _ => throw new FormatException($"There is no option {name}."),
    };
}
