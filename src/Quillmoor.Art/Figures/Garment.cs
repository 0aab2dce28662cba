namespace Quillmoor.Art.Figures;

/// <summary>What covers trunk and legs. In portraits it is a tunic until <see cref="Bust"/> has a finer cut for it.</summary>
/// <param name="IsCoat">It covers the legs behind.</param>
internal sealed record Garment(Action<Person, Piece> Usual, Skirt? Skirt = null, bool IsCoat = false, bool IsArmour = false) : Recipe(Usual);

/// <param name="Boots">How high they are below it.</param>
/// <param name="Gilding">The hem that grown heroes get: its inside, its height and its outside.</param>
internal sealed record Skirt(float Boots, (float Inner, float Low, float Outer) Gilding)
{
    public static readonly Skirt ToFloor = new(.1f, (.255f, .11f, .3f));
}
