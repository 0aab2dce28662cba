/*
 * Hands two named recipes to Endless, each one layer of the soft picture, at the same strength for
 * its whole life.
 */
using Hearth;

namespace Quillmoor.Art.Effects;

public static partial class EffectBook
{
    /// <summary>What belongs to the scenery itself.</summary>
    private static void AddRoomLife()
    {
        Endless("Glow", new Bits(EffectCells.Soft, 0xFFB04A, 1.25f) { Alpha = .34f, Shine = Shine.Stays });
        Endless("Moonlight", new Bits(EffectCells.Soft, 0xFFE9B8, 5.4f) { Alpha = .3f, Shine = Shine.Stays });
    }
}
