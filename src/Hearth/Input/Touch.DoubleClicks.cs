using System.Numerics;

namespace Hearth;

// Many people double-click whatever they mean to press. Their second press was aimed at what stood there before the first one.
public static partial class Touch
{
    private const double DoubleClickSeconds = .5;

    /// <summary>A hand that moves on to another button comes further.</summary>
    private const float DoubleClickRange = 32;

    private static SceneObject? tapped;
    private static double tappedTime = double.NegativeInfinity;

    /// <summary>Where the finger of the latest tap came down.</summary>
    public static Vector2 TappedAt { get; private set; }

    /// <summary>
    /// The object that would hear a press here now. For half a second after a tap its place is deaf, to what the tap has opened, uncovered or changed
    /// and to the tapped object itself, unless that <see cref="IHearsQuickTaps"/>. Drags can begin there.
    /// </summary>
    public static SceneObject? HearerAt(Vector2 at) => ObjectAt(at) is { } thing && !IsSecondPress(thing, at) ? thing : null;

    private static bool IsSecondPress(SceneObject? target, Vector2 at) =>
        GameTime.RealNow - tappedTime < DoubleClickSeconds && Vector2.Distance(at, TappedAt) < DoubleClickRange
        && !(target == tapped && target?.Get<IHearsQuickTaps>() is { TakesQuickTaps: true });

    private static void TellTap(Finger finger)
    {
        if (finger.Target?.Get<IHearsTap>() is null) return;
        tapped = finger.Target;
        TappedAt = finger.DownAt;
        tappedTime = GameTime.RealNow;
        Notify<IHearsTap>(finger.Target, part => part.OnTap());
    }

    /// <summary>Tells the press late, and its way in two steps, so that nobody takes the whole of it for the speed of the hand.</summary>
    private static bool BecomesDrag(Finger finger)
    {
        Vector2 latest = step;
        finger.UnheardWay += latest;
        if (finger.UnheardWay.Length() < Slip) return false;
        finger.IsUnheard = false;
        TellPress(finger, ObjectAt(finger.DownAt));
        step = finger.UnheardWay - latest;
        if (step != default) TellMovement(finger);
        step = latest;
        return true;
    }
}
