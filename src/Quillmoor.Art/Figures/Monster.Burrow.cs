/*
 * Builds a snail, a mole and a moth out of ovals, tubes, rods and boxes laid on bones. Snail, Mole
 * and Moth place the head before they call Skull, Stare and Maw, which are handed no position and
 * so depend on it. Limbs and ornaments come from helpers: House, Spade and Sail open a Scope and
 * draw around its origin, and Furnish draws inside the one that House holds open. Paired parts
 * take a side of 1 or -1 that mirrors them across x. Shows and IsFar decide which ornaments and
 * how much detail are added.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Neighbours from under the garden, and whoever came in after the light.</summary>
internal partial class Monster
{
    private void Snail()
    {
        Frame(.14f, .72f, .04f, .56f);
        HeadAt(new(0, .66f, .3f), new(.29f, .27f, .26f), 1.75f);
        SmallHat(.62f);
        uint belly = Palette.Light(hide, .35f);
        Oval(Bone.Root.Satin, new(0, .07f, .02f), new(.31f, .1f, .62f), belly, 16, 6);
        Oval(Bone.Torso, new(0, .2f, .06f), new(.26f, .17f, .46f), hide, 14, 8);
        Tube(Bone.Torso, [new(0, .16f, .2f), new(0, .34f, .33f), new(0, .52f, .26f)], .2f, .16f, Palette.Dark(hide, .08f), hide);
        House(new(-.16f, .74f, -.2f));
        Skull(hide);
        foreach (int side in Sides)
        {
            // Yaw and pitch are in degrees: the stalks root 26 to either side and 58 up, so they
            // follow the head if HeadAt changes. The ball sits at the tube's last point, on the
            // same bone, so that eye and stalk move together.
            Vector3 root = OnHead(26 * side, 58), tip = root + new Vector3(side * .12f, .25f, .04f);
            Tube(Bone.Tip, [root, root + new Vector3(side * .03f, .14f, 0), tip], .045f, .032f, hide);
            Ball(Bone.Tip.Satin, tip, .068f, second, 10, 7);
        }

        Stare(24, 6, 14, hide);
        Maw(-24, 12, 5);
    }

    /// <summary>A shell that turns its better side to the viewer.</summary>
    private void House(Vector3 middle)
    {
        const float Size = .48f, Turns = 2.2f;
        using Scope scope = At(middle, new(-.1f, -.5f, 0));
        Oval(Bone.Torso.Satin, default, new(Size, Size, .27f), Palette.Dark(second, .12f), 18, 12, Palette.Light(second, .14f));
        int steps = IsFar ? 16 : 22;
        Vector3[] spiral = new Vector3[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            // Reach is a share of the shell's radius and shrinks from 1 to .14, or from .9 to .04
            // when far. The far groove is a flat ribbon, whose inner edge would sink into the
            // shell if it began at the rim.
            float part = (float)i / steps, reach = (IsFar ? .9f : 1) - .86f * part;
            (float sin, float cos) = MathF.SinCos(-.6f - part * Turns * MathF.Tau);
            // Depth comes from the ellipsoid of the shell, so the groove follows its front: reach
            // 1 gives 0, reach .14 about .267. Max keeps a rounding error from reaching the root
            // as a negative number, which would give NaN.
            spiral[i] = new Vector3(sin * reach * Size, cos * reach * Size, .27f * MathF.Sqrt(MathF.Max(0, 1 - reach * reach)));
        }

        uint groove = Palette.Dark(second, .38f);
        if (IsFar) Ribbon(Bone.Torso.Satin, spiral, .055f, groove);
        else Tube(Bone.Torso.Satin, spiral, .05f, .035f, groove);
        if (Shows("letter"))
        {
            Box(Bone.Torso, new(0, .02f, .3f), new(.52f, .34f, .04f), MarkColor, .01f);
            Rod(Bone.Torso.Glossy, new(0, .02f, .3f), new(0, .02f, .36f), .08f, .08f, Palette.Coral, 8, isRound: false);
        }

        // Has to run while the scope above is open, since the door and chimney are measured from
        // the middle of the shell.
        if (Shows("door") || Shows("chimney")) Furnish(Size);
    }

    /// <summary>A front door with a light above it; whoever owns the house has a chimney as well.</summary>
    private void Furnish(float size)
    {
        Box(Bone.Torso, new(-.09f, -.12f, .27f), new(.26f, .38f, .06f), Palette.Dark(MarkColor, .35f), .02f);
        Box(Bone.Torso, new(-.09f, -.13f, .3f), new(.19f, .32f, .05f), MarkColor, .01f);
        Ball(Bone.Torso.Glossy, new(-.035f, -.14f, .335f), .022f, Palette.Brass, 7, 5);
        Rod(Bone.Torso.Glowing, new(-.09f, .19f, .24f), new(-.09f, .19f, .31f), .085f, .085f, Palette.Lamp, 10, isRound: false);
        if (!Shows("chimney")) return;
        // The chimney's foot, at size + .06 - .15 = .39, is below the shell's top at .48, so no
        // gap shows under it.
        Box(Bone.Torso, new(-.16f, size + .06f, 0), new(.15f, .3f, .15f), Palette.Dark(MarkColor, .2f), .02f);
        Box(Bone.Torso, new(-.16f, size + .2f, 0), new(.21f, .06f, .21f), MarkColor, .02f);
    }

    /// <summary>Painted on what faces the viewer; the points go round against the clock.</summary>
    private void Ribbon(Mount on, ReadOnlySpan<Vector3> through, float half, uint color)
    {
        // Just enough to clear the shell. At reach .9 the middle of the ribbon is at depth .118
        // and its inner edge lies over shell of depth .167, which .118 + .05 barely passes.
        const float Lift = .05f;
        // Corners are laid by hand here, so the ribbon is counted by hand too, as one shape.
        ShapeCount++;
        int last = 0;
        for (int i = 0; i < through.Length; i++)
        {
            // Points away from the z axis within the flat picture. A point on that axis has no
            // such direction and would become NaN; the spiral stays clear of it, as its reach ends
            // above zero.
            Vector3 outwards = Vector3.Normalize(through[i] with { Z = 0 }) * half;
            int outer = Corner(on, through[i] + outwards + new Vector3(0, 0, Lift), Vector3.UnitZ, color);
            int inner = Corner(on, through[i] - outwards + new Vector3(0, 0, Lift), Vector3.UnitZ, color);
            if (i > 0)
            {
                // Two triangles join this pair of corners to the one before. The second finds the
                // earlier inner corner as last + 1, so nothing may add a corner between the outer
                // and the inner one.
                Triangle(last, outer, inner);
                Triangle(last, inner, last + 1);
            }

            last = outer;
        }
    }

    private void Mole()
    {
        uint paw = Palette.Mix(second, Palette.Rose, .4f);
        Frame(.2f, .85f, .14f, .34f);
        HeadAt(new(0, .86f, .08f), new(.35f, .32f, .32f), 1.5f);
        SmallHat(.66f);
        backFit = Fit(default, new(0, 0, -.03f), new(1.45f, .95f, 1.4f));
        Oval(Bone.Torso, new(0, .43f, 0), new(.42f, .41f, .38f), Palette.Dark(hide, .14f), 18, 12, hide);
        Oval(Bone.Torso, new(0, .38f, .14f), new(.28f, .28f, .27f), Palette.Light(hide, .22f), 14, 10);
        Skull(hide);
        Rod(Bone.Head, new(0, .82f, .3f), new(0, .85f, .5f), .13f, .08f, Palette.Light(hide, .1f), 10, paw);
        Oval(Bone.Head.Satin, new(0, .86f, .54f), new(.08f, .065f, .06f), second, 10, 7);
        Stare(27, 14, 12, hide);
        Maw(-32, 12, 5);
        Arms(new(.34f, .6f, .1f), new(.5f, .44f, .2f), .085f, hide);
        foreach (int side in Sides) Spade(side, paw);
        Legs(.18f, .17f, .09f, hide, new(.1f, .05f, .17f), paw);
        // The pivot is the tube's first point, so the tail swings without leaving the body.
        Pivot(Bone.Tail, 0, .16f, -.32f);
        Tube(Bone.Tail, [new(0, .16f, -.32f), new(.1f, .2f, -.46f), new(.16f, .3f, -.5f)], .045f, .02f, paw);
    }

    /// <summary>A hand to dig with.</summary>
    private void Spade(int side, uint paw)
    {
        // A side above zero is the figure's left. The turns about y and z change sign with it
        // while the one about x does not, which makes the hands mirror images.
        Bone hand = side > 0 ? Bone.ForeL : Bone.ForeR;
        using Scope scope = At(new(side * .53f, .42f, .24f), new(-.3f, side * .3f, side * .5f));
        Oval(hand, default, new(.17f, .15f, .07f), paw, 12, 8);
        for (int i = -1; i <= 1; i++)
            Rod(hand.Satin, new(i * .1f, -.08f, .02f), new(i * .13f, -.25f + MathF.Abs(i) * .03f, .06f), .045f, .012f, Tooth, 6);
    }

    private void Moth()
    {
        Frame(1, .66f, .3f, .28f);
        HeadAt(new(0, 1.1f, .04f), new(.29f, .27f, .26f), 1.7f);
        SmallHat(.6f);
        Pivot(Bone.Tail, 0, .84f, -.04f);
        // Three segments shrink to 1, .8 and .6 of the first one's size while they drop by .13 and
        // move back by .03 a step, so they overlap as one tapering body.
        for (int i = 0; i < 3; i++)
            Oval(Bone.Tail, new(0, .7f - i * .13f, -.04f - i * .03f), new Vector3(.19f, .12f, .18f) * (1 - i * .2f), i == 1 ? second : hide, 12, 7);
        Oval(Bone.Head, new(0, .86f, 0), new(.3f, .17f, .27f), Palette.Light(hide, .5f), 14, 8);
        Skull(hide);
        foreach (int side in Sides)
        {
            Antenna(side);
            Vector3 shoulder = new(.2f, .98f, -.1f);
            // All three joints are the shoulder, so the wing turns stiffly about that one point.
            // Both sails use this bone and beat together.
            Bone wing = ArmAt(side, shoulder, shoulder, shoulder).Upper;
            Sail(wing, side, new(.6f, 1.16f, -.12f), new(.42f, .29f), .5f);
            Sail(wing, side, new(.48f, .76f, -.14f), new(.28f, .22f), -.5f);
        }

        Stare(25, 4, 15.5f, hide);
        Maw(-28, 9, 4.5f);
    }

    /// <summary>Half of a pair of wings, with the eye that frightens birds.</summary>
    private void Sail(Bone wing, int side, Vector3 middle, Vector2 size, float lean)
    {
        using Scope scope = At(Mirrored(middle, side), new(0, side * -.2f, side * lean));
        Oval(wing, default, new(size.X, size.Y, .035f), second, 18, IsFar ? 4 : 6, Palette.Light(second, .25f));
        Vector3 eye = new(side * size.X * .28f, 0, 0);
        // The discs start inside the wing and end in front of it, at .05 and .07. The lighter one
        // must be the thicker, or the dark one would cover it.
        Disc(.5f, .05f, Palette.Dark(second, .45f));
        Disc(.28f, .07f, Palette.Butter);

        void Disc(float part, float thick, uint color) =>
            Rod(wing, eye, eye with { Z = thick }, size.Y * part, size.Y * part * .9f, color, IsFar ? 8 : 16, isRound: false);
    }

    private void Antenna(int side)
    {
        Vector3 root = OnHead(20 * side, 60), bend = root + new Vector3(side * .12f, .2f, .06f), tip = root + new Vector3(side * .34f, .32f, .1f);
        Tube(Bone.Tip, [root, bend, tip], IsFar ? .045f : .03f, .014f, Palette.Dark(second, .35f));
        // Hairs sit at .13, .38, .63 and .88 of the way from bend to tip. From afar they are left
        // out and the stem is thicker instead.
        for (int i = 1; i <= 4 && !IsFar; i++)
        {
            Vector3 at = Vector3.Lerp(bend, tip, i / 4f - .12f);
            foreach (int way in Sides)
                Rod(Bone.Tip, at, at + new Vector3(side * .03f, way * .075f, 0), .016f, .008f, Palette.Dark(second, .2f), 5);
        }
    }
}
