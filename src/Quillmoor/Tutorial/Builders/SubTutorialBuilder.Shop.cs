/*
 * Plays a hero draw without a purchase, then has the drawn hero sent off with the broker. The path
 * runs from the cash shop through the confirmation to PlayDraw, then to a hero made on the spot,
 * and on to the broker's button and trade window. That hero is kept in the manager's
 * catForShopTutorial until the last step clears it. Steps inside Do only need to return, while the
 * others must see to it themselves that the step is completed.
 */
using static Quillmoor.TutorialSteps;

namespace Quillmoor;

// A hero is drawn, and goes travelling with the broker.
public static partial class SubTutorialBuilder
{
    private const float CameraSeconds = 2;

    /// <summary>He has it as soon as he sits.</summary>
    private static SceneObject? BrokersButton =>
        Game.MercenaryBrokerManager.NpcControl.ReturnQuestButtonIndicator is { } button && button.Exists() ? button.MainSprite.Owner : null;

    public static TutorialData CreateShopTutorial()
    {
        TutorialManager manager = Game.TutorialManager;
        return new(
            Do(() =>
            {
                manager.SetEnabledClickShield(on: true);
                Stack.CloseAllWindowStack();
            }),
            OpenShopCategory,
            () => PointAt(InnMenu.Owner, "MenuItem_CashShop", () => TutorialIntroBuilder.TapItem(InnMenu.CashShopMenuItemForTutorial), Rest),
            manager.WaitForWindowShowing<UiWinCashShop>,
            Tell("MainScenario_01_03_02"),
            ChooseFirstDraw,
            manager.WaitForWindowShowing<UiWinSimpleConfirmUseGem>,
            // Nothing is bought: the draw is played by the client alone.
            AgreeToPay(_ => { }),
            PlayDraw,
            Do(() =>
            {
                manager.SetEnabledClickShield(on: true);
                // Stored before the result window is made, since that window and the broker's step
                // later both take the hero from this field.
                manager.catForShopTutorial = TutorialManager.CreateIntroHero(SharedConstants.TutorialGuest, ClientConstants.GenerateTempID());
                UiWinPopUpCashShopHeroGachaResult.Create([manager.catForShopTutorial], productSpec: null, honorSpec: null);
                manager.SetEnabledClickShield(on: true);
            }),
            manager.WaitForWindowShowing<UiWinPopUpCashShopHeroGachaResult>,
            WaitForDrawnHero(),
            TapDrawnHeroAway,
            Tell("MainScenario_01_03_03"),
            () =>
            {
                MenuPanel.Instance?.SetShowInnMenu(false);
                LevelData study = Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!;
                // The callback completes the step, not the return of this call, so the next talk
                // waits for the camera.
                MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(study, manager.CurrentSequenceActionCompleted, CameraSeconds);
            },
            Tell("MainScenario_01_03_04"),
            WaitUntil(() => BrokersButton?.ActiveInTree == true),
            () => PointAt(BrokersButton!, "Button", () => MercenaryTradeIndicator.Process(manager.catForShopTutorial)),
            manager.WaitForWindowShowing<UiWinMercenaryTrade>,
            Tell("MainScenario_01_03_05"),
            () => TutorialIntroBuilder.PointAtHero(((UiWinMercenaryTrade)Stack.Peek()!).HeroController, index: 0),
            TellAboveButtons("MainScenario_01_03_06"),
            Tap<UiWinMercenaryTrade>("OK", window => window.OnConfirmButtonClicked()),
            manager.WaitForWindowShowing<UiWinSimpleConfirm>,
            Tell("MainScenario_01_03_07"),
            // The broker's answer completes the step.
            () =>
            {
                UiWinSimpleConfirm question = (UiWinSimpleConfirm)Stack.Peek()!;
                manager.CreateIndicatorWithClickShield(question.Owner, "OK", _ => question.OnClicked_OK(), tween: true);
            },
            Do(() =>
            {
                MenuPanel.Instance?.SetShowInnMenu(true);
                QuestInfo.Refresh();
                manager.catForShopTutorial = null;
            }));
    }

    /// <summary>The row that stands first on the page.</summary>
    private static void ChooseFirstDraw()
    {
        UiWinCashShopGachaShopPage page = UiWinCashShop.OpenedCashshopWindow!.GachaTab;
        // During a shop event the page uses another list, and the row has to be sought in the one
        // that is in use.
        AdvenceListContent list = CashShopDataManager.IsShopEventActivated ? page.ProductListWithEvent : page.ProductList;
        // A row without data gives null, which never equals 1, and is passed over. First throws if
        // no active row has sort number 1.
        UICashShopItem row = list.Owner.FindAll<UICashShopItem>(inactive: false).First(item => item.ConnectedData?.Spec.SortNumber == 1);
        PointAt(row.Owner, "PurchaseButton", row.PurchaseButtonClicked, Rest);
    }

    /// <summary>The gems for it were handed out when the quest began.</summary>
    private static void PlayDraw()
    {
        Stack.CloseAllWindowStack();
        // Goes through the products in list order and skips sort numbers of 0 or less: with 0, 1,
        // 2 it picks 1. First throws if none is left.
        CashShopSpec product = Game.CashShopSpecManager.GetProductList(CashShopType.GachaShop).First(product => product.SortNumber > 0);
        // The confirmation was given an empty action, so the price is taken here.
        AccountProcedure.Pay(product.PriceType, product.Price);
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(Game.TutorialManager.CurrentSequenceActionCompleted);
    }
}
