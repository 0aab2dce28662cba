namespace Hearth;

// Many people double-click whatever they mean to press. Their second press was aimed at what stood there before the first one.
public static partial class Touch
{
    /// <summary>From press to press.</summary>
    private const double DoubleClickSeconds = .3;

    /// <summary>Nobody has read a question sooner.</summary>
    private const double ReadingSeconds = .5;

    /// <summary>A hand that moves on to another button comes further.</summary>
    private const float DoubleClickRange = 32;

    private static SceneObject? tapped;

    /// <summary>When its finger came down.</summary>
    private static double tappedTime = double.NegativeInfinity;

    /// <summary>Where the finger of the latest tap came down.</summary>
    public static Vector2 TappedAt { get; private set; }

    /// <summary>
    /// The object that would hear a press here now. Where the latest tap was, the second press of a double click reaches nothing, neither what the
    /// tap has opened, uncovered or changed nor the tapped object itself, unless that <see cref="IHearsQuickTaps"/>; and no press reaches what
    /// <see cref="IWantsToBeRead"/> and has only just come up. Drags can begin there.
    /// </summary>
    public static SceneObject? HearerAt(Vector2 at) => ObjectAt(at) is { } thing && !IsSecondPress(thing, at) ? thing : null;

    private static bool IsSecondPress(SceneObject? target, Vector2 at) =>
        Vector2.Distance(at, TappedAt) < DoubleClickRange && (IsDoubleClickOn(target) || IsUnread(target));

    private static bool IsDoubleClickOn(SceneObject? target) => GameTime.RealNow - tappedTime < DoubleClickSeconds
        && !(target == tapped && target?.Get<IHearsQuickTaps>() is { TakesQuickTaps: true });

    private static bool IsUnread(SceneObject? target) =>
        target?.FindAbove<IWantsToBeRead>() is { } question && GameTime.RealNow - question.ShownAt < ReadingSeconds;

    private static void TellTap(Finger finger)
    {
        if (finger.Target?.Get<IHearsTap>() is null) return;
        tapped = finger.Target;
        TappedAt = finger.DownAt;
        tappedTime = finger.DownTime;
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
