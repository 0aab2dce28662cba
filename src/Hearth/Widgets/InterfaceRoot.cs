namespace Hearth;

/// <summary>
/// Everything that belongs to the interface stands below an object with this component. 640 of its units are one unit of the world; the origin
/// is the middle of the screen, y points up.
/// </summary>
public sealed class InterfaceRoot : SceneComponent
{
    public const int ReferenceWidth = 720, ReferenceHeight = 1280, UnitsPerWorldUnit = 640;

    protected internal override void Created() => Owner.LocalScale = new(1f / UnitsPerWorldUnit);
}
