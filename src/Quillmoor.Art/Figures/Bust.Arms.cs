/*
 * Draws a portrait's arms, hands, shoulder caps and held thing, and lays its hair over the chest.
 * DrawLimbs takes one gesture for each side and works from the hand backwards: the hand's place
 * comes first, then wrist, elbow, sleeve, cap and hand, and on the left also the held thing. It
 * reads the caps, sleeve and towel, so the clothes must have set them before it runs. The trunk's
 * outline is measured once, on first use, and kept, so Build, Scale and Measures must be final by
 * then. LayHair and raised elbows both use that outline to stay in front of the body.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>The arms and hands of a portrait: made for its pose, in the measures of the finished body, instead of being bent.</summary>
internal sealed partial class Bust
{
    /// <summary>
    /// Lengths for the usual body at size 1. Elbow lengthens both arm parts alike when they cannot
    /// reach, so these are least lengths and not fixed ones.
    /// </summary>
    private const float UpperArm = .27f, Forearm = .25f, Palm = .085f;

    /// <summary>The trunk from below: half its width, its height and half its depth.</summary>
    private Vector3[]? slices;

    private void DrawLimbs()
    {
        // The sine of the trunk's forward tilt tells how far a point in front sinks: one z ahead
        // drops by z times this. Place adds it back for hanging things.
        float size = Scale * Build.Size, leaning = MathF.Sin(float.DegreesToRadians(bearing.Torso.X));
        Thing? held = Thing.Of(bearing.Held);
        bool hangs = held?.Carry == Carry.Hanging;
        foreach (int side in Sides)
        {
            Gesture gesture = side > 0 ? bearing.Left : bearing.Right;
            // Starts from the trunk's own build and not from the arm's, so that the sleeve begins
            // inside the clothes at any girth. The pose's shrug is added after scaling.
            Vector3 shoulder = Build.Place(Bone.Torso, new(side * .15f, .69f, 0)) * Scale + new Vector3(0, bearing.Shoulders * size, 0);
            // Gestures are written once for the left and mirrored for the right. Fingers must be
            // of unit length here, since the thumb and the wrist are reckoned from them.
            Vector3 fingers = Vector3.Normalize(Outward(gesture.Fingers)), thumb = Outward(gesture.Thumb), at = Place(gesture);
            if (gesture.From == Anchor.Head) (fingers, thumb) = (WithHead(fingers, false), WithHead(thumb, false));
            // Takes out the thumb's share along the fingers, so that the two span a square frame.
            // A thumb parallel to the fingers would leave nothing to normalize.
            thumb = Vector3.Normalize(thumb - fingers * Vector3.Dot(thumb, fingers));
            // Has to come before wrist and elbow, because it may move the hand and turn the
            // fingers, and the whole arm follows from those.
            if (side > 0 && held is { Carry: Carry.Upright or Carry.Shouldered, Width: > 0 }) ClearFace(ref thumb, ref fingers, ref at, held.Width);

            // Hands go by the head, but thick limbs enlarge them: a head of .88 with limbs of 1.4
            // gives about 1.11, while thin limbs never make them smaller than the head's measure.
            float hand = size * MathF.Sqrt(Build.Head * MathF.Max(Build.Head, Build.Limbs));
            Vector3 wrist = at - fingers * Palm * hand;
            Vector3 elbow = Elbow(shoulder, wrist, Outward(gesture.Elbow), UpperArm * size, Forearm * size);
            // A hand at the head can pull its elbow through the chest, so the elbow is brought
            // forward to the trunk's surface plus some room.
            if (gesture.From == Anchor.Head) elbow = BeforeTrunk(elbow, .08f * size);
            // a bent hand would come through the cuff
            Vector3 along = Vector3.Normalize(wrist - elbow);
            // The cuff draws back by how far the hand is bent: not at all when straight, by .045
            // of the hand's size at a right angle, and no further beyond that.
            Vector3 cuff = wrist - along * (.045f * hand * Math.Clamp(1 - Vector3.Dot(along, fingers), 0, 1));
            DrawSleeve(shoulder, elbow, cuff, size * MathF.Sqrt(Build.Limbs));
            if (side < 0 && towel is not null) DrapeTowel(shoulder, elbow, size);
            DrawCap(caps[side > 0 ? 0 : 1], shoulder, Vector3.Normalize(Vector3.Normalize(elbow - shoulder) * .4f + new Vector3(side, .5f, 0)), size);
            // The sign keeps the frame right-handed on both sides, with the z of one hand
            // mirroring the other's. On the left, x therefore points away from the thumb, which
            // DrawToken relies on.
            Matrix4x4 frame = Frame(wrist, fingers, thumb * -side, hand);
            if (side > 0) DrawToken(bearing.Held, frame, size * 1.08f);
            Mount glove = Bone.Torso.With(sleeve.Glove is null ? Dull : sleeve.Finish);
            IsSeamless = true;
            // Bridges the gap that the drawn-back cuff leaves, starting a little inside the sleeve
            // so that no slit shows.
            Rod(glove, cuff - along * .02f * hand, wrist, .042f * hand, .042f * hand, sleeve.Glove ?? skin);
            IsSeamless = false;
            using Scope scope = Within(frame);
            Hand(glove, gesture.Shape, -side, sleeve.Glove ?? skin);

            Vector3 Outward(Vector3 way) => way with { X = way.X * side };

            Vector3 Place(Gesture to)
            {
                Vector3 place = Outward(to.At);
                if (to.From == Anchor.Shoulder)
                {
                    // the broadest would reach out of the scene on one side, and into the other speaker's face on the other
                    float head = Build.Head * size, reach = side < 0 ? .41f : to.Reach;
                    place = shoulder + place * size;
                    // what hangs from the hand ends above the text box and the name on it
                    if (side > 0 && hangs) place.Y = MathF.Max(place.Y, Pivots[(int)Bone.Torso].Y + .5f * size + place.Z * leaning);
                    // Keeps the hand within a number of head sizes of the middle, so a wide build
                    // cannot carry it further out.
                    return place with { X = Math.Clamp(place.X, -reach * head, reach * head) };
                }

                if (to.From == Anchor.Head) return WithHead(Build.Place(Bone.Head, HeadMiddle + HeadSize * place) * Scale, true);
                // The radius shrinks from .2 at height .45 to .11 at .75, to follow the narrowing
                // chest.
                float round = .2f - .09f * Math.Clamp((to.At.Y - .45f) / .3f, 0, 1);
                // X is the sine of the angle round the trunk and must stay within -1 and 1. At
                // height .6 the radius is .155, so an X of .6 gives .093 across and .124 forward,
                // before the build is applied.
                return Build.Place(Bone.Torso, new(place.X * round, place.Y, round * MathF.Sqrt(1 - place.X * place.X))) * Scale
                    + new Vector3(0, 0, to.At.Z * size);
            }
        }

        // what is held upright leans away from the head, as the viewer sees it; if that is not enough, the hand gives way, too
        void ClearFace(ref Vector3 thing, ref Vector3 fingers, ref Vector3 at, float wide)
        {
            // Most is the furthest lean in radians, about 46 degrees. Gap is the air left between
            // head and thing.
            const float Most = .8f, Gap = .065f;
            Matrix4x4 view = Turned(bearing.Torso) * Matrix4x4.CreateRotationY(Yaw);
            // With row vectors, the columns of the view are the viewer's axes as the trunk sees
            // them, so a dot product with one gives the share the viewer sees.
            Vector3 right = new(view.M11, view.M21, view.M31), up = new(view.M12, view.M22, view.M32), front = new(view.M13, view.M23, view.M33);
            Vector3 head = WithHead(Build.Place(Bone.Head, HeadMiddle) * Scale, true);
            // a raised one is above whatever grows on it
            float helmet = hat is not { IsHard: true } ? 0 : IsGrand && bearing.Left != Gesture.Heft ? .18f : .07f;
            float apart = (HeadSize.X * Build.Head + wide + Gap + helmet) * size, near = apart - .92f * Seen(head - at).Length();
            // If the hand itself is too near the head, it first moves to the viewer's right, by no
            // more than .15, since leaning alone could not clear the face.
            if (near > 0) at += right * MathF.Min(near, .15f * size);
            Vector2 toHead = Seen(head - at), shown = Seen(thing);
            // The angle from upright to the head, plus the angle at which a line just passes it.
            // With the head .3 to the left and .4 above, and .3 to keep clear, that is -36.9 +
            // 36.9 degrees, so upright is enough. The .99 keeps the arcsine defined when the hand
            // is nearer than that.
            float least = MathF.Min(Most, MathF.Atan2(toHead.X, toHead.Y) + MathF.Asin(MathF.Min(.99f, apart / toHead.Length())));
            if (MathF.Atan2(shown.X, shown.Y) >= least) return;
            (float sin, float cos) = MathF.SinCos(least);
            // Changes only the lean: the length seen and the depth stay, so the vector keeps its
            // unit length, which the next step needs.
            thing = (right * sin + up * cos) * shown.Length() + front * Vector3.Dot(thing, front);
            fingers = Vector3.Normalize(fingers - thing * Vector3.Dot(thing, fingers));

            Vector2 Seen(Vector3 way) => new(Vector3.Dot(way, right), Vector3.Dot(way, up));
        }
    }

    private static Matrix4x4 Turned(Vector3 degrees)
    {
        Vector3 turn = degrees * (MathF.PI / 180);
        return Matrix4x4.CreateRotationX(turn.X) * Matrix4x4.CreateRotationY(turn.Y) * Matrix4x4.CreateRotationZ(turn.Z);
    }

    /// <summary>From the head's rest to where the trunk sees it.</summary>
    private Vector3 WithHead(Vector3 what, bool isPlace)
    {
        // A place turns about the head's pivot; a direction only turns, since moving it would
        // spoil it.
        Vector3 pivot = Pivots[(int)Bone.Head];
        return isPlace ? pivot + Vector3.Transform(what - pivot, Turned(bearing.Head)) : Vector3.Transform(what, Turned(bearing.Head));
    }

    /// <summary>Beards and long hair lie on the chest, however the head is held.</summary>
    private void LayHair()
    {
        const float Room = .06f, Order = .25f;
        Matrix4x4 turn = Turned(bearing.Head), back = Matrix4x4.Transpose(turn);
        Vector3 pivot = Pivots[(int)Bone.Head];
        float room = Room * Scale * Build.Size;
        foreach (ref MeshVertex vertex in Vertices)
        {
            int shape = Math.Abs(vertex.Shape);
            // Only hair low enough to reach the chest is moved. The shape's sign is ignored in
            // choosing it.
            if (shape < HairShapes.First || shape > HairShapes.Last || vertex.Position.Y > pivot.Y + room) continue;
            Vector3 at = pivot + Vector3.Transform(vertex.Position - pivot, turn), free = BeforeTrunk(at, room);
            // locks stay in their order
            if (at.Z <= 0 || free.Z <= at.Z) continue;
            // A quarter of each lock's own depth is kept: with the chest at .30, locks at .10 and
            // .20 come to .25 and .275 and do not fall into one sheet. The transposed turn undoes
            // the head's turn, as vertices are stored at its rest.
            vertex.Position = pivot + Vector3.Transform(free with { Z = float.Lerp(free.Z, at.Z, Order) } - pivot, back);
        }
    }

    /// <summary>The trunk of the finished body at a height: half its width and half its depth, without what lies on it.</summary>
    private Vector2 TrunkAt(float height)
    {
        const int Count = 32;
        // Runs the usual outline through Build, so heights and widths are those of the finished
        // body. Later changes to the build would not be seen.
        slices ??= [.. Enumerable.Range(0, Count).Select(i => float.Lerp(Measures[0].X, Measures[^1].X, i / (Count - 1f)))
            .Select(at => Scale * new Vector3(Build.Place(Bone.Torso, OnBody(90, at)).X, Build.Place(Bone.Torso, new(0, at, 0)).Y,
                Build.Place(Bone.Torso, OnBody(0, at)).Z))];
        // Stops at the last slice, so there are always two to blend. Heights beyond either end get
        // the end slice, through the clamp below.
        int next = 1;
        while (next < Count - 1 && slices[next].Y < height) next++;
        (Vector3 from, Vector3 to) = (slices[next - 1], slices[next]);
        Vector3 here = Vector3.Lerp(from, to, Math.Clamp((height - from.Y) / (to.Y - from.Y), 0, 1));
        return new(here.X, here.Z);
    }

    private Vector3 BeforeTrunk(Vector3 at, float room)
    {
        // Treats the trunk as an ellipse widened by the room. With half axes of .2 and .1, a point
        // at x .12 is brought to z .08 or stays further forward; one beside the ellipse is left
        // alone.
        Vector2 half = TrunkAt(at.Y) + new Vector2(room);
        float across = at.X / half.X;
        return MathF.Abs(across) < 1 ? at with { Z = MathF.Max(at.Z, half.Y * MathF.Sqrt(1 - across * across)) } : at;
    }

    /// <summary>Puffed cloth, or a plate with a rim.</summary>
    private void DrawCap(ShoulderCap cap, Vector3 shoulder, Vector3 outward, float size)
    {
        if (cap.Size == 0) return;
        Mount cover = Bone.Torso.With(cap.IsArmour ? Glossy : Dull);
        Vector3 front = Vector3.Normalize(new Vector3(0, 0, 1) - outward * outward.Z);
        using Scope scope = Within(Frame(shoulder - outward * .02f, outward, Vector3.Cross(outward, front), cap.Size * size));
        if (!cap.IsArmour)
        {
            Ball(cover, new(0, .1f, 0), new(1.05f, .85f, 1.05f), cap.Color, 16, 10, top: Palette.Light(cap.Color, .1f));
            return;
        }

        Turned(cover, [new(1.02f, -.12f), new(1.1f, .05f), new(.98f, .45f), new(.62f, .86f), new(0, 1.02f)], Palette.Dark(cap.Color, .1f), 18,
            Palette.Light(cap.Color, .25f));
        Turned(cover, [new(1.05f, -.22f), new(1.2f, -.16f), new(1.2f, 0), new(1.08f, .06f)], trim, 18);
    }

    /// <summary>Things made along y with their front to z and their right to <paramref name="right"/>.</summary>
    private static Matrix4x4 Frame(Vector3 at, Vector3 up, Vector3 right, float size) => Space(right, up, Vector3.Cross(right, up), at, size);

    /// <summary>Where a bent arm has it; an arm that is too short grows.</summary>
    private static Vector3 Elbow(Vector3 shoulder, Vector3 wrist, Vector3 way, float upper, float lower)
    {
        Vector3 line = wrist - shoulder;
        // Leaves the arm 2% longer than the distance, so it keeps a slight bend. At size 1 the
        // parts reach .52; for .6 they grow to about .318 and .294.
        float length = line.Length(), longer = MathF.Max(1, length * 1.02f / (upper + lower));
        (upper, lower) = (upper * longer, lower * longer);
        line /= length;
        // The law of cosines: how far along the line the elbow lies, and how far off it. Shoulder
        // and wrist must not coincide.
        float along = (length * length + upper * upper - lower * lower) / (2 * length), off = MathF.Sqrt(MathF.Max(0, upper * upper - along * along));
        // Only the part of the wish that is square to the line counts, so the lengths hold. A wish
        // along the line gives no direction.
        return shoulder + line * along + Vector3.Normalize(way - line * Vector3.Dot(way, line)) * off;
    }

    private void DrawSleeve(Vector3 shoulder, Vector3 elbow, Vector3 wrist, float thick)
    {
        const int Cap = 5, Rows = 26, Around = 24;
        float cuff = sleeve.Cuff;
        // Points from the elbow to the hollow of the bend, where cloth bunches. The tiny lift
        // gives a straight arm a direction, too.
        Vector3 inside = Vector3.Normalize((shoulder + wrist) / 2 - elbow + new Vector3(0, 1e-4f, 0));
        Tube(0, 1, sleeve.Color, part => part < .5f ? float.Lerp(.09f, .074f, part * 2) : float.Lerp(.074f, cuff, part * 2 - 1), .09f);
        // its cuff has a seam of its own instead of an outline
        IsSeamless = true;
        // Bands run to 1.02, a little past the wrist. Bare arms, whose sleeve has the skin's
        // color, get none when narrow.
        if (cuff > .07f) Tube(.86f, 1.02f, trim, _ => cuff + .012f, 0);
        else if (sleeve.Color != skin) Tube(.9f, 1.02f, Palette.Light(sleeve.Color, .1f), _ => cuff + .012f, 0);
        IsSeamless = false;

        // round at its start, and hollow at its end
        void Tube(float from, float to, uint color, Func<float, float> shape, float folds) =>
            Cloth(Bone.Torso.With(sleeve.Finish), Cap + Rows + 2, Around, null, (row, column) =>
        {
            // Cap rows stay at the start and the two last rows at the end, so the 26 between them
            // span the length.
            float part = from + (to - from) * Math.Clamp((row - Cap) / (Rows - 1f), 0, 1), radius = shape(part) * thick;
            Vector3 along = Vector3.Normalize(Bend(part + .01f) - Bend(part - .01f)), at = Bend(part);
            Vector3 side = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Z) > .9f ? Vector3.UnitY : Vector3.UnitZ));
            (float sin, float cos) = MathF.SinCos(column * -MathF.Tau / Around);
            Vector3 way = side * cos + Vector3.Cross(side, along) * sin;
            if (row < Cap)
            {
                (float wide, float back) = MathF.SinCos((row + .02f) * MathF.PI / 2 / Cap);
                // A band starts as a flat dark ring, the sleeve as a dome. The .02 keeps the
                // dome's first ring from shrinking to a point.
                return from > 0 ? (at + way * radius * (.7f + .3f * wide), Palette.Mix(color, Palette.Ink, .8f))
                    : (at + (way * wide - along * back) * radius, color);
            }

            if (row == Cap && from > 0) return (at + way * radius, Palette.Mix(color, Palette.Ink, .8f));
            if (row >= Cap + Rows) return (at + way * radius * (row > Cap + Rows ? .5f : .9f), Palette.Dark(color, .45f));
            // Folds fade away from the elbow, to about a third at .14 of the arm's length, and the
            // outer side has none.
            float bent = MathF.Exp(-MathF.Pow((part - .5f) / .14f, 2)) * MathF.Max(0, Vector3.Dot(way, inside));
            float crease = bent * MathF.Cos(part * 62);
            return (at + way * radius * (1 + folds * crease), Palette.Dark(color, folds * 1.6f * MathF.Max(0, -crease)));
        });

        // straight, round at the elbow, straight
        Vector3 Bend(float part)
        {
            const float From = .3f, To = .7f;
            if (part < From) return Vector3.Lerp(shoulder, elbow, part * 2);
            if (part > To) return Vector3.Lerp(elbow, wrist, part * 2 - 1);
            float t = (part - From) / (To - From);
            Vector3 a = Vector3.Lerp(shoulder, elbow, From * 2), b = Vector3.Lerp(elbow, wrist, To * 2 - 1);
            // A curve pulled towards the elbow, from 60% down the upper arm to 40% down the
            // forearm. It leaves and enters along the straight parts, so there is no kink.
            return Vector3.Lerp(Vector3.Lerp(a, elbow, t), Vector3.Lerp(elbow, b, t), t);
        }
    }

    /// <summary>Into the left hand.</summary>
    private void DrawToken(Piece thing, Matrix4x4 hand, float size)
    {
        if (Thing.Of(thing) is not { } known) return;
        int first = Vertices.Length;
        Carry carry = known.Carry;
        bool isHugged = carry == Carry.Hugged;
        Vector3 grip = Vector3.Transform(isHugged ? new(0, .08f, .055f) : new Vector3(0, .082f, .03f), hand);
        // Other things stand along the thumb, which is minus the left hand's x; a hugged one
        // stands nearly upright whatever the hand does.
        Vector3 up = Vector3.Normalize(isHugged ? new(-.16f, 1, 0) : -new Vector3(hand.M11, hand.M12, hand.M13));
        Vector3 face = Vector3.Normalize(Vector3.UnitZ - up * up.Z), broad = Vector3.Cross(up, face);
        Matrix4x4 turn = carry == Carry.Hanging ? Matrix4x4.Identity : Space(face, broad, up);
        // what is broad above the fist would cover the other speaker's face
        float slid = known is { Carry: Carry.Upright or Carry.Shouldered, Width: > .1f } && bearing.Left != Gesture.Heft ? .35f : 0;
        // The order matters: the thing slides down its own length, is turned and scaled, and only
        // then is moved to the grip.
        using (Within(Matrix4x4.CreateTranslation(0, 0, -slid) * turn * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(grip)))
        {
            Make(known, thing);
        }

        // the pose is in its place already
        foreach (ref MeshVertex vertex in Vertices[first..])
            if ((Bone)(int)vertex.Coordinate.X is Bone.Main or Bone.Off) vertex.Coordinate.X = (int)Bone.Torso;
    }
}
