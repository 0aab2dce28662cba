namespace Quillmoor;

/// <summary>What a main quest has paid.</summary>
public sealed class UiWinPopUpPubMainQuestResult : RequestResultPopUp
{
    private const int PurseCount = 3;

    public Label GemValue, GoldValue, MileageValue;

    public static UiWinPopUpPubMainQuestResult Create(
        ClearMainQuestResultInfo info, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback)
    {
        UiWinPopUpPubMainQuestResult window =
            MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopUpPubMainQuestResult>(UiWindowStack.WinPrefabPath_PopUpPubMainQuestResult);
        window.GemValue.Text = Amount(info.RewardMoneys[CostType.Gem]);
        window.GoldValue.Text = Amount(info.RewardMoneys[CostType.Gold]);
        window.MileageValue.Text = Amount(info.RewardMoneys[CostType.Mileage]);
        window.Open(info.RewardAccountExp, items, heroes, callback);
        return window;
    }

    [Layout(UiWindowStack.WinPrefabPath_PopUpPubMainQuestResult)]
    private static SceneObject Layout()
    {
        UiWinPopUpPubMainQuestResult win = new();
        return win.Form(
            Money(CostType.Gold).Into(out win.GoldValue),
            Money(CostType.Gem).Into(out win.GemValue),
            Money(CostType.Mileage).Into(out win.MileageValue));
    }

    private static SceneObject Money(CostType currency) => Kit.Purse($"{currency}", Kit.Share(Inside, PurseCount, Gap), Kit.IconOf(currency));

    [Sample]
    private static void Sample()
    {
        const int QuestWithFiveItems = 9;
        GameInstance game = GameInstance.Instance;
        MainQuestSpec quest = game.MainQuestSpecManager.FindQuestByIndex(QuestWithFiveItems)!;
        ItemGenSpecManager specs = game.ItemGenSpec;
        List<ItemInstance> items =
            [.. RequestRules.ItemsPaid(quest).Select(slot => specs.CreateMiscItem(specs.FindBaseSpec(slot.Item)!, slot.Count))];
        Create(new() { RewardMoneys = RequestRules.MoneyPaid(quest) }, items, heroes: null, callback: null);
    }
}
