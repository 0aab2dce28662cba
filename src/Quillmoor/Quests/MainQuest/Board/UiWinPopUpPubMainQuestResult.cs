/*
 * Shows the pay of a finished main quest in a popup with one purse for each of three currencies.
 * Create pushes the window, writes the amounts into its labels and only then opens it with the
 * experience, the items or heroes and the callback. The labels exist by then because the layout
 * fills them through WithPurses.
 */
namespace Quillmoor;

/// <summary>What a main quest has paid.</summary>
public class UiWinPopUpPubMainQuestResult : RequestResultPopUp
{
    /// <summary>
    /// Money divides the inner width by this number, so it has to match the purses that WithPurses
    /// lays out.
    /// </summary>
    private const int PurseCount = 3;

    public Label GemValue, GoldValue, MileageValue;

    public static UiWinPopUpPubMainQuestResult Create(
        ClearMainQuestResultInfo info, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback) =>
        Create<UiWinPopUpPubMainQuestResult>(info, items, heroes, callback);

    /// <summary>
    /// Generic so that a derived window can be pushed as its own type and still be filled here.
    /// </summary>
    protected static T Create<T>(ClearMainQuestResultInfo info, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback)
        where T : UiWinPopUpPubMainQuestResult
    {
        T window = Push<T>();
        Kit.Pay(window.GemValue, info.RewardMoneys[CostType.Gem]);
        Kit.Pay(window.GoldValue, info.RewardMoneys[CostType.Gold]);
        Kit.Pay(window.MileageValue, info.RewardMoneys[CostType.Mileage]);
        window.Open(info.RewardAccountExp, items, heroes, callback);
        return window;
    }

    protected static SceneObject WithPurses(UiWinPopUpPubMainQuestResult win) => win.Form(
        Money(CostType.Gold).Into(out win.GoldValue),
        Money(CostType.Gem).Into(out win.GemValue),
        Money(CostType.Mileage).Into(out win.MileageValue));

    [Layout("UI2/Window/Pub/WinPopUpPubMainQuestResult")]
    private static SceneObject Layout() => WithPurses(new());

    private static SceneObject Money(CostType currency) => Kit.Purse($"{currency}", Kit.Share(Inside, PurseCount, Gap), Kit.IconOf(currency));

    [Sample]
    private static void Sample()
    {
        const int QuestWithFiveItems = 9;
        MainQuestSpec quest = Game.MainQuestSpecManager.FindQuestByIndex(QuestWithFiveItems)!;
        ItemGenSpecManager specs = Game.ItemGenSpec;
        List<ItemInstance> items =
            [.. RequestRules.ItemsPaid(quest).Select(slot => specs.CreateMiscItem(specs.FindBaseSpec(slot.Item)!, slot.Count))];
        Create(new() { RewardMoneys = RequestRules.MoneyPaid(quest) }, items, heroes: null, callback: null);
    }
}
