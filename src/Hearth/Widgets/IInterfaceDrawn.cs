namespace Hearth;

/// <summary>
/// A component that stands in the one order of the interface: by panel, then by depth, then by its place in the tree. Widgets do, and so can an
/// effect between two of them.
/// </summary>
public interface IInterfaceDrawn
{
    int Depth { get; }

    void Draw(QuadCanvas canvas);
}
