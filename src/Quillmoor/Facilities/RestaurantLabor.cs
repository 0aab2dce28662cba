/*
 * Pairs a restaurant job's id with the time it finishes.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class RestaurantLabor
{
    public long InstanceID { get; set; }

    public UTCDateTime FinishTime { get; set; }
}
