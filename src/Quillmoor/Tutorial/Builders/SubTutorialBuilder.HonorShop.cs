/*
 * Leads the player from the menu to the honor shop, has one row bought there and shows the hero
 * who comes of it. The inn menu is hidden in the first step and brought back in the last. Opening
 * the shop category, paying and dismissing the hero go through helpers shared with the cash shop's
 * tutorial.
 */
using static Quillmoor.TutorialSteps;

namespace Quillmoor;

// Honor points buy a hero.
public static partial class SubTutorialBuilder
{
    /// <summary>
    /// Counted from zero among the active rows, so 2 is the third; the shop must show at least
    /// three.
    /// </summary>
    private const int TaughtProduct = 2;

    public static TutorialData CreateHonorShopTutorial()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            () =>
            {
                MenuPanel.Instance?.SetShowInnMenu(false);
                Stack.CloseAllWindowStack();
                TutorialIntroBuilder.ShowScriptAndWaitComplete("MainScenario_01_05_01", StoryEntryPoint.Beginning);
            },
            Tell("MainScenario_01_05_02"),
            OpenShopCategory,
            TellAbovePlaces("MainScenario_01_05_03"),
            () => PointAt(InnMenu.Owner, "MenuItem_HonorShop", () => TutorialIntroBuilder.TapItem(InnMenu.HonorShopMenuItemForTutorial), Rest),
            manager.WaitForWindowShowing<UIWinHonorShop>,
            Tell("MainScenario_01_05_04"),
            () =>
            {
                UIHonorShopItem row = ((UIWinHonorShop)Stack.Peek()!).ProductList.Owner.FindAll<UIHonorShopItem>(inactive: false)[TaughtProduct];
                PointAt(row.Owner, "Buy", () =>
                {
                    // The row is marked first, so that the purchase starts with the mark set.
                    row.SetAsTutorial();
                    row.PurchaseButtonClicked();
                }, Rest);
            },
            manager.WaitForWindowShowing<UiWinSimpleConfirmUseMileage>,
            AgreeToPay(window => window.ConditionCheckSuccessHandler()),
            manager.WaitForWindowShowing<UiWinPopUpCashShopHeroGachaResult>,
            WaitForDrawnHero(),
            // The button is there, so it counts at once; the talk waits.
            TapDrawnHeroAway,
            Tell("MainScenario_01_05_05"),
            Do(() => MenuPanel.Instance?.SetShowInnMenu(true)));
    }
}
