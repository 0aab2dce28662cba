namespace Quillmoor;

/// <summary>Draws its object and all below it over the menu.</summary>
public sealed class RenderOrderModifier : SceneComponent
{
    private const int Lead = 1000;

    protected override void Created() => Owner.GetOrAdd<Panel>().Depth = (MenuPanel.Instance?.Owner.FindAbove<Panel>()?.Depth ?? 0) + Lead;
}
