namespace Orvane.Base.Common.Items;

public static class ItemMainValueTypeHelper
{
    private static readonly ParamType[] Stats =
        [.. Enum.GetNames<ItemMainValueType>().Select(name => Enum.TryParse(name, out ParamType stat) ? stat : ParamType.Invalid)];

    /// <summary>The stat that an item's main value raises, which has the same name; <see cref="ParamType.Invalid"/> when it raises none.</summary>
    public static ParamType ToParamType(this ItemMainValueType type) => Stats[(int)type];
}
