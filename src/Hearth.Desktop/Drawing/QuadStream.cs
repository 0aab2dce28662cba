/*
 * Fill uploads the corners into the next of three sets of buffers, and Draw takes ranges of quads
 * from that set until the next Fill. A set is a list of parts, made when first needed and replaced
 * when too small. A part ends at 16384 quads because their 65536 corners are all that a 16-bit
 * index can number.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Offset counts bytes from the start of a corner; the attribute's place in the list is its
/// location in the shader.
/// </summary>
internal readonly record struct VertexAttribute(int Size, int Type, int Offset);

/// <summary>
/// Brings quads that change with every picture to the graphics card: four corners each, in parts of as many as short indices reach.
/// </summary>
internal sealed unsafe class QuadStream<TCorner>(params VertexAttribute[] attributes) where TCorner : unmanaged
{
    private const int QuadsAPart = 16384, Turns = 3;

    /// <summary>Mesa cuts a longer call in the middle of a quad, and knows none of its rectangles afterwards.</summary>
    private const int QuadsASoftwareCall = 170;
    /// <summary>
    /// Shared by all streams of one corner type, and zero until the first part is made.
    /// </summary>
    private static uint indices;
    private readonly List<Part>[] buffers = [[], [], []];
    private int turn;

    /// <summary>
    /// Quads is the room in the buffer, not the number last filled.
    /// </summary>
    private readonly record struct Part(uint Array, uint Buffer, int Quads);

    /// <summary>Takes another buffer each time, so that the card can still read the last one.</summary>
    public void Fill(ReadOnlySpan<TCorner> corners)
    {
        turn = (turn + 1) % Turns;
        List<Part> mine = buffers[turn];
        for (int at = 0, part = 0; at < corners.Length; at += QuadsAPart * 4, part++)
        {
            // 20000 quads are 80000 corners: 65536 go into the first part and 14464 into the
            // second.
            int count = Math.Min(QuadsAPart * 4, corners.Length - at);
            if (part == mine.Count) mine.Add(Make(count / 4));
            else if (mine[part].Quads * 4 < count) mine[part] = Replace(mine[part], count / 4);
            fixed (TCorner* first = corners[at..]) Rlgl.UpdateVertexBuffer(mine[part].Buffer, first, count * sizeof(TCorner), 0);
        }
    }

    public void Draw(int firstQuad, int quads)
    {
        int most = Gl.IsSoftware ? QuadsASoftwareCall : QuadsAPart;
        while (quads > 0)
        {
            // A call never crosses the end of a part: 200 quads from 16300 on become 84 from the
            // first part and 116 from the second.
            int from = firstQuad % QuadsAPart, count = Math.Min(Math.Min(quads, most), QuadsAPart - from);
            Rlgl.EnableVertexArray(buffers[turn][firstQuad / QuadsAPart].Array);
            Rlgl.DrawVertexArrayElements(from * 6, count * 6, null);
            firstQuad += count;
            quads -= count;
        }
    }

    private Part Replace(Part old, int quads)
    {
        Rlgl.UnloadVertexArray(old.Array);
        Rlgl.UnloadVertexBuffer(old.Buffer);
        return Make(quads);
    }

    private Part Make(int least)
    {
        // Rounding up leaves room to grow: 10 quads get 256, 300 get 512.
        int quads = Math.Min(QuadsAPart, Math.Max(256, (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)least)));
        uint array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint buffer = Rlgl.LoadVertexBuffer(null, quads * 4 * sizeof(TCorner), true);
        for (uint i = 0; i < attributes.Length; i++)
        {
            VertexAttribute attribute = attributes[i];
            Rlgl.SetVertexAttribute(
                i, attribute.Size, attribute.Type, attribute.Type == Rlgl.UNSIGNED_BYTE, sizeof(TCorner), attribute.Offset);
            Rlgl.EnableVertexAttribute(i);
        }

        // The vertex array remembers the index buffer bound while it is enabled, so this must come
        // before it is disabled. Loading the indices binds them too.
        if (indices == 0) indices = MakeIndices();
        else Rlgl.EnableVertexBufferElement(indices);
        Rlgl.DisableVertexArray();
        return new(array, buffer, quads);
    }

    private static uint MakeIndices()
    {
        ushort[] all = new ushort[QuadsAPart * 6];
        // Each quad becomes two triangles, 0 1 2 and 2 3 0; the next quad has 4 5 6 and 6 7 4. The
        // highest index is 65535.
        for (int i = 0; i < QuadsAPart; i++)
            for (int k = 0; k < 6; k++) all[i * 6 + k] = (ushort)(i * 4 + (k < 3 ? k : (k - 1) % 4));
        fixed (ushort* first = all) return Rlgl.LoadVertexBufferElement(first, all.Length * 2, false);
    }
}
