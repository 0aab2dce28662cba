namespace Hearth;

/// <summary>Shows an area on the floor around its object: a pale field with a bright edge. It turns with the object; forward is +z.</summary>
public sealed class GroundMark : SceneComponent
{
    private const float Lift = .03f, EdgeWidth = .12f, FieldAlpha = .3f, DegreesAPiece = 7.5f;

    private readonly MeshBody body = new() { SharedMaterial = new(Shading.Plain) };

    public Color Color
    {
        get => body.SharedMaterial!.Tint;
        set => body.SharedMaterial!.Tint = value;
    }

    /// <summary>A circle, or the part of it that lies within so many degrees around the forward direction.</summary>
    public void ShowSector(float radius, float degrees = 360)
    {
        degrees = Math.Clamp(degrees, 1, 360);
        int pieces = (int)MathF.Ceiling(degrees / DegreesAPiece);
        List<Vector2> outline = degrees < 360 ? [default] : [];
        for (int i = 0; i < (degrees < 360 ? pieces + 1 : pieces); i++)
        {
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degrees * ((float)i / pieces - .5f)));
            outline.Add(new Vector2(sin, cos) * radius);
        }

        Show(outline, new(0, degrees < 360 ? radius / 2 : 0));
    }

    /// <summary>A box or a lane, by half its width and half its length.</summary>
    public void ShowBox(float halfWidth, float halfLength) =>
        Show([new(-halfWidth, halfLength), new(halfWidth, halfLength), new(halfWidth, -halfLength), new(-halfWidth, -halfLength)], default);

    public void Hide() => body.Mesh = null;

    protected internal override void Created() => Owner.Add(body);

    /// <param name="outline">Clockwise from above; all of it can be seen from <paramref name="middle"/>.</param>
    private void Show(List<Vector2> outline, Vector2 middle)
    {
        int count = outline.Count;
        uint field = Color.White.WithAlpha(FieldAlpha).Bytes;
        List<Vector3> places = [];
        List<uint> colors = [];
        List<int> indices = [];
        for (int i = 0; i < count; i++)
        {
            int next = (i + 1) % count;
            Vector2 before = Inwards(outline[(i + count - 1) % count], outline[i]), after = Inwards(outline[i], outline[next]);
            Vector2 inner = outline[i] + (before + after) * EdgeWidth / MathF.Max(.3f, 1 + Vector2.Dot(before, after));
            places.AddRange(OnFloor(outline[i]), OnFloor(inner));
            colors.AddRange(uint.MaxValue, field);
            indices.AddRange(i * 2, next * 2, i * 2 + 1, next * 2, next * 2 + 1, i * 2 + 1, i * 2 + 1, next * 2 + 1, count * 2);
        }

        body.Mesh = new([.. places, OnFloor(middle)], [], [], [.. colors, field], [.. indices.Select(index => (ushort)index)]);

        static Vector3 OnFloor(Vector2 at) => new(at.X, Lift, at.Y);
        static Vector2 Inwards(Vector2 from, Vector2 to) => from == to ? default : Vector2.Normalize(new(to.Y - from.Y, from.X - to.X));
    }
}
