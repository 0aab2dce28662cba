/*
 * Lays out the trade window from top to bottom: the client's speech, the reward, the sort tools,
 * the hero list, the warnings and the answers. Into stores a label in a field of the window and
 * Taken stores the scene object, and these fields are what Init and ShowChoice fill later. Most
 * texts are therefore still missing when Layout returns. RemoveGems adjusts the finished reward
 * row for requests without gems.
 */
namespace Quillmoor;

public sealed partial class UiWinMercenaryTrade
{
    private const int Inside = HeroKit.Inside, Gap = 10, ListHeight = 560, PurseWidth = 170, PurseGap = Gap * 2, SortWidth = 160;
    private const int HeadingFont = 24, SmallFont = 20, LineHeight = 28;

    [Layout("UI2/Window/MercenaryBroker/WinMercenaryTrade")]
    private static SceneObject Layout()
    {
        const int rewardTitleWidth = 160;
        // Has to exist first, as the rows below write into its fields and bind its click handlers.
        UiWinMercenaryTrade win = new();
        // Built before the rows although it is shown further down, because the sort button above
        // it needs the HeroController set here.
        SceneObject list = InventoryControllerHero.Build("Heroes", ListHeight, out win.HeroController);
        // The message for an empty list lies in the same box as the list, so it takes no room of
        // its own, and ShowWhetherEmpty switches it on and off. The OK button is kept as an object
        // as well as a label, for the tutorial to point at.
        SceneObject rows = Kit.Vertical("Rows", Gap,
            MercenaryRequestControl.Speech(Inside, out win.ClientName, out win.DetailDescriptionLabel),
            Kit.Horizontal("Reward", PurseGap,
                Kit.Title("Title", HeadingFont, width: rewardTitleWidth, color: Hue.Heading).Into(out win.RewardTitleLabel),
                Kit.Purse("Honor", PurseWidth, Kit.IconOf(CostType.Mileage)).Into(out win.HonorPointReward),
                Kit.Purse("Gems", PurseWidth, Kit.IconOf(CostType.Gem)).Into(out win.GemReward).Taken(out win.GemPurse)).Taken(out win.RewardRow),
            Kit.Horizontal("Tools", Gap,
                Kit.Title("Candidates", HeadingFont, width: Inside - SortWidth - Gap, pivot: Pivot.Left, color: Hue.Heading)
                    .Into(out win.CandidateListTitle),
                SortAndFilterButton.Build(SortWidth, win.HeroController, maxCount: null)),
            Kit.Box("Shelf", Inside, ListHeight, list.At(-Gap, 0),
                Kit.Text("Nobody", HeadingFont, ConstString.UI_Mercenary_NoCandidates, width: Inside, color: Hue.Second)
                    .Taken(out win.EmptyCandidatesMessageGroup)),
            Kit.Vertical("Warnings", 0,
                Kit.Text("For good", SmallFont, width: Inside, height: LineHeight, color: Hue.Heading).Into(out win.WarningMessage),
                Kit.Text("Locked", SmallFont, width: Inside, height: LineHeight, color: Hue.Second).Into(out win.HeroLockWarningLabel)),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonText),
                Kit.Answer("OK", Tone.Coral, win.OnConfirmButtonClicked).Into(out win.SendButtonText).Taken(out win.OKButtonForTutorial)));
        return Kit.Window(win, Kit.WindowWidth, Kit.TallHeight, win.OnButtonClicked_Base_Close, rows.At(0, -Gap * 2)).Into(out win.TradeInfoTitle);
    }

    /// <summary>For requests that pay none; what is left stays in the middle.</summary>
    private void RemoveGems()
    {
        GemPurse.Active = false;
        // Half of the lost width moves the row to the right: (170 + 20) / 2 = 95. The shift is
        // added to the present position, so this may run only once per window.
        RewardRow.LocalPosition += Vector3.UnitX * (PurseWidth + PurseGap) / 2;
    }

    [Sample]
    private static void Sample() => MercenaryTradeIndicator.Process(tutoHero: null);

    [Sample(Variant = "Gems")]
    private static void SampleWithGems() => Create(Game.MercenaryBrokerSpec.GetSpec(12), tutoHero: null);
}
