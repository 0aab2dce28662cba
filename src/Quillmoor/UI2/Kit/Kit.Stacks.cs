namespace Quillmoor;

// Places that follow from sizes. They are worked out once, when the layout is built, so a text in a stack needs a width.
public static partial class Kit
{
    /// <summary>Parts side by side from left to right, around the middle of the stack.</summary>
    public static SceneObject Horizontal(string name, int gap, params ReadOnlySpan<SceneObject> parts) =>
        Stack(name, Vector2.UnitX, gap, Pivot.Center, parts);

    /// <param name="align">The side on which parts of different heights are flush.</param>
    public static SceneObject Horizontal(string name, int gap, Pivot align, params ReadOnlySpan<SceneObject> parts) =>
        Stack(name, Vector2.UnitX, gap, align, parts);

    /// <summary>Parts from the top down, around the middle of the stack.</summary>
    public static SceneObject Vertical(string name, int gap, params ReadOnlySpan<SceneObject> parts) =>
        Stack(name, -Vector2.UnitY, gap, Pivot.Center, parts);

    /// <param name="align">The side on which parts of different widths are flush.</param>
    public static SceneObject Vertical(string name, int gap, Pivot align, params ReadOnlySpan<SceneObject> parts) =>
        Stack(name, -Vector2.UnitY, gap, align, parts);

    /// <summary>Empty room in a stack, or a box of a fixed size for parts that take turns in one place.</summary>
    public static SceneObject Box(string name, int width, int height, params ReadOnlySpan<SceneObject> contents) =>
        Picture(name, width: width, height: height).With(contents);

    /// <summary>The size of each of so many equal parts that fill a length.</summary>
    public static int Share(int length, int count, int gap) => (length + gap) / count - gap;

    public static SceneObject At(this SceneObject part, float x, float y)
    {
        part.LocalPosition = new(x, y, 0);
        return part;
    }

    public static SceneObject Scaled(this SceneObject part, float scale)
    {
        part.LocalScale = new(scale, scale, 1);
        return part;
    }

    /// <summary>Puts a part against a side or into a corner of a box around the origin, a margin away from the edge.</summary>
    public static SceneObject Against(this SceneObject part, Pivot side, int boxWidth, int boxHeight, int margin = 0)
    {
        Area room = RoomOf(part);
        Vector2 free = (new Vector2(boxWidth, boxHeight) - room.Size) / 2 - new Vector2(margin);
        Vector2 place = free * DirectionOf(side) - room.Middle;
        return part.At(place.X, place.Y);
    }

    private static SceneObject Stack(string name, Vector2 direction, int gap, Pivot align, ReadOnlySpan<SceneObject> parts)
    {
        Vector2 along = Vector2.Abs(direction), across = Vector2.One - along, thickest = default;
        float length = gap * (parts.Length - 1);
        foreach (SceneObject part in parts)
        {
            length += Vector2.Dot(RoomOf(part).Size, along);
            thickest = Vector2.Max(thickest, RoomOf(part).Size * across);
        }

        float next = -length / 2;
        foreach (SceneObject part in parts)
        {
            Area room = RoomOf(part);
            float size = Vector2.Dot(room.Size, along);
            Vector2 flush = (thickest - room.Size * across) / 2 * DirectionOf(align);
            Vector2 place = direction * (next + size / 2) + flush - room.Middle;
            part.At(MathF.Round(place.X), MathF.Round(place.Y));
            next += size + gap;
        }

        return Group(name, parts);
    }

    private static Vector2 DirectionOf(Pivot side) => new(side.SideX(), side.SideY());

    /// <summary>What a part covers around its own place: its widget or its clipped view, whatever sticks out; else all of its children.</summary>
    private static Area RoomOf(SceneObject part)
    {
        Area room = part.Get<Widget>() switch
        {
            Label { Height: 0 } empty => empty.Bounds with { Y = empty.FontSize * -empty.Pivot.SideY() / 2f, Height = empty.FontSize },
            { } widget => widget.Bounds,
            null => part.Get<Panel>() is { Clips: true } view ? view.ClipRegion : RoomOfChildren(part),
        };
        Vector2 scale = part.LocalScale.AsVector2();
        return Area.Between((room.Middle - room.Size / 2) * scale, (room.Middle + room.Size / 2) * scale);
    }

    private static Area RoomOfChildren(SceneObject part)
    {
        List<Area> rooms = [.. part.Children.Select(child => RoomOf(child).Moved(child.LocalPosition.AsVector2()))];
        if (rooms.Count == 0) return default;
        return Area.Between(
            new(rooms.Min(room => room.Left), rooms.Min(room => room.Bottom)),
            new(rooms.Max(room => room.Right), rooms.Max(room => room.Top)));
    }
}
