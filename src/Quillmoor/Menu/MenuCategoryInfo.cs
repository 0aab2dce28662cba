namespace Quillmoor;

/// <summary>A category's row with its name in the player's language.</summary>
public sealed record MenuCategoryInfo(string UniqueName, string DisplayName, string SpriteName, MenuCategorySpec Spec)
{
    public static MenuCategoryInfo Create(MenuCategorySpec spec) =>
        new(spec.UniqueName, Game.MenuCategoryLangSpec.FindByName(spec.UiNameId), spec.ButtonIconName, spec);
}
