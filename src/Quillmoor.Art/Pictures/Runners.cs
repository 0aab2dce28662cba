/*
 * Draws one frame of a running figure, given a frame number and a word for who runs. Paint turns
 * the number into an angle that drives stride, height and arms, then lays down shadow, dust and
 * figure in that order. The motion repeats after Frames pictures, so a number past the end needs
 * no wrapping.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>Somebody who hurries through the loading screen: 13 pictures make one round of steps.</summary>
internal static class Runners
{
    public const int Width = 320;
    public const int Height = 280;
    public const int Frames = 13;

    public static void Paint(Brush brush, string who, int frame)
    {
        // At frame 0 the stride is 0 and the body 12 up; a quarter round later the stride is
        // widest and the lift 0. The shadow follows, from 50 at the highest point to 62 on the
        // ground.
        float turn = frame * MathF.Tau / Frames, stride = MathF.Sin(turn), lift = MathF.Abs(MathF.Cos(turn)) * 12;
        using (brush.At(140, 262))
        {
            using (SKPath shadow = Shapes.Oval(0, 0, 62 - lift, 9)) brush.Shape(shadow, Palette.Ink, .35f);
        }

        Dust(brush, frame);
        Doll runner = Make(who, stride) with { Stride = stride, BackArm = 40 * stride };
        runner.Draw(brush, 140, 252 - lift, 172, lean: 7);
    }

    private static Doll Make(string who, float stride) => who switch
    {
        "gorvath" => new()
        {
            Hat = Headwear.Pointed,
            HatColor = 0x4B3A78,
            Cloth = 0x5A3A86,
            Hair = 0xB9C0DA,
            HasBeard = true,
            Skin = Palette.Skin[5],
            FrontArm = 74 + stride * 8,
            Holds = "card",
            HoldSize = 46,
        },
        "lindelle" => new()
        {
            Hat = Headwear.Cap,
            HatColor = 0x3E8E5A,
            Cloth = Palette.Leaf,
            Hair = 0xF2DFA6,
            FrontArm = 70 + stride * 8,
            Holds = "bow",
            HoldSize = 54,
        },
        "summer" => new()
        {
            Hat = Headwear.Kerchief,
            HatColor = Palette.Lamp,
            Cloth = Palette.Sky,
            Hair = 0xE77FA0,
            FrontArm = 78 + stride * 8,
            Holds = "icecream",
            HoldSize = 56,
        },
        _ => Doll.Innkeeper("mug", arm: 58 + stride * 8, size: 40),
    };

    /// <summary>Puffs stay behind and fade; the last picture leads into the first.</summary>
    private static void Dust(Brush brush, int frame)
    {
        for (int i = 0; i < 4; i++)
        {
            // A puff ages by half a life each round. At frame 0 the ages are 0, .25, .5 and .75,
            // so a round later puff 0 stands where puff 2 began. Both share the same i % 2, so
            // their heights fit too.
            float age = ((float)frame / Frames + i * .5f) / 2 % 1;
            float thickness = .6f * (1 - age);
            brush.Smoke(0xF6E2C8, thickness, thickness, (112 - age * 100, 254 - age * 22 - i % 2 * 6, 6 + age * 14));
        }

        for (int i = 0; i < 3; i++)
        {
            // Streaks live exactly one round and fade to nothing before they jump back.
            float at = (frame / (float)Frames + i * .37f) % 1;
            brush.Segment(70 - at * 60, 110 + i * 40, 34 - at * 60, 110 + i * 40, Palette.Butter, 5, .5f * (1 - at));
        }
    }
}
