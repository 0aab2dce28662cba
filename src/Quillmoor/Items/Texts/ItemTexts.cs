namespace Quillmoor;

/// <summary>What windows say about an item.</summary>
public static class ItemTexts
{
    private static GameInstance Game => GameInstance.Instance;

    public static string Name(ItemInstance item) => Game.ItemNameLangSpec.FindByName(item.BaseSpec!.UiNameId, item, Game.ItemKindLang);

    public static string NameWithLevel(ItemInstance item) =>
        item.ReinforceLevel < 1 ? Name(item) : string.Create(CultureInfo.InvariantCulture, $"{Name(item)} +{item.ReinforceLevel}");

    public static string Kind(ItemGenBaseSpec spec) => Game.ItemKindLang.FindByName(spec.ItemSubCategory.ToString());

    public static string MainStatName(ItemInstance item) => StatProcedure.ConvertParamTypeToUiNameString(item.BaseSpec!.MainValueType.ToParamType());

    public static string MainValue(ItemInstance item) => item.BaseSpec!.MainValueType.GetValueStringForUI(item.MainValue);

    public static string DropPlace(ItemGenBaseSpec spec) => Game.LocationNameLangSpec.FindByName(spec.DropPlace);

    /// <summary>For a potion with its strength: a share as percent, to seven digits, or 0.15 would read 15.000001.</summary>
    public static string Use(ItemGenBaseSpec spec)
    {
        string text = Game.LocationNameLangSpec.FindByName(spec.UsePlace);
        if (spec.ItemSubCategory is not (ItemSubCategory.CombatConsumable or ItemSubCategory.ExplorationConsumable)) return text;
        PassiveSkillSpec effect = Game.PassiveSkillSpec.GetSpecByIdAndLevel(spec.HasPassiveID, level: 0)!;
        float value = PassiveSkillSpecManager.GetMainValueOfSpec(effect, PassiveSkillSpecManager.GetTypeOfSpec(effect));
        return string.Format(text, $"{(value < 1 ? value * 100 : value):G7}");
    }
}
