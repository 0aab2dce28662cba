namespace Quillmoor;

/// <summary>Parts that the layouts of the smith's windows share.</summary>
public static class SmithyKit
{
    public const int Inside = TabPage.Inside, Margin = 16, CardInside = Inside - Margin * 2, IconSize = StandardIconHandler.Size, HeadingHeight = 34;
    public const int ArrowSize = 40, ButtonWidth = 400;

    private const int MostMaterials = 5;

    public static SceneObject Icon(string name, HandlerType type, out StandardIconDefaultHolder holder, int size = IconSize) =>
        Kit.Box(name, size, size, Kit.Group("Place").Scaled((float)size / IconSize).With(holder = new() { IconType = type }));

    public static SceneObject Arrow(int size = ArrowSize) => Kit.Picture("Arrow", "arrow-right", size, color: Hue.Honey);

    public static SceneObject Heading(int width, out Label label) =>
        Kit.Box("Heading", width, HeadingHeight,
            Kit.Title("Label", 25, width: width, pivot: Pivot.Left, color: Hue.Heading).At(-width / 2f, 0).Into(out label));

    /// <summary>A text in a box of its own, so that it takes its room in a stack while it is empty.</summary>
    public static SceneObject Cell(string name, int size, int width, int height, Pivot pivot, Color color, out Label label) =>
        Kit.Box(name, width, height,
            Kit.Text("Label", size, width: width, pivot: pivot, color: color).At(width / 2f * pivot.SideX(), 0).Into(out label));

    public static SceneObject Materials(out Label title, out UiRequiredMaterialsHolder holder)
    {
        SceneObject row = UiRequiredMaterialsHolder.Build("Needed", MostMaterials).Into(out holder);
        holder.HidesEmptyPlaces = true;
        return Kit.Vertical("Materials", 4, HeroKit.Heading(CardInside, out title), row);
    }

    /// <summary>What stands in place of a choice that has not been made, under a picture.</summary>
    public static SceneObject Prompt(string picture, out Label label)
    {
        const int pictureSize = 112, drop = 66, font = 25;
        return Kit.Text("Prompt", font, width: CardInside, color: Hue.Second).At(0, -drop).Into(out label)
            .With(Kit.Emblem(picture, pictureSize).At(0, pictureSize / 2f + font));
    }
}
