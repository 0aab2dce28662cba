namespace Orvane.Base.Common.Items;

public static class ItemInstanceHelper
{
    /// <summary>The first slot whose option raises the stat, or -1.</summary>
    public static int GetOptionIndexByParamType(ItemGenSpecManager tables, ItemInstance item, ParamType paramType) =>
        Array.FindIndex(item.Options, option => tables.FindOption(option)?.ParamType == paramType);
}
