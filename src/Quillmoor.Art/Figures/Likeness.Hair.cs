namespace Quillmoor.Art.Figures;

/// <summary>
/// What the hair of portraits is put together from: a few bold locks for each hairdo. Places on the head are degrees to the viewer's right and
/// up, and a lift.
/// </summary>
internal partial class Likeness
{
    // Any hairdo that is made for bodies gets a finer head of hair from these.
    protected override void Scalp(bool falls = false) => Mop();

    protected override void Temples() => Wreathed();

    protected override void Curtain(Mount on, float low, float wide, float open, float ends) => Falling(on, low, .32f);

    protected override void Fringe(int locks, float apart, float low)
    {
        (float Yaw, float Pitch)[] ends = [.. Enumerable.Range(0, locks).Select(i => i - (locks - 1) / 2f)
            .Select(place => Seen(place * apart, low - .012f * place * place)).OrderByDescending(end => MathF.Abs(end.Yaw))];
        Combed(0, ends);
    }

    protected override void Lock(float x, float y, float endX, float endY, float radius, uint color)
    {
        if (!IsCovered) Swept(Seen(x, y).Yaw * .5f, Seen(endX, endY), radius, 0, color);
    }

    /// <summary>Where a place of the forehead is, in degrees.</summary>
    private (float Yaw, float Pitch) Seen(float x, float y)
    {
        float up = Math.Clamp((y - HeadMiddle.Y) / HeadSize.Y, -1, 1), across = Math.Clamp(x / HeadSize.X / MathF.Sqrt(1.01f - up * up), -1, 1);
        return (float.RadiansToDegrees(MathF.Asin(across)), float.RadiansToDegrees(MathF.Asin(up)));
    }

    /// <summary>The hair below all locks, from a clear line over the brow around the ears to the nape.</summary>
    public void Mop(bool isShaved = false)
    {
        // locks arch over the crown, and nothing may show under them
        float full = isShaved ? .008f : IsCovered && !IsRinged ? .015f : .06f, high = full < .06f ? 0 : .035f;
        Felt(Hair, -180, 180, Hairline, _ => 90, (yaw, part) =>
        {
            float low = Math.Clamp((MathF.Abs(yaw) - 80) / 40, 0, 1) * MathF.Max(0, 1 - part * 2.2f);
            return (full + high * part + .05f * low) * MathF.Min(1, part * 6) - .004f;
        }, Palette.Dark(hair, .12f), hair);
        foreach (int side in Sides)
        {
            Tress(Hair, .05f, .035f, hair, OnHead(82 * side, 26, .02f), OnHead(80 * side, 6, .045f), OnHead(76 * side, -12, .035f),
                OnHead(70 * side, -27, .012f));
        }
    }

    /// <summary>What a hood shows of any hairdo.</summary>
    private void TuckedIn()
    {
        Felt(Hair, -100, 100, Hairline, _ => 90, (_, part) => .014f * MathF.Min(1, part * 6) - .002f, Palette.Dark(hair, .1f), hair);
        ReadOnlySpan<(float Yaw, float Pitch)> ends = [(-62, 0), (62, 0), (46, 12), (-46, 14), (26, 20), (-26, 24), (4, 25)];
        for (int i = 0; i < ends.Length; i++)
        {
            (float yaw, float pitch) = ends[i];
            float lift = .002f + .004f * i;
            // the roots stay below the plush, or they would come through the hood
            Tress(Hair, .075f, .022f, i % 2 == 0 ? hair : LightHair, OnHead(yaw * .75f - 8, 50, lift - .02f),
                OnHead(yaw * .88f - 5, 40, lift + .012f), OnHead(yaw, pitch, .006f));
        }
    }

    private static float Hairline(float yaw)
    {
        float side = MathF.Abs(yaw);
        ReadOnlySpan<Vector2> line =
            [new(0, 42), new(38, 38), new(62, 20), new(74, 2), new(86, 8), new(100, 6), new(112, -22), new(140, -38), new(180, -42)];
        for (int i = 1; i < line.Length; i++)
            if (side <= line[i].X) return float.Lerp(line[i - 1].Y, line[i].Y, Curves.Smooth((side - line[i - 1].X) / (line[i].X - line[i - 1].X)));
        return line[^1].Y;
    }

    /// <summary>Locks from a parting over the brow to their ends; later ones lie on top.</summary>
    public void Combed(float parting, params (float Yaw, float Pitch)[] ends)
    {
        // under a hat only tips would show
        if (IsCovered && !IsRinged)
        {
            Swooped(parting);
            return;
        }

        for (int i = 0; i < ends.Length; i++)
            Swept(parting, ends[i], ends.Length > 6 ? .08f : .105f, .07f * i / ends.Length, i % 2 == 0 ? hair : LightHair);
    }

    /// <summary>A lock from a parting over the brow.</summary>
    private void Swept(float parting, (float Yaw, float Pitch) end, float wide, float lift, uint color)
    {
        (float yaw, float pitch) = end;
        Tress(Hair, wide, .05f, color, OnHead(parting, 82, .05f), OnHead(float.Lerp(parting, yaw, .5f), 60, .085f + lift),
            OnHead(float.Lerp(parting, yaw, .85f), float.Lerp(pitch, 50, .5f), .075f + lift),
            OnHead(yaw + MathF.Sign(yaw - parting) * 4, pitch, .02f));
    }

    /// <summary>Hair that is brushed from a parting over the temples and the ears.</summary>
    public void Swooped(float parting)
    {
        // a hat keeps it down
        float full = IsCovered && !IsRinged ? .5f : 1;
        for (int i = 2; i >= 0; i--)
            foreach (int side in Sides)
            {
                // each over the last one
                float lift = .004f * (2 - i);
                Tress(Hair, .11f, .055f * full, i % 2 == 0 ? LightHair : hair, OnHead(parting, 56 + i * 13, .045f + lift),
                    OnHead(parting + side * (26 + i * 10), 43 + i * 13, .09f * full + lift),
                    OnHead(side * (58 + i * 13), 18 + i * 11, .08f * full + lift), OnHead(side * (86 + i * 14), -4 + i * 6, .035f * full));
            }
    }

    /// <summary>Locks that stand up from the crown; each leans by degrees to its side and forwards.</summary>
    public void Tufts(float length, float wide, params (float Side, float Up)[] places)
    {
        for (int i = 0; i < places.Length; i++)
        {
            (float side, float up) = places[i];
            // the root is deep in the hair, or it would look like a leaf
            Vector3 root = OnHead(side, 90 - MathF.Abs(side) * .6f, -.08f), way = Vector3.Normalize(root - HeadMiddle);
            Vector3 bend = new(MathF.Sign(side) * .05f, .02f, .03f);
            Spike(wide * 1.3f, wide * .8f, i % 2 == 0 ? LightHair : hair, root, root + way * (length * .5f + .08f),
                root + way * (length + .1f) + bend);
        }
    }

    /// <summary>Hair that hangs to a height all around, open at the face.</summary>
    public void Falling(Mount on, float low, float wide)
    {
        for (int i = 8; i >= 0; i--)
            foreach (int side in Sides)
            {
                float yaw = 64 + i * 14, end = low + (i == 0 ? .07f : i * 2 % 3 * .03f), wave = (low > .7f ? 0 : 5) * (i % 2 * 2 - 1);
                Tress(on, i == 0 ? .07f : .095f, .055f, i % 2 == 0 ? LightHair : hair, OnHead(yaw * side, 52, .03f), OnHead(yaw * side, 12, .05f),
                    Below(yaw + wave, .3f, .385f), Below(yaw - wave, .68f, float.Lerp(.385f, wide, .5f)), Below(yaw + wave, 1, wide));

                Vector3 Below(float turn, float part, float far)
                {
                    (float sin, float cos) = MathF.SinCos(float.DegreesToRadians((turn + 4) * side));
                    return new(sin * far, float.Lerp(1.05f, end, part), cos * far + .03f * part);
                }
            }
    }

    /// <summary>A thick tail of hair with two finer locks along it.</summary>
    public void Hank(float wide, params Vector3[] through)
    {
        Tress(Hair, wide, wide * .9f, hair, through);
        foreach (int side in Sides)
            Tress(Hair, wide * .5f, wide * .4f, LightHair, [.. through.Select((at, i) =>
                at + new Vector3(side * .4f, .25f * i / through.Length, .75f) * (wide * MathF.Min(1, i * .8f)))]);
    }

    /// <summary>Hair wound into a ball.</summary>
    public void Knot(Vector3 middle, float size)
    {
        Ball(Hair, middle, size * .92f, hair, 16, 12);
        for (int i = 0; i < 4; i++)
        {
            float turn = i * 1.57f + .5f;
            Vector3 a = At(turn, -.5f), b = At(turn + .8f, .2f), c = At(turn + 1.7f, .75f), d = At(turn + 2.6f, .97f);
            Tress(Hair, size * .5f, size * .3f, i % 2 == 0 ? LightHair : hair, a, b, c, d);
        }

        Vector3 At(float turn, float up)
        {
            float flat = MathF.Sqrt(1 - up * up);
            return middle + size * new Vector3(MathF.Sin(turn) * flat, up, MathF.Cos(turn) * flat);
        }
    }

    /// <summary>Before that shoulder, where it would hang.</summary>
    public virtual bool HasNoRoomForPlait(int side) => false;

    /// <summary>A plait over the shoulder.</summary>
    public void Plait(int side, int links)
    {
        bool isBehind = HasNoRoomForPlait(side);
        Vector3 at = new(side * .35f, 1.0f, isBehind ? -.1f : .04f);
        for (int i = 0; i < links; i++, at += new Vector3(-side * .012f, -.085f, isBehind ? -.01f : .028f))
        {
            float size = 1 - i * .07f;
            foreach (int half in Sides)
                Tress(Hair, .06f * size, .06f * size, half > 0 ? hair : LightHair, at + new Vector3(half * .05f, .07f, 0) * size,
                    at + new Vector3(half * .07f, .01f, .03f) * size, at + new Vector3(-half * .02f, -.1f, .035f) * size);
        }

        Tress(Hair, .05f, .04f, LightHair, at + new Vector3(0, .04f, .01f), at - new Vector3(0, .06f, 0), at - new Vector3(side * .02f, .16f, 0));
        Ball(Hair, at + new Vector3(0, .02f, .015f), .045f, second);
    }

    /// <summary>Curls all over the hair, smaller ones at the brow.</summary>
    public void Puffs(float size, float lift, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // evenly spread by the golden angle
            float up = 1 - 1.5f * i / count, pitch = MathF.Asin(up) * 180 / MathF.PI, yaw = (i * 137.5f + 180) % 360 - 180;
            if (pitch < Hairline(yaw) - 2) continue;
            float edge = Math.Clamp((pitch - Hairline(yaw)) / 40, 0, 1);
            Ball(Hair, OnHead(yaw, pitch, float.Lerp(.03f, lift, edge)), size * (.75f + .25f * edge), i % 2 == 0 ? hair : LightHair, 12, 9);
        }
    }

    public void Quiff()
    {
        for (int i = 0; i < 6; i++)
        {
            float yaw = -54 + i * 21;
            Tress(Hair, .1f, .06f, i % 2 == 0 ? hair : LightHair, OnHead(yaw, 34 - MathF.Abs(yaw) * .3f, .01f), OnHead(yaw + 4, 52, .13f),
                OnHead(yaw + 26, 74, .14f), OnHead(yaw + 90, 74, .1f));
        }
    }

    /// <summary>Hair that no comb has ever reached: it lies in layers, and every tip flicks outwards.</summary>
    public void Shag()
    {
        for (int i = 5; i >= 0; i--)
            foreach (int side in Sides)
            {
                float pitch = 48 - i * 16, yaw = side * (i % 2 * 8);
                Tress(Hair, .125f, .07f, i % 2 == 0 ? hair : LightHair, OnHead(side * 66 + yaw, pitch + 32, .02f),
                    OnHead(side * 84 + yaw, pitch + 12, .1f), OnHead(side * 94 + yaw, pitch - 6, .12f), OnHead(side * 98 + yaw, pitch - 10, .24f));
            }
    }

    public void Wreathed()
    {
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
                Tress(Hair, .07f, .05f, i % 2 == 0 ? hair : LightHair, OnHead((70 + i * 16) * side, 18, .01f), OnHead((74 + i * 17) * side, 2, .07f),
                    OnHead((80 + i * 18) * side, -14 - i * 4, .09f), OnHead((84 + i * 18) * side, -26 - i * 4, .06f));
    }
}
