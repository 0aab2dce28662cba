/*
 * Serves table text held in memory to a loader as UTF-8 bytes; Of makes a one-table loader, and an
 * absent name gives null.
 */
using System.Text;

namespace Orvane.Base.Common.Tests;

/// <summary>Tables written in the test, columns first.</summary>
public sealed class Tables : Dictionary<string, string>, ITableSource
{
    public byte[]? Find(string name) => TryGetValue(name, out string? text) ? Encoding.UTF8.GetBytes(text) : null;

    public static SpecLoader<T> Of<T>(string text) where T : class, new() => new(new Tables { ["Table"] = text }, "Table");
}
