/*
 * Paints animals from flat shapes laid over one another. What lies in front is set by small steps
 * in z, from a few thousandths to a few hundredths, so a shape moved in depth may vanish behind
 * its neighbour. An animal opens a scope for its light, often one for place and scale, and Alive
 * scopes about pieces that move; each holds until its block or method ends. Blob, Tail and CatHead
 * are shared pieces.
 */
namespace Quillmoor.Art.Rooms;

// The animals of the house. They are painted flat with a line of ink, like the people, and each moves a little by itself.
internal sealed partial class RoomKit
{
    /// <summary>
    /// Added to the full width and height, so half of it, .03, shows on each side.
    /// </summary>
    private const float InkLine = .06f;

    /// <summary>An oval that looks round, with ink about it.</summary>
    public void Blob(Vector3 middle, float width, float height, uint color, int corners = 12)
    {
        // The ink lies .004 behind the oval. Shapes meant to pass behind a blob have to lie deeper
        // than that, or they would cover its outline.
        Oval(middle - V(0, 0, .004f), width + InkLine, height + InkLine, Palette.Dark(color, .72f), corners);
        Oval(middle, width, height, Palette.Light(color, .22f), corners, Palette.Dark(color, .06f));
    }

    /// <summary>Sits a unit high, swishes its tail and wonders.</summary>
    public void Cat(Vector3 foot, uint fur, float scale = 1)
    {
        using LightScope light = Shining();
        using Scope scope = At(foot, default, scale);
        // The sway turns about the tail's root, so the tail stays on the body. Its tip, at u = 1,
        // lies .31 to the right and .62 up.
        using (Alive(V(.2f, .1f, 0), Movement.Sway(16, 5))) Tail(V(.2f, .1f, -.03f), fur, u => new(.36f * MathF.Sin(u * 2.1f), .62f * u * u));
        Blob(V(0, .3f, 0), .58f, .62f, fur);
        Oval(V(0, .28f, .01f), .3f, .42f, Palette.Paper, 9);
        foreach (int side in Sides) Blob(V(side * .13f, .06f, .02f), .19f, .13f, Palette.Paper, 7);
        using (Alive(V(0, .55f, 0), Movement.Wonder))
        {
            CatHead(V(0, .74f, .05f), fur);
            using (Alive(V(0, .75f, 0), Movement.Blink)) Eyes(V(0, .75f, .08f), .3f, .15f);
        }
    }

    /// <summary>Curled up and dreaming.</summary>
    public void SleepingCat(Vector3 foot, uint fur, float scale = 1)
    {
        using LightScope light = Shining();
        using Scope scope = At(foot, default, scale);
        using (Alive(default, Movement.Breathe))
        {
            Blob(V(.12f, .26f, 0), 1, .54f, fur);
            // The negative height makes the stripes point down. They start at .52, .502 and .448
            // to follow the bend of the back.
            for (int i = 0; i < 3; i++) Peak(V(.1f + i * .16f, .52f - i * i * .018f, .005f), .09f, -.2f, Palette.Dark(fur, .25f));
            Tail(V(.56f, .18f, .02f), fur, u => new(-.52f * u * u, -.11f * MathF.Sin(u * 1.9f)));
            using (Tilted(V(-.3f, .25f, .04f), .2f, .9f))
            {
                CatHead(default, fur);
                foreach (int side in Sides) Hoop(V(side * .15f, .04f, .03f), .065f, .035f, Palette.Ink, 4, .55f, .95f);
            }
        }

        // Outside the Breathe scope, so the dream doesn't move with the body.
        Effect("Dream", -.3f, .7f, .1f);
    }

    /// <summary>Half a unit high, and looks to the right.</summary>
    public void Mouse(Vector3 foot, float scale = 1, bool hasCheese = false)
    {
        const uint Fur = 0xD0B4D0;
        using LightScope light = Shining();
        using Scope scope = At(foot, default, scale);
        Ribbon(V(-.2f, .1f, -.02f), u => new(-.4f * u, .2f * u * u - .06f * MathF.Sin(u * 5)), 5, .05f, Palette.Rose);
        Blob(V(0, .16f, 0), .48f, .32f, Fur, 10);
        // The ears sit about x = .2, near the head's middle, and behind it in depth, so the head
        // covers their lower edges.
        foreach (int side in Sides)
        {
            Blob(V(.2f + side * .14f, .45f, .01f), .21f, .21f, Fur, 8);
            Oval(V(.2f + side * .14f, .45f, .015f), .12f, .12f, Palette.Rose, 6);
        }

        Blob(V(.22f, .27f, .03f), .33f, .27f, Fur, 10);
        Eyes(V(.25f, .29f, .04f), .13f, .08f);
        Oval(V(.3f, .21f, .04f), .07f, .055f, Palette.Coral, 5);
        if (!hasCheese) return;
        Peak(V(.52f, .04f, .06f), .36f, .28f, Palette.Honey, Palette.Butter, .15f);
        Oval(V(.58f, .12f, .07f), .08f, .08f, Palette.BrassDark, 6);
    }

    public void Owl(Vector3 foot, uint feathers = 0xC89468, float scale = 1)
    {
        using LightScope light = Shining();
        using Scope scope = At(foot, default, scale);
        Blob(V(0, .32f, 0), .56f, .64f, feathers);
        Oval(V(0, .27f, .01f), .34f, .42f, Palette.Parch, 9);
        using (Alive(V(0, .58f, 0), Movement.Wonder))
        {
            foreach (int side in Sides) Peak(V(side * .2f, .8f, .02f), .2f, .24f, Palette.Dark(feathers), lean: side * .1f);
            Blob(V(0, .68f, .04f), .62f, .46f, feathers);
            foreach (int side in Sides) Oval(V(side * .135f, .69f, .05f), .28f, .28f, Palette.Paper, 9, Palette.Butter);
            Peak(V(0, .64f, .06f), .1f, -.14f, Palette.Honey);
            using (Alive(V(0, .69f, 0), Movement.Blink)) Eyes(V(0, .69f, .06f), .27f, .17f);
        }
    }

    public void Bird(Vector3 foot, uint color, float scale = 1)
    {
        using LightScope light = Shining();
        using Scope scope = At(foot, default, scale);
        // Leaf takes its direction in radians: 2.7 points back and up for the tail, 3.5 back and
        // down for the wing.
        Leaf(V(-.1f, .16f, -.02f), 2.7f, .3f, Palette.Dark(color, .2f));
        Peak(V(.2f, .24f, -.01f), .16f, .1f, Palette.Coral, lean: -.06f);
        Blob(V(0, .2f, 0), .4f, .4f, color, 10);
        Leaf(V(.02f, .19f, .01f), 3.5f, .2f, Palette.Dark(color, .18f));
        Oval(V(.09f, .28f, .01f), .07f, .08f, Palette.Ink, 6);
    }

    /// <summary>Hangs from the ceiling, with a bird on a swing.</summary>
    public void Birdcage(float x, float y, float z)
    {
        using LightScope light = Shining();
        // The cord fills what is left up to the ceiling, so y + 1.1 has to stay below it.
        Stroke(V(x, y + 1.1f, z), 0, Ceiling - y - 1.1f, .05f, Palette.Walnut);
        using (Alive(V(x, y + 1.05f, z), Movement.Sway(9, 7)))
        {
            Hoop(V(x, y + .62f, z), .3f, .04f, Palette.Walnut, 10);
            Bird(V(x, y + .33f, z + .03f), Palette.Lamp);
        }

        // Each bar starts at its own place and reaches x = 0 at u = 1, 1.13 up, so the four meet
        // under the knob added last. The fourth power keeps them upright for long: half way along
        // they have lost just a sixteenth of their spread.
        foreach (float half in (ReadOnlySpan<float>)[-.5f, -.3f, .3f, .5f])
            Ribbon(V(x, y, z + .15f), u => new(half * (1 - u * u * u * u), 1.15f * MathF.Sin(u * 1.4f)), 6, .035f, Palette.Lamp);
        Box(V(x, y, z), V(1.12f, .15f, .6f), Palette.BrassDark, .03f, Palette.Lamp);
        Oval(V(x, y + 1.16f, z + .17f), .17f, .17f, Palette.Lamp, 7);
    }

    public void FishBowl(Vector3 foot)
    {
        using LightScope light = Shining();
        Blob(foot + V(0, .36f, 0), .84f, .74f, 0x7FD0F0);
        Oval(foot + V(0, .7f, .01f), .52f, .13f, 0xD8F4FF, 8);
        Tuft(foot + V(.1f, .05f, .01f), .26f, Palette.Teal);
        Vector3 fish = foot + V(-.13f, .38f, .03f);
        using PieceScope part = Alive(fish, Movement.Pace(.26f, times: 2));
        // The Alive scope runs to the end of the method, so tail, body and eye swim together,
        // while water and weed were added before it.
        Leaf(fish, MathF.PI, .24f, Palette.Coral, .4f);
        Oval(fish + V(.03f, 0, .01f), .26f, .19f, Palette.Lamp, 8, 0xFF8A3A);
        Oval(fish + V(.09f, .02f, .02f), .05f, .05f, Palette.Ink, 5);
    }

    /// <summary>Goes up and down on a thread.</summary>
    public void Spider(Vector3 at, float thread, float scale = 1)
    {
        using LightScope light = Shining();
        using PieceScope part = Alive(at, Movement.Bob(.25f, 2, at.X));
        // Drawn before the At scope, so scale changes the spider but not the length of its thread.
        // Both are in the Bob scope and move as one.
        Stroke(at, 0, thread, .03f, 0xE8DCF0);
        using Scope scope = At(at, default, scale);
        for (int i = 0; i < 6; i++)
        {
            (float side, float up) = (i % 2 * 2 - 1, i / 2 * .14f - .14f);
            // Legs go in pairs: 4 and 5 are left and right with up = .14. The last term lifts a
            // leg at first but takes .125 off at its end, so this pair ends at .015.
            Ribbon(V(0, 0, .01f), u => new(side * .42f * u, up * u + .5f * u * (.75f - u)), 3, .05f, Palette.Ink);
        }

        Blob(V(0, 0, .03f), .42f, .38f, Palette.Mauve, 10);
        foreach (int side in Sides) Oval(V(side * .09f, 0, .04f), .17f, .19f, Palette.Paper, 7);
        Eyes(V(0, -.01f, .05f), .16f, .11f);
    }

    /// <summary>
    /// The curve must start at zero, or the tail would leave its root. The fur lies over an ink
    /// ribbon .06 wider, and the pale tip sits between them in depth.
    /// </summary>
    private void Tail(Vector3 root, uint fur, Func<float, Vector2> curve)
    {
        Ribbon(root - V(0, 0, .004f), curve, 6, .13f + InkLine, Palette.Dark(fur, .72f));
        Blob(root + new Vector3(curve(1), .001f), .13f, .13f, Palette.Paper, 7);
        Ribbon(root + V(0, 0, .003f), curve, 6, .13f, fur, end: Palette.Light(fur, .5f));
    }

    private void CatHead(Vector3 middle, uint fur)
    {
        foreach (int side in Sides)
        {
            // Depth builds the head up: ink of the ears at -.012, their fur at -.008, the head's
            // own ink at -.004, then the face. So the head covers the feet of the ears.
            Peak(middle + V(side * .19f, .12f, -.012f), .33f, .33f, Palette.Dark(fur, .72f), lean: side * .1f);
            Peak(middle + V(side * .19f, .14f, -.008f), .22f, .24f, fur, Palette.Rose, side * .07f);
        }

        Blob(middle, .66f, .52f, fur);
        Oval(middle + V(0, -.12f, .01f), .3f, .2f, Palette.Paper, 8);
        Peak(middle + V(0, -.05f, .02f), .09f, -.07f, Palette.Coral);
        for (int i = -1; i <= 1; i++) Peak(middle + V(i * .1f, .245f, .01f), .06f, -.12f, Palette.Dark(fur, .25f));
    }
}
