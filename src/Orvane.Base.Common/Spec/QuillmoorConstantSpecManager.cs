/*
 * Fills the fields of one QuillmoorConstants object by reflection, matching each field's name to a
 * row's UniqueName. A field without a row stops the constructor, while a row without a field is
 * ignored.
 */
using System.Globalization;
using System.Reflection;

namespace Orvane.Base.Common.Spec;

/// <summary>Reads the balance constants: one row for each field.</summary>
public sealed class QuillmoorConstantSpecManager
{
    private readonly Dictionary<string, QuillmoorConstantSpec> specMap = [];

    public QuillmoorConstantSpecManager(ISpecLoader<QuillmoorConstantSpec> loader, bool isZev)
    {
        foreach (QuillmoorConstantSpec row in loader.GetAllSpecList())
        {
            // When a name occurs twice, the later row wins.
            if (!string.IsNullOrEmpty(row.UniqueName)) specMap[row.UniqueName] = row;
        }
        // Needs the finished map, since GetValue looks up each field in it.
        foreach (FieldInfo field in typeof(QuillmoorConstants).GetFields(BindingFlags.Public | BindingFlags.Instance))
            field.SetValue(Constants, GetValue(field.Name, isZev));
    }

    public QuillmoorConstants Constants { get; } = new();

    public object GetValue(string uniqueName, bool isZev)
    {
        if (!specMap.TryGetValue(uniqueName, out QuillmoorConstantSpec? row))
            throw new InvalidDataException("QUILLMOORCONSTANTS ERROR : " + uniqueName);
        // An absent or unknown type name means int, so a text such as 1.5 needs its type named.
        Type type = row.Type switch
        {
            "long" => typeof(long),
            "float" => typeof(float),
            "double" => typeof(double),
            _ => typeof(int),
        };
        return Convert.ChangeType(isZev ? row.ZEVValue : row.DefaultValue, type, CultureInfo.InvariantCulture)
            ?? throw new FormatException(uniqueName + " has no value");
    }
}
