/*
 * Builds a goblin, a skeleton and a ghost from simple solids on bones. Each sets its head first,
 * then adds body, face and limbs, since the face is placed on the head; the skeleton keeps the
 * usual head's place and size. GoblinEar, Jaw and Petticoat are open to derived classes, the first
 * to reuse and the others to replace.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Those who were somebody once, and those who rob them.</summary>
internal partial class Monster
{
    private void Goblin()
    {
        Frame(.24f, .58f, .08f, .2f);
        HeadAt(new(0, .9f, .02f), new(.38f, .31f, .32f), 1.5f);
        backFit = Fit(default, default, new(1.15f, .8f, 1.1f));
        Pivot(Bone.Back, 0, .6f, -.14f);
        Oval(Bone.Torso, new(0, .43f, .02f), new(.22f, .23f, .21f), hide, 12, 8);
        Turned(Bone.Torso, [new(0, .19f), new(.25f, .17f), new(.22f, .33f), new(.2f, .37f)], second, 12);
        Turned(Bone.Torso, [new(.1f, .54f), new(.215f, .555f), new(.2f, .62f), new(.1f, .66f)], Palette.Light(second, .15f), 12);
        Skull(hide);
        // Scales length, droop and thickness together: the tip moves from z = .42 to .49 and from
        // y = .83 to .802 while the root stays on the face.
        float nose = Shows("nose") ? 1.7f : 1;
        Rod(Bone.Head, new(0, .87f, .3f), new(0, .87f - .04f * nose, .32f + .1f * nose), .04f * nose, .045f * nose,
            Palette.Mix(hide, Palette.Coral, .3f), 9);
        foreach (int side in Sides)
        {
            using Scope scope = GoblinEar(side);
            using Scope flat = Within(Matrix4x4.CreateScale(1, 1, .42f));
            // Drawn as a round cone, which the scale of .42 flattens along the ear's own depth.
            // The inner ear still shows, as it reaches (.09 + .08) * .42 = .071 against .059.
            Rod(Bone.Head, new(side * .1f, 0, 0), new(side * .44f, .02f, 0), .14f, .02f, hide, 10);
            Rod(Bone.Head, new(side * .12f, 0, .09f), new(side * .35f, .015f, .04f), .08f, .012f, Palette.Mix(hide, Palette.Rose, .7f), 7);
        }

        Stare(23, 3, 11.5f, hide, 0xFFEE9A);
        Maw(-33, 18, 5, -.07f);
        Arms(new(.2f, .56f, 0), new(.29f, .28f, .02f), .055f, hide, hide);
        Legs(.11f, .24f, .06f, hide, new(.085f, .05f, .14f), Palette.Dark(hide, .12f));
    }

    /// <summary>
    /// Puts the origin just inside the side of the head, so ears drawn outwards along x have no
    /// gap. The caller must dispose the scope, or later parts would be placed by the ear.
    /// </summary>
    protected Scope GoblinEar(int side) => At(new(side * .33f, .92f, 0), new(0, side * .25f, side * .3f));

    private void Skeleton()
    {
        HeadAt(UsualHeadMiddle, UsualHeadSize, 1.32f);
        Rod(Bone.Torso, new(0, .34f, -.03f), new(0, .82f, -.03f), .042f, .042f, Palette.Dark(hide, .15f));
        Oval(Bone.Torso, new(0, .35f, 0), new(.16f, .065f, .1f), hide, 10, 6);
        // Ribs at .68, .585 and .49, narrowing from .185 to .135 on the way down.
        for (int i = 0; i < 3; i++) Oval(Bone.Torso, new(0, .68f - i * .095f, 0), new(.185f - i * .025f, .036f, .125f - i * .012f), hide, 12, 5);
        Skull(hide);
        Pivot(Bone.Mouth, 0, .9f, .2f);
        Jaw();
        Stare(23, -4, 14.5f, hide, Palette.Ink, Palette.Light(second, .2f));
        Arms(new(.2f, .69f, 0), new(.235f, .4f, .01f), .04f, hide, hide);
        Legs(.095f, .34f, .044f, hide, new(.07f, .045f, .12f), hide);
    }

    protected virtual void Jaw()
    {
        Oval(Bone.Head, new(0, .86f, .13f), new(.2f, .1f, .18f), hide, 12, 6);
        Spot(Bone.Head, 0, -22, 3.6f, 5.2f, Palette.Ink, corners: 6);
        // Gaps between the teeth. The term i * i * .009 bends the row back with the jaw, from z =
        // .306 in the middle to .27 at the ends.
        if (!IsFar)
            for (int i = -2; i <= 2; i++)
                Rod(Bone.Head, new(i * .055f, .88f, .306f - i * i * .009f), new(i * .055f, .83f, .3f - i * i * .009f), .008f, .008f, Palette.Plum, 4);
    }

    private void Ghost()
    {
        Frame(.8f, .74f, .4f, .32f);
        HeadAt(new(0, 1.08f, 0), new(.37f, .37f, .35f), 1.35f);
        Ball(Bone.Head.With(.15f), HeadMiddle, HeadSize, hide, 20, 8, .5f, 1, Palette.Light(hide, .3f));
        // Turned makes round rings, so depth is scaled by .35 / .37 to fit the head. The last
        // ring, .37 wide at 1.08, meets the half ball above without a step.
        using (Within(Matrix4x4.CreateScale(1, 1, HeadSize.Z / HeadSize.X)))
            Turned(Bone.Head.With(.15f), [new(0, .5f), new(.38f, .5f), new(.33f, .74f), new(.345f, .93f), new(.37f, 1.08f)],
                Palette.Mix(hide, second, .7f), 20, hide);
        // Ball and robe together are the head here, hence 2; call this before any other shape is
        // drawn.
        BearsFace(shapes: 2);
        Pivot(Bone.Tail, 0, .62f, 0);
        Petticoat();

        Mount mark = Bone.Head.With(Shows("tear") ? Glossy : Dull);
        if (Shows("patch")) using (At(new(.17f, .66f, .29f), new(-.15f, .5f, .3f))) Box(mark, default, new(.15f, .14f, .03f), MarkColor, .01f);
        if (Shows("tear")) Rod(mark, OnHead(33, -17, .01f), OnHead(34, -18, .02f) - new Vector3(0, .08f, 0), .012f, .042f, MarkColor);
        Stare(22, 5, 11.5f, hide);
        Maw(-15, 6, 6);
        Arms(new(.3f, .88f, .04f), new(.47f, .68f, .08f), .08f, hide);
    }

    protected virtual void Petticoat()
    {
        // Six tatters at 30, 90, 150 degrees and so on. Their tops at .55 are hidden inside the
        // robe, whose hem is at .5, and they sway on the tail's bone.
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + .5f) * MathF.Tau / 6);
            Rod(Bone.Tail.With(.15f), new(sin * .23f, .55f, cos * .22f), new(sin * .35f, .34f, cos * .3f - .04f), .15f, .05f,
                Palette.Mix(hide, second, .6f), 9, second);
        }
    }
}
