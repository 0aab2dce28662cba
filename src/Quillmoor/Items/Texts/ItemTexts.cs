namespace Quillmoor;

/// <summary>What windows say about an item.</summary>
public static class ItemTexts
{
    private const string Campaign = "Drop_Dungeons";

    private static readonly string[] Qualities = ["", "[D]", "[C]", "[B]", "[A]", "[S]", "[SR]"];

    public static string Name(ItemInstance item) => Game.ItemNameLangSpec.FindByName(item.BaseSpec!.UiNameId, item, Game.ItemKindLang);

    public static string NameWithLevel(ItemInstance item) =>
        item.ReinforceLevel < 1 ? Name(item) : string.Create(CultureInfo.InvariantCulture, $"{Name(item)} +{item.ReinforceLevel}");

    /// <summary>Like "[SR]"; nothing for what has none.</summary>
    public static string Quality(ItemInnerGrade grade) => Qualities[(int)grade];

    public static string NameWithCount(ItemInstance item) => string.Format(ConstString.UI_LuckyShop_ItemAcquiredTitle, Name(item), item.StackCount);

    /// <summary>What a button does, with the number of things that are picked for it.</summary>
    public static string Counted(string action, int count) =>
        count == 0 ? action : string.Create(CultureInfo.CurrentCulture, $"{action} ({count:n0})");

    public static string Kind(ItemGenBaseSpec spec) => Game.ItemKindLang.FindByName(spec.ItemSubCategory.ToString());

    public static string MainStatName(ItemInstance item) => StatProcedure.ConvertParamTypeToUiNameString(item.BaseSpec!.MainValueType.ToParamType());

    public static string MainValue(ItemInstance item) => item.BaseSpec!.MainValueType.GetValueStringForUI(item.MainValue);

    /// <summary>Of the campaign's stages it names the best that has been won.</summary>
    public static string DropPlace(ItemGenBaseSpec spec)
    {
        return string.Join(", ", spec.DropPlaces().Select(NameOf));

        string NameOf(string place) => place == Campaign && Game.StageClearInfoManager.SourceOf(spec.UniqueIndex) is { } stage
            ? FactText.Of(Game.LocationNameLangSpec.FindByName(stage.DungeonUiNameId), StageSpecNameProcedure.FindUiNameOfGoal(stage))
            : Game.LocationNameLangSpec.FindByName(place);
    }

    /// <summary>For what is packed for a fight or a way, with all that it gives.</summary>
    public static string Use(ItemGenBaseSpec spec)
    {
        string text = Game.LocationNameLangSpec.FindByName(spec.UsePlace);
        return spec.ItemSubCategory is ItemSubCategory.CombatConsumable or ItemSubCategory.ExplorationConsumable
            ? string.Format(text, BBCodeProcedure.RemoveBBCode(HelpItemStringMaker.HelpItemDescription(spec, isMultiLine: false)))
            : text;
    }
}
