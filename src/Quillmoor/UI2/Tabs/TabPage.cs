namespace Quillmoor;

/// <summary>The measures that the pages of a full window with tabs share: a head, a list, and a bar of buttons at the foot.</summary>
public abstract class TabPage : SceneComponent
{
    public const int Width = Kit.SheetWidth, Height = Kit.FullPageHeight, HeadHeight = 72, Inside = 596;

    /// <summary>Of the middle, below the tabs.</summary>
    public const int Y = Kit.FullTabsY - Height / 2;

    protected const int BarHeight = Kit.ButtonBarHeight, Gap = 10, SmallButton = 54;
    protected const int TallList = Height - HeadHeight - BarHeight - Gap * 2, FullList = TallList + BarHeight;

    private const int SceneHeight = Inside * 200 / 640;

    /// <summary>What a list loses to a <see cref="Scene"/>.</summary>
    protected const int SceneRoom = SceneHeight + Gap * 2;

    protected static SceneObject Head(params ReadOnlySpan<SceneObject> parts) =>
        Kit.Box("Head", Width, HeadHeight, parts).Against(Pivot.Top, Width, Height);

    protected static SceneObject Heading(string name, out Label label, int width = Inside, Pivot pivot = Pivot.Center) =>
        Kit.Title(name, 27, width: width, pivot: pivot, color: Hue.Heading).Into(out label);

    protected static SceneObject Bar(params ReadOnlySpan<SceneObject> buttons) =>
        Kit.ButtonBar("Bar", Width, Kit.Horizontal("Buttons", Gap, buttons)).Against(Pivot.Bottom, Width, Height);

    /// <summary>Stands on the bar.</summary>
    protected static SceneObject List(int height, int cell, SceneObject row) =>
        Kit.Rows("Rows", Inside, height, cell, row).At(0, (height - Height) / 2f + BarHeight + Gap);

    /// <summary>For a page without a bar.</summary>
    protected static SceneObject ListToFoot(int height, int cell, SceneObject row) =>
        Kit.Rows("Rows", Inside, height, cell, row).At(0, (height - Height) / 2f + Gap);

    /// <summary>A picture at the foot of a page whose list is short.</summary>
    /// <param name="foot">The height of what stands below it.</param>
    protected static SceneObject Scene(out UITexture picture, int foot = 0) =>
        new SceneObject("Scene") { (picture = new() { Width = Inside, Height = SceneHeight }) }.Against(Pivot.Bottom, Width, Height, foot + Gap * 2);

    protected static SceneObject ListOverScene(int height, int cell, SceneObject row) =>
        Kit.Rows("Rows", Inside, height, cell, row).At(0, (height - Height) / 2f + Gap + SceneRoom);

    /// <summary>What an empty list says, under a picture.</summary>
    protected static SceneObject Empty(string picture, out Label label) =>
        Kit.Text("Empty", 25, width: Inside - 60, height: 120, color: Hue.Second).At(0, -60).Into(out label)
            .With(Kit.Picture("Picture", picture, 110, color: Hue.White.WithAlpha(.75f)).At(0, 120));
}
