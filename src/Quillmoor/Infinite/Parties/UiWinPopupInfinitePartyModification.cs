/*
 * Changes a saved party of the endless dungeon. The base window does the work; this one gives it
 * the list of endless dungeon parties and adds the reserve positions, with a card and a caption
 * for them.
 */
namespace Quillmoor;

/// <summary>The same for a party of the endless dungeon, which also takes reserves.</summary>
public sealed class UiWinPopupInfinitePartyModification : UIWinPopUpPartyModification
{
    public Label CandidateHeroLabel;

    /// <summary>
    /// Reserves come after the base places. Layout adds their holders in the same order, and the
    /// two must agree for a hero to appear in the right place.
    /// </summary>
    protected override List<int> Places => [.. base.Places, .. PartyRules.ReservePositions];

    protected override SavedPartyList PartyList => Saved.InfinitePartyList;

    /// <param name="needStatus">Only idle heroes may be chosen.</param>
    public static UiWinPopupInfinitePartyModification Create(Party formation, bool needStatus)
    {
        // The caption's label exists as soon as the window is pushed, since Layout has made it.
        var window = Push<UiWinPopupInfinitePartyModification>();
        window.CandidateHeroLabel.Text = ConstString.UI_Infinite_CandidateHero;
        window.Init(formation, needStatus, calledFromTutorial: false);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/PartySetting/WinPopupInfinitePartyModification")]
    private static SceneObject Layout()
    {
        const int listHeight = 240;
        UiWinPopupInfinitePartyModification win = new();
        SceneObject reserves = PartyKit.ReservesCard(out win.CandidateHeroLabel, out List<SceneObject> places);
        SceneObject made = Form(win, listHeight, InfiniteRules.PartySize, reserves);
        win.FormationHolder.IconHolders.AddRange(places);
        return made;
    }

    [Sample]
    private static void Sample() => Create(InfiniteSamples.Party(), needStatus: true);
}
