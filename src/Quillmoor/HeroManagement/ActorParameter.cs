/*
 * Pairs a whole CurHP with a float MaxHP, so dividing them keeps the fraction.
 */
namespace Quillmoor;

[Awaits("Heroes")]
public sealed class ActorParameter
{
    public int CurHP { get; set; }

    public float MaxHP { get; set; }
}
