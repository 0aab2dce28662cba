/*
 * Holds measures and small builders from which the hero windows put their layouts together. Each
 * builder returns a scene object for the caller to place, and most hand the widget inside it back
 * through an out parameter, so that the window can fill it later. Nothing is kept here between
 * calls.
 */
namespace Quillmoor;

/// <summary>Parts that the layouts of hero windows share.</summary>
public static class HeroKit
{
    /// <summary>
    /// Two columns and the gap between them fill the inside of a sheet: an Inside of 608 gives (608
    /// - 8) / 2 = 300 for each column.
    /// </summary>
    public const int Inside = Kit.SheetWidth - 32, Gap = 8, Column = (Inside - Gap) / 2;
    public const int MarkSize = 48, StageMargin = 12, HeadingHeight = 26;

    private const int HeadingFont = 21, StarSize = 36, StarsWidth = 130;

    /// <summary>The studio's square picture in front of a glow, cut off at its sides. A drag turns the hero.</summary>
    public static SceneObject Stage(int width, int height, out TextureWidget picture)
    {
        const int border = 6, glowSize = 280;
        // The part of the square picture's width that fits the frame without distortion. A stage
        // of 300 by 480 leaves 288 by 468 inside the border, a share of about 0.62. The cast comes
        // before the division, as whole numbers would give 0 here.
        float share = (float)(width - border * 2) / (height - border * 2);
        picture = new() { Width = width - border * 2, Height = height - border * 2, Part = new(0, 0, share, 1) };
        return Kit.Card("Stage", width, height,
            Kit.Picture("Rays", "rays", glowSize, color: Hue.Honey),
            new SceneObject("Model") { picture, new TouchBox { Width = width, Height = height }, new HeroDetailTextureRotator() });
    }

    public static SceneObject Stars(out UIGradeStarDrawer stars) => UIGradeStarDrawer.Build("Stars", StarSize, StarsWidth).Into(out stars);

    public static SceneObject EvolutionMedal(out Label number) =>
        Kit.Picture("Evolution", "medal", MarkSize).With(Kit.Text("Number", 25, width: MarkSize, color: Hue.White, outline: 3).Into(out number));

    public static SceneObject Heading(int width, out Label label) =>
        Kit.Box("Heading", width, HeadingHeight, Kit.Title("Label", HeadingFont, width: width, color: Hue.Heading).Into(out label));

    /// <summary>
    /// The heading is always one Column wide, so the contents should be made to that width as well.
    /// </summary>
    public static SceneObject Titled(string name, out Label title, SceneObject contents) =>
        Kit.Vertical(name, 0, Heading(Column, out title), contents);

    public static SceneObject Paragraph(string name, int size, int width, int height, out Label label) =>
        Kit.Box(name, width, height, Kit.Text("Label", size, width: width, height: height, color: Hue.Plum).Into(out label));
}
