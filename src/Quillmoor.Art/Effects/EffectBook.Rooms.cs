using Hearth;

namespace Quillmoor.Art.Effects;

public static partial class EffectBook
{
    /// <summary>What belongs to the scenery itself.</summary>
    private static void AddRoomLife()
    {
        Endless("Glow", new Bits(EffectCells.Soft, 0xFFB04A, 1.25f) { Alpha = .34f, Shine = Shine.Stays });
    }
}
