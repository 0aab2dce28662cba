/*
 * Builds the tree of the party window and hands its labels, icons and hero list to the fields that
 * the other half of the class fills. Form is the shared frame, in which the height of the list,
 * the limit of heroes and extra rows vary; Layout calls it with the standard values. The buttons
 * are bound to the window's own handlers, and Cancel takes the same way as closing.
 */
namespace Quillmoor;

public partial class UIWinPopUpPartyModification
{
    private const int StandardListHeight = 420, SortWidth = 250, TextFont = 23;

    /// <param name="more">Rows between the party and the list of heroes.</param>
    protected static SceneObject Form(UIWinPopUpPartyModification win, int listHeight, int mostHeroes, params ReadOnlySpan<SceneObject> more)
    {
        // Built before the sheet, because the sort button further down is given
        // win.HeroController, which this call assigns.
        SceneObject list = InventoryControllerHero.Build("Heroes", listHeight, out win.HeroController);
        return PartyKit.Sheet(win, win.OnClickedClose,
        [
            PartyKit.PartyCard(out win.FormationHolder, out win.FormationNameLabel, out win.FormationBuffDescription, out win.PartyPowerLabel,
                PartyKit.CardButton("FormationButton", win.OnClickedFormationSelect).Into(out win.FormationSettingButtonLabel)),
            .. more,
            Kit.Box("Candidates", PartyKit.Inside, SortAndFilterButton.Height + PartyKit.Gap + listHeight, Kit.Vertical("Parts", PartyKit.Gap,
                Kit.Horizontal("Head", PartyKit.Gap,
                    HeroKit.Heading(InventoryControllerHero.StandardWidth - SortWidth - PartyKit.Gap, out win.HeroSelectSubTitleLabel),
                    SortAndFilterButton.Build(SortWidth, win.HeroController, mostHeroes)),
                Kit.Box("List", InventoryControllerHero.StandardWidth, listHeight, list,
                    Kit.Text("Nobody", TextFont, width: InventoryControllerHero.StandardWidth, color: Hue.Second).Into(out win.NoCandidatesLabel)))),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClickedClose).Into(out win.CancelButtonLabel),
                Kit.Answer("OKButton", Tone.Leaf, win.OnClickedPartySave).Into(out win.ConfirmButtonLabel)),
        ]).Into(out win.MainTitleLabel);
    }

    [Layout("UI2/Window/PartySetting/WinPopUpPartyModification")]
    private static SceneObject Layout() => Form(new(), StandardListHeight, PartyRules.Size);

    /// <summary>
    /// The sample party has the id -1, so Init does not enter it as a temporary one.
    /// </summary>
    [Sample]
    private static void Sample() => Create(PartySamples.Party(), needStatus: true, HeroGrade.Invalid, isCalledFromTutorial: false);
}
