using System.Globalization;
using System.Numerics;

namespace Hearth;

/// <summary>
/// Plays the program as a person would, by the names of objects. One command a line; # begins a comment:
/// <code>
/// wait NAME [seconds]     until an object of that name, or a window of that type, is shown
/// wait SECONDS
/// gone NAME               until it is shown no more
/// tap NAME
/// tap NAME unless OTHER   for a question that may not be asked: goes on when OTHER comes instead
/// drag NAME DX DY         in reference units, y up
/// type TEXT
/// key Escape
/// shot FILE.png
/// dump FILE.json          all that the interface shows
/// note TEXT               prints it, with what the frames since the last note have cost
/// open NAME               one of <see cref="Openers"/>
/// </code>
/// NAME can be a path: "MailWindow/Close" is a Close anywhere below a MailWindow.
/// </summary>
public sealed class ScriptDriver
{
    private const double Patience = 10, LongPatience = 60;
    private const int DragFrames = 10;

    /// <summary>Units a frame. A sign that still sways a little can be tapped.</summary>
    private const float RestingWay = .5f;

    private readonly List<(string Place, string Text, IEnumerator<bool> Steps)> commands = [];
    private readonly string folder;
    private readonly FrameCosts costs = new();
    private Vector2 finger;
    private string problem = "";
    private int current;

    /// <summary>Throws for a line that is no command.</summary>
    /// <param name="name">Stands before the line number in messages.</param>
    /// <param name="folder">Where relative file names lead.</param>
    public ScriptDriver(string name, IEnumerable<string> lines, string folder = "")
    {
        this.folder = folder;
        int number = 0;
        foreach (string line in lines)
        {
            number++;
            string text = line.Trim();
            if (text.Length > 0 && text[0] != '#') commands.Add(($"{name}:{number}", text, Read($"{name}:{number}", text)));
        }
    }

    /// <summary>What a script may call up by name because no tap leads there.</summary>
    public IReadOnlyDictionary<string, Action> Openers { get; init; } = new Dictionary<string, Action>();

    /// <summary>Where notes go.</summary>
    public TextWriter Notes { get; init; } = Console.Out;

    /// <summary>What went wrong, with file and line; null as long as all is well.</summary>
    public string? Failure { get; private set; }

    public bool IsDone => Failure is not null || current == commands.Count;

    /// <summary>Plays from the next frame on, and quits the program at the end.</summary>
    public void Start() => Loop.FrameBegins += Step;

    private void Step()
    {
        costs.CountFrame();
        while (!IsDone)
        {
            (string place, string text, IEnumerator<bool> steps) = commands[current];
            try
            {
                if (steps.MoveNext())
                {
                    if (steps.Current) return;
                    Failure = $"{place}: {text}: {problem}";
                }
                else
                {
                    current++;
                }
            }
            catch (Exception error)
            {
                Failure = $"{place}: {text}: {error.Message}";
            }
        }

        Loop.FrameBegins -= Step;
        if (Failure is not null) Log.Error(Failure);
        Host.Current.Quit();
    }

    /// <summary>Steps give true for each frame they need and false when they have failed.</summary>
    private IEnumerator<bool> Read(string place, string text)
    {
        string[] words = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        string rest = words.Length > 1 ? words[1] : "";
        return (words[0], rest.Length > 0) switch
        {
            ("wait", true) => Wait(rest),
            ("gone", true) => Gone(rest),
            ("tap", true) when rest.Split(" unless ") is [string name, string other] => TapUnless(name, other),
            ("tap", true) => Tap(rest),
            ("drag", true) when TakeNumber(ref rest, out float y) && TakeNumber(ref rest, out float x) => Drag(rest, new(x, y)),
            ("type", true) => Do(() => Touch.Type(rest)),
            ("key", true) when Enum.TryParse(rest == "Escape" ? "Back" : rest, ignoreCase: true, out Key key) => Do(() => Touch.Press(key)),
            ("shot", true) => Shoot(rest),
            ("dump", true) => Do(() => File.WriteAllBytes(Path.Combine(folder, rest), InterfaceDump.Write())),
            ("note", true) => Do(() => costs.Report(rest, Notes)),
            ("open", true) => Do(() => (Openers.GetValueOrDefault(rest) ?? throw new InvalidOperationException("there is no such thing."))()),
            _ => throw new FormatException($"{place}: '{text}' is no command."),
        };
    }

    private static bool TakeNumber(ref string text, out float number)
    {
        int gap = text.LastIndexOf(' ');
        bool isNumber = float.TryParse(text.AsSpan(gap + 1), CultureInfo.InvariantCulture, out number);
        if (isNumber) text = text[..Math.Max(0, gap)].TrimEnd();
        return isNumber;
    }

    private static IEnumerator<bool> Do(Action action)
    {
        action();
        yield return true;
    }

    private static bool IsShown(string name) => SceneNames.Find(name) is not null;

    private static IEnumerator<bool> Pause(double seconds)
    {
        for (double end = GameTime.RealNow + seconds; GameTime.RealNow < end;) yield return true;
    }

    private IEnumerator<bool> Until(Func<bool> isReached, double patience, string complaint)
    {
        double end = GameTime.RealNow + patience;
        problem = $"{complaint} within {patience:0.#} seconds.";
        while (!isReached()) yield return GameTime.RealNow < end;
    }

    private IEnumerator<bool> Wait(string name)
    {
        double patience = TakeNumber(ref name, out float seconds) ? seconds : Patience;
        return name.Length == 0 ? Pause(patience) : Until(() => IsShown(name), patience, "it has not come");
    }

    private IEnumerator<bool> Gone(string name) => Until(() => !IsShown(name), LongPatience, "it has not gone");

    private IEnumerator<bool> TapUnless(string name, string other)
    {
        IEnumerator<bool> either = Until(() => IsShown(name) || IsShown(other), LongPatience, "neither has come");
        while (either.MoveNext()) yield return either.Current;
        if (!IsShown(name)) yield break;
        for (IEnumerator<bool> tap = Tap(name); tap.MoveNext();) yield return tap.Current;
    }

    private IEnumerator<bool> Tap(string name)
    {
        for (IEnumerator<bool> reach = Reach(name); reach.MoveNext();) yield return reach.Current;
        Touch.Press(finger);
        yield return true;
        yield return true;
        Touch.Release(finger);
        yield return true;
    }

    private IEnumerator<bool> Drag(string name, Vector2 way)
    {
        for (IEnumerator<bool> reach = Reach(name); reach.MoveNext();) yield return reach.Current;
        Touch.Press(finger);
        yield return true;
        for (int i = 0; i < DragFrames; i++)
        {
            Touch.Move(finger += way / DragFrames);
            yield return true;
        }

        Touch.Release(finger);
        yield return true;
    }

    /// <summary>Waits until a finger on the object would be felt by it, and the object rests.</summary>
    private IEnumerator<bool> Reach(string name)
    {
        Vector2 before = new(float.NaN);
        for (double end = GameTime.RealNow + Patience; GameTime.RealNow < end;)
        {
            problem = "it has not come.";
            if (SceneNames.Find(name) is { } thing)
            {
                finger = SceneNames.MiddleOf(thing);
                SceneObject? hit = Touch.ObjectAt(finger);
                bool isFelt = hit is not null && (hit.IsBelow(thing) || thing.IsBelow(hit));
                if (isFelt && Vector2.Distance(finger, before) < RestingWay) yield break;
                problem = isFelt ? "it does not rest." : hit is null ? "it takes no touches." : $"'{hit.Path}' lies over it.";
                before = finger;
            }

            yield return true;
        }

        yield return false;
    }

    private IEnumerator<bool> Shoot(string file)
    {
        (bool isTaken, byte[]? picture) = (false, null);
        Host.Current.Capture(taken => (isTaken, picture) = (true, taken));
        while (!isTaken) yield return true;
        problem = "there is no window to take a picture of.";
        if (picture is null) yield return false;
        else File.WriteAllBytes(Path.Combine(folder, file), picture);
    }
}
