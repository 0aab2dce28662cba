namespace Hearth;

public enum ScrollWay
{
    Vertical,
    Horizontal,
}

/// <summary>
/// Moves the clipping panel of its object under a finger, with momentum, and springs back into range. Switched off, it can't be dragged.
/// A finger that goes across the list's way moves what lies around the view instead. Speeds are units a frame.
/// </summary>
public sealed class ScrollView : SceneComponent, IHearsDragWithin, IHearsWheel
{
    private const float Friction = .95f, Slowest = .1f, PulledOut = .4f, WheelSpeed = 6, BackStrength = 13;

    private Vector2 travelled, across, thisFrame;
    private bool isMoving, isPressed;
    private IHearsDragWithin? around;

    public override bool Enabled
    {
        get => base.Enabled;
        set
        {
            base.Enabled = value;
            if (!value) Momentum = default;
        }
    }

    public ScrollWay Way { get; set; }

    /// <summary>Where content stands that is smaller than the view, and where a reset begins.</summary>
    public Pivot ContentPivot { get; set; } = Pivot.TopLeft;

    public Panel? Panel => Owner?.Get<Panel>();

    public bool IsDragging { get; private set; }

    [NotCopied]
    public Vector2 Momentum { get; set; }

    /// <summary>The view moves by itself towards a place.</summary>
    public bool IsSpringing => Owner?.Get<PanelSpring>() is { Enabled: true };

    /// <summary>Called each time the view comes to rest.</summary>
    public Action? Stopped { get; set; }

    /// <summary>When the finger leaves, the nearest child of this object springs to the middle, as far as the range allows.</summary>
    public SceneObject? CentersOn { get; set; }

    public float CenterStrength { get; set; } = 8;

    /// <summary>Set by lists that have fewer rows than data: the room that all of them would take, in the panel's coordinates.</summary>
    [NotCopied]
    public Area? Content { get; set; }

    /// <summary>All widgets in the view, in the panel's coordinates.</summary>
    public Area ContentBounds => Content ?? WidgetBounds.Of(Owner, Owner);

    /// <summary>Back to the start, at once.</summary>
    public void ResetPosition()
    {
        Halt();
        if (Panel is not { } panel) return;
        Area content = ContentBounds, clip = panel.Clip;
        MoveBy(WithinWay(new(DistanceToPivot(content.X, content.Width, clip.X, clip.Width, ContentPivot.SideX()),
            DistanceToPivot(content.Y, content.Height, clip.Y, clip.Height, ContentPivot.SideY()))));
    }

    /// <summary>Moves the content at once.</summary>
    public void MoveBy(Vector2 by)
    {
        if (by == default || Panel is not { } panel) return;
        Owner.LocalPosition += new Vector3(by, 0);
        panel.ClipOffset -= by;
    }

    /// <summary>Moves the panel's object towards a local position; a higher strength is faster.</summary>
    public void SpringTo(Vector3 position, float strength = 8)
    {
        Momentum = default;
        isMoving = true;
        PanelSpring spring = Owner.GetOrAdd<PanelSpring>();
        spring.Target = position;
        spring.Strength = strength;
        spring.Enabled = true;
    }

    /// <summary>Brings content that was pulled out of range back into it.</summary>
    public void BringBack(bool atOnce = false)
    {
        Vector2 back = WayBack();
        if (atOnce) MoveBy(back);
        else if (back != default) SpringTo(Owner.LocalPosition + new Vector3(back, 0), BackStrength);
    }

    public void OnPress(bool isDown)
    {
        isPressed = isDown && Enabled;
        around?.OnPress(false);
        around = null;
        if (isPressed)
        {
            Halt();
            travelled = across = thisFrame = default;
        }
        else if (!isDown)
        {
            isMoving |= IsDragging;
            if (IsDragging && CentersOn.Exists()) Center(CentersOn);
            IsDragging = false;
        }
    }

    public void OnDrag(Vector2 delta)
    {
        if (!Enabled || !isPressed) return;
        if (around is not null)
        {
            around.OnDrag(delta);
            return;
        }

        Vector2 whole = delta;
        delta = WithinWay(delta);
        Vector2 way = delta;
        if (!IsDragging)
        {
            travelled += delta;
            across += whole - delta;
            float slip = Touch.Slip;
            if (across.Length() >= slip && across.Length() > travelled.Length() && HandOver(whole)) return;
            if (travelled.Length() < slip) return;
            IsDragging = true;
            way = travelled;
            Touch.TakeAsDrag();
        }

        Vector2 back = WayBack();
        Vector2 share = new(back.X * way.X < 0 ? PulledOut : 1, back.Y * way.Y < 0 ? PulledOut : 1);
        thisFrame += delta * share;
        MoveBy(way * share);
    }

    public void OnWheel(float steps)
    {
        if (!Enabled || IsDragging) return;
        if (IsSpringing) Halt();
        Momentum += Way == ScrollWay.Horizontal ? new Vector2(steps * WheelSpeed, 0) : new(0, -steps * WheelSpeed);
        isMoving = true;
    }

    /// <summary>Whole units keep letters sharp.</summary>
    internal void EndMotion()
    {
        isMoving = false;
        Vector3 at = Owner.LocalPosition;
        MoveBy(new(MathF.Round(at.X) - at.X, MathF.Round(at.Y) - at.Y));
        Stopped?.Invoke();
    }

    protected internal override void Created() => Owner.GetOrAdd<TouchBox>();

    protected internal override void EachFrame()
    {
        if (IsDragging)
        {
            Momentum = Vector2.Lerp(Momentum, thisFrame, .5f);
            thisFrame = default;
            return;
        }

        if (!isMoving || isPressed || IsSpringing) return;
        bool isOut = WayBack() != default;
        Momentum *= isOut ? .5f : Friction;
        if (Momentum.Length() >= (isOut ? 1 : Slowest))
        {
            MoveBy(Momentum);
            return;
        }

        Momentum = default;
        if (isOut) BringBack();
        else EndMotion();
    }

    protected internal override void Deactivated()
    {
        Halt();
        IsDragging = isPressed = false;
        around = null;
    }

    /// <summary>Stops where it is.</summary>
    public void Halt()
    {
        Momentum = default;
        if (Owner.Get<PanelSpring>() is { } spring) spring.Enabled = false;
    }

    private bool HandOver(Vector2 step)
    {
        around = Owner.Parent?.FindAbove<IHearsDragWithin>();
        if (around is null) return false;
        around.OnPress(true);
        around.OnDrag(travelled + across - step);
        around.OnDrag(step);
        return true;
    }

    private void Center(SceneObject on)
    {
        if (Panel is not { } panel) return;
        Vector2 glide = Momentum * Friction / (1 - Friction), best = default;
        float least = float.MaxValue;
        foreach (SceneObject child in on.Children)
        {
            if (!child.Active || child.IsLeaving) continue;
            Vector3 at = Owner.ToLocal(child.Position);
            Vector2 way = WithinWay(panel.Clip.Middle - new Vector2(at.X, at.Y));
            float distance = (way - glide).Length();
            if (distance < least)
            {
                least = distance;
                best = way;
            }
        }

        if (least == float.MaxValue) return;
        best += WayBack(best);
        SpringTo(Owner.LocalPosition + new Vector3(best, 0), CenterStrength);
    }

    /// <summary>How far the content has to move to be in range, once it has been moved by <paramref name="ahead"/>.</summary>
    private Vector2 WayBack(Vector2 ahead = default)
    {
        if (Panel is not { } panel) return default;
        Area content = ContentBounds, clip = panel.Clip.Moved(-ahead);
        Vector2 back = WithinWay(new(Back(content.Left, content.Right, clip.Left, clip.Right, ContentPivot.SideX()),
            Back(content.Bottom, content.Top, clip.Bottom, clip.Top, ContentPivot.SideY())));
        return back.Length() < .5f ? default : back;
    }

    private static float Back(float low, float high, float from, float to, int side)
    {
        if (high - low <= to - from) return DistanceToPivot((low + high) / 2, high - low, (from + to) / 2, to - from, side);
        return low > from ? from - low : high < to ? to - high : 0;
    }

    private static float DistanceToPivot(float content, float size, float view, float room, int side) => view - content + side * (room - size) / 2;

    private Vector2 WithinWay(Vector2 way) => Way == ScrollWay.Vertical ? new(0, way.Y) : new(way.X, 0);
}
