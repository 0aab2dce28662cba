/*
 * Shows up to two pairs of description and value for one level of a floor, as FloorTexts gives
 * them. Build makes both lines once; SetDescAndValues then switches them on or off and places the
 * first one.
 */
namespace Quillmoor;

/// <summary>The one or two things that a floor does. One stands in the middle, two stand around it.</summary>
public sealed class FloorFunctionLines : SceneComponent
{
    private const int LineHeight = 30, ValueWidth = 96, FontSize = 22;

    public SceneObject DescGroup1, DescGroup2;
    public Label Desc1, Desc2, ValueLabel1, ValueLabel2;

    public static SceneObject Build(int width, out FloorFunctionLines lines)
    {
        lines = new();
        return Kit.Box("Functions", width, LineHeight * 2,
            Line("First", out lines.Desc1, out lines.ValueLabel1).Taken(out lines.DescGroup1),
            Line("Second", out lines.Desc2, out lines.ValueLabel2).At(0, -LineHeight / 2f).Taken(out lines.DescGroup2)).With(lines);

        SceneObject Line(string name, out Label desc, out Label value) => Kit.Group(name,
            Kit.Text("Name", FontSize, width: width - ValueWidth, pivot: Pivot.Left, color: Hue.Plum).At(-width / 2f, 0).Into(out desc),
            Kit.Text("Value", FontSize + 2, width: ValueWidth, pivot: Pivot.Right, color: Hue.Gain).At(width / 2f, 0).Into(out value));
    }

    public void SetDescAndValues(InnManagementSpec row)
    {
        List<(string Desc, string Value)> lines = FloorTexts.GetUiDescAndValue(row);
        // Both groups are set on every call, so a line left on by an earlier row goes off when the
        // new row has fewer.
        DescGroup1.Active = lines.Count > 0;
        DescGroup2.Active = lines.Count > 1;
        if (lines.Count > 0) (Desc1.Text, ValueLabel1.Text) = lines[0];
        if (lines.Count > 1) (Desc2.Text, ValueLabel2.Text) = lines[1];
        // With two lines the first stands at +15 and the second at the -15 that Build gave it; a
        // single line stands at 0.
        DescGroup1.At(0, lines.Count > 1 ? LineHeight / 2f : 0);
    }
}
