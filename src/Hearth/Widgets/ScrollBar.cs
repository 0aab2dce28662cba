namespace Hearth;

/// <summary>
/// Shows where a list stands. With a <see cref="View"/>, beside which it is put, it follows by itself, is as long as what can be seen, hides when all
/// fits, and its thumb can be dragged.
/// </summary>
public sealed class ScrollBar : SceneComponent, IHearsPress, IHearsDrag, IHearsWheel
{
    private const int ShortestThumb = 36;

    /// <summary>From the middle of the thumb to the finger that holds it.</summary>
    private float grip;

    public ScrollView? View { get; set; }

    public bool IsHorizontal { get; set; }

    public Widget? Background { get; set; }

    /// <summary>On an object below the background's. Its own length counts; the bar only places it.</summary>
    public Widget? Thumb { get; set; }

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Value
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Of background and thumb.</summary>
    [NotCopied]
    public float Alpha
    {
        get => Background?.Alpha ?? 0;
        set
        {
            if (Background is { } background) background.Alpha = value;
        }
    }

    /// <summary>Places the thumb, as after a change of its length.</summary>
    public void Refresh()
    {
        if (Thumb is not { Owner: not null } thumb || Background is not { } background) return;
        float value = float.IsNaN(Value) ? 0 : Math.Clamp(Value, 0, 1);
        Area all = background.Bounds;
        thumb.Owner.LocalPosition = IsHorizontal
            ? new(all.X + (all.Width - thumb.Width) * (value - .5f), all.Y, 0)
            : new(all.X, all.Y + (all.Height - thumb.Height) * (.5f - value), 0);
    }

    /// <summary>A press beside the thumb brings it there.</summary>
    public void OnPress(bool isDown)
    {
        if (Measure() is not { } reach) return;
        if (!isDown)
        {
            View!.EndMotion();
            return;
        }

        View!.Halt();
        grip = FromStart(FingerPlace()) - FromStart(Thumb!.Owner.LocalPosition);
        if (MathF.Abs(grip) > LengthOf(Thumb) / 2f) grip = 0;
        FollowFinger(reach);
    }

    public void OnDrag(Vector2 delta)
    {
        if (Measure() is { } reach) FollowFinger(reach);
    }

    public void OnWheel(float steps) => View?.OnWheel(steps);

    protected internal override void Created() => Owner.GetOrAdd<TouchBox>();

    protected internal override void LateFrame()
    {
        if (Measure() is not { } reach) return;
        Alpha = reach.Hidden > 1 ? 1 : 0;
        if (Alpha == 0) return;
        StandBeside(View!.Panel!.ClipRegion);
        int length = Math.Max(ShortestThumb, (int)(LengthOf(Background!) * reach.Room / (reach.Room + reach.Hidden)));
        if (IsHorizontal) Thumb!.Width = length;
        else Thumb!.Height = length;
        Value = reach.Passed / reach.Hidden;
    }

    /// <summary>How much of the list can be seen, how much can't, and how much of that lies before the view.</summary>
    private (float Room, float Hidden, float Passed)? Measure()
    {
        if (!View.Exists() || View.Panel is not { } panel || Background is null || Thumb is null) return null;
        Area content = View.ContentBounds, clip = panel.Clip;
        return IsHorizontal
            ? (clip.Width, content.Width - clip.Width, clip.Left - content.Left)
            : (clip.Height, content.Height - clip.Height, content.Top - clip.Top);
    }

    /// <summary>The view is shorter while something covers an end of it.</summary>
    private void StandBeside(Area seen)
    {
        Vector3 now = Owner.LocalPosition, place = IsHorizontal ? now with { X = seen.X } : now with { Y = seen.Y };
        if (place != now) Owner.LocalPosition = place;
        if (IsHorizontal) Background!.Width = (int)seen.Width;
        else Background!.Height = (int)seen.Height;
    }

    private void FollowFinger((float Room, float Hidden, float Passed) reach)
    {
        float thumb = LengthOf(Thumb!), way = LengthOf(Background!) - thumb;
        if (way <= 0 || reach.Hidden <= 0) return;
        float value = Math.Clamp((FromStart(FingerPlace()) - grip - thumb / 2) / way, 0, 1);
        float by = value * reach.Hidden - reach.Passed;
        View!.MoveBy(IsHorizontal ? new(-by, 0) : new(0, by));
    }

    private Vector3 FingerPlace() =>
        Matrix3x2.Invert(InterfaceRoot.PlaceOf(Owner), out Matrix3x2 back) ? new(Vector2.Transform(Touch.Position, back), 0) : default;

    private float FromStart(Vector3 place) => IsHorizontal ? place.X - Background!.Bounds.Left : Background!.Bounds.Top - place.Y;

    private int LengthOf(Widget widget) => IsHorizontal ? widget.Width : widget.Height;
}
