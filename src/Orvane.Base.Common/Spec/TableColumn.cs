using System.Globalization;
using System.Reflection;

namespace Orvane.Base.Common.Spec;

/// <summary>A column of a table and the field of the row type that it fills.</summary>
internal sealed class TableColumn(Type rowType, string name)
{
    private readonly FieldInfo? target = rowType.GetField(name, BindingFlags.Public | BindingFlags.Instance);

    public string Name { get; } = name;

    public bool Exists => target != null;

    public string? TypeName => target?.FieldType.FullName;

    public void Set(object row, string cell) => target!.SetValue(row, Convert(target.FieldType, cell));

    private static object Convert(Type type, string cell) => type.IsEnum
        ? Enum.Parse(type, cell)
        : System.Convert.ChangeType(cell, type, CultureInfo.InvariantCulture);
}
