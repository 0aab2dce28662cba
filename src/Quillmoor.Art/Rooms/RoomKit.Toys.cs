/*
 * Builds things that stand on the floor, such as a clock, a piano or a heap of coins, out of the
 * kit's simple shapes. Except for the trough, each public method first opens a scope with At, so
 * the numbers after it count from the foot of the thing. The bodies of clock, piano and chest are
 * built before the LightScope opens and so stay outside it. Flat parts are layered by small steps
 * in z, the larger nearer to the viewer. Gold draws from the dice that the whole kit shares, so
 * another size of heap changes the chance of what is built later.
 */
namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    /// <summary>A tall clock whose pendulum swings.</summary>
    public void Clock(float x, float z, float scale)
    {
        using Scope scope = At(x, 0, z, 0, scale);
        Box(V(0, .22f, 0), V(.92f, .44f, .5f), Palette.Oak, .06f, Palette.Maple);
        Box(V(0, 1.15f, 0), V(.72f, 1.45f, .4f), Palette.Maple, .05f);
        using LightScope light = Shining(.95f);
        Doorway(V(0, .55f, .21f), .52f, 1.2f, Palette.Plum, Palette.Ink);
        // Positions inside Alive still count from the clock's foot; the point given is the pivot,
        // here the upper end of the rod.
        using (Alive(V(0, 1.7f, 0), Movement.Sway(8, 8)))
        {
            Stroke(V(0, 1.7f, .22f), 0, -.85f, .04f, Palette.Brass);
            Oval(V(0, .82f, .23f), .26f, .26f, Palette.Butter, 9, Palette.Brass);
        }

        Doorway(V(0, 1.8f, .24f), .96f, .98f, Palette.Oak, Palette.Maple);
        Blob(V(0, 2.28f, .26f), .7f, .7f, Palette.Paper, 14);
        for (int i = 0; i < 4; i++) Oval(new(Around(i * MathF.PI / 2) * .27f + new Vector2(0, 2.28f), .27f), .06f, .06f, Palette.Coral, 4);
        Stroke(V(0, 2.28f, .28f), -.13f, .09f, .05f, Palette.Ink);
        using (Alive(V(0, 2.28f, 0), Movement.Turn(1))) Stroke(V(0, 2.25f, .285f), 0, .27f, .035f, Palette.Ink);
        Star(V(0, 2.86f, .25f), .15f, Palette.Lamp);
    }

    /// <summary>An upright piano that plays a little by itself.</summary>
    public void Piano(float x, float z, float scale)
    {
        const uint Case = 0xC0506A;
        using Scope scope = At(x, 0, z, 0, scale);
        Box(V(0, .75f, 0), V(1.7f, 1.5f, .45f), Palette.Dark(Case, .12f), .06f, Case);
        Box(V(0, 1.54f, .02f), V(1.84f, .1f, .56f), Palette.Light(Case, .15f), .04f);
        Box(V(0, .7f, .36f), V(1.7f, .12f, .3f), Case, .03f);
        using LightScope light = Shining(.95f);
        Plate(V(0, .84f, .44f), 1.56f, .18f, Palette.Parch, Palette.White);
        // Skips i 2, 6 and 9, which leaves black keys in groups of two, three and two.
        for (int i = 0; i < 10; i++)
            if (i % 7 is not (2 or 6)) Plate(V(-.68f + i * .15f, .88f, .45f), .08f, .11f, Palette.Ink);
        foreach (int side in Sides)
        {
            Plate(V(side * .76f, .32f, .48f), .1f, .64f, Palette.BrassDark, Palette.Lamp);
            // The sheets lean opposite ways and their inner corners cross, so .005 to either side
            // in z keeps one .01 in front of the other.
            using (Tilted(V(side * .18f, 1.2f, .26f + side * .005f), -side * .08f)) Plate(default, .34f, .42f, Palette.Parch, Palette.Paper);
            Vector3 note = V(-.72f + side * .1f, 1.55f, .4f);
            using (Alive(note, Movement.Stream(.8f, 3, side * .25f, .1f))) Quaver(note);
        }
    }

    private void Quaver(Vector3 at)
    {
        Oval(at, .2f, .15f, Palette.Plum, 7);
        Stroke(at + V(.08f, 0, 0), 0, .34f, .045f, Palette.Plum);
        Stroke(at + V(.07f, .32f, 0), .14f, -.1f, .07f, Palette.Plum);
    }

    public void Chest(Vector3 foot, uint color, float scale = 1)
    {
        using Scope scope = At(foot, default, scale);
        Box(V(0, .26f, 0), V(.95f, .52f, .62f), Palette.Dark(color, .1f), .04f, color);
        using LightScope light = Airy();
        Lid(0, .94f, .31f, Palette.Light(color, .15f));
        foreach (int side in Sides)
        {
            Lid(side * .3f, .12f, .33f, Palette.Lamp);
            Plate(V(side * .3f, .26f, .33f), .12f, .52f, Palette.Brass, Palette.Lamp);
        }

        Blob(V(0, .5f, .35f), .17f, .2f, Palette.Lamp, 6);

        // A drum with closed ends, laid along x by the quarter turn. It starts half its width to
        // the left of x, which centres it there, and its axis lies on the top edge of the box.
        void Lid(float x, float width, float radius, uint paint)
        {
            using (Tilted(V(x - width / 2, .52f, 0), -MathF.PI / 2)) Turned([new(0, 0), new(radius, 0), new(radius, width), new(0, width)], paint, 8);
        }
    }

    /// <summary>A heap of coins that glitters. They lie in rows like scales, each on the edge of the one below.</summary>
    public void Gold(Vector3 foot, float width, float height)
    {
        const uint Deep = 0xC07A2A;
        const float Coin = .3f;
        using Scope scope = At(foot);
        using LightScope light = Shining();
        float radius = width / 2;
        Span<Vector2> dome = stackalloc Vector2[6];
        // Six points divided by 5 run from share 0, the rim, to share 1, the top.
        for (int i = 0; i < dome.Length; i++) dome[i] = Dome(i / 5f);
        Turned(dome, Deep, 14, Palette.Honey);
        // Height plus radius is never less than the arc, so rows lie no further apart than planned
        // unless the minimum of 3 applies. Width 2 and height 1 give 2 / .345, so 5 rows.
        int rows = Math.Max(3, (int)((height + radius) / (Coin * 1.15f)));
        for (int row = 0; row < rows; row++)
        {
            Vector2 edge = Dome((row + .3f) / rows);
            bool isTop = row > rows * .6f;   // there one sees over it to the other side
            float turn = isTop ? MathF.Tau : MathF.PI;
            int coins = Math.Max(2, (int)(edge.X * turn / (Coin * 1.45f)));
            for (int i = 0; i < coins; i++)
            {
                if (dice.OneIn(5)) continue;
                // Even rows start a quarter of a step in and odd ones three quarters, so each coin
                // lies over a gap. The factor and the .03 keep coins just outside the dome.
                Vector2 way = Around((i + .5f + row % 2 * .5f - .25f) * turn / coins) * (edge.X * 1.02f + .03f);
                Vector3 at = V(way.X, edge.Y + dice.Roll(0, .05f), way.Y);
                // The share stays within 0 and 1: up to .6 from how high the coin lies, up to .4
                // from chance. Height must be above zero for the division.
                Oval(at, Coin, Coin * .6f, Palette.Mix(Palette.Lamp, Palette.Butter, edge.Y / height * .6f + dice.Roll(0, .4f)), 7, 0xD8902E);
            }
        }

        Effect("Glitter", 0, height * .6f, radius, radius);

        // A quarter of an ellipse as distance from the axis and height. The dome and its coins
        // both use it, so they fit together.
        Vector2 Dome(float share) => new(MathF.Cos(share * MathF.PI / 2) * radius, MathF.Sin(share * MathF.PI / 2) * height);
    }

    /// <summary>Water for what comes out of the fire. Its dull stone lets the anvil before it stand out.</summary>
    public void Trough(float x, float z)
    {
        Box(V(x, .35f, z), V(1.3f, .7f, .7f), 0x74607A, .05f, 0x8C7890);
        Box(V(x, .68f, z), V(1.12f, .08f, .52f), 0x5FB4D8, .02f, 0x9CDCF0);
        // The straps reach to y .73, just over the water at .72 and the stone at .7, and stand out
        // .02 in front and behind.
        foreach (int side in Sides) Box(V(x + side * .5f, .36f, z), V(.1f, .74f, .74f), Palette.Iron, .02f);
    }
}
