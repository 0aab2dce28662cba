/*
 * Shows the products of the draw shop, either as a full-height list or as a shorter one under an
 * event banner. Build makes both areas with a list each, and Refresh shows one of them and fills
 * only that list. EachFrame then watches for the events to begin or end and calls Refresh when the
 * visible area no longer fits. Between such changes it only renews the remaining time.
 */
namespace Quillmoor;

/// <summary>The draws; under a banner while any event of the shop runs.</summary>
public sealed class UiWinCashShopGachaShopPage : UiWinCashShopPage
{
    private const int BannerWidth = 480, BannerHeight = 150, Gap = 6;

    public SceneObject NonEventArea, EventArea;
    public AdvenceListContent ProductListWithEvent;
    public UITexture EventBackgroundTexture;
    public Label EventRemainTimeLabel;

    private readonly SecondHand secondHand = new();

    public static SceneObject Build()
    {
        // The banner's 150 and the gap of 6 come off, so this list is 156 shorter than the plain
        // one.
        const int listHeight = ListHeight - BannerHeight - Gap;
        UiWinCashShopGachaShopPage page = new() { EventBackgroundTexture = new() { Width = BannerWidth, Height = BannerHeight } };
        page.NonEventArea = CashShopTile.List("Products", ListHeight, UICashShopItem.Build(Tone.Violet), out page.ProductList);
        // The time text sits at 24 - 75 = -51, which is 24 above the banner's lower edge.
        SceneObject banner = new SceneObject("Banner") { page.EventBackgroundTexture }.Against(Pivot.Top, Width, ListHeight)
            .With(Kit.Text("Time left", 23, width: BannerWidth, outline: 3).At(0, 24 - BannerHeight / 2f).Into(out page.EventRemainTimeLabel));
        SceneObject list = CashShopTile.List("Products", listHeight, UICashShopItem.Build(Tone.Violet), out page.ProductListWithEvent);
        // Moves the shorter list down by half of the 156, so that its lower edge stays where the
        // full list has it. The area is hidden until Refresh finds an event.
        page.EventArea = Kit.Group("Event", banner, Kit.Group("Below", list).At(0, (listHeight - ListHeight) / 2f)).Hidden();
        return Page("Summon", page, page.NonEventArea, page.EventArea);
    }

    /// <summary>The picture of the visitor who is here, or the plain one.</summary>
    public static string EventTextureName(string plainName) => CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now) switch
    {
        CollaborationType.None => plainName,
        var visitor => $"{plainName}_{visitor.ToString().ToLowerInvariant()}",
    };

    /// <summary>How long the shop for bought gems stays open; empty while it is closed.</summary>
    public static string EventRemainTime()
    {
        if (!CashShopDataManager.IsActive(LimitedEventType.PaidGemShopOpen)) return "";
        TimeSpan left = CommonCalculator.EventEndTime(Game.EventInfo, LimitedEventType.PaidGemShopOpen) - TimeManager.Now;
        // The last minute reads as one minute, and so does an end time that has just passed, so no
        // zero or negative time is shown.
        if (left.TotalMinutes < 1) left = TimeSpan.FromMinutes(1);
        // Under a day the time is given down to minutes, from one day on only down to hours.
        return left.TotalDays < 1
            ? string.Format(ConstString.UI_HeroGachaEvent_RemainTimeMsgFormat_Hour, DurationUIProcedure.InWords(left, DurationUnit.Minute))
            : string.Format(ConstString.UI_HeroGachaEvent_RemainTimeMsgFormat_Day, DurationUIProcedure.InWords(left, DurationUnit.Hour));
    }

    public void Refresh()
    {
        bool hasEvent = CashShopDataManager.IsShopEventActivated;
        NonEventArea.Active = !hasEvent;
        EventArea.Active = hasEvent;
        CreateProductList(hasEvent ? ProductListWithEvent : ProductList);
        // Empty when the shop for paid gems is closed, even if the banner is up for another event.
        EventRemainTimeLabel.Text = EventRemainTime();
        if (hasEvent)
        {
            // The name gains the visitor's name in lower case during a collaboration and stays
            // plain otherwise. It is chosen here only, so a new visitor shows at the next Refresh.
            string banner = EventTextureName(ClientConstants.TextureName_EventShopButtonBanner);
            Game.TextureResourceManager.SetTexture(EventBackgroundTexture, banner);
        }
    }

    /// <summary>The banner goes with the last event.</summary>
    protected override void EachFrame()
    {
        if (!secondHand.Moves()) return;
        // Compares only whether any event runs, so one event replacing another doesn't rebuild the
        // list. That matters to the player, as Refresh also sets the scroll back.
        if (EventArea.Active == CashShopDataManager.IsShopEventActivated) EventRemainTimeLabel.Text = EventRemainTime();
        else Refresh();
    }

    /// <summary>
    /// Products with a sort number of 0 or less are left out of the list.
    /// </summary>
    public void CreateProductList(AdvenceListContent list) =>
        Fill(list, Game.CashShopSpecManager.GetProductList(CashShopType.GachaShop).Where(product => product.SortNumber > 0), resetScroll: true);
}
