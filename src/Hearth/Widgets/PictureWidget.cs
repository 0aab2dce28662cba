namespace Hearth;

[Flags]
public enum Flip
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
}

/// <summary>Where a picture begins that is filled up to an amount.</summary>
public enum Fill
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>Round the middle, starting at the top.</summary>
    Clockwise,
    CounterClockwise,
}

/// <summary>What sprites and textures have in common.</summary>
public abstract class PictureWidget : Widget
{
    /// <summary>Holds the whole picture while a round fill is cut from it.</summary>
    private protected static readonly QuadList Uncut = new();

    public Flip Flip { get; set => Set(ref field, value); }

    public Fill Fill { get; set => Set(ref field, value); }

    /// <summary>How much of the picture is shown, 0 to 1. A picture with cuts becomes shorter along a line instead of losing its edge.</summary>
    public float FillAmount { get; set => Set(ref field, value); } = 1;

    /// <summary>Takes the size of the picture that is shown now.</summary>
    public void SizeToPicture()
    {
        Width = (int)MathF.Round(OwnSize.X);
        Height = (int)MathF.Round(OwnSize.Y);
    }

    /// <summary>The part of the rectangle that a fill along a line leaves.</summary>
    protected Area FilledPart(Area all)
    {
        float amount = Math.Clamp(FillAmount, 0, 1);
        (float width, float height) = (all.Width * amount, all.Height * amount);
        return Fill switch
        {
            Fill.FromLeft => new(all.Left + width / 2, all.Y, width, all.Height),
            Fill.FromRight => new(all.Right - width / 2, all.Y, width, all.Height),
            Fill.FromBottom => new(all.X, all.Bottom + height / 2, all.Width, height),
            Fill.FromTop => new(all.X, all.Top - height / 2, all.Width, height),
            _ => all,
        };
    }

    protected bool IsRound => Fill is Fill.Clockwise or Fill.CounterClockwise && FillAmount < 1;

    /// <summary>Keeps what a round fill shows of the whole picture.</summary>
    protected void CutRound(QuadList whole, QuadList into)
    {
        float angle = MathF.Tau * Math.Clamp(FillAmount, 0, 1);
        if (angle <= 0) return;
        Vector2 middle = Bounds.Middle;
        Wedge(0, MathF.Min(angle, MathF.PI));
        if (angle > MathF.PI) Wedge(MathF.PI, angle);

        void Wedge(float from, float to)
        {
            bool isClockwise = Fill == Fill.Clockwise;
            Vector3 first = Clipping.Line(middle, middle + Way(from)), last = Clipping.Line(middle + Way(to), middle);
            whole.CutInto(into, isClockwise ? [first, last] : [-first, -last]);
        }

        Vector2 Way(float turned) => new(Fill == Fill.Clockwise ? MathF.Sin(turned) : -MathF.Sin(turned), MathF.Cos(turned));
    }
}
