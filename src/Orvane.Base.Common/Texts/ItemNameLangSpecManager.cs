namespace Orvane.Base.Common.Texts;

/// <summary>Names of items, with their quality and, where a player made them, the maker.</summary>
public sealed class ItemNameLangSpecManager(
    ISpecLoader<LangSpec> loader, string specFileName, ILangReader reader, Random random, ItemGenSpecManager items)
    : LangSpecManager(loader, specFileName, reader, random)
{
    /// <param name="itemKinds">The words for kinds and qualities of items.</param>
    public string FindByName(string uniqueName, ItemInstance? item, LangSpecManager itemKinds)
    {
        string name = FindByName(uniqueName);
        if (item?.BaseSpec == null) return name;
        if (item.BaseSpec.UserCreated) return string.Format(name, item.SuperGrandSlammerName);
        int quality = items.GetIndexFromMainValueFactor(item.MainValueFactor);
        return quality > 0 && item.IsEquipment ? $"{itemKinds.FindByName("MainValueFactor_" + quality)} {name}" : name;
    }

    protected override string? Fallback(LangSpec row) => Some(row.Korean);
}
