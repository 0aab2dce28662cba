/*
 * Turns the words of a design's outfit into things worn on the body and face. Extras maps each
 * word to a recipe that gets the person and the piece, and ExtraOf hands it out. A recipe settles
 * the colours, with the piece's own colour usually going before a default, and then draws at once
 * or calls a method below. Many of those methods are virtual, so a derived figure can refit
 * glasses or a quiver to its own shape while the table stays the same. The words in Marks have no
 * recipe; the drawing code asks the design for them instead.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

internal partial class Person
{
    /// <summary>Words that other parts ask for.</summary>
    private static readonly string[] Marks = ["elf", "bigears", "lashes", "grumpy", "worried", "brows", "freckles"];

    /// <summary>
    /// The table is shared by all persons, so a recipe must reach its figure through me. Words
    /// match by exact case. A word entered twice would not fail: the later entry silently replaces
    /// the earlier one.
    /// </summary>
    private static readonly Dictionary<string, Extra> Extras = new(StringComparer.Ordinal)
    {
        ["cape"] = new((me, it) => me.Cape(it.Color ?? me.second), IsOnBack: true),
        ["scarf"] = new((me, it) =>
        {
            uint color = it.Color ?? me.second;
            // Pairs of radius and height, turned around the neck: the collar is widest, .225, at
            // height .75. The rod below it is the loose end that hangs down the chest.
            me.Turned(Bone.Torso, [new(.14f, .72f), new(.225f, .75f), new(.215f, .83f), new(.13f, .86f)], color, 14);
            me.Rod(Bone.Torso, new(.12f, .77f, .14f), new(.16f, .5f, .24f), .065f, .05f, Palette.Light(color, .12f), 7);
        }),
        ["glasses"] = new((me, it) => me.Glasses(it.Color ?? Palette.Brass)),
        ["monocle"] = new((me, it) => me.Lens(1, it.Color ?? Palette.Brass)),
        ["eyepatch"] = new((me, _) =>
        {
            // Lies over the eye on side 1, which is centred at 22, -5. The lift of .026 is above
            // the eye's glint at .018 and above the band at .022, so neither shows through.
            me.Spot(Bone.Head, 22, -4, 13.5f, 14, 0x3A2A44, .026f);
            me.Stroke(Bone.Head, [new(-50, 26), new(-20, 18), new(22, 6), new(60, -8)], 3.4f, 0x3A2A44, .022f);
        }),
        ["quiver"] = new((me, it) => me.Quiver(it.Color ?? Palette.Leather), IsOnBack: true),
        ["backpack"] = new((me, it) =>
        {
            me.Box(Bone.Torso, new(0, .57f, -.26f), new(.34f, .36f, .2f), it.Color ?? Palette.Leather, .05f,
                Palette.Light(it.Color ?? Palette.Leather, .2f));
            me.Rod(Bone.Torso, new(-.2f, .79f, -.25f), new(.2f, .79f, -.25f), .075f, .075f, it.Other ?? Palette.Teal, 9);
        }, IsOnBack: true),
        ["wares"] = new((me, it) =>
        {
            me.Box(Bone.Torso, new(0, .86f, -.5f), new(.8f, .96f, .3f), Palette.Leather, .08f, Palette.Maple);
            me.Rod(Bone.Torso, new(-.38f, 1.5f, -.5f), new(.38f, 1.5f, -.5f), .15f, .15f, it.Color ?? me.second, 9);
            foreach (int side in Sides)
                me.Oval(Bone.Torso.Glossy, new(side * .48f, .8f, -.42f), new(.11f, .14f, .06f), side > 0 ? Palette.Brass : Palette.Coral, 9, 6);
        }, IsOnBack: true),
        ["strap"] = new((me, it) => me.Strap(it.Color ?? Palette.Leather)),
        ["pauldron"] = new((me, _) => me.Pauldron(1, me.metal, .13f)),
        ["pauldrons"] = new((me, _) =>
        {
            me.Pauldron(1, me.metal, .13f);
            me.Pauldron(-1, me.metal, .13f);
        }),
        ["beads"] = new((me, it) => me.Beads(it.Color ?? Palette.Coral)),
        ["raven"] = new((me, it) => me.Bird(Bone.Torso, new(.3f, .86f, -.02f), it.Color ?? 0x3C3A5E, Palette.Brass)),
        ["bird"] = new((me, it) => me.Bird(Bone.Torso, new(.3f, .86f, -.02f), it.Color ?? Palette.Sky, Palette.Honey)),
        ["cat"] = new((me, it) => me.Cat(it.Color ?? 0x4A3A5E)),
        ["bees"] = new((me, _) =>
        {
            me.Bee(new(.48f, 1.4f, .12f));
            me.Bee(new(-.5f, 1.24f, .08f));
        }),
        ["wings"] = new((me, it) => me.Wings(it.Color ?? Palette.Paper), IsOnBack: true),
        ["tail"] = new((me, it) =>
        {
            // Both rods share the point .2, .3, -.4 and the radius .05 there, so the bend has no
            // step. Move the two together.
            me.Rod(Bone.Tail, new(0, .34f, -.16f), new(.2f, .3f, -.4f), .05f, .05f, it.Color ?? me.hair, 7);
            me.Rod(Bone.Tail, new(.2f, .3f, -.4f), new(.3f, .56f, -.46f), .05f, .07f, it.Color ?? me.hair, 7);
        }),
        ["towel"] = new((me, it) => me.Towel(it.Color ?? Palette.Paper, it.Other ?? Palette.Coral)),
        ["tape"] = new((me, it) => me.MeasuringTape(it.Color ?? Palette.Honey)),
        ["pearls"] = new((me, _) => me.Beads(Palette.Paper)),
        ["medal"] = new((me, it) =>
        {
            me.Oval(Bone.Torso.Glossy, new(.07f, .62f, .18f), new(.045f, .045f, .02f), it.Color ?? Gilt, 9, 5);
        }),
    };

    /// <summary>
    /// Gives null for a word without a recipe, so the caller has to check.
    /// </summary>
    public static Extra? ExtraOf(string kind) => Extras.GetValueOrDefault(kind);

    /// <summary>Over the cape, if there is one.</summary>
    protected virtual void Quiver(uint color)
    {
        // The form decides this, not the list of extras: from form 1 on, the quiver is placed as
        // if over a cape.
        bool hasCape = design.Form > 0;
        // Without a cape the quiver follows the torso and moves .05 forward, so its lower end lies
        // at z -.23 instead of -.28, closer to the body. The trim at its mouth is left out too.
        Mount back = hasCape && !design.IsPlain ? Bone.Back : Bone.Torso;
        using Scope scope = At(new(0, 0, hasCape ? 0 : .05f));
        Rod(back, new(-.08f, .44f, -.28f), new(.13f, .76f, -.29f), .06f, .08f, color, 9, hasCape ? trim : null);
        // The shafts start .04 apart and end .07 apart, so they spread; the middle one is coral.
        for (int i = 0; i < 3; i++)
            Rod(back, new(.09f + .04f * i, .78f, -.3f), new(.16f + .07f * i, .95f, -.4f), .014f, .05f, i == 1 ? Palette.Coral : Palette.Paper, 6);
    }

    protected virtual void Beads(uint color)
    {
        for (int i = 0; i < 7; i++)
        {
            // Runs from -1.26 to 1.26, about 72 degrees to each side of the front. The cosine lets
            // the string sag: the middle bead hangs at .62, the outer ones at about .67.
            float turn = (i - 3) * .42f;
            Ball(Bone.Torso.Glossy, new(MathF.Sin(turn) * .17f, .69f - MathF.Cos(turn) * .07f, MathF.Cos(turn) * .17f), .033f, color, 7, 5);
        }
    }

    /// <summary>Around the neck.</summary>
    protected virtual void MeasuringTape(uint color)
    {
        foreach (int side in Sides) Rod(Bone.Torso, new(side * .1f, .78f, .1f), new(side * .13f, .48f, .21f), .024f, .024f, color, 5);
    }

    /// <summary>Over a shoulder, with two stripes at its end.</summary>
    protected virtual void Towel(uint color, uint stripes)
    {
        Rod(Bone.Torso, new(-.2f, .77f, -.12f), new(-.2f, .77f, .12f), .05f, .05f, color, 8);
        Box(Bone.Torso, new(-.2f, .63f, .165f), new(.15f, .28f, .035f), color, .015f);
        // The stripes are a little narrower than the cloth but sit slightly further out and are
        // deeper, so they stand proud of it instead of being buried. The cast gives the bracketed
        // list a type, which foreach needs.
        foreach (float height in (float[])[.54f, .585f]) Box(Bone.Torso, new(-.2f, height, .168f), new(.14f, .022f, .037f), stripes, .005f);
    }

    protected virtual void Strap(uint color) => Rod(Bone.Torso, new(.13f, .76f, .12f), new(-.17f, .5f, .17f), .032f, .032f, color, 6);

    protected virtual void Glasses(uint frame)
    {
        foreach (int side in Sides) Lens(side, frame);
        if (!IsFar) Rod(Bone.Head.Glossy, new(-.04f, 1.1f, .375f), new(.04f, 1.1f, .375f), .012f, .012f, frame, 5);
    }

    /// <summary>
    /// One ring around one eye; Glasses calls it for both sides, the monocle for side 1 alone.
    /// </summary>
    protected virtual void Lens(int side, uint frame)
    {
        if (IsFar)
        {
            // From afar a flat line on the face replaces the turned ring. Nine points at steps of
            // 45 degrees make the last equal the first, which closes the loop around the eye's
            // centre.
            Stroke(Bone.Head.Glossy, [.. Enumerable.Range(0, 9).Select(i => i * MathF.PI / 4)
                .Select(turn => new Vector2(22 * side + 15 * MathF.Sin(turn), 17 * MathF.Cos(turn) - 5))], 4, frame, .02f);
            return;
        }

        using Scope scope = At(new(side * .137f, 1.085f, .342f), new(MathF.PI / 2, 0, 0));
        using Scope turned = At(default, new(0, 0, side * -.38f));
        // The outer scope tips the ring to face the viewer, the inner one turns it about 22
        // degrees outwards with the curve of the face. The profile is a diamond between radius
        // .076 and .11, and repeats its first point to close.
        Turned(Bone.Head.Glossy, [new(.088f, 0), new(.11f, .012f), new(.088f, .024f), new(.076f, .012f), new(.088f, 0)], frame, 16);
    }

    private void Bird(Mount on, Vector3 at, uint color, uint beak, uint eyes = Palette.White)
    {
        Oval(on, at, new(.085f, .1f, .12f), color, 9, 7);
        Ball(on, at + new Vector3(0, .12f, .07f), .078f, Palette.Light(color, .1f), 9, 7);
        Rod(on, at + new Vector3(0, .11f, .13f), at + new Vector3(0, .1f, .21f), .03f, .006f, beak, 6);
        Rod(on, at + new Vector3(0, -.02f, -.08f), at + new Vector3(0, -.07f, -.24f), .05f, .025f, Palette.Dark(color, .15f), 6);
        // Body, head, beak and tail make the outline and stay; from here on comes detail that is
        // too small to see from afar.
        if (IsFar) return;
        foreach (int side in Sides) Ball(on, at + new Vector3(side * .045f, .14f, .12f), .018f, eyes, 6, 4);
    }

    private void Cat(uint color)
    {
        Vector3 at = new(.27f, .88f, -.02f);
        Oval(Bone.Torso, at, new(.1f, .09f, .14f), color, 10, 7);
        Ball(Bone.Torso, at + new Vector3(.01f, .13f, .09f), .095f, color, 10, 7);
        foreach (int side in Sides)
        {
            // The ears are drawn at any distance, since they make the outline a cat's; the glowing
            // eyes go when far.
            Rod(Bone.Torso, at + new Vector3(side * .05f, .2f, .08f), at + new Vector3(side * .075f, .28f, .07f), .036f, .006f, color, 6);
            if (!IsFar) Oval(Bone.Torso.Glowing, at + new Vector3(side * .042f, .14f, .175f), new(.02f, .025f, .012f), 0xD8F06A, 7, 5);
        }

        Rod(Bone.Torso, at + new Vector3(0, 0, -.12f), at + new Vector3(.05f, -.2f, -.22f), .035f, .028f, color, 7);
    }

    private void Bee(Vector3 at)
    {
        Oval(Bone.Tip, at, new(.075f, .06f, .06f), Palette.Honey, 9, 6);
        // The stripe is thin along the body but .064 across against the body's .06, so just its
        // rim comes through as a dark band.
        Oval(Bone.Tip, at + new Vector3(.005f, 0, 0), new(.024f, .064f, .064f), 0x4A3040, 8, 6);
        foreach (int side in Sides) Oval(Bone.Tip, at + new Vector3(side * .02f, .075f, -.02f), new(.028f, .05f, .014f), Palette.White, 7, 5);
    }
}
