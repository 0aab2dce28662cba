namespace Quillmoor;

public sealed partial class MenuControl
{
    /// <summary>Five places share the width of the screen.</summary>
    internal const int PlaceWidth = InterfaceRoot.ReferenceWidth / 5;

    internal const int Depth = 100;

    /// <summary>The upper edge of the wood, from the middle of its buttons.</summary>
    internal const int BarTop = BarHeight / 2 - BarDrop;

    private const int BarHeight = 104, BarDrop = 13;

    public static SceneObject Build(out MenuControl menu)
    {
        menu = new() { SpacingHeight = 24, Categories = new("Categories", PlaceWidth / 2f, 0) };
        SceneObject bar = Bar(-ShownPosition.X);
        foreach (float place in (float[])[-.5f, .5f])
            bar.With(Kit.Picture("Groove", "white", 3, 68, Hue.Ink.WithAlpha(.28f)).At(place * PlaceWidth, -2));
        return new SceneObject("BottomMenu") { new Panel { Depth = Depth }, menu, bar, menu.Categories }.Hidden();
    }

    /// <summary>The wood behind the buttons.</summary>
    internal static SceneObject Bar(float x) =>
        Kit.Picture("Bar", "bottom-bar", InterfaceRoot.ReferenceWidth, BarHeight).At(x, -BarDrop).With(new TouchBox());
}
