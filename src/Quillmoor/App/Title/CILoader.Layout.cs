/*
 * Builds the tree of the studio's mark and hands out its component with panel and picture already
 * set, because Initialize and the coroutine use both; the panel is what they fade.
 */
namespace Quillmoor;

public sealed partial class CILoader
{
    private const int Depth = 900, MarkSize = 560;

    public static SceneObject Build(out CILoader made)
    {
        made = new() { CITexture = new() { Depth = Depth }, Mark = new() { Width = MarkSize, Height = MarkSize } };
        return new("StudioMark")
        {
            made,
            made.CITexture,
            Kit.Picture("Evening", "white", PaintedLayer.StageWidth, PaintedLayer.StageHeight, Hue.Evening),
            new SceneObject("Lantern", 0, 70) { made.Mark },
            Kit.Title("Studio", 64, "Pellix", color: Hue.Butter, outline: 6).At(0, -130),
        };
    }
}
