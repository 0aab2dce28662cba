namespace Hearth;

/// <summary>Marks for the square cells of a floor, row by row from its front. What they mean is the game's business.</summary>
public sealed class FloorGrid : SceneComponent
{
    public int Columns { get; set; }

    public byte[] Marks { get; set; } = [];

    /// <summary>Of the clouds that rise where somebody lands on it or falls.</summary>
    public Color Dust { get; set; } = Color.White;
}
