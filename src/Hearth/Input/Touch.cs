namespace Hearth;

/// <summary>
/// Brings presses, movements and taps to widgets. The host reports what happens as it happens, in units of the reference screen from its middle,
/// y up; the next frame delivers it in the same order. A mouse is finger 0.
/// </summary>
public static partial class Touch
{
    private static readonly InterfaceOrder Order = new();
    private static readonly List<Finger> Down = [];
    private static readonly Stack<Finger> Lifted = [];
    private static SceneObject? hovered;
    private static Vector2 step;
    private static float notches;

    private sealed class Finger
    {
        public int Number;
        public Vector2 At, DownAt;
        public double DownTime;
        public SceneObject? Target;

        /// <summary>Hears the movements that nothing on the target hears.</summary>
        public IHearsDragWithin? Around
        {
            get => (field as SceneComponent).Exists() ? field : null;
            set;
        }

        public bool IsDrag, IsLifted;

        /// <summary>It has done something already, and goes on.</summary>
        public bool IsHold;

        /// <summary>Belongs to a double click. It may become a long press or a drag, but no tap.</summary>
        public bool IsSecond;

        /// <summary>It has come down on something else than the first one, which hears nothing of it before it drags.</summary>
        public bool IsUnheard;

        public Vector2 UnheardWay;
    }

    /// <summary>What the back key does; one handler at a time.</summary>
    public static Action? Back { get; set; }

    /// <summary>Where the finger or mouse is, or was last.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Fingers on the screen.</summary>
    public static int Fingers => Down.Count;

    public static bool IsDown => Down.Count > 0;

    /// <summary>A finger has come down in this frame.</summary>
    public static bool WentDown { get; private set; }

    public static bool WentUp { get; private set; }

    /// <summary>How far a finger comes before a list moves with it. In a small window that is no fewer pixels than a hand needs for a tap.</summary>
    public static float Slip
    {
        get
        {
            const float units = 10, leastPixels = 5;
            (int width, int height) = Host.Current.WindowSize;
            float pixel = MathF.Max((float)InterfaceRoot.ReferenceWidth / width, (float)InterfaceRoot.ReferenceHeight / height);
            return MathF.Max(units, leastPixels * pixel);
        }
    }

    /// <summary>The object that would take a touch here.</summary>
    public static SceneObject? ObjectAt(Vector2 at)
    {
        // A mouse can click on the bars beside the picture, where hidden menus are parked and no shield reaches.
        if (MathF.Abs(at.X) > InterfaceRoot.ReferenceWidth / 2f || MathF.Abs(at.Y) > InterfaceRoot.ReferenceHeight / 2f) return null;
        ReadOnlySpan<InterfaceOrder.Entry> boxes = Order.Collect(touches: true);
        for (int i = boxes.Length - 1; i >= 0; i--)
            if (((TouchBox)boxes[i].Part).Contains(at) && boxes[i].Panel.Shows(at)) return boxes[i].Part.Owner;
        return null;
    }

    /// <summary>Whether a finger rests on the object and would tap it by leaving.</summary>
    public static bool MayBeTap(SceneObject thing)
    {
        foreach (Finger finger in Down)
            if (finger.Target == thing && IsTap(finger)) return true;
        return false;
    }

    /// <summary>For what acts while a finger rests on it: no tap will follow. False once the finger has left or drags something.</summary>
    public static bool TakeAsHold(SceneObject thing)
    {
        foreach (Finger finger in Down)
            if (finger.Target == thing && Rests(finger)) return finger.IsHold = true;
        return false;
    }

    /// <summary>For those who have taken the press for a drag: no tap will follow.</summary>
    public static void TakeAsDrag()
    {
        foreach (Finger finger in Down) finger.IsDrag = true;
    }

    /// <summary>For what comes up over everything: whoever has a press hears its end now, without a tap, and no more of that touch.</summary>
    public static void LetGo()
    {
        foreach (Finger finger in Down)
        {
            if (finger.IsLifted) continue;
            (SceneObject? target, IHearsDragWithin? around) = (finger.Target, finger.Around);
            finger.Target = null;
            finger.Around = null;
            Notify<IHearsPress>(target, part => part.OnPress(false));
            around?.OnPress(false);
        }
    }

    /// <summary>What goes away under the finger hears no more of that touch.</summary>
    internal static void Forget(SceneObject thing)
    {
        if (hovered == thing) hovered = null;
        foreach (Finger finger in Down)
            if (finger.Target == thing) finger.Target = null;
    }

    private static Finger? Find(int number)
    {
        foreach (Finger finger in Down)
            if (finger.Number == number) return finger;
        return null;
    }

    private static void Begin(int number, Vector2 at)
    {
        End(number, at);
        Hover(null);
        WentDown = true;
        Finger finger = Lifted.Count > 0 ? Lifted.Pop() : new();
        finger.Number = number;
        finger.At = finger.DownAt = at;
        finger.DownTime = GameTime.RealNow;
        finger.UnheardWay = default;
        Down.Add(finger);
        SceneObject? target = ObjectAt(at);
        finger.IsSecond = IsSecondPress(target, at);
        finger.IsUnheard = finger.IsSecond && target != tapped;
        if (!finger.IsUnheard) TellPress(finger, target);
    }

    private static void TellPress(Finger finger, SceneObject? target)
    {
        finger.Target = target;
        InputField.Focused?.TouchedElsewhere(target);
        if (target is null) return;
        if (target.Get<IHearsDrag>() is null) finger.Around = target.FindAbove<IHearsDragWithin>();
        Notify<IHearsPress>(target, part => part.OnPress(true));
        finger.Around?.OnPress(true);
    }

    private static void Follow(int number, Vector2 at)
    {
        if (Find(number) is not { } finger)
        {
            if (Down.Count == 0) Hover(ObjectAt(at));
            return;
        }

        step = at - finger.At;
        finger.At = at;
        if (step == default) return;
        if (finger.IsUnheard && !BecomesDrag(finger)) return;
        TellMovement(finger);
    }

    private static void TellMovement(Finger finger)
    {
        Notify<IHearsDrag>(finger.Target, part => part.OnDrag(step));
        finger.Around?.OnDrag(step);
    }

    private static void End(int number, Vector2 at)
    {
        if (Find(number) is not { } finger) return;
        Follow(number, at);
        WentUp = finger.IsLifted = true;
        bool isTap = IsTap(finger);
        Notify<IHearsPress>(finger.Target, part => part.OnPress(false));
        finger.Around?.OnPress(false);
        if (isTap && !finger.IsSecond) TellTap(finger);
        Down.Remove(finger);
        finger.Target = null;
        finger.Around = null;
        finger.IsDrag = finger.IsHold = finger.IsLifted = false;
        Lifted.Push(finger);
    }

    private static bool IsTap(Finger finger) => !finger.IsHold && Rests(finger);

    private static bool Rests(Finger finger) => finger.Target is not null && !finger.IsDrag && ObjectAt(finger.At) == finger.Target;

    private static void Scroll(Vector2 at, float steps)
    {
        notches = steps;
        SceneComponent? hearer = ObjectAt(at)?.FindAbove<IHearsWheel>() as SceneComponent;
        Notify<IHearsWheel>(hearer?.Owner, part => part.OnWheel(notches));
    }

    private static void Hover(SceneObject? thing)
    {
        if (hovered == thing) return;
        SceneObject? before = hovered;
        hovered = thing;
        Notify<IHearsHover>(before, part => part.OnHover(false));
        Notify<IHearsHover>(thing, part => part.OnHover(true));
    }

    private static void Notify<T>(SceneObject? target, Action<T> what)
    {
        for (int i = 0; i < target?.Components.Length; i++)
        {
            if (target.Components[i] is not T part) continue;
            try { what(part); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
