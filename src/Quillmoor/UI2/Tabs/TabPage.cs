namespace Quillmoor;

/// <summary>The measures that the pages of a tall window with tabs share: a head, a list, and a bar of buttons at the foot.</summary>
public abstract class TabPage : SceneComponent
{
    public const int Width = Kit.WindowWidth - 32, Height = 996, HeadHeight = 72;
    protected const int Inside = 596, BarHeight = 98, Gap = 10, SmallButton = 54;
    protected const int TallList = Height - HeadHeight - BarHeight - Gap * 2, FullList = TallList + BarHeight;

    protected static GameInstance Game => GameInstance.Instance;

    protected static SceneObject Head(params ReadOnlySpan<SceneObject> parts) =>
        Kit.Box("Head", Width, HeadHeight, parts).Against(Pivot.Top, Width, Height);

    protected static SceneObject Heading(string name, out Label label, int width = Inside, Pivot pivot = Pivot.Center) =>
        Kit.Title(name, 27, "", width, pivot, Hue.Heading).Into(out label);

    protected static SceneObject Bar(params ReadOnlySpan<SceneObject> buttons) =>
        Kit.ButtonBar("Bar", 0, 0, Width, Kit.Horizontal("Buttons", Gap, buttons)).Against(Pivot.Bottom, Width, Height);

    /// <summary>Stands on the bar.</summary>
    protected static SceneObject List(int height, int cell, SceneObject row) =>
        Kit.Rows("Rows", 0, (height - Height) / 2f + BarHeight + Gap, Inside, height, cell, row);

    /// <summary>For a page without a bar.</summary>
    protected static SceneObject ListToFoot(int height, int cell, SceneObject row) =>
        Kit.Rows("Rows", 0, (height - Height) / 2f + Gap, Inside, height, cell, row);

    /// <summary>What an empty list says, under a picture.</summary>
    protected static SceneObject Empty(string picture, out Label label) =>
        Kit.Text("Empty", 0, -60, 25, "", Inside - 60, 120, color: Hue.Second).Into(out label)
            .With(Kit.Picture("Picture", 0, 120, picture, 110, color: Hue.White.WithAlpha(.75f)));
}
