namespace Quillmoor.Art.Figures;

/// <summary>One mesh of a figure: coarse or fine, dressed for the day or for bed.</summary>
internal sealed record Cut(string Name, bool IsFar, bool IsNight = false)
{
    public Design Design => Designs.Find(Name) ?? throw new ArgumentException($"There is no figure '{Name}'.");
}
