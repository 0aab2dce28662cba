namespace Hearth;

public enum Shading
{
    /// <summary>Painted wood with an ink edge and rim light, moved by bones.</summary>
    Body,

    /// <summary>Texture times the light stored in the colours.</summary>
    Scenery,

    /// <summary>Texture times colour, alpha counts.</summary>
    Plain,
}

/// <summary>How a mesh is drawn. Shared by its users until one asks for an own copy.</summary>
public sealed class Material(Shading shading = Shading.Body, Texture? texture = null)
{
    public Shading Shading { get; set; } = shading;

    public Texture? Texture { get; set; } = texture;

    /// <summary>Multiplies everything; alpha below 1 lets the background through.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>The light at the place where a body stands.</summary>
    public Color Light { get; set; } = Color.White;

    /// <summary>Lies over a body's own colours by its alpha, and takes the light of its place.</summary>
    public Color Glaze { get; set; } = Color.Clear;

    /// <summary>Painted over the body by its alpha, glaze included.</summary>
    public Color Flash { get; set; } = Color.Clear;

    /// <summary>Light along the edge; alpha is its strength.</summary>
    public Color Rim { get; set; } = new(1, .86f, .6f, .35f);

    /// <summary>The higher, the narrower the light along the edge.</summary>
    public float RimPower { get; set; } = 3;

    /// <summary>Light on the ink of the line: black is plain ink.</summary>
    public Color Outline { get; set; } = new(0, 0, 0);

    /// <summary>In units of the world; 0 draws no outline.</summary>
    public float OutlineWidth { get; set; }

    public Material Copy() => (Material)MemberwiseClone();
}
