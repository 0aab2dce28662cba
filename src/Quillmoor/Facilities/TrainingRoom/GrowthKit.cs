namespace Quillmoor;

/// <summary>Parts that the cards and the results of the training room share.</summary>
public static class GrowthKit
{
    public const int RowHeight = 40;

    private const int Gap = 6, ArrowSize = 24, Font = 25;

    /// <summary>A value, an arrow, and what the value becomes.</summary>
    public static SceneObject Change(string name, int width, out Label before, out Label after, Color? afterColor = null)
    {
        int half = (width - ArrowSize) / 2 - Gap;
        return Kit.Box(name, width, RowHeight, Kit.Horizontal("Values", Gap,
            Kit.Title("Before", Font, width: half, pivot: Pivot.Right).Into(out before),
            Kit.Picture("Arrow", "arrow-right", ArrowSize),
            Kit.Title("After", Font, width: half, pivot: Pivot.Left, color: afterColor).Into(out after)));
    }

    /// <summary>The same on a striped row, behind a caption.</summary>
    public static SceneObject NamedChange(string name, int width, out Label caption, out Label before, out Label after)
    {
        const int valuesWidth = 130, inset = 12;
        return Kit.Picture(name, "row-even", width, RowHeight).With(Kit.Horizontal("Parts", 0,
            Kit.Text("Caption", 22, width: width - valuesWidth - inset, pivot: Pivot.Left, color: Hue.Plum).Into(out caption),
            Change("Change", valuesWidth, out before, out after, Hue.Gain)));
    }

    /// <summary>Coloured when the value has risen.</summary>
    public static string Highlighted(string text, bool hasRisen) => hasRisen ? BBCodeProcedure.SetBBCode(BBCodeType.Blue, text) : text;
}
