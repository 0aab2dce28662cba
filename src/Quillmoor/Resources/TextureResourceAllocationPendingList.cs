/*
 * Counts the loads under way for each bundle, so that a window can wait until the map is empty.
 */
namespace Quillmoor;

/// <summary>Pictures on their way. Windows show themselves when there are none.</summary>
public sealed class TextureResourceAllocationPendingList
{
    private readonly Dictionary<string, int> reservationMap = new(StringComparer.Ordinal);

    public void ReserveAllocation(string bundleName) => reservationMap[bundleName] = reservationMap.GetValueOrDefault(bundleName) + 1;

    /// <summary>
    /// Two loads of one bundle need two removals. The key goes with the last one, because the wait
    /// looks at the number of keys; an unknown name is ignored.
    /// </summary>
    public void RemoveReservation(string bundleName)
    {
        if (!reservationMap.TryGetValue(bundleName, out int count)) return;
        if (count > 1) reservationMap[bundleName] = count - 1;
        else reservationMap.Remove(bundleName);
    }

    public IEnumerator<Wait> WaitForAllAllocationDone()
    {
        yield return Wait.Until(() => reservationMap.Count == 0);
    }
}
