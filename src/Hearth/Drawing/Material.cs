using System.Numerics;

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
public sealed class Material
{
    private readonly Dictionary<string, Vector4> numbers = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Texture?> textures = new(StringComparer.Ordinal);

    public Material(Shading shading = Shading.Body, Texture? texture = null) => (Shading, Texture) = (shading, texture);

    private Material(Material other)
    {
        (Shading, Texture, Tint, Light) = (other.Shading, other.Texture, other.Tint, other.Light);
        (Flash, Rim, Outline, OutlineWidth) = (other.Flash, other.Rim, other.Outline, other.OutlineWidth);
        numbers = new(other.numbers, StringComparer.Ordinal);
        textures = new(other.textures, StringComparer.Ordinal);
    }

    public Shading Shading { get; set; }

    public Texture? Texture { get; set; }

    /// <summary>Multiplies everything; alpha below 1 lets the background through.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>The light at the place where a body stands.</summary>
    public Color Light { get; set; } = Color.White;

    /// <summary>Painted over the body by its alpha.</summary>
    public Color Flash { get; set; } = Color.Clear;

    /// <summary>Light along the edge; alpha is its strength.</summary>
    public Color Rim { get; set; } = new(1, .86f, .6f, .35f);

    public Color Outline { get; set; } = Color.Of(0x3B2140);

    /// <summary>In units of the world; 0 draws no outline.</summary>
    public float OutlineWidth { get; set; }

    public bool Has(string name) => numbers.ContainsKey(name) || textures.ContainsKey(name);

    public Vector4 Get(string name) => numbers.GetValueOrDefault(name);

    /// <summary>Colours and numbers by name, for shaders that look for them.</summary>
    public void Set(string name, Vector4 value) => numbers[name] = value;

    public Texture? GetTexture(string name) => textures.GetValueOrDefault(name);

    public void SetTexture(string name, Texture? texture) => textures[name] = texture;

    public Material Copy() => new(this);
}
