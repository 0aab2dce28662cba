namespace Quillmoor.Art.Figures;

/// <summary>
/// What sets a face apart from others, for whoever paints it larger than a body shows it. Places are seen from the front: the head's middle is 0,
/// its radius 100, and y grows downwards.
/// </summary>
internal sealed record Features(uint Skin, uint Iris, uint Brow)
{
    /// <summary>Where people have their eyes.</summary>
    public static readonly Vector2 Usual = new(38, 8);

    /// <summary>From 0 to 3: even, tall, wide and small.</summary>
    public int EyeShape { get; init; }

    /// <summary>From 0 to 4: gentle, wide, open, wry and gentle again.</summary>
    public int Smile { get; init; }

    public uint EyeWhite { get; init; } = 0xFFF8EE;

    /// <summary>Of the eye on the viewer's right.</summary>
    public Vector2 Eye { get; init; } = Usual;

    /// <summary>1 for people; brows and cheeks go with it.</summary>
    public float EyeSize { get; init; } = 1;

    /// <summary>Null for a mouth that has been carved.</summary>
    public float? MouthY { get; init; } = 41;

    public float MouthSize { get; init; } = 1;

    public bool IsOld { get; init; }

    public bool IsYoung { get; init; }

    public bool HasLashes { get; init; }

    public bool HasFreckles { get; init; }

    public bool HasThickBrows { get; init; }

    /// <summary>More than 0 for those who worry, less for the grumpy.</summary>
    public int Temper { get; init; }
}
