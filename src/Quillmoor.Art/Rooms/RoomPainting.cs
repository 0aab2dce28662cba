using Hearth;
using SkiaSharp;

namespace Quillmoor.Art.Rooms;

/// <summary>
/// A picture of a room's own, for the parts that are built as <see cref="Piece.IsPainted"/>. It is large, so only the latest one is kept for the
/// next visit.
/// </summary>
internal sealed class RoomPainting(int width, int height, Action<SKCanvas> paint)
{
    private static Texture? latest;
    private readonly WeakReference<Texture> made = new(null!);

    public Picture Paint() => Painting.Make(width, height, paint);

    /// <summary>Takes some tens of ms when it isn't kept. Where nobody draws, it stays white.</summary>
    public Texture ToTexture()
    {
        lock (made)
        {
            if (!made.TryGetTarget(out Texture? texture))
            {
                texture = Host.Current.GraphicsDeviceName.Length == 0 ? new(width, height) : new(Paint());
                texture.Name = "Painting";
                made.SetTarget(texture);
            }

            return latest = texture;
        }
    }
}
