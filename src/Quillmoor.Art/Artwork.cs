using Hearth;
using Quillmoor.Art.Interface;

namespace Quillmoor.Art;

/// <summary>Everything that this assembly gives the engine.</summary>
public static class Artwork
{
    public static readonly Atlas Kit = new("Kit", GameSprites.Paint);
}
