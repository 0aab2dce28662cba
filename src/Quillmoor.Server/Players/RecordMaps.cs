namespace Quillmoor.Server.Players;

internal static class RecordMaps
{
    /// <summary>The record may not know its own key: that may be what could not be read.</summary>
    public static void RemoveValue<TKey, TValue>(this Dictionary<TKey, TValue> map, TValue record) where TKey : notnull where TValue : class
    {
        foreach ((TKey key, TValue value) in map)
        {
            if (value == record) map.Remove(key);
        }
    }
}
