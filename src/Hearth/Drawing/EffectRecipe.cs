namespace Hearth;

/// <summary>Effects are functions of time: any moment can be drawn again, nothing is kept from frame to frame.</summary>
/// <param name="Length">Seconds until the last sprite is gone; of one turn when it loops.</param>
public abstract record EffectRecipe(string Name, float Length, bool Loops = false)
{
    /// <summary>Seconds that sprites live on after a loop was told to stop.</summary>
    public float Fade { get; init; } = .5f;

    /// <summary>Draws the moment <paramref name="time"/>; <paramref name="strength"/> falls from 1 to 0 while a stopped loop fades.</summary>
    public abstract void Draw(float time, float strength, EffectCanvas canvas);
}

/// <summary>One of the white pictures of the effect texture, placed and coloured.</summary>
public struct EffectSprite
{
    public Vector3 At;

    /// <summary>Half the width; <see cref="Tall"/> is the height as a part of the width.</summary>
    public float Size;

    public float Tall, Roll;

    /// <summary>One of <see cref="EffectCells"/>.</summary>
    public int Cell;

    public Color Color;

    /// <summary>1 gives light, 0 paints over.</summary>
    public float Add;

    /// <summary>Lies on the floor instead of facing the camera.</summary>
    public bool Flat;

    /// <summary>What gives light has no alpha, so that light and paint go in one batch.</summary>
    public readonly uint Premultiplied
    {
        get
        {
            uint color = Color.Premultiplied;
            return color & 0xFFFFFF | (uint)((color >> 24) * (1 - Math.Clamp(Add, 0, 1)) + .5f) << 24;
        }
    }

    /// <summary>Half the width and half the height as vectors, between the directions to the right and up.</summary>
    public readonly (Vector3 Side, Vector3 Top) Reach(Vector3 right, Vector3 up)
    {
        (float sin, float cos) = MathF.SinCos(Roll);
        return ((right * cos + up * sin) * Size, (up * cos - right * sin) * (Size * Tall));
    }
}

/// <summary>Collects the sprites of all effects of a view, in the world's space.</summary>
public sealed class EffectCanvas
{
    private EffectSprite[] sprites = new EffectSprite[256];

    /// <summary>The texture with the white pictures; the program sets it at its start.</summary>
    public static Texture? Sheet { get; set; }

    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>Directions of the picture, in the world.</summary>
    public Vector3 Right { get; set; } = Vector3.UnitX;

    public Vector3 Up { get; set; } = Vector3.UnitY;

    public float Scale { get; set; } = 1;

    public Color Tint { get; set; } = Color.White;

    public int Count { get; private set; }

    public ReadOnlySpan<EffectSprite> Sprites => sprites.AsSpan(0, Count);

    public void Clear() => Count = 0;

    public void Sprite(Vector3 at, float size, int cell, Color color, float add = 1, float roll = 0, bool flat = false, float tall = 1)
    {
        if (Count == sprites.Length) Array.Resize(ref sprites, Count * 2);
        sprites[Count++] = new()
        {
            At = Vector3.Transform(at, Place),
            Size = size * Scale,
            Tall = tall,
            Roll = roll,
            Cell = cell,
            Color = color * Tint,
            Add = add,
            Flat = flat,
        };
    }
}
