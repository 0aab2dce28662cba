/*
 * Holds a bed's feature type as a plain, freely settable value.
 */
namespace Quillmoor;

[Awaits("Heroes")]
public sealed class Bed
{
    public LevelFeatureType BedType { get; set; }
}
