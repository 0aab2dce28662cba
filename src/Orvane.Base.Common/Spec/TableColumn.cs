using System.Globalization;
using System.Reflection;

namespace Orvane.Base.Common.Spec;

/// <summary>A column of a table and the field of the row type that it fills.</summary>
internal sealed class TableColumn(Type rowType, string name)
{
    public string Name { get; } = name;

    /// <summary>Null when the rows know no such column.</summary>
    public FieldInfo? Target { get; } = rowType.GetField(name, BindingFlags.Public | BindingFlags.Instance);

    public void Set(object row, string cell) => Target!.SetValue(row, Convert(Target.FieldType, cell));

    private static object Convert(Type type, string cell) => type.IsEnum
        ? Enum.Parse(type, cell)
        : System.Convert.ChangeType(cell, type, CultureInfo.InvariantCulture);
}
