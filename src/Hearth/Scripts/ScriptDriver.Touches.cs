namespace Hearth;

public sealed partial class ScriptDriver
{
    private const int DragFrames = 10, FramesBetweenTaps = 30;

    /// <summary>Units a frame. A sign that still sways a little can be tapped.</summary>
    private const float RestingWay = .5f;

    /// <summary>How long a thing in the world may take to come out from behind others, before it is tapped through them.</summary>
    private const double SecondsToComeForward = 3;

    /// <summary>What has been aimed at in the world, the latest last.</summary>
    private readonly List<SceneObject> aimedAt = [];

    private Vector2 finger;

    private IEnumerable<bool> TapUnless(string name, string other)
    {
        foreach (bool step in Until(() => IsShown(name) || IsShown(other), LongPatience, "neither has come")) yield return step;
        if (!IsShown(name)) yield break;
        foreach (bool step in Tap(name)) yield return step;
    }

    private IEnumerable<bool> TapUntil(string name, string other)
    {
        for (double start = GameTime.RealNow; !IsShown(other);)
        {
            problem = $"'{other}' has not come.";
            if (GameTime.RealNow > start + LongPatience) yield return false;

            // What is out of reach now may come into view before the minute is over.
            foreach (bool step in Tap(name).TakeWhile(step => step)) yield return step;
            for (int frame = 0; frame < FramesBetweenTaps; frame++) yield return true;
        }
    }

    private IEnumerable<bool> Tap(string name, double patience = Patience) => Press(name, whileDown: [true, true], patience);

    private IEnumerable<bool> Press(string name, IEnumerable<bool> whileDown, double patience = Patience)
    {
        foreach (bool step in Reach(name, patience)) yield return step;
        Touch.Press(finger);
        foreach (bool step in whileDown) yield return step;
        Touch.Release(finger);
        yield return true;
    }

    private IEnumerable<bool> Move(Vector2 way)
    {
        yield return true;
        for (int i = 0; i < DragFrames; i++)
        {
            finger += way / DragFrames;
            Touch.Move(finger);
            yield return true;
        }
    }

    /// <summary>Waits until a finger would be felt by the object, and puts it there.</summary>
    private IEnumerable<bool> Reach(string name, double patience)
    {
        finger = new(float.NaN);
        for (double start = GameTime.RealNow; GameTime.RealNow < start + patience;)
        {
            problem = "it has not come.";
            if (FindAll(name).FirstOrDefault() is { } thing)
            {
                bool mayBeBehind = GameTime.RealNow > start + SecondsToComeForward;
                if (WorldTargets.IsInWorld(thing) ? AimInWorld(FindAll(name), mayBeBehind) : AimAtWidget(thing)) yield break;
            }

            yield return true;
        }

        yield return false;
    }

    private bool AimAtWidget(SceneObject thing)
    {
        Vector2 before = finger;
        finger = SceneNames.MiddleOf(thing);
        SceneObject? hit = Touch.HearerAt(finger);
        bool isFelt = hit is not null && (hit.IsBelow(thing) || thing.IsBelow(hit));
        problem = isFelt ? "it does not rest." : hit is null ? "it takes no touches." : $"'{hit.Path}' lies over it.";
        return isFelt && Vector2.Distance(finger, before) < RestingWay;
    }

    /// <summary>Takes turns among those that a finger can reach. They need not rest: guests are tapped as they walk.</summary>
    private bool AimInWorld(IEnumerable<SceneObject> things, bool mayBeBehind)
    {
        problem = "no camera shows it.";
        var spots = from thing in things.OrderBy(aimedAt.IndexOf) from spot in WorldTargets.SpotsOf(thing) select (thing, spot);
        foreach ((SceneObject thing, WorldTargets.Spot spot) in spots)
        {
            if (Touch.HearerAt(spot.At) is not { } hit) continue;
            if (!SceneNames.IsCalled(hit, WorldSurface))
            {
                problem = $"'{hit.Path}' lies over it.";
            }
            else if (spot.IsInFront || mayBeBehind)
            {
                finger = spot.At;
                aimedAt.Remove(thing);
                aimedAt.Add(thing);
                return true;
            }
        }

        return false;
    }
}
