/*
 * Turns an animation into its clip name, with the enum's number as index, so enum and table must
 * keep the same order.
 */
namespace Quillmoor;

public static class HeroAnimationNames
{
    public static string ClipName(this HeroAnimationType animation) => ClientConstants.CharacterAnimationNames[(int)animation];
}
