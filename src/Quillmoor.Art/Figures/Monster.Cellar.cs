/*
 * Builds a slime, a rat, a spider, a bat, a mushroom and a mimic from simple solids on bones. Each
 * builder sets its frame and head first, because the face and the ornaments are placed from them.
 * Most then call Skull, Stare and Maw; the slime models its own head, and the mimic makes its face
 * from a lid, teeth and eyeballs that are all measured from the height of its rim. Shows picks the
 * ornaments of a design. The protected virtual members let a derived class change finish, places
 * or legs without repeating a builder.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>What creeps, hops and flutters in damp places.</summary>
internal partial class Monster
{
    private void Slime()
    {
        Frame(0, .95f, 0, 0);
        HeadAt(new(0, .35f, 0), new(.49f, .44f, .47f), 1.2f);
        SmallHat(.72f);
        Ball(Bone.Root.Glossy, new(0, .07f, 0), new(.53f, .15f, .51f), hide, 20, 6, .35f, 1);
        Oval(Bone.Root.Glossy, new(.6f, .05f, .26f), new(.09f, .06f, .09f), hide, 9, 6);
        Ball(Bone.Head.With(Sheen(Glossy)), HeadMiddle, HeadSize, Palette.Dark(hide, .08f), 22, 12, .2f, 1, Palette.Mix(hide, second, .7f));
        // The head is drawn here without Skull, so it has to be named as the bearer of the face.
        // This comes right after its ball, before stalk or stars add further shapes.
        BearsFace();
        // A stalk takes the place of the curled tip. The curl also gives way to a hat, which would
        // sit where it grows; the stalk is drawn with or without one.
        if (Shows("stalk")) Stalk(new(0, .77f, 0));
        else if (design.Hat.Kind is null)
            Tube(Bone.Tip.Glossy, [new(0, .64f, 0), new(.02f, .86f, -.02f), new(.15f, .97f, -.04f)], .2f, .03f, Palette.Mix(hide, second, .6f),
                second);
        if (Shows("stars"))
            Dapple(Bone.Head.Glowing, HeadMiddle, HeadSize, 3.6f, MarkColor, [(-52, 30), (-64, 4), (58, 22), .. OnBrow, (100, 10), (-120, 30),
                (170, 25)]);
        Stare(22, 13, 12.5f, hide);
        Maw(-8, 8, 4.5f);
    }

    /// <summary>Of a skin that fills half of the picture.</summary>
    protected virtual float Sheen(float finish) => finish;

    /// <summary>
    /// Yaw and pitch in degrees of the two stars nearest the face, spliced into the slime's list.
    /// An override moves these and leaves the other stars alone.
    /// </summary>
    protected virtual (float Yaw, float Pitch)[] OnBrow => [(40, 44), (-20, 48)];

    /// <summary>
    /// Grows from a point slightly inside the head: the slime passes .77, while its head reaches
    /// .35 + .44 = .79.
    /// </summary>
    private void Stalk(Vector3 at)
    {
        Tube(Bone.Tip.Glossy, [at, at + new Vector3(.01f, .14f, 0), at + new Vector3(.08f, .22f, 0)], .04f, .03f, Palette.Dark(MarkColor, .2f));
        // Five leaves stand 72 degrees apart, turned by .6 radians so that none points straight
        // ahead. The scope closes after each pass; otherwise the turns would add up.
        for (int i = 0; i < 5; i++)
        {
            using Scope scope = At(at, new(.25f, i * MathF.Tau / 5 + .6f, 0));
            Oval(Bone.Tip.Glossy, new(0, .03f, .15f), new(.09f, .035f, .17f), MarkColor, 8, 5);
        }
    }

    private void Rat()
    {
        const uint Pink = 0xF7A3B0;
        Frame(.22f, .8f, .16f, .3f);
        HeadAt(new(0, .9f, .08f), new(.31f, .27f, .28f), 1.6f);
        SmallHat(.62f);
        backFit = Fit(default, new(0, 0, -.03f), new(1.45f, .95f, 1.4f));
        Oval(Bone.Torso, new(0, .42f, 0), new(.4f, .37f, .37f), Palette.Dark(hide, .12f), 16, 10, hide);
        Oval(Bone.Torso, new(0, .39f, .15f), new(.27f, .27f, .26f), second, 16, 12);
        Skull(hide);
        Rod(Bone.Head, new(0, .84f, .26f), new(0, .83f, .42f), .11f, .06f, Palette.Mix(hide, second, .6f), 10);
        Ball(Bone.Head, new(0, .86f, .48f), .048f, Palette.Rose, 9, 6);
        Box(Bone.Head, new(0, .735f, .41f), new(.09f, .09f, .025f), Tooth, .008f);
        foreach (int side in Sides)
        {
            Oval(Bone.Head, new(side * .3f, 1.16f, 0), new(.19f, .2f, .06f), hide, 14, 8);
            // The pink reaches .035 + .04 = .075 forwards and the ear itself .06, so it shows in
            // front and stays hidden from behind.
            Oval(Bone.Head, new(side * .3f, 1.15f, .035f), new(.13f, .14f, .04f), Pink, 12, 6);
            // Leaves out the whiskers, too thin to see from afar. It skips the rest of the pass,
            // so parts that must show at a distance belong above it.
            if (IsFar) continue;
            for (int i = -1; i <= 1; i += 2)
                Rod(Bone.Head, new(side * .08f, .83f, .39f), new(side * .36f, .81f + i * .05f, .38f), .009f, .006f, Tooth, 4);
        }

        Stare(27, 13, 13.5f, hide);
        Maw(-40, 12, 6);
        Arms(new(.31f, .62f, .08f), new(.42f, .38f, .12f), .062f, hide, Pink);
        Legs(.19f, .2f, .1f, hide, new(.09f, .045f, .16f), Pink);
        // Pivot and first point of the tail are the same, which keeps its root on the body when it
        // swings.
        Pivot(Bone.Tail, 0, .2f, -.3f);
        Tube(Bone.Tail, [new(0, .2f, -.3f), new(.28f, .1f, -.55f), new(.56f, .24f, -.55f), new(.6f, .52f, -.48f), new(.72f, .66f, -.46f)], .055f,
            .025f, Pink);
    }

    private void Spider()
    {
        Frame(.4f, 1.1f, .28f, .46f);
        HeadAt(new(0, .42f, .2f), new(.33f, .28f, .28f), 1.5f);
        // the belly rises right behind the head
        if (!HatGoesAround()) Perch(.62f, .12f);
        (Vector3 belly, Vector3 bellySize) = (new(0, .62f, -.26f), new(.42f, .39f, .42f));
        // The belly hangs on the tail's bone and turns about a point inside the body, so it can
        // bob while the head stays still.
        Pivot(Bone.Tail, 0, .45f, 0);
        Mount back = Bone.Tail.With(Shows("glow") ? Glowing : Satin);
        Oval(back, belly, bellySize, Shows("glow") ? Palette.Brass : Palette.Dark(hide, .15f), 16, 10,
            Shows("glow") ? Palette.Lamp : Palette.Light(hide, .1f));
        Dapple(back, belly, bellySize, 11, Shows("glow") ? Palette.Coral : second, (0, 46), (62, 26), (-62, 26), (130, 40), (-130, 40), (180, 5));
        Skull(Palette.Mix(hide, second, .45f));
        Stare(24, 2, 16, hide);
        // A second, smaller pair of eyes above those of Stare, on the same kind of bone so that
        // they move along with them.
        foreach (int side in Sides) Spot(Bone.Eyes.Glowing, 15 * side, 36, 6, 5.5f, Pupil, corners: 10);
        Maw(-30, 12, 4.5f, .08f);
        foreach (int side in Sides)
        {
            Vector3 hip = new(.22f, .38f, .02f);
            (Bone front, _) = ArmAt(side, hip with { Z = .2f }, hip, new(.5f, .1f, .6f));
            (Bone outer, Bone middle) = LegAt(side, hip, hip);
            // Four legs a side share three bones: the arm carries the first, and the second and
            // fourth both use outer, so these two step together. Reach is an angle in radians from
            // straight sideways, positive towards the front.
            foreach ((Bone bone, float reach) in (ReadOnlySpan<(Bone, float)>)[(front, Foremost), (outer, .32f), (middle, -.22f), (outer, -.75f)])
            {
                // The hips spread along the body with the angle: .95 starts at z = .173 and -.75
                // at z = -.065. Otherwise the four legs would leave from one point.
                Vector3 from = Mirrored(hip, side) with { Z = .04f + .14f * reach }, way = new(side * MathF.Cos(reach), 0, MathF.Sin(reach));
                // The knee is .36 out and the foot .56, set down at y = .05. Most knees rise by .2
                // to .58, but the front one only to .42, level with the middle of the head, so it
                // does not stand up before the face.
                Vector3 knee = from + way * .36f + new Vector3(0, bone == front ? .04f : .2f, 0), foot = (from + way * .56f) with { Y = .05f };
                Rod(bone, from, knee, .05f, .058f, Palette.Dark(hide, .15f));
                Rod(bone, knee, foot, .058f, .048f, hide, 8, second);
                DressLeg(bone, knee, foot);
            }
        }
    }

    /// <summary>Where the first legs of a spider point, in radians from its side.</summary>
    protected virtual float Foremost => .95f;

    /// <summary>
    /// Called for each leg once both its rods are drawn, with the leg's own bone, so what an
    /// override adds moves with it. Nothing is added here.
    /// </summary>
    protected virtual void DressLeg(Mount on, Vector3 knee, Vector3 foot) { }

    private void Bat()
    {
        Frame(1, .62f, .3f, .28f);
        HeadAt(new(0, 1, 0), new(.33f, .31f, .3f), 1.55f);
        SmallHat(.6f);
        Skull(hide);
        foreach (int side in Sides)
        {
            Rod(Bone.Head, new(side * .18f, 1.2f, -.02f), new(side * .35f, 1.56f, -.02f), .14f, .02f, hide, 9);
            Rod(Bone.Head, new(side * .19f, 1.25f, .06f), new(side * .33f, 1.5f, .02f), .08f, .012f, Palette.Mix(second, Palette.Rose, .5f), 7);
            // The bat has no body, so its feet are on the head's bone. They start at .74, inside
            // the head, and end at .62, below its lower edge at .69.
            Rod(Bone.Head, new(side * .1f, .74f, 0), new(side * .13f, .62f, .03f), .04f, .05f, second, 7);
            Vector3 shoulder = new(.27f, 1.02f, -.06f);
            Wing(ArmAt(side, shoulder, shoulder, shoulder).Upper, side, shoulder, new(.58f, 1.24f, -.08f),
                [new(.98f, 1.04f, -.04f), new(.76f, .8f, -.04f), new(.5f, .76f, -.05f)], second);
        }

        if (Shows("stars")) Dapple(Bone.Head.Glowing, HeadMiddle, HeadSize, 5.5f, MarkColor, (0, 36), (-24, 44), (24, 44));
        Stare(24, 4, 14, hide);
        Oval(Snout, OnHead(0, -11), new(.036f, .028f, .03f), Palette.Rose, 8, 5);
        Maw(-28, 13, 5, .075f);
    }

    /// <summary>
    /// What the bat's nose is mounted on, apart from the rest of the head so that an override can
    /// give it another finish.
    /// </summary>
    protected virtual Mount Snout => Bone.Head;

    private void Mushroom()
    {
        Frame(.16f, .7f, .08f, .36f);
        HeadAt(new(0, .48f, 0), new(.33f, .39f, .31f), 1.65f);
        Portrait = (new(0, .7f, .1f), .56f);
        Pivot(Bone.Tip, 0, .76f, 0);
        Skull(second);
        Mount top = Bone.Tip.With(Sheen(Satin));
        // Only the cap is tilted: the scope ends before Stare and Maw, which belong to the upright
        // stem.
        using (At(new(0, .8f, -.02f), new(-.2f, 0, .06f)))
        {
            bool isTall = Shows("cone");
            Vector3 cap = isTall ? new(.42f, .74f, .42f) : new(.58f, .42f, .56f);
            // The underside, as pairs of radius and height. It ends at cap.X and height 0, exactly
            // where the half ball above begins, so the two must change together.
            Turned(top, [new(.2f, -.05f), new(cap.X * .95f, -.035f), new(cap.X, 0)], Palette.Dark(second, .2f), 20);
            Ball(top, default, cap, Palette.Dark(hide, .08f), 20, 8, .5f, 1, Palette.Light(hide, .2f));
            if (design.Mark.Kind is not null)
                Dapple(top, default, cap, isTall ? 9 : 11, MarkColor, (-8, 22), (44, 17), (-56, 20), (20, 52), (-50, 54), (95, 30), (-115, 28),
                    (160, 32));
        }

        Stare(23, 4, 12, second);
        Maw(-22, 9, 3.4f);
        Arms(new(.29f, .44f, .02f), new(.42f, .26f, .05f), .058f, second, second);
        Legs(.14f, .16f, .08f, second, new(.11f, .065f, .14f), Palette.Dark(hide, .2f));
    }

    private void Mimic()
    {
        // Rim is where chest and lid meet, and every height above the legs follows from it. The
        // chest fills .12 up to rim: with .52 its middle is .32 and its height .4.
        float rim = Shows("wardrobe") ? 1.1f : .52f, middle = (rim + .12f) / 2;
        Frame(.3f, .95f, .18f, .32f);
        HeadAt(new(0, rim + .1f, 0), new(.45f, .26f, .32f));
        Portrait = (new(0, rim + .12f, .1f), .6f);
        // The hinge: the upper back edge of the chest, half its depth of .62 behind the middle.
        // The lid and its teeth are on this bone and open about it.
        Pivot(Bone.Head, 0, rim, -.31f);
        Pivot(Bone.Mouth, 0, rim, .2f);
        Pivot(Bone.Eyes, 0, rim + .24f, .24f);
        Box(Bone.Torso, new(0, middle, 0), new(.88f, rim - .12f, .62f), Palette.Dark(hide, .15f), .04f, hide);
        Box(Bone.Torso, new(0, rim, 0), new(.62f, .02f, .52f), Throat, 0);
        Tube(Bone.Torso.Glossy, [new(.02f, rim, .1f), new(.08f, rim + .02f, .33f), new(.12f, rim - .14f, .39f)], .085f, .07f, Tongue);
        // up into the closed lid, which hides their edges
        foreach (int side in Sides) Box(Bone.Torso.Glossy, new(side * .38f, rim / 2 + .08f, 0), new(.14f, rim - .06f, .66f), second, .02f);
        Box(Bone.Torso.Glossy, new(0, .15f, 0), new(.92f, .09f, .66f), second, .02f);
        if (Shows("wardrobe")) Doors(rim);
        if (Shows("tentacles")) Tentacles(rim);
        // Lower teeth stand between the upper ones, as -.1 does between -.18 and 0, so the rows
        // interlock when the lid is shut. They are on the torso and stay behind when it opens.
        Teeth(Bone.Torso, rim, 1, [-.27f, -.1f, .28f]);
        Lid(rim);
        Teeth(Bone.Head, rim, -1, [-.34f, -.18f, 0, .18f, .34f]);
        (float high, float deep) = EyesOnLid;
        foreach (int side in Sides) Eyeball(new(side * .18f, rim + high, deep), .135f, -.14f * side);
        // The third eye is placed from the other two, .17 higher and .1 further back, so an
        // override of EyesOnLid moves all three.
        if (Shows("tentacles")) Eyeball(new(0, rim + high + .17f, deep - .1f), .1f);
        Legs(.27f, .16f, .07f, Palette.Dark(second, .3f), new(.11f, .06f, .15f), Palette.Dark(second, .15f));
    }

    protected virtual (float High, float Deep) EyesOnLid => (.22f, .24f);

    private void Lid(float rim)
    {
        Box(Bone.Head, new(0, rim + .14f, 0), new(.88f, .28f, .62f), hide, .1f, Palette.Light(hide, .2f));
        // The dark inside of the lid, matching the sheet on top of the chest; each moves with its
        // own half.
        Box(Bone.Head, new(0, rim, 0), new(.61f, .02f, .5f), Throat, 0);
        foreach (int side in Sides) Box(Bone.Head.Glossy, new(side * .38f, rim + .15f, 0), new(.15f, .31f, .66f), second, .055f);
        // a thin edge that looks down would be a row of dots
        Box(Bone.Head.Glossy, new(0, rim + .04f, 0), new(.96f, .08f, .7f), second, 0);
        if (Shows("jewels"))
            foreach (int side in Sides) Oval(Bone.Head.Glowing, new(side * .38f, rim + .17f, .33f), new(.05f, .065f, .035f), MarkColor, 6, 4);
        // What follows is the crown of a wardrobe: three knobs that start on the lid's top at rim
        // + .28, the middle one .1 taller.
        if (!Shows("wardrobe")) return;
        for (int i = -1; i <= 1; i++)
            Rod(Bone.Head.Glossy, new(i * .38f, rim + .28f, .1f), new(i * .38f, rim + (i == 0 ? .52f : .42f), .1f), .03f, .07f, second);
    }

    /// <summary>
    /// Way is 1 for teeth that point up from the chest and -1 for those that hang from the lid;
    /// places are their x positions along the front.
    /// </summary>
    private void Teeth(Bone bone, float rim, int way, ReadOnlySpan<float> places)
    {
        foreach (float x in places) Rod(bone.Satin, new(x, rim, .29f), new(x, rim + way * .11f, .31f), .05f, .01f, Tooth, 6, isRound: false);
    }

    private void Doors(float rim)
    {
        foreach (int side in Sides)
        {
            // Sized for the high rim: 1.1 gives a door .68 tall, from .23 to .91. The two leave a
            // gap of .05 in the middle and end before the side bands.
            Box(Bone.Torso, new(side * .155f, rim / 2 + .02f, .31f), new(.26f, rim - .42f, .04f), Palette.Light(hide, .22f), .015f);
            Ball(Bone.Torso.Glossy, new(side * .07f, rim / 2, .35f), .042f, second, 8, 5);
            Vector3 shoulder = new(.46f, rim - .16f, 0);
            Tube(ArmAt(side, shoulder, shoulder, shoulder).Upper, [Mirrored(shoulder, side), new(side * .6f, rim - .36f, .04f),
                new(side * .6f, rim - .6f, .08f)], .075f, .09f, side > 0 ? Palette.Sky : Palette.Rose);
        }
    }

    private void Tentacles(float rim)
    {
        foreach (int side in Sides)
        {
            // ArmAt is given the left shoulder along with the side, while the tube needs points
            // that are already mirrored. Using the curve's first point for all joints makes the
            // tentacle swing as one piece from its root.
            Vector3[] curl = Tentacle(rim);
            Tube(ArmAt(side, curl[0], curl[0], curl[0]).Upper.Satin, [.. curl.Select(point => Mirrored(point, side))], .1f, .03f, MarkColor,
                Palette.Light(MarkColor, .5f));
        }
    }

    /// <summary>The left one, from its shoulder on.</summary>
    protected static Vector3[] Tentacle(float rim) =>
        [new(.42f, rim - .06f, .08f), new(.64f, rim - .2f, .1f), new(.82f, rim - .08f, .1f), new(.8f, rim + .16f, .1f), new(.92f, rim + .28f, .1f)];
}
