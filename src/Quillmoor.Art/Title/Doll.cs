/*
 * Draws a small figure from options that are fixed once it is made, so one doll can be painted
 * many times. Draw sets up the canvas so that the other methods work in hundredths of the height,
 * then goes from back to front: legs, back arm, trunk, head, front arm. Shapes that belong
 * together are collected in a Relief and drawn with a common ink width. What the doll holds is
 * painted just before the front arm, so that the hand lies over it.
 */
namespace Quillmoor.Art.Title;

/// <summary>
/// None comes first and is thus what a doll wears if no hat is set.
/// </summary>
internal enum Headwear { None, Helm, Pointed, Cap, Chef, Mitre, Hood, Crown, Kerchief }

internal enum Folk { Human, Goblin, Skeleton }

/// <summary>A painted peg doll, 100 high without its hat, standing at (0, 0) and looking to the right.</summary>
internal sealed record Doll
{
    public Folk Folk { get; init; }

    public Headwear Hat { get; init; }

    /// <summary>
    /// Tints the plume of the helm and the main part of the cap, for example; Chef, Mitre and Crown
    /// have fixed colours and ignore it.
    /// </summary>
    public uint HatColor { get; init; } = Palette.Violet;

    public uint Cloth { get; init; } = Palette.Coral;

    public uint Hair { get; init; } = Palette.Hair[0];

    /// <summary>
    /// Counts for Human alone; Face gives the other folk colours of their own.
    /// </summary>
    public uint Skin { get; init; } = Palette.Skin[1];

    public bool HasApron { get; init; }

    public bool HasBeard { get; init; }

    /// <summary>Turns of the legs, -1 to 1.</summary>
    public float Stride { get; init; }

    /// <summary>Degrees from hanging down, forwards.</summary>
    public float FrontArm { get; init; } = 20;

    /// <summary>
    /// Degrees backwards: DrawBody negates the value, so 150 raises the arm behind the doll.
    /// </summary>
    public float BackArm { get; init; } = 12;

    /// <summary>An icon in the front hand.</summary>
    public string Holds { get; init; } = "";

    /// <summary>
    /// In the doll's own units: 36 on a doll 150 high comes out 54 wide.
    /// </summary>
    public float HoldSize { get; init; } = 36;

    /// <summary>The host of the inn, who looks the same in every picture.</summary>
    public static Doll Innkeeper(string holds, float arm, float size) => new()
    {
        Cloth = Palette.Paper,
        HasApron = true,
        HasBeard = true,
        Hair = 0xC8552F,
        Hat = Headwear.Kerchief,
        HatColor = Palette.Coral,
        FrontArm = arm,
        Holds = holds,
        HoldSize = size,
    };

    public void Draw(Brush brush, float x, float y, float height, bool looksLeft = false, float lean = 0)
    {
        SKCanvas canvas = brush.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        // The negative x scale mirrors all that follows, the held icon and the lean included, so a
        // positive lean tips the doll forwards whichever way it looks.
        canvas.Scale((looksLeft ? -1 : 1) * height / 100, height / 100);
        canvas.RotateDegrees(lean);
        DrawBody(canvas);
        canvas.Translate(2, -70);
        DrawHead(brush);
        // Back from the head's centre to the feet, from which the arm is measured.
        canvas.Translate(-2, 70);
        DrawFrontArm(brush);
        canvas.Restore();
    }

    private uint Face => Folk switch
    {
        Folk.Goblin => 0x8CC456,
        Folk.Skeleton => Palette.Bone,
        _ => Skin,
    };

    private void DrawBody(SKCanvas canvas)
    {
        using Relief body = new(1.2f);
        // The far leg swings against the near one and is darker. Both come before the trunk, which
        // covers the hips.
        AddLeg(body, -7, -Stride, .55f);
        AddLeg(body, 7, Stride, .36f);
        (SKPoint shoulder, SKPoint hand) = Arm(-13, -BackArm);
        body.Add(Palette.Dark(Cloth, .18f), Limb(shoulder, hand, 10)).Add(Face, Shapes.Disc(hand.X, hand.Y, 5.4f));
        body.Add(Cloth, "M-10 -50L11 -50Q14 -30 20 -14Q0 -6 -19 -14Q-13 -30 -10 -50Z");
        if (HasApron) body.Add(Palette.Paper, "M-4 -44L12 -44Q13 -28 17 -14Q6 -10 -6 -11Q-5 -28 -4 -44Z");
        else body.Add(Palette.Leather, "M-15 -29Q1 -23 16 -29L17 -24Q1 -18 -16 -24Z").Add(Palette.Brass, Shapes.Disc(5, -24, 3.4f));
        body.Draw(canvas, 2.6f);
    }

    private void AddLeg(Relief body, float x, float swing, float dark)
    {
        // A wide step draws the legs together at the hip: x 7 with swing .6 becomes 3.64.
        x *= 1 - MathF.Abs(swing) * .8f;
        // A foot is lifted only when it swings back. With a stride of .6 the near foot is at
        // (15.04, -5) and the far one at (-15.04, -9.2).
        SKPoint hip = new(x, -17), foot = new(x + swing * 19, -5 - MathF.Max(0, -swing) * 7);
        body.Add(Palette.Dark(Cloth, dark), Limb(hip, foot, 11));
        // The shoe's shade is .3 less than the leg's, so dark has to be .3 or more; the two legs
        // give .25 and .06.
        body.Add(Palette.Dark(Palette.Leather, dark - .3f), Shapes.Oval(foot.X + 3, foot.Y + 1, 8.5f, 5.2f));
    }

    private void DrawFrontArm(Brush brush)
    {
        (SKPoint shoulder, SKPoint hand) = Arm(13, FrontArm);
        // The hand meets the icon 18% from its left and 70% down, so things are gripped near the
        // lower left. An empty name paints nothing.
        if (Holds.Length > 0)
            IconPictures.Draw(brush, Holds, SKRect.Create(hand.X - HoldSize * .18f, hand.Y - HoldSize * .7f, HoldSize, HoldSize));
        using Relief arm = new(1.2f);
        arm.Add(Palette.Light(Cloth, .08f), Limb(shoulder, hand, 10)).Add(Face, Shapes.Disc(hand.X, hand.Y, 5.6f));
        arm.Draw(brush.Canvas, 2.2f);
    }

    /// <summary>
    /// The arm is 21 long and hangs from height 42: at 0 degrees the hand is at (x, -21), at 90 at
    /// (x + 21, -42), at 180 at (x, -63).
    /// </summary>
    private static (SKPoint Shoulder, SKPoint Hand) Arm(float x, float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return (new(x, -42), new(x + sin * 21, -42 + cos * 21));
    }

    /// <summary>
    /// Shapes.Line gives the bare line its width, so that a Relief can take it as a shape like the
    /// other parts.
    /// </summary>
    private static SKPath Limb(SKPoint from, SKPoint to, float width)
    {
        using SKPathBuilder line = new();
        line.MoveTo(from);
        line.LineTo(to);
        using SKPath track = line.Detach();
        return Shapes.Line(track, width);
    }

    private void DrawHead(Brush brush)
    {
        using (Relief head = new(1.4f))
        {
            // The ears come before the head, whose oval covers their roots.
            if (Folk == Folk.Goblin) head.Add(Face, "M-20 -6L-52 -22L-44 6L-20 12Z").Add(Face, "M20 -6L50 -22L44 6L20 12Z");
            head.Add(Face, Shapes.Oval(0, 0, 27, 25));
            if (HasBeard) head.Add(Hair, "M-27 2Q-22 16 -8 18Q4 28 16 18Q25 15 27 2Q33 18 24 25Q24 36 13 35Q4 46 -5 35Q-18 37 -19 26Q-33 20 -27 2Z");
            head.Draw(brush.Canvas, 2.6f);
        }

        DrawFace(brush);
        if (Folk == Folk.Human) DrawHair(brush.Canvas);
        // Last, because the hair is painted under a hat too and has to be covered by it.
        DrawHat(brush.Canvas);
    }

    private void DrawFace(Brush brush)
    {
        uint blush = Palette.Mix(Face, Palette.Coral, .5f);
        // The eyes centre on x = 4 instead of 0, which turns the face to the right.
        foreach (float x in (float[])[-7, 15])
        {
            float eye = Folk == Folk.Skeleton ? 6.5f : 4;
            using SKPath oval = Shapes.Oval(x, 3, eye, eye * 1.4f);
            brush.Shape(oval, Palette.Ink);
            brush.Disc(x + 1.3f, .6f, 1.7f, Folk == Folk.Skeleton ? Palette.Lamp : Palette.White);
        }

        if (Folk != Folk.Skeleton) foreach (float x in (float[])[-15, 22]) brush.Disc(x, 11, 4.2f, blush, .75f);
        // The moustache takes the place of the mouth, so a bearded goblin shows no tooth either.
        if (HasBeard)
        {
            using Relief moustache = new(1);
            moustache.Add(Hair, "M4 10Q-4 6 -10 15Q-2 19 4 14Q10 19 18 15Q12 6 4 10Z").Draw(brush.Canvas, 1.2f);
            return;
        }

        using SKPath mouth = Shapes.Svg("M-1 12Q4 18 10 12");
        brush.Trace(mouth, Palette.Dark(0x8A3F4A, .2f), 2.2f);
        if (Folk == Folk.Goblin) brush.Block(6, 12.5f, 3, 4, 1, Palette.White);
    }

    private void DrawHair(SKCanvas canvas)
    {
        using Relief hair = new(1.2f);
        hair.Add(Hair, "M-28 12Q-36 -30 2 -31Q36 -30 30 8Q29 -6 20 -11Q2 -6 -14 -13Q-22 -4 -22 14Z");
        hair.Draw(canvas, 2.2f);
    }

    private void DrawHat(SKCanvas canvas)
    {
        using Relief hat = new(1.3f);
        // None matches no case and leaves the relief empty. Within a case the order counts: plumes
        // come first, so that the helm or cap covers their roots.
        switch (Hat)
        {
            case Headwear.Helm:
                hat.Add(HatColor, "M0 -27Q-12 -54 -32 -48Q-20 -36 -16 -22Z");
                hat.Add(Palette.Steel, "M-31 10Q-34 -33 2 -33Q36 -33 33 10L26 10Q24 -8 2 -9Q-18 -8 -22 12Z");
                hat.Add(Palette.Brass, "M-27 -9Q2 -20 30 -9L29 -4Q2 -15 -26 -4Z");
                break;
            case Headwear.Pointed:
                hat.Add(HatColor, "M-25 -14Q-8 -30 -3 -62Q14 -72 28 -58Q17 -56 18 -46Q21 -28 29 -13Q0 -8 -25 -14Z");
                hat.Add(HatColor, "M-46 -11Q0 -28 50 -11Q2 0 -46 -11Z");
                hat.Add(Palette.Brass, "M-20 -23Q2 -15 24 -22L27 -16Q2 -8 -23 -17Z");
                break;
            case Headwear.Cap:
                hat.Add(Palette.Coral, "M-8 -26Q-22 -54 -42 -52Q-34 -32 -14 -20Z");
                hat.Add(HatColor, "M-31 -3Q-26 -36 8 -34Q30 -30 48 -6Q10 -16 -31 -3Z");
                break;
            case Headwear.Chef:
                hat.Add(Palette.Paper, "M-20 -18Q-38 -28 -26 -44Q-16 -56 0 -50Q18 -58 28 -44Q38 -28 24 -18Z");
                hat.Add(Palette.Paper, "M-23 -24Q2 -16 26 -24L27 -10Q2 -2 -24 -10Z");
                break;
            case Headwear.Mitre:
                hat.Add(Palette.Paper, "M-22 -10L-18 -44Q2 -62 22 -44L26 -10Q2 -18 -22 -10Z");
                hat.Add(Palette.Brass, Shapes.Star(2, -34, 12, .6f, 8));
                break;
            case Headwear.Hood:
                hat.Add(HatColor, "M-31 14Q-38 -34 -4 -36Q24 -40 32 -18Q36 0 30 14Q28 -14 4 -16Q-18 -14 -22 16Z");
                break;
            case Headwear.Crown:
                hat.Add(Palette.Brass, "M-22 -14L-26 -40L-10 -28L2 -46L14 -28L30 -40L26 -14Q2 -22 -22 -14Z");
                hat.Add(Palette.Coral, Shapes.Disc(2, -26, 4));
                break;
            case Headwear.Kerchief:
                hat.Add(HatColor, "M-31 0Q-32 -35 2 -35Q36 -35 33 -2Q2 -18 -31 0Z").Add(HatColor, "M-28 -4L-46 -10L-42 8Z");
                break;
        }

        hat.Draw(canvas, 2.4f);
    }
}
