using System.Collections.Concurrent;
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Hands that are seen from close by.</summary>
internal abstract partial class FigureKit
{
    /// <summary>Everybody's hands come from the same moulds, white with black lines between the fingers.</summary>
    private static readonly ConcurrentDictionary<(HandShape Shape, int Thumb), MeshKit> Moulds = new();

    /// <summary>From the wrist upwards, its palm to the viewer, in one piece: three soft fingers and a thumb.</summary>
    /// <param name="thumb">The side of the thumb: 1 to the right.</param>
    protected void Hand(Mount on, HandShape shape, int thumb, uint color)
    {
        (Vector3 skin, Vector3 line) = (Rgb(color), Rgb(Palette.Mix(color, Palette.Ink, .85f)));
        mesh.Append(Moulds.GetOrAdd((shape, thumb), mould => Mould(mould.Shape, mould.Thumb)), vertex => vertex with
        {
            Position = Vector3.Transform(vertex.Position, Place),
            Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, Place)),
            Coordinate = new((int)on.Bone, on.Finish),
            Color = Vector3.Lerp(line, skin, vertex.Color.X),
        });
    }

    private static MeshKit Mould(HandShape shape, int thumb)
    {
        // bent at the knuckles and in the middle, in degrees, and how far apart
        (float knuckle, float middle, float spread) = shape switch
        {
            HandShape.Open => (-4, 12, 15f),
            HandShape.Flat => (8, 14, 3),
            HandShape.Fist or HandShape.Point => (82, 100, 0),
            HandShape.Pinch => (48, 50, 3),
            _ => (24, 40, 4),
        };
        (Vector3 A, Vector3 B, Vector3 C)[] fingers = new (Vector3, Vector3, Vector3)[3];
        for (int i = 0; i < 3; i++)
        {
            // the first is next to the thumb
            float across = (1 - i) * thumb;
            (float bend, float more) = shape == HandShape.Point && i == 0 ? (0, 6) : (knuckle, middle);
            float length = i == 1 ? .056f : .05f;
            Vector3 from = new(across * .043f, .104f, 0), first = Way(bend, across * spread), second = Way(bend + more, across * spread * .8f);
            fingers[i] = (from, from + first * length, from + first * length + second * length * .92f);
        }

        (Vector3 thumbMiddle, Vector3 thumbTip) = shape switch
        {
            HandShape.Open => (new Vector3(.085f, .065f, .012f), new Vector3(.125f, .105f, .016f)),
            // far out, so that the finger beside it is plainly the first
            HandShape.Point => (new(.084f, .056f, .03f), new(.118f, .088f, .04f)),
            HandShape.Flat or HandShape.Loose => (new(.074f, .07f, .02f), new(.088f, .118f, .03f)),
            HandShape.Pinch => (new(.07f, .06f, .05f), new(.05f, .1f, .088f)),
            _ => (new(.078f, .06f, .05f), new(.03f, .09f, .1f)),
        };
        thumbMiddle.X *= thumb;
        thumbTip.X *= thumb;
        MeshKit mould = new();
        mould.Moulded(new(-.17f, -.07f, -.06f), new(.17f, .26f, .16f), .0065f, at => Distance(at).Whole,
            at => Palette.Mix(0, Palette.White, Math.Clamp((Distance(at).Gap - .003f) / .005f, 0, 1)));
        return mould;

        (float Whole, float Gap) Distance(Vector3 at)
        {
            Vector3 palm = Vector3.Abs(at - new Vector3(0, .062f, 0)) - new Vector3(.042f, .034f, .012f);
            float hand = Vector3.Max(palm, default).Length() + MathF.Min(0, MathF.Max(palm.X, MathF.Max(palm.Y, palm.Z))) - .03f;
            hand = Melt(hand, Capsule(at, new(0, -.012f, 0), new(0, .03f, 0), .04f, .038f), .03f);
            float ball = Capsule(at, new(thumb * .034f, .03f, .012f), thumbMiddle, .032f, .028f);
            hand = Melt(hand, Melt(ball, Capsule(at, thumbMiddle, thumbTip, .027f, .024f), .01f), .016f);
            (float nearest, float second) = (1, 1);
            foreach ((Vector3 a, Vector3 b, Vector3 c) in fingers)
            {
                float finger = Melt(Capsule(at, a, b, .0265f, .0255f), Capsule(at, b, c, .0255f, .0235f), .008f);
                (nearest, second) = finger < nearest ? (finger, nearest) : (nearest, MathF.Min(second, finger));
            }

            return (Melt(hand, nearest, .012f), nearest < hand ? second - nearest : 1);
        }

        static Vector3 Way(float bend, float aside)
        {
            (float sin, float cos) = MathF.SinCos(bend * MathF.PI / 180);
            (float sinAside, float cosAside) = MathF.SinCos(aside * MathF.PI / 180);
            return new(sinAside * cos, cosAside * cos, sin);
        }
    }

    /// <summary>The distance from a rod with round ends.</summary>
    protected static float Capsule(Vector3 at, Vector3 from, Vector3 to, float radius, float endRadius)
    {
        Vector3 way = to - from;
        float part = Math.Clamp(Vector3.Dot(at - from, way) / way.LengthSquared(), 0, 1);
        return Vector3.Distance(at, from + way * part) - float.Lerp(radius, endRadius, part);
    }

    /// <summary>The nearer of two shapes, with a soft fillet where they meet.</summary>
    protected static float Melt(float a, float b, float fillet)
    {
        float near = MathF.Max(0, fillet - MathF.Abs(a - b)) / fillet;
        return MathF.Min(a, b) - near * near * fillet / 4;
    }
}
