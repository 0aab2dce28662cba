namespace Kestrom.Engine.Utilities;

public static class Extension
{
    /// <summary>Appends that many default values.</summary>
    public static void Reserve<T>(this List<T?> list, int reserveSize) => list.AddRange(new T?[reserveSize]);
}
