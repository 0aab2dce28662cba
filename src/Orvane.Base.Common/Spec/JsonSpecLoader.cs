/*
 * Fetches a named table, decodes its bytes as UTF-8 and deserializes them to T, throwing
 * FileNotFoundException when the source has no such table.
 */
using System.Text;
using Kestrom.Engine.Serialize;

namespace Orvane.Base.Common.Spec;

/// <summary>Reads the tables that are written as JSON.</summary>
public static class JsonSpecLoader
{
    public static T? Load<T>(ITableSource source, string path)
    {
        byte[] text = source.Find(path) ?? throw new FileNotFoundException("Can't read TextAsset File:" + path);
        return JsonSerializer.Deserialize<T>(Encoding.UTF8.GetString(text));
    }
}
