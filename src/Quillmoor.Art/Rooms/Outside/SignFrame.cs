/*
 * Builds the frame of a name board around the origin, with more ornament for a higher rank. Build
 * picks the metal and sets the four bars; corner knobs come from rank 2, leaves from 3, stones
 * from 4 and a crown from 5. Each step keeps the earlier ones, and summer brings leaves and
 * flowers at any rank.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Outside;

/// <summary>What a floor's name board earns: wood, then brass, leaves, stones and at last a crown. In summer flowers grow on it.</summary>
internal static class SignFrame
{
    private const float Half = 2.2f, High = .65f;
    private static readonly uint[] Metals = [Palette.Oak, Palette.Maple, Palette.Brass, Palette.Steel, Palette.Lamp, 0xF0E0FF];

    public static void Build(RoomKit room, int rank, bool isSummer)
    {
        // Ranks above 5 keep the last colour. A negative rank would fall outside the array and
        // throw.
        uint metal = Metals[Math.Min(rank, Metals.Length - 1)];
        room.Glow = 1.02f;
        foreach (int side in Sides)
        {
            room.Box(new(0, side * High, .06f), new(Half * 2 + .1f, .13f, .16f), Palette.Dark(metal, .22f), .04f, Palette.Light(metal, .15f));
            room.Box(new(side * Half, 0, .06f), new(.13f, High * 2, .16f), Palette.Dark(metal, .22f), .04f, Palette.Light(metal, .15f));
            foreach (int end in Sides)
            {
                Vector3 corner = new(side * Half, end * High, .12f);
                if (rank >= 2) room.Ball(corner, new Vector3(.2f, .2f, .1f), Palette.Light(metal, .3f), 9, 5);
                // Since side + end is -2, 0, 0 or 2, two opposite corners share a colour: rank 4
                // gives 6, 1, 1 and 3.
                if (rank >= 4)
                    room.Ball(corner + Vector3.UnitZ * .08f, new Vector3(.11f, .11f, .06f), Palette.Cloth[(rank + side + end + 4) % 7], 8, 5);
            }

            if (rank >= 3 || isSummer) Spray(room, side, isSummer);
        }

        if (rank >= 5) Crown(room, rank);
    }

    /// <summary>Leaves along the lower edge, with flowers in summer.</summary>
    private static void Spray(RoomKit room, int side, bool isSummer)
    {
        // Leaves run inwards from x 1.95 to .75; flowers sit on leaves 0, 2 and 4, with the butter
        // one in the middle.
        for (int i = 0; i < 6; i++)
        {
            Vector3 at = new(side * (1.95f - i * .24f), -High - .05f + i % 2 * .12f, .16f);
            using (room.At(at, new(0, 0, side * (i % 2 == 0 ? .7f : -.5f))))
                room.Ball(default, new Vector3(.17f, .085f, .05f), i % 2 == 0 ? Palette.Leaf : 0x4F9A58, 7, 4);
            if (isSummer && i % 2 == 0)
                room.Ball(at + new Vector3(0, .1f, .06f), new Vector3(.1f, .1f, .05f), i % 4 == 0 ? Palette.Rose : Palette.Butter, 7, 4);
        }
    }

    private static void Crown(RoomKit room, int rank)
    {
        room.Box(new(0, High + .14f, .1f), new(.8f, .16f, .14f), Palette.Brass, .04f, Palette.Lamp);
        for (int i = -1; i <= 1; i++)
        {
            room.Rod(new(i * .3f, High + .2f, .1f), new(i * .34f, High + .46f - MathF.Abs(i) * .06f, .1f), .1f, .03f, Palette.Lamp, 6);
            // The index wraps at 7: rank 5 takes colours 5, 6 and 0.
            room.Ball(new(i * .34f, High + .52f - MathF.Abs(i) * .06f, .1f), .085f, Palette.Cloth[(rank + i + 1) % 7], 7, 5);
        }
    }
}
