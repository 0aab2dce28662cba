namespace Quillmoor;

/// <summary>
/// Marks a static method that opens a window with its real texts, for the layout tests, the bench, the workbench and scripts.
/// It stands beside the window's layout; further samples of one window are told apart by <see cref="Variant"/>.
/// </summary>
/// <param name="shows">The type that comes up, where that is not the method's own.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SampleAttribute(Type? shows = null) : Attribute
{
    public Type? Shows { get; } = shows;

    public string? Variant { get; init; }
}
