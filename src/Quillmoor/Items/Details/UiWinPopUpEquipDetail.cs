/*
 * Opens the detail popup for a piece of equipment. Both Create methods give null for a null item
 * and otherwise go through Open, which pushes a template, fills its parts and then shows the
 * window. One flag decides both the template and the call of SetOwnerHeroInfo, because the
 * wearer's controls exist in only one of the two.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpEquipDetail : UiWindow
{
    private const string Template = "UI2/Window/ItemDetail/WinPopUpEquipDetail";
    private const string TemplateWithWearer = "UI2/Window/ItemDetail/WinPopUpEquipDetailWithHero";

    public Label TitleLabel;
    public UiWinPopUpEquipDetailItemInfo EquipmentStat;
    public UiEquipableClassHelper EquipableClassHelper;
    public UiEquipSalePriceHelper EquipSalePriceHelper;
    /// <summary>
    /// Set only by the layout with a wearer, as is OwnerHeroIcon.
    /// </summary>
    public Label? EquipedInfoTitle;
    public StandardIconDefaultHolder? OwnerHeroIcon;

    /// <summary>Also shows who wears the item.</summary>
    public static UiWinPopUpEquipDetail? Create(ItemInstance? item) => item is null ? null : Open(item, showsWearer: item.IsWorn);

    /// <summary>Never shows a wearer, who may be another player's hero.</summary>
    public static UiWinPopUpEquipDetail? CreateForArenaResult(ItemInstance? item) => item is null ? null : Open(item, showsWearer: false);

    private static UiWinPopUpEquipDetail Open(ItemInstance item, bool showsWearer)
    {
        UiWinPopUpEquipDetail window = Push<UiWinPopUpEquipDetail>(showsWearer ? TemplateWithWearer : Template);
        window.TitleLabel.Text = ItemTexts.Kind(item.BaseSpec!);
        window.EquipmentStat.UpdateFrom(item);
        // The id is looked up among the player's own heroes, so it is of use only for the player's
        // own items.
        if (showsWearer) window.SetOwnerHeroInfo(Game.PlayerData.HeroManager.FindById(item.OwnerHeroInstanceId));
        window.EquipableClassHelper.UpdateFrom(item);
        window.EquipSalePriceHelper.UpdateFrom(item, count: 1);
        window.Show();
        return window;
    }

    private void SetOwnerHeroInfo(HeroData? hero)
    {
        EquipedInfoTitle!.Text = ConstString.UI_EquipDetail_EquippedHeroInfo;
        OwnerHeroIcon!.Icon.UpdateFrom(hero, forDisplay: false);
        // Without a handler the icon only shows the wearer and opens nothing.
        OwnerHeroIcon.Icon.SetClickHandler(null);
    }
}
