namespace Quillmoor.Art.Figures;

/// <summary>What sets a face apart from others, for whoever paints it larger than a body shows it.</summary>
internal sealed record Features(uint Skin, uint Iris, uint Brow)
{
    /// <summary>From 0 to 3: even, tall, wide and small.</summary>
    public int EyeShape { get; init; }

    public bool IsOld { get; init; }

    public bool IsYoung { get; init; }

    public bool HasLashes { get; init; }

    public bool HasFreckles { get; init; }

    public bool HasThickBrows { get; init; }

    /// <summary>More than 0 for those who worry, less for the grumpy.</summary>
    public int Temper { get; init; }
}
