/*
 * Builds the smithy: forge, bellows, anvil and the smith's own place, with the usual furniture
 * around them. Build fills the given RoomKit, and the helpers share nothing but the anvil's
 * constants. The smith's step and the spot for his blows are both measured from these, so the
 * anvil can be moved without losing touch with his hammer. The bellows are toy 3 and have a second
 * touch area of their own. The grid is laid last, after SmithsPlace has blocked the ground around
 * the smith.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>The forge under its hood, the anvil before it and the bellows beside it.</summary>
internal static class Smithy
{
    private const float AnvilX = 1;
    private const float AnvilZ = -2.3f;
    private const float AnvilTop = .56f;
    private const float WorkHeight = .17f;
    /// <summary>
    /// Distance from the spot of the anvil to where a blow is shown, along that spot's x axis;
    /// Anvil subtracts it to put the blow on the work.
    /// </summary>
    private const float HitPlace = 1.7f;
    private const uint Pale = 0xB0A8B8;
    private static readonly RoomStyle Style =
        new((Pattern.Flags, 0xB59A94), (Pattern.Bricks, 0xC88074), (Pattern.Blocks, 0x9C8794), 0x5E3A3E, 0x7C6C98);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        Forge(room);
        Bellows(room);
        Anvil(room);
        room.Rack(2.7f, 3.4f);
        room.Arms(2.9f, 4.9f, Palette.Teal);
        room.Arms(.55f, 3.5f, Palette.Sky);
        foreach (int side in Sides) Horseshoe(room, side * 5.35f);
        // Barrel and swords are one toy and wobble together. The swords are turned by half a turn
        // and fanned out by .25 to either side.
        using (room.Toy(1, Movement.Wobble, V(3.5f, 0, -4.7f), V(.9f, 1.7f, .9f)))
        {
            room.Barrel(3.5f, 0, -4.7f, .95f);
            using (room.Shining(.92f))
                for (int i = -1; i <= 1; i++)
                    using (room.Tilted(V(3.5f + i * .22f, 1.4f, -4.7f + i * .02f), MathF.PI - i * .25f)) room.Sword(default, .8f);
        }

        // The cat hops alone: the crate it lies on is drawn after this scope has closed.
        using (room.Toy(2, Movement.Hop, V(2.3f, .8f, -4.7f), V(1, .7f, .7f))) room.SleepingCat(V(2.3f, .8f, -4.6f), 0x8C7CA8, .9f);
        room.Crate(2.3f, 0, -4.8f, .8f);
        room.Trough(.85f, -4.75f);
        room.Lantern(4.1f, 4.8f, -2);
        SmithsPlace(room);
        room.Stool(-3.6f, -2.6f, Palette.Teal, 25);
        room.Queue((2.6f, -2.6f), (-1.45f, -3), (3.6f, -2.6f), (-2.5f, -3));
        room.LayGrid();
    }

    private static void Forge(RoomKit room)
    {
        const float X = -1.9f, Z = -4.6f;
        room.Box(new(X, .55f, Z + .1f), new(2.4f, 1.1f, 1.5f), 0x8A6C78, .08f, 0xB08C8C);
        // Four stones in the front of the forge. Its face lies at Z + .85 and theirs at Z + .9, so
        // they stand out by .05.
        for (int i = 0; i < 4; i++)
            room.Box(new(X - .85f + i * .57f, .5f, Z + .87f), new(.46f, .34f, .06f), i % 2 == 0 ? 0x9C7C84u : 0xA8888Cu, .04f);
        room.Turned(new(X, 2.2f, Z - .1f), [new(1.25f, 0), new(1.3f, .2f), new(.62f, 1.6f), new(.55f, 4.75f)], 0xD8844A, 8, 0xE8A868);
        // Bands around the hood, each slightly wider than the hood at its height: at 3.75 the hood
        // measures about .64 and the band .67. A new profile for the hood needs new radii here.
        foreach ((float y, float radius) in (ReadOnlySpan<(float, float)>)[(2.25f, 1.32f), (3.75f, .67f), (5.2f, .61f)])
            room.Turned(V(X, y, Z - .1f), [new(radius, 0), new(radius, .18f)], 0x6A5478, 8, 0x8C7CA0);
        foreach (int side in Sides) room.Box(new(X + side * 1.05f, 1.65f, Z - .3f), new(.3f, 1.2f, .5f), 0x8A6C78, .05f);
        room.Flame(new(X, 1.1f, Z + .25f), new(.9f, .2f, .5f), 0xFF8A3A, 2);
        // Seven small flames from -.66 to .66, alternating in colour and in depth, so that they do
        // not stand in one row.
        for (int i = 0; i < 7; i++)
            room.Flame(new(X - .66f + i * .22f, 1.25f, Z + .35f + i % 2 * .2f), new Vector3(.13f), i % 2 == 0 ? 0xFFD25Au : 0xFF6A3Au, 2);
        room.Fire(V(X, 1.15f, Z + .3f), 1.15f);
        room.YieldFire("BlacksmithRoomFire");
        room.Lamp(X, 1.8f, Z + 1.5f, 0xFF9A4A, 1.5f);
        float[] coals = [-.6f, -.25f, .25f, .6f];
        // Names count from 1, so offset 0 becomes BlacksmithRoomFire1. The offsets are uneven and
        // leave the middle free.
        for (int i = 0; i < coals.Length; i++) room.Spot($"BlacksmithRoomFire{i + 1}", X + coals[i], 1.2f, Z + .5f, scale: .5f);
    }

    private static void Horseshoe(RoomKit room, float x)
    {
        using LightScope light = room.Shining(.95f);
        // The dark hoop is wider, a little longer and .01 further back, so it shows as an outline
        // around the bright one. An arc from .39 to 1.11 of a turn leaves the shoe open at the
        // top.
        room.Hoop(V(x, 5.2f, Back + .05f), .34f, .24f, Palette.Ink, 10, .39f, 1.11f);
        room.Hoop(V(x, 5.2f, Back + .06f), .34f, .17f, Palette.Lamp, 10, .4f, 1.1f);
    }

    private static void Bellows(RoomKit room)
    {
        // The arrow that points at them stands two units to the left of their pivot.
        Vector3 foot = new(-3.55f, .35f, -4.1f), pivot = foot + V(2, 0, 0);
        room.Box(new(foot.X, .17f, foot.Z), new(.8f, .34f, .6f), Palette.Oak, .05f, Palette.Maple);
        // The foot places the touch box, and the pivot two units to the right, at -1.55, is passed
        // apart to suit the arrow.
        using (room.Toy(3, Movement.Pump, foot, new(1.1f, 1.3f, 1), "BlacksmithRoom_01_Blower", pivot))
        {
            // Three folds, .24 apart, each .03 slimmer than the one below.
            for (int i = 0; i < 3; i++)
                room.Ball(foot + V(0, .16f + i * .24f, 0), V(.42f - i * .03f, .16f, .36f), i % 2 == 0 ? Palette.Teal : 0x5FC0B0, 9, 5);
            room.Box(foot + new Vector3(0, .82f, 0), new(.86f, .1f, .66f), Palette.Maple, .04f);
            room.Rod(foot + new Vector3(-.2f, .86f, .1f), foot + new Vector3(-.5f, 1.1f, .2f), .05f, .06f, Palette.Walnut, 6);
        }

        // Who sits on the stool hides them, and a tap on that guest's lap means them, too.
        room.Touch("Eyecandy3", new(foot.X, .5f, -3.4f), new(1.1f, 1, 1.4f));
        // The pipe lies outside the toy, so it keeps still while the bellows pump. It ends .15
        // inside the forge, whose left side is at -3.1.
        room.Rod(new(foot.X + .3f, .5f, foot.Z - .1f), new(-2.95f, .9f, -4.3f), .12f, .07f, Palette.Iron, 7);
    }

    /// <summary>The clips of his trade reach to the middle of the anvil from here, and to a piece of work that lies on it.</summary>
    private static void SmithsPlace(RoomKit room)
    {
        // With the present anvil this is -.17 and -2.81. The smith's spot gets Step as its height,
        // so he stands on the block and not in it.
        const float X = AnvilX - 1.17f, Z = AnvilZ - .51f, Step = .15f;
        room.Box(V(X, Step / 2, Z), V(.95f, Step, .75f), Palette.Oak, .03f, Palette.Maple);
        // open to the front only, so that nobody's way leads through him
        foreach (int side in Sides) room.Block(V(X + side * .55f, .6f, Z), V(.2f, 1, .6f));
        // Closes the back; together with the two at the sides it leaves the front as the way in.
        room.Block(V(X, .6f, Z - .45f), V(1.2f, 1, .2f));
        room.Next("SpawnNpc_", X, Z, 55, Step);
    }

    /// <summary>Blows are shown 1.7 along the anvil's own x axis, so that axis stands upright, and ends before the hammer.</summary>
    private static void Anvil(RoomKit room)
    {
        // The height comes to .56 + .17 - 1.7 = -.97, so 1.7 further up the upright axis a blow
        // lands at .73, the top of a piece of work on the anvil.
        room.Spots.Add(new("Bone_Anvil", new(AnvilX, AnvilTop + WorkHeight - HitPlace, AnvilZ + .3f), 0) { Roll = -90 });
        room.Box(new(AnvilX, .13f, AnvilZ), new(.76f, .26f, .62f), Palette.Oak, .08f, Palette.Maple);
        room.Turned(new(AnvilX, .06f, AnvilZ), [new(.45f, 0), new(.47f, .02f), new(.47f, .1f), new(.45f, .12f)], Palette.Iron, 10);
        // Tied to the spot above by its name, so the two must be renamed together.
        using (room.Part("BlacksmithRoom_01_Anvil2", new(AnvilX, .26f, AnvilZ), "Bone_Anvil"))
        using (room.Shining())
        {
            // Pale, since the game paints it with its heat.
            room.Box(new(AnvilX, .3f, AnvilZ), new(.46f, .12f, .34f), Pale);
            // Centred half its height below AnvilTop, so its upper face lies exactly there; the
            // glowing work and the spot after it count on that.
            room.Box(new(AnvilX, AnvilTop - .11f, AnvilZ), new(1.05f, .22f, .46f), Pale, .05f, Palette.White);
            room.Rod(new(AnvilX + .5f, AnvilTop - .1f, AnvilZ), new(AnvilX + .95f, AnvilTop - .07f, AnvilZ), .12f, .03f, Palette.White, 7);
        }

        room.Flame(new(AnvilX - .1f, AnvilTop + .03f, AnvilZ + .05f), new(.3f, .035f, .06f), 0xFF9A4A, 1.8f);
        room.Spot("BlacksmithRoom_01_Anvil3", AnvilX, AnvilTop, AnvilZ);
        room.Touch("Eyecandy4", new(AnvilX, .45f, AnvilZ), new(1.3f, .9f, .9f));
    }
}
