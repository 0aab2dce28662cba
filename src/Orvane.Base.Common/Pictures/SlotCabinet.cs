using System.Numerics;

namespace Orvane.Base.Common.Pictures;

/// <summary>The cabinet of the slot machine, and where it has what lights up, turns or is pulled: from its middle, y up.</summary>
public static class SlotCabinet
{
    public const int Width = 680, Height = 1220, JackpotY = 358, ReelsY = 80, LampX = -284, LeverX = 296;

    public const int ReelPitch = 156, RowPitch = 130;

    public const int ReelsWidth = ReelPitch * SlotMachineRules.ReelCount, ReelsHeight = RowPitch * SlotMachineRules.RowCount;

    /// <summary>The foot of the arch over its head.</summary>
    public const int ArchY = 320;

    public const int BulbCount = 16;

    /// <summary>Along the arch, from the middle of its foot.</summary>
    public static Vector2 BulbAt(int index)
    {
        const int reachX = 292, reachY = 226;
        (float sin, float cos) = MathF.SinCos((index + .5f) * MathF.PI / BulbCount);
        return new(cos * reachX, sin * reachY);
    }
}
