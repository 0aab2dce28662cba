namespace Quillmoor;

public sealed class TextureResourceCacheRemoveReservationPool
{
    public void ReleaseAll() { }
}
