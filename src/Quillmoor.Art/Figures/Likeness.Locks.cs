namespace Quillmoor.Art.Figures;

/// <summary>What hair and beards of portraits are put together from: smooth felt that follows the head, and bold locks over it.</summary>
internal partial class Likeness
{
    /// <summary>A lock along a curve: flat below, with a soft ridge, widest after a third of its way, and pointed.</summary>
    /// <param name="wide">Half of its greatest width.</param>
    /// <param name="through">Places in the plan. Between them the lock keeps as far from the head as they are.</param>
    public void Tress(Mount on, float wide, float thick, uint color, params Vector3[] through) => Strand(on, wide, thick, color, 1.9f, through);

    /// <summary>A lock that gets thinner all the way to its tip, for hair that stands off.</summary>
    private void Spike(float wide, float thick, uint color, params Vector3[] through) => Strand(Hair, wide, thick, color, 1.1f, through);

    /// <param name="blunt">1 for a straight taper, more for a fuller one.</param>
    private void Strand(Mount on, float wide, float thick, uint color, float blunt, Vector3[] through)
    {
        // fine ones need fewer corners
        (int rows, int around) = wide < .05f ? (10, 10) : (16, 14);
        const float Root = .8f, Widest = .36f;
        // in radii of the head, and how many of them away from its middle
        Vector4[] ways = [.. through.Select(place => (place - HeadMiddle) / HeadSize).Select(way => new Vector4(way, way.Length()))];
        var spine = new (Vector3 At, Vector3 Out, Vector3 Side)[rows + 1];
        Vector3 outward = Vector3.Normalize((through[0] - HeadMiddle) / (HeadSize * HeadSize));
        for (int i = 0; i <= rows; i++)
        {
            float part = (float)i / rows;
            Vector3 along = Vector3.Normalize(Along(ways, part + .01f) - Along(ways, part - .01f));
            if (i == 0 && MathF.Abs(Vector3.Dot(along, outward)) > .7f) outward = Vector3.UnitZ;
            outward = Vector3.Normalize(outward - along * Vector3.Dot(along, outward));
            spine[i] = (Along(ways, part), outward, Vector3.Cross(along, outward));
        }

        Cloth(on, rows + 1, around, null, (row, column) =>
        {
            (Vector3 at, Vector3 up, Vector3 side) = spine[row];
            float part = (float)row / rows, late = MathF.Max(0, (part - Widest) / (1 - Widest));
            float size = part < Widest
                ? float.Lerp(Root, 1, Curves.Smooth(part / Widest)) * MathF.Sqrt(MathF.Min(1, part * 9))
                : 1 - MathF.Pow(late, blunt);
            size = MathF.Max(.02f, size);
            (float sin, float cos) = MathF.SinCos(column * MathF.Tau / around);
            float height = cos > 0 ? -.45f * cos : .72f * -cos + .28f * (1 - MathF.Abs(sin));
            // a wide lock bends around the head
            Vector3 across = side * (sin * wide * size), fromMiddle = at - HeadMiddle;
            float bend = 1 / MathF.Sqrt(1 + (across / HeadSize).LengthSquared() / (fromMiddle / HeadSize).LengthSquared());
            return (HeadMiddle + (fromMiddle - across) * bend + up * (height * thick * MathF.Sqrt(size)),
                Palette.Light(Palette.Dark(color, .14f * (1 - part)), .1f * part));
        });
    }

    private Vector3 Along(Vector4[] ways, float part)
    {
        Vector4 way = Curves.Through(ways, part);
        return HeadMiddle + HeadSize * Vector3.Normalize(way.AsVector3()) * way.W;
    }

    /// <summary>Hair that lies on the head between two heights, each given for a yaw; it is thick within its edges.</summary>
    private void Felt(Mount on, float from, float to, Func<float, float> low, Func<float, float> high, Func<float, float, float> lift,
        uint color, uint top)
    {
        const int Rows = 18;
        int columns = (int)((to - from) / 8);
        Cloth(on, Rows + 1, columns, null, (row, column) =>
        {
            float yaw = from + (to - from) * column / columns, part = (float)row / Rows;
            float pitch = float.Lerp(low(yaw), high(yaw), part);
            return (OnHead(yaw, pitch, lift(yaw, part)), Palette.Mix(color, top, part));
        });
    }

    /// <summary>Hair gives way to the hat on it, and bulges out again right below.</summary>
    /// <param name="hair">Its first corner.</param>
    /// <param name="hat">The first one after it.</param>
    private void PressHair(int hair, int hat)
    {
        const int Sectors = 36;
        const float Soft = .15f, HatLean = .3f;
        bool isRing = IsRinged || IsStrapped;
        Vector3 up = new(0, MathF.Cos(HatLean), -MathF.Sin(HatLean));
        Span<float> low = stackalloc float[Sectors], high = stackalloc float[Sectors];
        low.Fill(float.PositiveInfinity);
        high.Fill(float.NegativeInfinity);
        foreach (ref MeshVertex vertex in Vertices[hat..])
        {
            (int sector, float height, float far) = Seen(vertex);
            if (vertex.Coordinate.X != (int)Bone.Head || far is < .95f or > 1.3f) continue;
            for (int i = sector + Sectors - 1; i <= sector + Sectors + 1; i++)
            {
                low[i % Sectors] = MathF.Min(low[i % Sectors], height);
                high[i % Sectors] = MathF.Max(high[i % Sectors], height);
            }
        }

        foreach (ref MeshVertex vertex in Vertices[hair..hat])
        {
            (int sector, float height, float far) = Seen(vertex);
            float above = height - low[sector] + Soft, below = isRing ? high[sector] - height + Soft : Soft;
            float pressed = Curves.Smooth(Math.Clamp(MathF.Min(above, below) / Soft, 0, 1));
            // what hangs beside the head stays free
            if (isRing || above < .27f) pressed *= Math.Clamp((1.8f - far) * 4, 0, 1);
            // locks stay in their order
            float flat = 1.01f + (IsRinged ? .4f : IsStrapped ? .1f : .15f) * (far - 1);
            if (far > flat) vertex.Position = HeadMiddle + (vertex.Position - HeadMiddle) * float.Lerp(1, flat / far, pressed);
        }

        (int Sector, float Height, float Far) Seen(in MeshVertex vertex)
        {
            Vector3 way = vertex.Position - HeadMiddle;
            return ((int)((MathF.Atan2(way.X, way.Z) / MathF.Tau + .5f) * Sectors) % Sectors, Vector3.Dot(way, up), (way / HeadSize).Length());
        }
    }
}
