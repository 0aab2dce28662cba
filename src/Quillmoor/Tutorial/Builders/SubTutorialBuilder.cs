using static Quillmoor.TutorialSteps;

namespace Quillmoor;

/// <summary>The tutorials that main quests start, each where the player first meets a feature.</summary>
public static partial class SubTutorialBuilder
{
    /// <summary>After a tap, while what it has opened arrives.</summary>
    private const float Rest = .5f;

    private static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    private static MenuControl InnMenu => Game.GlobalObjects.InnBottomMenu;

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    /// <summary>Points at a hero in the list of the explorers' window, and chooses it. Completes the step.</summary>
    public static void CreateClickShieldForHeroInPartyModification(int index)
    {
        if (Stack.Peek() is UiWinPopUpExplorationPartySelection window) TutorialIntroBuilder.PointAtHero(window.Picker.HeroController, index);
        else Game.TutorialManager.GiveUp("The explorers can't be chosen.");
    }

    private static void OpenShopCategory()
    {
        InnMenu.IsMyTutorialGoing = true;
        MenuCategory shops = InnMenu.ShopMenuCategoryForTutorial;
        PointAt(shops.Owner, "Button", shops.OnClickCategorySelectButton, Rest);
    }

    /// <summary>Whoever has spent meanwhile what the quest has brought hears what is lacking, and the tutorial is over.</summary>
    private static Action AgreeToPay(Action<UiWinSimpleConfirmUse> agreed) => Tap<UiWinSimpleConfirmUse>("OK", window =>
    {
        if (window.Cost.CanPass())
        {
            agreed(window);
            return;
        }

        Game.TutorialManager.GiveUp("The player can't pay.");
        window.Cost.AfterFailure();
    }, Rest);

    private static Action WaitForDrawnHero() => WaitUntil(() => Stack.Peek() is UiWinPopUpCashShopHeroGachaResult { IsRevealed: true });

    private static void TapDrawnHeroAway()
    {
        Game.TutorialManager.SetEnabledClickShield(on: true);
        Tap<UiWinPopUpCashShopHeroGachaResult>("OK", window => window.OnButtonClicked_Base_Close(), Rest)();
    }
}
