/*
 * Furnishes the training room of the inn, then names the places where figures stand in it. Build
 * sets up the shell, hangs the target and trophies on the back wall, and puts a straw man on
 * either side; Places and the grid come last. Some helpers, such as Target and Cup, draw around a
 * local origin that a surrounding At scope supplies, while StrawMan and Table take room
 * coordinates. Table also changes the kit's detail and roundness for a while, and has to set them
 * back for whatever is drawn after it.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Racks of swords, a great target, and straw men that have seen better days.</summary>
internal static class TrainingRoom
{
    private static readonly RoomStyle Style =
        new((Pattern.Planks, 0xDDB27C), (Pattern.Plaster, 0xB9CF96), (Pattern.Panels, 0x5A8A78), 0x6E4638, 0x8884A8);

    public static void Build(RoomKit room)
    {
        room.Shell(Style, hasGrandEntrance: true);
        room.Rack(-2.7f, 3.6f);
        room.Rack(2.7f, 3.6f);
        // The box and the pivot are in room coordinates, and the pivot repeats the height at which
        // the target is hung below. Move both together, or it spins around a point beside its
        // middle.
        using (room.Toy(3, Movement.Spin, V(0, 3, Back + .2f), V(1.9f, 1.9f, .5f), pivot: V(0, 3.95f, Back)))
        using (room.At(V(0, 3.95f, Back), scale: .82f)) Target(room);
        Trophies(room, 5.35f);
        foreach (int side in Sides)
        {
            room.Banner(side * 3.05f, 6.1f, side < 0 ? Palette.Coral : Palette.Sky, 1.4f);
            room.Arms(side * 5.35f, 5.3f, side < 0 ? Palette.Sky : Palette.Coral);
            room.Lantern(side * 4.1f, 4.9f, -2);

            // Those who train on the left hit toy 1, the others toy 2.
            Vector3 foot = V(side * 3.2f, 0, -4.8f);
            // The foot serves as the toy's place, the point of the sway and the straw man's
            // position, so the three stay together when it is changed.
            using (room.Toy(side < 0 ? 1 : 2, Movement.Wobble, foot, V(1.3f, 2.2f, .8f)))
            using (room.Alive(foot, Movement.Sway(2.5f, 3, side * .2f))) StrawMan(room, foot.X, foot.Z);
        }

        // The mouse's height of .75 is the size of the crate at the same x, so it sits on the lid.
        room.Mouse(V(2.15f, .75f, -4.8f), .8f);
        room.Barrel(-1.9f, 0, -4.9f, .75f);
        room.Crate(2.15f, 0, -4.9f, .75f);
        Table(room, 0, -3.4f);
        room.Rug(0, -2.1f, 7, 2.2f, Palette.Coral);
        room.Stool(1.5f, -3.9f, Palette.Sky, -15);
        Places(room);
        room.LayGrid();
    }

    /// <summary>
    /// A chair behind a laid table. It is only there while a hero is feasted. Rounder than the rest of the room: it is only seen from near by.
    /// </summary>
    private static void Table(RoomKit room, float x, float z)
    {
        // Roundness is remembered and doubled here, then put back at the end. Detail is not
        // remembered: it goes to 2 and ends at 1, whatever it was before.
        float usual = room.Roundness;
        (room.Detail, room.Roundness) = (2, usual * 2);
        using (room.Airy())
        using (room.Part("ChairMain", new(x, 0, z)))
        {
            room.Moves("PC_Upgrade_01", Movement.Appear);
            // The line around a body lies behind it, and the chair behind that, also when the head is thrown back.
            room.Box(new(x, .2f, z - .41f), new(1, .44f, 1.62f), Palette.Walnut, .06f, Palette.Oak);
            room.Box(new(x, 1.2f, z - 1.22f), new(1.25f, 2, .18f), Palette.Oak, .07f, Palette.Maple);
            room.Box(new(x, 1.25f, z - 1.11f), new(.97f, 1.5f, .08f), Palette.Coral, .05f, Palette.Light(Palette.Coral, .2f));
            room.Ball(new(x, 2.25f, z - 1.22f), .13f, Palette.Brass, 8, 6);
            foreach (int side in Sides) room.Box(new(x + side * .5f, .6f, z - .41f), new(.13f, .1f, 1.57f), Palette.Maple, .04f);
            using (room.At(V(x, 0, z + 1.05f), scale: .72f))
            {
                // Inside this scope lengths shrink to .72, so the cake's foot at .8 ends up .8 *
                // .72 = .576 above the floor, together with the table top.
                room.Table(0, 0, 3, Palette.Rose);
                Cake(room, V(0, .8f, .3f));
            }
        }

        (room.Detail, room.Roundness) = (1, usual);
    }

    private static void Cake(RoomKit room, Vector3 foot)
    {
        // Outline points are radius and height above the foot. The last one has radius 0, which
        // closes the plate on top.
        room.Turned(foot, [new(.4f, 0), new(.6f, .05f), new(0, .05f)], Palette.White, 18);
        for (int i = 0; i < 2; i++)
        {
            (float radius, Vector3 layer) = (.47f - i * .17f, foot + V(0, .05f + i * .23f, 0));
            room.Turned(layer, [new(radius, 0), new(radius, .15f)], Palette.Rose, 16);
            // The icing starts at .12, below the layer's upper edge at .15, so no gap shows
            // between them. It ends at .23, which is also the step from one layer to the next: the
            // second layer starts at .05 + .23 = .28, right on the icing of the first.
            room.Turned(layer, [new(radius, .12f), new(radius + .035f, .17f), new(radius - .03f, .23f), new(0, .23f)], Palette.White, 16);
        }

        // A step of .785 is about an eighth of a full turn, so eight balls close the circle. Their
        // radius of .39 lies between the upper layer's .30 and the lower one's .47.
        for (int i = 0; i < 8; i++) room.Ball(foot + V(MathF.Cos(i * .785f) * .39f, .31f, MathF.Sin(i * .785f) * .39f), .08f, Palette.Coral, 6, 4);
        // The top icing ends at .28 + .23 = .51. With its middle at .57 and a radius of .1, the
        // ball sinks .04 into it.
        room.Ball(foot + V(0, .57f, 0), .1f, 0xE8404A, 8, 5);
    }

    private static void Target(RoomKit room)
    {
        using LightScope light = room.Shining(.95f);
        room.Blob(V(0, 0, .08f), 2.3f, 2.3f, Palette.Maple, 40);
        uint[] rings = [Palette.Paper, Palette.Sky, Palette.Paper, Palette.Coral, Palette.Lamp];
        // The rings shrink from 2.05 to .41 and each lies .01 in front of the one before, so the
        // smaller stay visible. Smaller rings need fewer corners: 40 down to 24.
        for (int i = 0; i < rings.Length; i++) room.Oval(V(0, 0, .09f + i * .01f), 2.05f - i * .41f, 2.05f - i * .41f, rings[i], 40 - i * 4);
        Arrow(room, V(.12f, .08f, .2f), V(.22f, .14f, .75f), Palette.Teal);
        Arrow(room, V(-.34f, -.42f, .2f), V(-.12f, .2f, .7f), Palette.Coral);
        Arrow(room, V(.62f, -.5f, .2f), V(.25f, -.05f, .65f), Palette.Butter);
    }

    /// <summary>
    /// The shaft is the way from the point to the feathered end, not a second position; its length
    /// is the length of the arrow.
    /// </summary>
    private static void Arrow(RoomKit room, Vector3 point, Vector3 shaft, uint feathers)
    {
        Vector3 end = point + shaft;
        room.Rod(point, end, .03f, .03f, Palette.Maple, 5);
        // Puts the origin at the end of the shaft, so the feathers below are two flat boxes
        // crossed around it, one wide and one high.
        using (room.Tilted(end, .6f))
        {
            room.Box(V(0, 0, -.06f), V(.26f, .05f, .24f), feathers, .01f, Palette.Light(feathers, .25f));
            room.Box(V(0, 0, -.05f), V(.05f, .26f, .24f), feathers, .01f, Palette.Light(feathers, .25f));
        }
    }

    /// <summary>What heroes have won, on a board between the banners.</summary>
    private static void Trophies(RoomKit room, float y)
    {
        using LightScope light = room.Airy();
        const float depth = Back + .3f;
        room.Box(V(0, y, depth), V(3.3f, .12f, .56f), Palette.Maple, 0, Palette.Sand);
        foreach (int side in Sides)
        {
            // The negative height turns the peak upside down, which makes it a bracket. It starts
            // at y - .05, just inside the board, whose underside is at y - .06.
            room.Peak(V(side * 1.35f, y - .05f, Back + .2f), .2f, -.32f, Palette.Oak, Palette.Walnut);
            Cup(room, V(side * 1.05f, y + .06f, depth), .8f, side < 0 ? Palette.Steel : Palette.Sand);
        }

        Cup(room, V(0, y + .06f, depth), 1.05f, Palette.Lamp);
    }

    private static void Cup(RoomKit room, Vector3 foot, float scale, uint metal)
    {
        using (room.At(foot, scale: scale))
        {
            room.Box(V(0, .08f, 0), V(.42f, .16f, .34f), Palette.Walnut, .03f, Palette.Oak);
            foreach (int side in Sides) room.Hoop(V(side * .3f, .62f, 0), .14f, .06f, Palette.Dark(metal, .15f), 10);
            Vector2[] outline = [new(.15f, 0), new(.05f, .1f), new(.06f, .18f), new(.25f, .34f), new(.31f, .66f)];
            // The outline starts on top of the .16 high base. At the star's height of .68 the cup
            // is about .28 in radius, so the star at .32 lies just in front of the metal.
            room.Turned(V(0, .16f, 0), outline, metal, 12, Palette.Light(metal, .4f));
            room.Star(V(0, .68f, .32f), .12f, Palette.White);
        }
    }

    private static void StrawMan(RoomKit room, float x, float z)
    {
        room.Rod(new(x, 0, z), new(x, 1.6f, z), .1f, .09f, Palette.Oak, 7);
        room.Ball(new(x, .92f, z), new Vector3(.38f, .46f, .33f), Palette.Sand, 12, 8);
        room.Ball(new(x, 1.62f, z), .29f, Palette.Sand, 11, 8);
        room.Rod(new(x - .7f, 1.15f, z), new(x + .7f, 1.15f, z), .09f, .09f, Palette.Maple, 6);
        room.Ball(new(x, .96f, z + .3f), new Vector3(.18f, .18f, .06f), Palette.Coral, 9, 5);
        // The head has a radius of .29, so the eyes at .3 lie just before its surface.
        room.Eyes(V(x, 1.62f, z + .3f), .22f, .12f);
        room.Turned(V(x, 1.76f, z), [new(.33f, 0), new(.24f, .32f), new(0, .33f)], Palette.Steel, 8, Palette.White);
    }

    private static void Places(RoomKit room)
    {
        room.Next("SpawnNpc_", -1.3f, -3.8f);
        foreach (int side in Sides) room.Next("SpawnEnemy_", side * 3.1f, -3.9f);

        // The first and the last are the trainees', each facing a straw man.
        float[] lines = [-2.1f, -1.2f, 1.2f, 2.1f];
        // Places left of the middle are turned by -130 and the others by 130, so the two halves
        // mirror each other.
        foreach (float x in lines) room.Next("Line_", x, -2.9f, x < 0 ? -130 : 130);

        room.Next("EventFusionInit_", 0, -2.2f);
        room.Next("EventFusionMain_", 0, -2.2f);
        foreach (int side in Sides)
        {
            // The left side gets the L names and a turn of 80, the right side the R names and -80.
            // On both sides the Main places lie nearer the middle than their Init places, .9
            // against 1.6 and 3.
            string feature = side < 0 ? "EventFusionL" : "EventFusionR";
            room.Next(feature + "Init_", side * 1.6f, -2.2f, -side * 80);
            room.Next(feature + "Init_", side * 3, -2.2f, -side * 80);
            room.Next(feature + "Main_", side * .9f, -2.2f, -side * 80);
            room.Next("EventGenuineFusionInit_", side * 1.35f, -2.2f, -side * 80);
            room.Next("EventGenuineFusionMain_", side * 1.1f, -2.2f, -side * 80);
        }
    }
}
