/*
 * Tests the bottom menu and the top bar on one main screen that all tests of the class share
 * through the fixture. The constructor calls Rest before each test, and tests that change a lock,
 * an emergency or a window put it back themselves. Changes on screen take time, so frames are run
 * between a touch and its check.
 */
namespace Quillmoor.Tests.MenuTests;

public sealed class MenuTests : IClassFixture<MainScreen>
{
    /// <summary>
    /// The parameter is there so that the fixture exists; the screen itself is reached through
    /// static members.
    /// </summary>
    public MenuTests(MainScreen _) => MainScreen.Rest();

    private static MenuControl Menu => MainScreen.Menu;

    private static MenuCategory Inside => Menu.CategoryList.Single(category => category.Spec.CategoryType == MenuCategoryType.Inn);

    private static string Names(IEnumerable<MenuItem> items) => string.Join(' ', items.Select(item => item.MenuItemType));

    [Fact]
    public void OnlyFloorsThatStandHaveAButton()
    {
        Assert.Equal("Lobby Pub Bedroom Blacksmith", Names(Inside.Items));
        MenuItemSpec restaurant = Game.MenuItemSpec.FindByType(MenuItemType.Restaurant)!;
        // Added last, yet expected before the blacksmith, so an item's place does not depend on
        // when it was added. A second item or category of the same kind is refused.
        MenuInitializer.AddItem(restaurant);
        Assert.Equal("Lobby Pub Bedroom Restaurant Blacksmith", Names(Inside.Items));
        Assert.Throws<InvalidOperationException>(() => MenuInitializer.AddItem(restaurant));
        Assert.Throws<InvalidOperationException>(() => Menu.AddCategory(MenuCategoryInfo.Create(Inside.Spec)));
    }

    [Fact]
    public void ACategoryFoldsOutAndATouchElsewhereClosesIt()
    {
        MainScreen.Tap(Inside.BackgroundSprite.Owner);
        // Enough frames for the unfolding to finish, since the alphas are compared with their
        // final values.
        Inn.Frames(40);
        Assert.True(Inside.Selected);
        Assert.Equal(0, MainScreen.Mail.FinalAlpha);
        float[] heights = [.. Inside.Items.Select(item => item.Owner.LocalPosition.Y)];
        // Equal to its own sorted copy means that the items stand in rising order.
        Assert.Equal(heights.Order(), heights);
        Assert.All(Inside.Items, item => Assert.Equal(1, item.Face.Alpha));

        MainScreen.Drag(default, 0);
        Inn.Frames(40);
        Assert.Equal((-1, 1), (Menu.SelectedIndex, MainScreen.Mail.FinalAlpha));
        // Folded items must be invisible and back at the height they unfolded from.
        Assert.All(Inside.Items, item => Assert.Equal((0, 0), (item.Face.Alpha, item.Owner.LocalPosition.Y)));
    }

    [Fact]
    public void AMarkShowsOnTheItemAndItsCategoryAndItsWindowHears()
    {
        List<MenuItemType> heard = [];
        // The second handler must replace this one. Were both called, the two new marks would
        // leave four entries instead of two.
        Menu.Set_OnNewEventSet(_ => heard.Add(default));
        Menu.Set_OnNewEventSet(heard.Add);
        Menu.SetNewEvent(MenuItemType.Pub);
        Menu.SetNewEvent(MenuItemType.Bedroom);
        Menu.ClearNewEvent(MenuItemType.Pub);
        Assert.Equal([MenuItemType.Pub, MenuItemType.Bedroom], heard);
        // The pub's mark is cleared, but the bedroom's still stands, so the category has to keep
        // its own. Clearing was not reported to the handler.
        Assert.True(Inside.NewEventNotiControl.Owner.Active);
        Assert.Equal([MenuItemType.Bedroom], Enum.GetValues<MenuItemType>().Where(Menu.HasNewEvent));
        Menu.ClearNewEvent(MenuItemType.Bedroom);
        Assert.False(Inside.NewEventNotiControl.Owner.Active);
        Assert.Throws<InvalidOperationException>(() => Menu.SetNewEvent(MenuItemType.Portal));
    }

    [Fact]
    public void TheShopAnnouncesAnEventForAsLongAsItRuns()
    {
        Sprite tag = Menu.CategoryList.Single(category => category.Spec.CategoryType == MenuCategoryType.CashShop).EventTexture;
        AccountData account = Game.PlayerData.AccountData;
        EventTimeInfo sale = new() { EventBeginTime = TimeManager.Now.AddDays(-1), EventEndTime = TimeManager.Now.AddDays(1) };
        account.EventInfo = new() { GachaDiscountEventInfo = sale };
        Inn.Frames(1);
        Assert.NotEmpty(tag.SpriteName);
        // The account refers to this same object, so moving its end to the present finishes the
        // sale, and the next frame must take the tag away.
        sale.EventEndTime = TimeManager.Now;
        Inn.Frames(1);
        Assert.Empty(tag.SpriteName);
    }

    [Fact]
    public void AnEmergencyKeepsTheMenuAwayAndItsButtonsStill()
    {
        EmergencyRequestController emergency = MainTopPanel.Instance.EmergencyController;
        Menu.HideBottomMenu();
        emergency.CurrentQuestType = EmergencyRequestController.QuestType.MainQuest;
        // Showing the menu must have no effect while the emergency lasts, and a menu item's action
        // becomes one that does nothing.
        Menu.ShowBottomMenu();
        Assert.False(Menu.MenuStatus);
        Assert.Equal(MenuItemActionProcedure.DoNothing, MenuItemActionProcedure.GetMenuItemAction(MenuItemActionType.Pub));
        // Ends the emergency, which also leaves the shared menu visible for the next test.
        emergency.CurrentQuestType = EmergencyRequestController.QuestType.Invalid;
        Menu.ShowBottomMenu();
        Assert.True(Menu.MenuStatus);
    }

    [Theory]
    [InlineData(true, 0, null)]
    [InlineData(false, 0, typeof(UiWinSimpleNotification))]
    [InlineData(false, -1, typeof(UIWinPopUpStaminaRefillCostSelect))]
    public void StaminaIsSoldOnlyWhereSomeIsMissing(bool isLocked, int missing, Type? window)
    {
        AccountData account = Game.PlayerData.AccountData;
        // The number is added to the maximum, so -1 leaves one point missing and opens the refill
        // window, while 0 means full and brings a notice.
        account.UpdateStamina(Game.PlayerLevelSpec.GetPlayerLevelSpec(account.AccountLevel).MaxStamina + missing);
        MainTopPanel.Instance.LockButtons = isLocked;
        MainTopPanel.Instance.OnBuyStaminaClicked();
        // Unlocked before the check, so a failed assertion does not leave the shared buttons
        // locked.
        MainTopPanel.Instance.LockButtons = false;
        // Without an open window Peek gives null, which is what the locked row expects.
        Assert.Equal(window, MainUiConnector.Instance.WindowStack.Peek()?.GetType());
        MainScreen.CloseWindows();
    }

    [Fact]
    public void OneGroupOfPointsIsShown()
    {
        MainTopPanel bar = MainTopPanel.Instance;
        bar.ShowMimicCoin();
        bar.ShowGuildPoint();
        Assert.Equal((false, false, true), (bar.HonorPointGroup.Active, bar.MimicCoinGroup.Active, bar.GuildPointGroup.Active));
        bar.ShowHonorPoint();
        Assert.Equal((true, false, false), (bar.HonorPointGroup.Active, bar.MimicCoinGroup.Active, bar.GuildPointGroup.Active));
    }
}
