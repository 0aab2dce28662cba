namespace Quillmoor;

public sealed partial class CILoader
{
    private const int Depth = 900;

    public static SceneObject Build(out CILoader made)
    {
        made = new() { CITexture = new() { Depth = Depth } };
        return new("StudioMark")
        {
            made,
            made.CITexture,
            Kit.Picture("Night", 0, 0, "white", 800, InterfaceRoot.ReferenceHeight, Hue.Night),
            Kit.Picture("Lantern", 0, 20, "lantern", 170),
        };
    }
}
