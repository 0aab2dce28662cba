namespace Quillmoor;

/// <summary>Moves all widgets below its object to another depth and keeps their order.</summary>
public sealed class UIWidgetDepthController : SceneComponent
{
    private readonly List<(Widget Widget, int Depth)> widgets = [];

    public void SetBaseDepth(int baseDepth)
    {
        foreach ((Widget widget, int depth) in widgets) widget.Depth = baseDepth + depth;
    }

    protected override void Started()
    {
        foreach (Widget widget in Owner.FindAll<Widget>(inactive: true)) widgets.Add((widget, widget.Depth));
    }
}
