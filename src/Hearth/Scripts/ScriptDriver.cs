using System.Globalization;
using System.Numerics;

namespace Hearth;

/// <summary>
/// Plays the program as a person would, by the names of objects. One command a line; # begins a comment:
/// <code>
/// wait NAME [seconds]     until an object of that name, or a window of that type, is shown
/// wait SECONDS
/// tap NAME
/// drag NAME DX DY         in reference units, y up
/// type TEXT
/// key Escape
/// shot FILE.png
/// dump FILE.json          all that the interface shows
/// </code>
/// NAME can be a path: "MailWindow/Close" is a Close anywhere below a MailWindow.
/// </summary>
public sealed class ScriptDriver
{
    private const double Patience = 10;
    private const int DragFrames = 10;
    private readonly List<(string Place, string Text, IEnumerator<bool> Steps)> commands = [];
    private readonly string folder;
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

    /// <summary>What went wrong, with file and line; null as long as all is well.</summary>
    public string? Failure { get; private set; }

    public bool IsDone => Failure is not null || current == commands.Count;

    /// <summary>Plays from the next frame on, and quits the program at the end.</summary>
    public void Start() => Loop.FrameBegins += Step;

    private void Step()
    {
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
            ("tap", true) => Tap(rest),
            ("drag", true) when TakeNumber(ref rest, out float y) && TakeNumber(ref rest, out float x) => Drag(rest, new(x, y)),
            ("type", true) => Do(() => Touch.Type(rest)),
            ("key", true) when Enum.TryParse(rest == "Escape" ? "Back" : rest, ignoreCase: true, out Key key) => Do(() => Touch.Press(key)),
            ("shot", true) => Shoot(rest),
            ("dump", true) => Do(() => File.WriteAllBytes(Path.Combine(folder, rest), InterfaceDump.Write())),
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

    private IEnumerator<bool> Wait(string name)
    {
        double patience = TakeNumber(ref name, out float seconds) ? seconds : Patience, end = GameTime.RealNow + patience;
        while (name.Length == 0 || SceneNames.Find(name) is null)
        {
            if (GameTime.RealNow >= end)
            {
                if (name.Length == 0) yield break;
                problem = $"it has not come within {patience:0.#} seconds.";
                yield return false;
            }

            yield return true;
        }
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

    private Vector2 finger;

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
                if (isFelt && finger == before) yield break;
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
