namespace Quillmoor.Art.Rooms;

/// <summary>
/// A picture of a room's own, for the parts that are built as <see cref="Piece.IsPainted"/>. It is large, so only the latest one is kept for the
/// next visit.
/// </summary>
/// <param name="strips">From the top down; they are painted side by side.</param>
internal sealed class RoomPainting(int width, params RoomPainting.Strip[] strips)
{
    private static Texture? latest;
    private readonly WeakReference<Texture> made = new(null!);

    public readonly record struct Strip(int High, Action<SKCanvas> Paint);

    public Picture Paint(int strip) => Painting.Make(width, strips[strip].High, strips[strip].Paint);

    /// <summary>Takes some tens of ms when it isn't kept. Where nobody draws, it stays white.</summary>
    public Texture ToTexture()
    {
        lock (made)
        {
            if (!made.TryGetTarget(out Texture? texture))
            {
                texture = new(width, strips.Sum(strip => strip.High)) { Name = "Painting" };
                if (Host.Current.GraphicsDeviceName.Length > 0) Fill(texture);
                made.SetTarget(texture);
            }

            return latest = texture;
        }
    }

    private void Fill(Texture texture)
    {
        Picture[] pictures = new Picture[strips.Length];
        Parallel.For(0, strips.Length, i => pictures[i] = Paint(i));
        int top = 0;
        foreach (Picture picture in pictures)
        {
            texture.Patches.Add(new(picture, 0, top));
            top += picture.Height;
        }
    }
}
