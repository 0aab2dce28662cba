namespace Quillmoor;

/// <summary>Names the material of a mesh in a template, so that its bundle can be given back with the template.</summary>
public sealed class StringContainer : SceneComponent
{
    public string MainInfoString = "";
}
