/*
 * Offers one icon for each unlocked hero line and hands the chosen one to a callback. Create runs
 * Init, which fills the list and marks the present mascot, then stores the callback and shows the
 * window. Taps change selectedHeroIcon, which the confirm button reads. The window itself does not
 * change the account; that is left to the callback.
 */
namespace Quillmoor;

/// <summary>Lets the player choose the face that others see, among the lines of heroes that were ever hired.</summary>
public sealed class UIWinPopupAccountMascotSelection : UiWindow
{
    private const int Height = 860, ListHeight = 670, Gap = 16;

    public Label TitleLabel;
    public InventoryControllerHero HeroController;
    public Label CancelButtonLabel;
    public Label ConfirmButtonLabel;
    private Action<HeroData>? callback;
    /// <summary>
    /// Null while nothing is chosen. SelectHero and RemoveHero keep it in step with the mark on the
    /// icon.
    /// </summary>
    private InventoryIconContext<HeroData>? selectedHeroIcon;

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <param name="callback">Gets a hero of the chosen kind; <see cref="AccountMascotProcedure.SetAccountMascot"/> makes it the mascot.</param>
    public static UIWinPopupAccountMascotSelection Create(Action<HeroData>? callback)
    {
        UIWinPopupAccountMascotSelection window = Push<UIWinPopupAccountMascotSelection>();
        window.Init();
        window.callback = callback;
        window.Show();
        return window;
    }

    public void OnConfirmButtonClicked()
    {
        // A missing callback gets the same notice as a missing choice, and the window stays open
        // in both cases.
        if (callback is null || selectedHeroIcon?.TargetData is not { } hero)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_TrainingRoom_NoHeroSelected);
            return;
        }

        callback(hero);
        Hide();
    }

    public void OnCancelButtonClicked() => Hide();

    public void SelectInitialHero()
    {
        // Compares the set and not the exact spec, so a mascot is found even if its icon shows
        // another hero of that set. Without a mascot or a match nothing is chosen, and the player
        // has to tap an icon before confirming.
        if (Array.Find(HeroController.IconDataList, icon => icon.TargetData!.HeroSpec.SetID == Account.AccountMascot?.SetID) is { } current)
            SelectHero(current);
    }

    public void SelectHero(InventoryIconContext<HeroData> icon)
    {
        // Does not unmark an earlier choice, so RemoveHero has to come first if there is one.
        selectedHeroIcon = icon;
        icon.SetSelected(true);
    }

    public void RemoveHero()
    {
        selectedHeroIcon?.SetSelected(false);
        selectedHeroIcon = null;
    }

    private void Init()
    {
        TitleLabel.Text = ConstString.Ui_ChangeMascot;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
        // The icons need HeroData, so each line gets a dummy hero of level 1. The callback
        // therefore receives such a dummy and not a hero that the player owns. Unlocked entries
        // for which no spec is found are dropped.
        List<HeroData> candidates =
        [
            .. Account.AccountMascotUnlockState.Values.Select(AccountMascotProcedure.FindSpec).OfType<HeroSpec>()
                .Select(spec => HeroDataManager.CreateDummyHeroData(spec, level: 1)),
        ];
        HeroController.ShowForMascot();
        HeroController.CreateListContents(candidates, null, isInventory: false, resetScroll: true);
        HeroController.Clicked += OnIconClicked;
        // Has to follow CreateListContents, because it searches the icons of the list.
        SelectInitialHero();
    }

    private void OnIconClicked(InventoryIconContext<HeroData> icon, bool isLongPress)
    {
        // Read before RemoveHero takes the mark away. A tap on the chosen hero thus only clears
        // the choice, while a tap on another moves it there. A long press does the same as a tap.
        bool wasChosen = icon.IsChecked;
        RemoveHero();
        if (!wasChosen) SelectHero(icon);
    }

    [Layout("UI2/Window/Account/WinPopupAccountMascotSelection")]
    private static SceneObject Layout()
    {
        UIWinPopupAccountMascotSelection win = new();
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnCancelButtonClicked,
            Kit.Vertical("Rows", Gap,
                Kit.Box("Under the title", Gap, Gap),
                InventoryControllerHero.Build("Heroes", ListHeight, out win.HeroController),
                Kit.Answers(
                    Kit.Answer("Cancel", Tone.Wood, win.OnCancelButtonClicked).Into(out win.CancelButtonLabel),
                    Kit.Answer("OK", Tone.Leaf, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel)))).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create(hero => AccountMascotProcedure.SetAccountMascot(hero.HeroSpec));
}
