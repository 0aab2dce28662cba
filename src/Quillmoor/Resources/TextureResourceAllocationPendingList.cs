namespace Quillmoor;

public sealed class TextureResourceAllocationPendingList
{
    public IEnumerator<Wait> WaitForAllAllocationDone()
    {
        yield break;
    }
}
