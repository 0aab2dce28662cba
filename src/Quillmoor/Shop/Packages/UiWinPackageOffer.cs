/*
 * Holds what the package offer windows share: the test whether one may open, the order of its
 * products and the box that skips it for today. A subclass calls MayOpen, pushes its window and
 * then calls Open, which stores the products, writes the titles, calls the subclass's ShowProducts
 * and shows the window. The package type decides which setting remembers the skip; it is written
 * as the window closes, if the box is ticked.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>A window that offers the packages of one kind by itself. A tick keeps it away until midnight.</summary>
public abstract class UiWinPackageOffer : UiWindow, IOwnedThingsView
{
    protected const int SkipHeight = 48;

    public Label TitleLabel, SkipTodayLabel;
    public SceneObject CheckIcon;

    private SettingTypes settingType;

    /// <summary>By their index.</summary>
    protected List<CashShopSpec> Products { get; private set; } = [];

    private static SettingHolder Settings => Game.GlobalObjects.SettingHolder;

    /// <summary>
    /// MAX stands for no setting, for an unknown package or another type. Such an offer does not
    /// count as skipped, and closing it saves nothing.
    /// </summary>
    public static SettingTypes GetSettingType(int packageID) => Game.CashShopSpecManager.GetPackageWithPackageId(packageID)?.PackageType switch
    {
        CashShopPackageType.StarterPackage_NA => SettingTypes.NextStarterPackageTime,
        CashShopPackageType.DungeonMasterPackage_NA => SettingTypes.NextDungeonPackageTime,
        CashShopPackageType.MonthlyPackage_NA => SettingTypes.NextMonthlyPackageTime,
        CashShopPackageType.WeeklyPackage_NA => SettingTypes.NextWeeklyPackageTime,
        _ => SettingTypes.MAX,
    };

    public static bool IsSkippedToday(SettingTypes setting) => setting != SettingTypes.MAX && Settings.IsSkippedToday(setting);

    public void OnCheckBoxClicked()
    {
        CheckIcon.Active = !CheckIcon.Active;
        // A tick closes the window, and closing saves the skip. If the offer is already skipped
        // today, as when opened by hotkey, the window stays open.
        if (CheckIcon.Active && !IsSkippedToday(settingType)) OnButtonClicked_Base_Close();
    }

    public void ReadAgain() => ShowProducts();

    /// <summary>
    /// The count is tested first because products[0] is read later. A hotkey gets past the skip,
    /// but not past a running tutorial or an empty list.
    /// </summary>
    protected static bool MayOpen(List<CashShopSpec> products, bool fromHotkey) =>
        products.Count > 0 && !Game.TutorialManager.IsPlayingTutorial && (fromHotkey || !IsSkippedToday(GetSettingType(products[0].PackageID)));

    protected static SceneObject SkipCheck(UiWinPackageOffer win)
    {
        const int width = 300, boxSize = 38, gap = 10;
        return Kit.Picture("Skip today", "row-odd", width, SkipHeight).With(new Button { Clicked = win.OnCheckBoxClicked }).With(
            Kit.Horizontal("Parts", gap,
                Kit.Picture("Box", "slot-empty", boxSize).With(Kit.Picture("Tick", "check", boxSize).Taken(out win.CheckIcon).Hidden()),
                Kit.Text("Label", 23, width: width - boxSize - gap * 3, pivot: Pivot.Left).Into(out win.SkipTodayLabel)));
    }

    /// <summary>
    /// Needs at least one product, which MayOpen ensures. The first by UniqueIndex gives the title
    /// and the setting.
    /// </summary>
    protected void Open(List<CashShopSpec> products)
    {
        Products = [.. products.OrderBy(product => product.UniqueIndex)];
        settingType = GetSettingType(Products[0].PackageID);
        TitleLabel.Text = CashShopHelper.NameOf(Products[0]);
        SkipTodayLabel.Text = ConstString.UI_SkipNoticeToday;
        ShowProducts();
        Show();
    }

    protected abstract void ShowProducts();

    protected override void OnClosingEvent()
    {
        if (CheckIcon.Active && settingType != SettingTypes.MAX) Settings.SkipToday(settingType);
    }
}
