namespace Quillmoor;

public sealed partial class CILoader
{
    private const int Depth = 900;

    public static SceneObject Build(out CILoader made)
    {
        made = new() { CITexture = new() { Depth = Depth }, Mark = new() { Width = 560, Height = 560 } };
        return new("StudioMark")
        {
            made,
            made.CITexture,
            Kit.Picture("Evening", 0, 0, "white", PaintedLayer.StageWidth, PaintedLayer.StageHeight, Hue.Evening),
            new SceneObject("Lantern", 0, 70) { made.Mark },
            Kit.Title("Studio", 0, -130, 64, "Pellix", color: Hue.Butter, outline: 6),
        };
    }
}
