namespace Quillmoor;

/// <summary>A place in a layout that makes its part by itself.</summary>
public abstract class TemplatePlace<T>(string template) : SceneComponent where T : SceneComponent
{
    private T? part;

    protected T Part => part ??= Templates.Create<T>(template, Owner)!;

    protected override void Created() => _ = Part;
}
