namespace Orvane.Base.Common.Spec;

/// <summary>A row of the constants table; its texts are read as the number type that it names.</summary>
public sealed class QuillmoorConstantSpec
{
    public string? UniqueName;
    public string? Type;
    public string? DefaultValue;
    public string? ZEVValue;
}
