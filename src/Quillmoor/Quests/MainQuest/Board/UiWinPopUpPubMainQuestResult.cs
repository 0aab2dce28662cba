namespace Quillmoor;

/// <summary>What a main quest has paid.</summary>
public class UiWinPopUpPubMainQuestResult : RequestResultPopUp
{
    private const int PurseCount = 3;

    public Label GemValue, GoldValue, MileageValue;

    public static UiWinPopUpPubMainQuestResult Create(
        ClearMainQuestResultInfo info, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback) =>
        Create<UiWinPopUpPubMainQuestResult>(UiWindowStack.WinPrefabPath_PopUpPubMainQuestResult, info, items, heroes, callback);

    protected static T Create<T>(string template, ClearMainQuestResultInfo info, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback)
        where T : UiWinPopUpPubMainQuestResult
    {
        T window = MainUiConnector.Instance.WindowStack.PushWindow<T>(template);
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

    [Layout(UiWindowStack.WinPrefabPath_PopUpPubMainQuestResult)]
    private static SceneObject Layout() => WithPurses(new());

    private static SceneObject Money(CostType currency) => Kit.Purse($"{currency}", Kit.Share(Inside, PurseCount, Gap), Kit.IconOf(currency));

    [Sample]
    private static void Sample()
    {
        const int QuestWithFiveItems = 9;
        GameInstance game = Game;
        MainQuestSpec quest = game.MainQuestSpecManager.FindQuestByIndex(QuestWithFiveItems)!;
        ItemGenSpecManager specs = game.ItemGenSpec;
        List<ItemInstance> items =
            [.. RequestRules.ItemsPaid(quest).Select(slot => specs.CreateMiscItem(specs.FindBaseSpec(slot.Item)!, slot.Count))];
        Create(new() { RewardMoneys = RequestRules.MoneyPaid(quest) }, items, heroes: null, callback: null);
    }
}
