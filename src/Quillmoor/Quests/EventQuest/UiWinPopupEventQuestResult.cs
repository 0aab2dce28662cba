namespace Quillmoor;

/// <summary>What an event quest has paid. It looks like the result of a main quest.</summary>
public sealed class UiWinPopupEventQuestResult : UiWinPopUpPubMainQuestResult
{
    /// <param name="callback">Called when it has closed.</param>
    public static UiWinPopupEventQuestResult Create(
        ClearEventQuestResultInfo info, List<ItemInstance>? resultItems, List<HeroData>? resultHeroes, Action? callback)
    {
        ClearMainQuestResultInfo paid = new() { RewardMoneys = info.RewardMoneys, RewardAccountExp = info.RewardAccountExp };
        return Create<UiWinPopupEventQuestResult>(paid, resultItems, resultHeroes, callback);
    }

    [Layout("UI2/Window/EventQuest/WinPopupEventQuestResult")]
    private static SceneObject Layout() => WithPurses(new UiWinPopupEventQuestResult());

    [Sample]
    private static void Sample()
    {
        EventQuestSpec quest = Game.EventQuestSpecManager.AllSpecs[0];
        Create(new ClearEventQuestResultInfo { RewardMoneys = RequestRules.MoneyPaid(quest) }, resultItems: [], resultHeroes: null, callback: null);
    }
}
