/*
 * Pairs a job's id with its finish time, both changeable later.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BlacksmithLabor
{
    public long InstanceID { get; set; }

    public UTCDateTime FinishTime { get; set; }
}
