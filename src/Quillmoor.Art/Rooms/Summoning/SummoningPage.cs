/*
 * Draws the page of a given number into a PropKit as flat layers of colour that face along Z. Draw
 * works out how much of each line the initial and the portrait leave free, lets Write fill that
 * span with zigzag strokes, and then sets both pictures into the gaps. Strokes and pictures alike
 * end in Fill, which hands corners and triangles to the kit. The dice are seeded with the page's
 * number and move on with every roll, so a roll added or moved changes the writing after it.
 */
using Quillmoor.Art.Rooms.Props;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Summoning;

/// <summary>A page by hand: a heading in red, an initial, and the portrait of whoever may be called with it. Its middle is the origin.</summary>
internal sealed class SummoningPage(PropKit kit, int number)
{
    private const float Width = 1.04f, Top = .72f, LineHeight = .155f, InitialSize = .3f;
    private const float PortraitWidth = .5f;
    private const int Lines = 9, Initial = 1, Portrait = 4, PortraitLines = 4;

    private Dice dice = new($"page {number}");

    public void Draw()
    {
        bool isPortraitLeft = number % 2 == 0;
        for (int line = 0; line < Lines; line++)
        {
            (float from, float to) = (-Width / 2, Width / 2);
            if (line is Initial or Initial + 1) from += InitialSize + .06f;
            if (line is >= Portrait and < Portrait + PortraitLines)
            {
                if (isPortraitLeft) from += PortraitWidth + .07f;
                else to -= PortraitWidth + .07f;
            }

            if (line == 0) (from, to) = (from + .2f, to - .2f);
            // The last line stops short, as the end of a paragraph does.
            if (line == Lines - 1) to -= dice.Roll(.2f, .5f);
            Write(from, to, Top - line * LineHeight, line == 0 ? Palette.Coral : Palette.Plum);
        }

        DrawInitial(V(-Width / 2 + InitialSize / 2, Top - (Initial + .5f) * LineHeight + .03f, 0));
        float side = (Width - PortraitWidth) / 2 * (isPortraitLeft ? -1 : 1);
        DrawPortrait(V(side, Top - (Portrait + (PortraitLines - 1) / 2f) * LineHeight + .03f, 0));
    }

    private void DrawInitial(Vector3 middle)
    {
        Fill(middle, Block(InitialSize / 2, InitialSize / 2), Palette.Honey);
        // Layers lie .002 apart in depth, so that they don't flicker through each other. The
        // number must not be negative, or the remainder would be a negative index.
        Fill(middle + V(0, 0, .002f), Block(InitialSize / 2 - .025f, InitialSize / 2 - .025f), Palette.Cloth[number % Palette.Cloth.Length]);
        Fill(middle + V(0, 0, .004f), Spark(.11f), Palette.Butter);
    }

    private void DrawPortrait(Vector3 middle)
    {
        const float height = PortraitLines * LineHeight - .05f;
        uint cloth = Palette.Cloth[(number * 3 + 1) % Palette.Cloth.Length];
        Fill(middle, Round(PortraitWidth / 2, height / 2), Palette.Honey);
        Fill(middle + V(0, 0, .002f), Round(PortraitWidth / 2 - .025f, height / 2 - .025f), Palette.Light(Palette.Sky, .45f));
        Fill(middle + V(0, -.13f, .004f), Round(.14f, .1f), cloth);
        Fill(middle + V(0, .01f, .006f), Round(.1f, .1f), 0xF6C9A0);
        foreach (int eye in Sides) Fill(middle + V(eye * .035f, .01f, .008f), Round(.013f, .022f), Palette.Ink);
        Fill(middle + V(0, .07f, .01f), [V(-.14f, 0, 0), V(.14f, 0, 0), V(.03f, .15f, 0)], cloth);
    }

    /// <summary>Words of a quick hand, up to the end of the line.</summary>
    private void Write(float from, float to, float y, uint color)
    {
        const float step = .019f, low = .045f, high = .09f, space = .045f;
        // A word begins only while more than four steps are left, so it gets about four strokes or
        // more and x moves on until the line is full.
        for (float x = from; x < to - step * 4;)
        {
            int strokes = Math.Min((int)dice.Roll(4, 15), (int)((to - x) / step));
            Vector3 last = V(x, y, 0);
            for (int i = 1; i <= strokes; i++)
            {
                // Even points return to the foot of the line; odd ones rise to .045, or now and
                // then to .09 for a tall letter.
                float reach = i % 2 == 0 ? 0 : dice.Roll(0, 1) > .8f ? high : low;
                Vector3 next = V(x + i * step, y + reach, 0);
                Stroke(last, next, color);
                last = next;
            }

            x = last.X + space;
        }
    }

    private void Stroke(Vector3 from, Vector3 to, uint color)
    {
        // The sign turns with the stroke's direction, which keeps the four corners
        // counterclockwise on the way up and on the way down.
        Vector3 half = V(to.Y > from.Y ? .009f : -.009f, 0, 0);
        Fill(default, [from - half, from + half, to + half, to - half], color);
    }

    /// <summary>Corners against the clock.</summary>
    private void Fill(Vector3 at, ReadOnlySpan<Vector3> corners, uint color)
    {
        // A fan from the first corner: four corners give the triangles 0-1-2 and 0-2-3. There must
        // be at least two corners.
        int first = kit.Corner(at + corners[0], Vector3.UnitZ, color), last = kit.Corner(at + corners[1], Vector3.UnitZ, color);
        for (int i = 2; i < corners.Length; i++)
        {
            int next = kit.Corner(at + corners[i], Vector3.UnitZ, color);
            kit.Triangle(first, last, next);
            last = next;
        }
    }

    private static Vector3[] Block(float x, float y) => [V(-x, -y, 0), V(x, -y, 0), V(x, y, 0), V(-x, y, 0)];

    private static Vector3[] Round(float x, float y) =>
        [.. Enumerable.Range(0, 16).Select(i => MathF.SinCos(i * MathF.Tau / 16)).Select(at => V(at.Cos * x, at.Sin * y, 0))];

    private static Vector3[] Spark(float reach) =>
        [.. Enumerable.Range(0, 8).Select(i => (At: MathF.SinCos(i * MathF.Tau / 8), Far: i % 2 == 0 ? reach : reach * .4f))
            .Select(tip => V(tip.At.Cos * tip.Far, tip.At.Sin * tip.Far, 0))];
}
