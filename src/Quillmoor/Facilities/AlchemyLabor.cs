/*
 * Carries the id and the finish time of one alchemy job.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class AlchemyLabor
{
    public long InstanceID { get; set; }

    public UTCDateTime FinishTime { get; set; }
}
