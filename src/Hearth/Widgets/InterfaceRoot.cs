namespace Hearth;

/// <summary>
/// Everything that belongs to the interface stands below an object with this component. 640 of its units are one unit of the world; the origin
/// is the middle of the screen, y points up.
/// </summary>
public sealed class InterfaceRoot : SceneComponent
{
    public const int ReferenceWidth = 720, ReferenceHeight = 1280, UnitsPerWorldUnit = 640;

    /// <summary>From an object's own coordinates to the reference screen.</summary>
    public static Matrix3x2 PlaceOf(SceneObject thing)
    {
        Matrix4x4 place = thing.Matrix;
        return new Matrix3x2(place.M11, place.M12, place.M21, place.M22, place.M41, place.M42) * UnitsPerWorldUnit;
    }

    protected internal override void Created() => Owner.LocalScale = new(1f / UnitsPerWorldUnit);

    protected internal override void Activated() => InterfaceOrder.Roots.Add(this);

    protected internal override void Deactivated() => InterfaceOrder.Roots.Remove(this);
}
