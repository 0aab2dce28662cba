using System.Globalization;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Desktop;

/// <summary>What the program can be told when it is started.</summary>
public sealed record Options
{
    public const string Help = """
        Usage: Quillmoor.Desktop [options]

          --data-dir DIR      where the game keeps its files; by default a folder among your own
          --server URL        plays on that game server instead of the one inside the program
          --seed N            makes every chance repeatable
          --lang CODE         en, es or pt, whatever the settings say
          --screenshot FILE   takes a picture when the title waits for a touch, or the script ends, and quits
          --script FILE       plays by a file of commands (see docs/playthrough.md) and quits
          --help              shows this text
        """;

    private static readonly Dictionary<string, LanguageType> Languages = new(StringComparer.OrdinalIgnoreCase)
    {
        ["en"] = LanguageType.English,
        ["es"] = LanguageType.Spanish,
        ["pt"] = LanguageType.Portuguese,
    };

    public string? DataFolder { get; private set; }
    public Uri? Server { get; private set; }
    public int? Seed { get; private set; }
    public LanguageType? Language { get; private set; }

    /// <summary>The two letters of <see cref="Language"/>.</summary>
    public string? LanguageCode { get; private set; }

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
            if (name is "--help" or "-h")
            {
                options.WantsHelp = true;
                continue;
            }

            if (!name.StartsWith("--", StringComparison.Ordinal)) throw new FormatException($"There is no option {name}.");
            string value = i + 1 < arguments.Count ? arguments[++i] : throw new FormatException($"{name} needs a value.");
            options.Take(name, value);
        }

        return options;
    }

    private void Take(string name, string value)
    {
        switch (name)
        {
            case "--data-dir": DataFolder = Path.GetFullPath(value); break;
            case "--server":
                Server = Uri.TryCreate(value, UriKind.Absolute, out Uri? address) && address.Scheme is "http" or "https"
                    ? address : throw new FormatException($"'{value}' is no address of a server.");
                break;
            case "--seed":
                Seed = int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int seed)
                    ? seed : throw new FormatException($"'{value}' is no whole number.");
                break;
            case "--lang":
                Language = Languages.TryGetValue(value, out LanguageType language) ? language : throw new FormatException($"The game doesn't speak '{value}'.");
                LanguageCode = value.ToLowerInvariant();
                break;
            case "--screenshot": Screenshot = value; break;
            case "--script": Script = value; break;
            default: throw new FormatException($"There is no option {name}.");
        }
    }
}
