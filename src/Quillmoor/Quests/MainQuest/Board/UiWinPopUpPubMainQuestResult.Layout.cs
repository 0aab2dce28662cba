/*
 * Builds the window with a main quest's rewards: a showcase for icons, a row of three purses, the
 * account experience and the OK button. The parts are stored in the window's fields, and the
 * sample fills them through Create with a real quest's items and money.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpPubMainQuestResult
{
    /// <summary>
    /// The inner width follows from the icon row, 5 * 114 = 570, and PurseCount must match the
    /// purses in the money row.
    /// </summary>
    private const int Places = 5, IconPitch = 114, Inside = Places * IconPitch, ShowcaseHeight = 150, Gap = 12, PurseCount = 3;

    [Layout(UiWindowStack.WinPrefabPath_PopUpPubMainQuestResult)]
    private static SceneObject Layout()
    {
        UiWinPopUpPubMainQuestResult win = new();
        // The places are made first because the icon area is built from these same objects; a
        // place added to only one of the two would be missing from the other.
        win.RewardIcons = [.. Enumerable.Range(0, Places).Select(_ => new SceneObject("Place"))];
        win.IconArea = Kit.Group("Rewards", [.. win.RewardIcons]);
        return Kit.WidePopUp(win, close: null,
            Kit.Title("Done", 39, width: Inside, color: Hue.Heading).Into(out win.SubTitleLabel),
            Kit.Showcase("Showcase", ShowcaseHeight, win.IconArea, Kit.Text("Nothing", 25, width: Inside).Into(out win.NoItemLabel)),
            Kit.Horizontal("Money", Gap,
                Money(CostType.Gold).Into(out win.GoldValue),
                Money(CostType.Gem).Into(out win.GemValue),
                Money(CostType.Mileage).Into(out win.MileageValue)),
            Kit.PlayerExp("Experience", 0, 0, Inside).Into(out win.AccountExp),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnOK).Into(out win.ConfirmButtonLabel))).Into(out win.MainTitleLabel);
    }

    private static SceneObject Money(CostType currency) => Kit.Purse($"{currency}", Kit.Share(Inside, PurseCount, Gap), Kit.IconOf(currency));

    [Sample]
    private static void Sample()
    {
        const int QuestWithFiveItems = 9;
        GameInstance game = GameInstance.Instance;
        MainQuestSpec quest = game.MainQuestSpecManager.FindQuestByIndex(QuestWithFiveItems)!;
        ItemGenSpecManager specs = game.ItemGenSpec;
        // Turns each paid slot into an item instance with its count, which is the form that Create
        // takes.
        List<ItemInstance> items =
            [.. RequestRules.ItemsPaid(quest).Select(slot => specs.CreateMiscItem(specs.FindBaseSpec(slot.Item)!, slot.Count))];
        Create(new() { RewardMoneys = RequestRules.MoneyPaid(quest) }, items, heroes: null, callback: null);
    }
}
