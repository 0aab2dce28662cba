/*
 * Lays out a popup row with a caption on the left, then a number and the medal icon, and hands
 * both labels to the caller, who fills them in.
 */
namespace Quillmoor;

/// <summary>A row of a popup: a caption, and a number of medals.</summary>
internal static class MedalRow
{
    private const int Height = 56, IconSize = 40, ValueWidth = 130, Gap = 12;

    /// <summary>
    /// The caption gets the inside width less 230: 40 for the icon, 130 for the number and five
    /// gaps of 12.
    /// </summary>
    public static SceneObject Build(string name, out Label caption, out Label value) =>
        Kit.Picture(name, "row-even", Kit.PopUpInside, Height).With(Kit.Horizontal("Parts", Gap,
            Kit.Text("Name", 24, width: Kit.PopUpInside - IconSize - ValueWidth - Gap * 5, pivot: Pivot.Left).Into(out caption),
            Kit.Title("Medals", 29, width: ValueWidth, pivot: Pivot.Right).Into(out value),
            Kit.Picture("Icon", Kit.IconOf(CostType.Medal), IconSize)));
}
