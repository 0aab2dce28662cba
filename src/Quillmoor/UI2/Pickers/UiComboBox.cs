/*
 * Holds the current choice of a combo box and opens or closes its list. Each UiComboBoxButton
 * carries one ButtonType, takes its caption from ConvertUiString and calls SelectButton when
 * clicked. That stores the choice, updates the caption, tells the handler and closes the list.
 */
namespace Quillmoor;

/// <summary>One of a fixed set of choices: a caption with the current one, and a list that opens over everything.</summary>
public sealed class UiComboBox : SceneComponent
{
    public enum ButtonType
    {
        SortByRarity,
        SortByReinforceLevel,
        SortByEquipped,
        NoFilter,
        OnlyWeaponFilter,
        OnlyArmorFilter,
        OnlyAccessoryFilter,
        OnlyDealerFilter,
        OnlyTankerFilter,
        OnlySupporterFilter,
        OnlyArcherFilter,
        OnlyMagicianFilter,
        Korean,
        English,
        Indonesian,
        Spanish,
        Portuguese,
    }

    /// <summary>Takes the touches beside the open list.</summary>
    public SceneObject ClickShield;
    public SceneObject ButtonList;
    public Label CurrentSelectedButtonLabel;
    /// <summary>
    /// Plain delegate, not an event: assigning it replaces the earlier handler. Null means that
    /// nobody is told.
    /// </summary>
    public Action<ButtonType>? OnButtonSelectedHandler;

    /// <summary>
    /// Starts as SortByRarity, the enum's zero value, while the caption label stays untouched until
    /// the first SelectButton call.
    /// </summary>
    public ButtonType CurrentSelectedButtonType { get; private set; }

    /// <summary>A language goes by its own name.</summary>
    public static string ConvertUiString(ButtonType type) => type switch
    {
        ButtonType.SortByRarity => ConstString.UI_EquipSorting_Rarity,
        ButtonType.SortByReinforceLevel => ConstString.UI_EquipSorting_Level,
        ButtonType.SortByEquipped => ConstString.UI_SortByEquippedButtonText,
        ButtonType.NoFilter => ConstString.UI_NoFilterButtonText,
        ButtonType.OnlyWeaponFilter => ConstString.UI_OnlyWeaponFilterButtonText,
        ButtonType.OnlyArmorFilter => ConstString.UI_OnlyArmorFilterButtonText,
        ButtonType.OnlyAccessoryFilter => ConstString.UI_OnlyAccessoryFilterButtonText,
        ButtonType.OnlyDealerFilter => ConstString.UI_OnlyDealerFilterButtonText,
        ButtonType.OnlyTankerFilter => ConstString.UI_OnlyTankerFilterButtonText,
        ButtonType.OnlySupporterFilter => ConstString.UI_OnlySupporterFilterButtonText,
        ButtonType.OnlyArcherFilter => ConstString.UI_OnlyArcherFilterButtonText,
        ButtonType.OnlyMagicianFilter => ConstString.UI_OnlyMagicianFilterButtonText,
        ButtonType.Korean => NameOf(LanguageType.Korean),
        ButtonType.English => NameOf(LanguageType.English),
        ButtonType.Indonesian => NameOf(LanguageType.Indonesian),
        ButtonType.Spanish => NameOf(LanguageType.Spanish),
        ButtonType.Portuguese => NameOf(LanguageType.Portuguese),
        _ => "",
    };

    /// <summary>
    /// List and shield switch together, so the shield is there just as long as the list.
    /// </summary>
    public void OpenComboBox() => ButtonList.Active = ClickShield.Active = true;

    public void CloseComboBox() => ClickShield.Active = ButtonList.Active = false;

    /// <summary>Tells the handler too, as if the player had chosen.</summary>
    public void SelectButton(ButtonType type)
    {
        // Type and caption are set before the handler runs, so it can already read the new choice
        // here. The list closes after the handler returns, also when the same type is chosen
        // again.
        CurrentSelectedButtonType = type;
        CurrentSelectedButtonLabel.Text = ConvertUiString(type);
        OnButtonSelectedHandler?.Invoke(type);
        CloseComboBox();
    }

    /// <summary>
    /// Looks the language up under the key "ShortLanguageName", not in ConstString as the other
    /// captions are.
    /// </summary>
    private static string NameOf(LanguageType language) => Game.ConstStringDataSpecManager.GetValue("ShortLanguageName", language);
}
