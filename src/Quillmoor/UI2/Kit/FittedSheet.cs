namespace Quillmoor;

/// <summary>Stacks the rows below its object from the top down, and makes the sign as high as they need. Hidden rows take no room.</summary>
public sealed class FittedSheet : SceneComponent
{
    private const int Head = 78, Foot = 34, Gap = 24, WidthStep = 12;

    /// <summary>A large text gets room to breathe; a small one belongs closely to its neighbours.</summary>
    private const int SmallText = 23, Air = 14;

    public HangingSign Sign;

    /// <summary>The widest that a text may be.</summary>
    public int Width;

    /// <summary>Happens by itself once the window has been filled; for rows that change later.</summary>
    public void Arrange()
    {
        List<(SceneObject Row, Area Room)> rows = [.. Owner.Children.Where(row => row.Active).Select(row => (row, RoomOf(row)))];
        float needed = Head + rows.Sum(row => row.Room.Height) + Gap * (rows.Count - 1) + Foot;
        Sign.Resize((int)MathF.Ceiling(needed / 4) * 4);
        float top = Sign.Height / 2f - Head;
        foreach ((SceneObject row, Area room) in rows)
        {
            row.LocalPosition = row.LocalPosition with { Y = MathF.Round(top - room.Top) };
            top -= room.Height + Gap;
        }
    }

    protected override void Started() => Arrange();

    /// <summary>A row with a widget of its own is as high as that one, whatever sticks out.</summary>
    private Area RoomOf(SceneObject row)
    {
        if (row.Get<Label>() is not { } text) return row.Get<Widget>()?.Bounds ?? WidgetBounds.Of(row, row);
        if (text.Wraps) EvenOut(text);
        return new(0, 0, text.TextSize.X, text.TextSize.Y + (text.FontSize > SmallText ? Air : -Air));
    }

    /// <summary>As narrow as it gets without another line, so that no word stands alone at the end.</summary>
    private void EvenOut(Label text)
    {
        text.Width = Width;
        Vector2 full = text.TextSize;
        if (full.Y < text.FontSize * 2 || full.Y > text.FontSize * 5) return;
        int best = Width;
        for (text.Width = (int)full.X - WidthStep; text.Width > Width / 2 && text.TextSize.Y == full.Y; text.Width -= WidthStep) best = text.Width;
        text.Width = best;
    }
}
