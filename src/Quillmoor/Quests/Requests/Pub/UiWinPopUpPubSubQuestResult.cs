/*
 * Shows the reward of a commission that has been handed in. Create writes the gold and the bonus
 * into their purses, hides the bonus when there is none, and leaves the rest to Open of the base
 * class, which also shows the window.
 */
namespace Quillmoor;

/// <summary>What a commission has paid, with the gold that the pub's level has added.</summary>
public sealed class UiWinPopUpPubSubQuestResult : RequestResultPopUp
{
    private const int PurseWidth = 180, PlusSize = 30;

    public Label GoldValue, BonusGoldValue;
    public SceneObject Bonus;

    protected override string Headline => ConstString.UI_RequestCompleteTitle;

    public static UiWinPopUpPubSubQuestResult Create(
        CompletePubRequestResultInfo info, List<ItemInstance>? resultItems, List<HeroData>? resultHeroes, Action? callback)
    {
        UiWinPopUpPubSubQuestResult window = Push<UiWinPopUpPubSubQuestResult>();
        Kit.Pay(window.GoldValue, info.RewardGold);
        Kit.Pay(window.BonusGoldValue, info.RewardBonusGold);
        window.Bonus.Active = info.RewardBonusGold > 0;
        // Without a bonus the gold purse stands alone, so it moves from its place beside the bonus
        // to the middle of the row.
        if (!window.Bonus.Active) window.GoldValue.Owner.Parent!.At(0, 0);
        window.Open(info.RewardAccountExp, resultItems, resultHeroes, callback);
        return window;
    }

    /// <summary>
    /// The amounts stand side by side and are not added up: 1200 and 144 here, for 1344 gold in
    /// all.
    /// </summary>
    [Sample]
    private static void Sample() => Create(new() { RewardGold = 1200, RewardBonusGold = 144 }, resultItems: [], resultHeroes: null, callback: null);

    [Layout("UI2/Window/Pub/WinPopUpPubSubQuestResult")]
    private static SceneObject Layout()
    {
        UiWinPopUpPubSubQuestResult win = new();
        // Plus sign and purse share the parent Bonus, so one flag hides both.
        return win.Form(
            Kit.Purse("Gold", PurseWidth, Kit.IconOf(CostType.Gold)).Into(out win.GoldValue),
            Kit.Horizontal("Bonus", Gap,
                Kit.Picture("Plus", "plus", PlusSize, color: Hue.Leaf),
                Kit.Purse("Purse", PurseWidth, "mug").Into(out win.BonusGoldValue)).Taken(out win.Bonus));
    }
}
