namespace Quillmoor;

/// <summary>For a part of a layout, which always has the same size.</summary>
public sealed class LitAsOne : SceneComponent, ILitAsOne
{
    /// <summary>Measured from its object.</summary>
    public Area Extent { get; init; }

    public Area Light => OnScreen(Owner, Extent);

    public static Area OnScreen(SceneObject thing, Area extent)
    {
        Matrix3x2 place = InterfaceRoot.PlaceOf(thing);
        return Area.Between(Vector2.Transform(new(extent.Left, extent.Bottom), place), Vector2.Transform(new(extent.Right, extent.Top), place));
    }
}
