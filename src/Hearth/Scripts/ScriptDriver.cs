using System.Globalization;
using System.Text.RegularExpressions;

namespace Hearth;

/// <summary>A command of the program's own. It gets the rest of its line and gives commands, each asked for when the last is done.</summary>
public delegate IEnumerable<string> ScriptMacro(string argument);

/// <summary>
/// Plays the program as a person would, by the names of objects. One command a line; # begins a comment:
/// <code>
/// wait NAME [seconds]     until an object of that name, or a window of that type, is shown
/// wait SECONDS
/// gone NAME [seconds]     until it is shown no more
/// expect NAME TEXT        until a label of it says just that; a name with spaces stands in double quotes
/// tap NAME                a widget, or a thing in the world that has a collider
/// tap NAME unless OTHER   for a question that may not be asked: goes on when OTHER comes instead
/// tap NAME until OTHER    again and again, for a minute at most
/// tap NAME within SECONDS for what comes and goes
/// hold NAME SECONDS
/// drag NAME DX DY         in reference units, y up
/// type TEXT
/// key Escape
/// skip 1d2h30m10s         winds <see cref="Clock"/> on
/// shot FILE.png
/// dump FILE.json          all that the interface shows
/// note TEXT               prints it, with what the frames since the last note have cost
/// weigh TEXT              prints it, with the objects and the memory that a collection leaves
/// hurry STEPS             so many steps go with every picture, without waiting for the clock; 0 ends that
/// open NAME               what <see cref="Opener"/> knows
/// record FILE.wav         writes what the sound card would play into a file, until "record off" or the end; makes sounds as "listen" does
/// listen                  has sounds made from the start as for a sound card, also where there is none
/// </code>
/// NAME can be a path: "MailWindow/Close" is a Close anywhere below a MailWindow.
/// </summary>
public sealed partial class ScriptDriver
{
    private const double Patience = 10, LongPatience = 60;

    /// <summary>Time for whoever looks at the clock only now and then.</summary>
    private const double SecondsAfterSkip = .25;

    private readonly List<(string Place, string Text, IEnumerator<bool> Steps)> commands = [];
    private readonly IReadOnlyDictionary<string, ScriptMacro> macros;
    private readonly string folder;
    private readonly FrameCosts costs = new();
    private string problem = "";
    private int current;

    /// <summary>Throws for a line that is no command.</summary>
    /// <param name="name">Stands before the line number in messages.</param>
    /// <param name="folder">Where relative file names lead.</param>
    /// <param name="macros">Further commands, by their first word.</param>
    public ScriptDriver(string name, IEnumerable<string> lines, string folder = "", IReadOnlyDictionary<string, ScriptMacro>? macros = null)
    {
        this.folder = folder;
        this.macros = macros ?? new Dictionary<string, ScriptMacro>();
        foreach ((int index, string line) in lines.Index())
        {
            string place = $"{name}:{index + 1}", text = line.Trim();
            if (text.Length > 0 && text[0] != '#') commands.Add((place, text, Read(place, text).GetEnumerator()));
        }
    }

    /// <summary>Finds what a script may call up by name because no tap leads there.</summary>
    public Func<string, Action?> Opener { get; init; } = _ => null;

    /// <summary>Names for single objects among many that are called alike.</summary>
    public Dictionary<string, SceneObject> Aliases { get; } = [];

    /// <summary>The name of the widget through which touches reach the world.</summary>
    public string WorldSurface { get; init; } = "";

    public SteppedClock? Clock { get; init; }

    /// <summary>Whether the program waits for answers. A skip lets them come first.</summary>
    public Func<bool> IsBusy { get; init; } = () => false;

    /// <summary>Where notes go.</summary>
    public TextWriter Notes { get; init; } = Console.Out;

    /// <summary>What went wrong, with file and line; null as long as all is well.</summary>
    public string? Failure { get; private set; }

    /// <summary>Above 0, the steps that a host is to take for each picture, whatever the time.</summary>
    public int HurriedSteps { get; private set; }

    /// <summary>Sounds are to be made, whether anybody can hear them or not.</summary>
    public bool Listens { get; private set; }

    /// <summary>The host's sound is to go into files instead of a sound card.</summary>
    public bool Records { get; private set; }

    public bool IsDone => Failure is not null || current == commands.Count;

    /// <summary>For the notes: what one step has taken, and the whole picture with its steps.</summary>
    public void CountPicture(TimeSpan step, TimeSpan whole) => costs.CountPicture(step, whole);

    /// <summary>Plays from the next frame on; at the end it logs its failure, if any, and quits the program.</summary>
    public void Start() => Loop.FrameBegins += StepToTheEnd;

    /// <summary>Plays as far as it can in this frame: for those who turn the frames themselves, and go on afterwards.</summary>
    public void Step()
    {
        costs.CountFrame();
        costs.BeginScript();
        PlayCommands();
        costs.EndScript();
    }

    private void PlayCommands()
    {
        while (!IsDone)
        {
            (string place, string text, IEnumerator<bool> steps) = commands[current];
            try
            {
                if (!steps.MoveNext()) current++;
                else if (steps.Current) return;
                else Failure = $"{place}: {text}: {problem}";
            }
            catch (Exception error)
            {
                Failure = $"{place}: {text}: {error.Message}";
            }
        }
    }

    private void StepToTheEnd()
    {
        Step();
        if (!IsDone) return;
        Loop.FrameBegins -= StepToTheEnd;
        if (Failure is not null) Log.Error(Failure);
        Host.Current.Quit();
    }

    /// <summary>Steps give true for each frame they need and false when they have failed.</summary>
    private IEnumerable<bool> Read(string place, string text)
    {
        string[] words = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        string rest = words.Length > 1 ? words[1] : "";
        return (words[0], rest.Length > 0) switch
        {
            ("wait", true) => Wait(rest),
            ("gone", true) => Gone(rest),
            ("expect", true) when NameAndText().Match(rest) is { Success: true, Groups: var parts } =>
                Expect(parts["name"].Value, parts["text"].Value),
            ("tap", true) when rest.Split(" unless ") is [string name, string other] => TapUnless(name, other),
            ("tap", true) when rest.Split(" until ") is [string name, string other] => TapUntil(name, other),
            ("tap", true) when rest.Split(" within ") is [string name, string time] && TakeNumber(ref time, out float seconds) => Tap(name, seconds),
            ("tap", true) => Tap(rest),
            ("hold", true) when TakeNumber(ref rest, out float seconds) => Press(rest, Pause(seconds)),
            ("drag", true) when TakeNumber(ref rest, out float y) && TakeNumber(ref rest, out float x) => Press(rest, Move(new(x, y))),
            ("type", true) => Do(() => Touch.Type(rest)),
            ("key", true) when Enum.TryParse(rest == "Escape" ? "Back" : rest, ignoreCase: true, out Key key) => Do(() => Touch.Press(key)),
            ("skip", true) when ReadDuration(rest) is { } time => Skip(time),
            ("shot", true) => Shoot(rest),
            ("dump", true) => Do(() => File.WriteAllBytes(Path.Combine(folder, rest), InterfaceDump.Write())),
            ("note", true) => Do(() => costs.Report(rest, Notes)),
            ("weigh", true) => Do(() => Weigh(rest)),
            ("hurry", true) when int.TryParse(rest, out int steps) => Do(() => HurriedSteps = steps),
            ("open", true) => Do(() => Open(rest)),
            ("listen", false) => Listen(),
            ("record", true) => Record(rest),
            (string word, true) when macros.TryGetValue(word, out ScriptMacro? macro) => Expand(place, macro, rest),
            _ => throw new FormatException($"{place}: '{text}' is no command."),
        };
    }

    /// <summary>Counts for the whole script: the host opens its sound before the first command.</summary>
    private IEnumerable<bool> Listen()
    {
        Listens = true;
        return [];
    }

    private IEnumerable<bool> Record(string file)
    {
        Records = true;
        return Begin();

        IEnumerable<bool> Begin()
        {
            problem = "there is nothing to hear.";
            if (!Host.Current.Record(file == "off" ? null : Path.Combine(folder, file))) yield return false;
        }
    }

    private void Weigh(string text)
    {
        long heap = GC.GetTotalMemory(forceFullCollection: true);
        Notes.WriteLine($"{text}: objects={Scene.Roots.Sum(Count)} heap-kb={heap >> 10} memory-mb={Environment.WorkingSet >> 20}");

        static int Count(SceneObject thing) => 1 + thing.Children.Sum(Count);
    }

    private void Open(string name)
    {
        Action open = Opener(name) ?? throw new InvalidOperationException("there is no such thing.");
        costs.EndScript();
        open();
        costs.BeginScript();
    }

    private static bool TakeNumber(ref string text, out float number)
    {
        int gap = text.LastIndexOf(' ');
        bool isNumber = float.TryParse(text.AsSpan(gap + 1), CultureInfo.InvariantCulture, out number);
        if (isNumber) text = text[..Math.Max(0, gap)].TrimEnd();
        return isNumber;
    }

    private static TimeSpan? ReadDuration(string text)
    {
        Match match = Duration().Match(text);
        return match.Success ? new TimeSpan(Count("d"), Count("h"), Count("m"), Count("s")) : null;

        int Count(string unit) => match.Groups[unit] is { Success: true } digits ? int.Parse(digits.Value, CultureInfo.InvariantCulture) : 0;
    }

    private static IEnumerable<bool> Do(Action action)
    {
        action();
        yield return true;
    }

    private static IEnumerable<bool> Pause(double seconds)
    {
        for (double end = GameTime.RealNow + seconds; GameTime.RealNow < end;) yield return true;
    }

    private IEnumerable<SceneObject> FindAll(string name)
    {
        // quotes may stand around any name, as they must in "expect"
        name = name.Replace("\"", "");
        if (!Aliases.TryGetValue(name, out SceneObject? thing)) return SceneNames.FindAll(name);
        return thing.Exists() && thing.ActiveInTree ? [thing] : [];
    }

    private bool IsShown(string name) => FindAll(name).Any();

    private IEnumerable<bool> Until(Func<bool> isReached, double patience, string complaint)
    {
        double end = GameTime.RealNow + patience;
        problem = $"{complaint} within {patience:0.#} seconds.";
        while (!isReached()) yield return GameTime.RealNow < end;
    }

    private IEnumerable<bool> Wait(string name)
    {
        double patience = TakeNumber(ref name, out float seconds) ? seconds : Patience;
        return name.Length == 0 ? Pause(patience) : Until(() => IsShown(name), patience, "it has not come");
    }

    /// <summary>The number at the end belongs to the name if such a thing is there to go.</summary>
    private IEnumerable<bool> Gone(string name)
    {
        double patience = !IsShown(name) && TakeNumber(ref name, out float seconds) ? seconds : LongPatience;
        foreach (bool step in Until(() => !IsShown(name), patience, "it has not gone")) yield return step;
    }

    private IEnumerable<bool> Expect(string name, string text)
    {
        for (double end = GameTime.RealNow + Patience; ;)
        {
            string[] said = [.. FindAll(name).SelectMany(SceneNames.TextsOf)];
            if (said.Contains(text)) yield break;
            problem = IsShown(name) ? $"it says '{string.Join("', '", said)}'." : "it has not come.";
            yield return GameTime.RealNow < end;
        }
    }

    /// <summary>An answer from before the skip would bring the old time back, and the waiting sign of one after it could swallow a tap.</summary>
    private IEnumerable<bool> Skip(TimeSpan time)
    {
        for (double latest = GameTime.RealNow + Patience; IsBusy() && GameTime.RealNow < latest;) yield return true;
        if (Clock is null || time > SteppedClock.End - Clock.Now) throw new InvalidOperationException("this clock can't be wound on so far.");
        Clock.Skip(time);
        yield return true;
        double quietSince = GameTime.RealNow, end = quietSince + Patience;
        while (GameTime.RealNow < Math.Min(quietSince + SecondsAfterSkip, end))
        {
            if (IsBusy()) quietSince = GameTime.RealNow;
            yield return true;
        }
    }

    private IEnumerable<bool> Expand(string place, ScriptMacro macro, string argument)
    {
        foreach (string line in macro(argument))
        {
            foreach (bool step in Read(place, line))
            {
                if (!step) problem = $"{line}: {problem}";
                yield return step;
            }
        }
    }

    private IEnumerable<bool> Shoot(string file)
    {
        (bool isTaken, byte[]? picture) = (false, null);
        Host.Current.Capture(taken =>
        {
            isTaken = true;
            picture = taken;
        });
        while (!isTaken) yield return true;
        problem = "there is no window to take a picture of.";
        if (picture is null) yield return false;
        else File.WriteAllBytes(Path.Combine(folder, file), picture);
    }

    [GeneratedRegex("""^(?:"(?<name>[^"]+)"|(?<name>\S+)) +(?<text>.+)$""")]
    private static partial Regex NameAndText();

    [GeneratedRegex(@"^(?:(?<d>\d{1,5})d)? ?(?:(?<h>\d{1,5})h)? ?(?:(?<m>\d{1,5})m)? ?(?:(?<s>\d{1,5})s)?$")]
    private static partial Regex Duration();
}
