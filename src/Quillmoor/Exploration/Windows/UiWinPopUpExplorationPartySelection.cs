/*
 * Lets the player pick a party for one spec and hands it to the caller's callback. Create fills
 * the texts and starts the picker with the current heroes and a callback that draws the estimate
 * anew from whatever is selected at that moment. Confirm passes the selection on and hides the
 * window, while cancel only hides it.
 */
namespace Quillmoor;

/// <summary>Up to five idle heroes of different kinds, and how long they would be away.</summary>
public sealed class UiWinPopUpExplorationPartySelection : TallPopUp
{
    private const int CardHeight = 96, PlacesHeight = StandardIconHandler.Size + Gap, Margin = 16;

    public Label ExplorationTimeTextLabel, TimeLabel, MasteryTipLabel, MasteryLabel, ConfirmButtonLabel, CancelButtonLabel;
    public HeroPicker Picker;
    public ReadyMarkTweener ReadyToWorkMark;

    private Action<List<HeroData>> callback = null!;

    /// <param name="callback">Gets the new party; a cancel leaves the caller's as it is.</param>
    public static UiWinPopUpExplorationPartySelection Create(Action<List<HeroData>> callback, ExplorationSpec spec, List<HeroData>? heroes)
    {
        var window = Push<UiWinPopUpExplorationPartySelection>();
        window.callback = callback;
        window.TitleLabel.Text = ConstString.UI_Blacksmith_ModifyOptionHeroSelect;
        window.ExplorationTimeTextLabel.Text = ConstString.UI_Exploration_Duration;
        window.MasteryTipLabel.Text = ConstString.UI_ExplorationPointDescription;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        window.Picker.HeroController.ShowSortTargetPoint(ParamType.ExplorationPoint);
        // The window keeps no spec of its own; this callback carries it to each new estimate.
        window.Picker.Init(heroes, () => window.UpdatePartyPower(spec));
        window.Show();
        return window;
    }

    public void OnConfirmButtonClicked()
    {
        // The caller gets a new list, so later changes to the picker's selection cannot reach the
        // party it keeps.
        callback([.. Picker.Selected]);
        Hide();
    }

    public void OnCancelButtonClicked() => Hide();

    private void UpdatePartyPower(ExplorationSpec spec) =>
        ExplorationEstimate.Of(spec, Picker.Selected).ShowOn(MasteryLabel, TimeLabel, ReadyToWorkMark);

    [Layout("UI2/Window/Exploration/WinPopUpExplorationPartySelection")]
    private static SceneObject Layout()
    {
        // The picker has to exist first, because BuildPlaces writes its holders straight into
        // win.Picker.
        UiWinPopUpExplorationPartySelection win = new() { Picker = new() };
        int half = Kit.Share(Inside, 2, Gap);
        // Three rows share the height of Room: the trip card takes 96, the places take one icon
        // and a gap, and the hero list gets what is left after the two gaps between the rows.
        return win.Form(
            [
                Kit.Card("Trip", Inside, CardHeight, Kit.Vertical("Lines", 0,
                    Fact("Power", out win.MasteryTipLabel, out win.MasteryLabel),
                    Fact("Time", out win.ExplorationTimeTextLabel, out win.TimeLabel))),
                Kit.Box("Members", Inside, PlacesHeight, HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out win.Picker.Places),
                    HeroPicker.BuildReadyMark(out win.ReadyToWorkMark).At(Inside / 2f - Gap * 3, PlacesHeight / 2f - Gap)),
                win.Picker.BuildList(Inside, Room - CardHeight - PlacesHeight - Gap * 2),
            ],
            Kit.Button("Cancel", half, Tone.Wood, win.OnCancelButtonClicked).Into(out win.CancelButtonLabel),
            Kit.Button("OK", half, Tone.Leaf, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel));

        // A line is 32 narrower than the card, which leaves 16 free on either side.
        static SceneObject Fact(string name, out Label title, out Label value) =>
            ExplorationEstimate.BuildLine(name, Inside - Margin * 2, out title, out value);
    }

    [Sample]
    private static void Sample() => Create(_ => { }, Game.ExplorationSpec.GetSpec(1), heroes: null);
}
