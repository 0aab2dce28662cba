/*
 * Lets the player put together the workers for a modification and hands them over through
 * OnConfirm. Create pushes the window, and Init makes one crew on the picker's selection and gives
 * the picker a callback that shows the facts of that crew. Confirming a crew that isn't ready
 * brings a notice and leaves the window open; otherwise the event is raised and the window hides.
 */
namespace Quillmoor;

/// <summary>Chooses the workers of a modification: enough mastery, or five of them.</summary>
public sealed class UiWinModifyItemTargetHeroSelection : TallPopUp
{
    private const int CardHeight = 216;

    public HeroPicker Picker;
    public ModifyCrewFacts CrewFacts;
    public Label ConfirmButtonLabel, CancelButtonLabel;

    private ModifyCrew crew = null!;

    public event Action<ModifyCrew>? OnConfirm;

    /// <param name="chosen">Who has been chosen before.</param>
    public static UiWinModifyItemTargetHeroSelection Create(ItemGenModifySpec spec, List<HeroData> chosen)
    {
        UiWinModifyItemTargetHeroSelection window = Push<UiWinModifyItemTargetHeroSelection>();
        window.Init(spec, chosen);
        window.Show();
        return window;
    }

    public void OnConfirmButtonClicked()
    {
        if (!crew.IsReadyToWork)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmith_ItemModify_NotEnoughBlacksmithPoint);
            return;
        }

        OnConfirm?.Invoke(crew);
        Hide();
    }

    [Layout("UI2/Window/Blacksmith/Modify/WinModifyItemOptionTargetHeroSelection")]
    private static SceneObject Layout()
    {
        // The picker has to exist before the parts are built, as its places are stored in it and
        // it builds the hero list itself.
        UiWinModifyItemTargetHeroSelection win = new() { Picker = new() };
        int half = Kit.Share(Inside, 2, Gap);
        return win.Form(
            [
                Kit.Card("Crew", Inside, CardHeight, Kit.Vertical("Parts", Gap * 2,
                    HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out win.Picker.Places),
                    ModifyCrewFacts.Build().Into(out win.CrewFacts))),
                win.Picker.BuildList(Inside, Room - CardHeight - Gap),
            ],
            Kit.Button("Cancel", half, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
            Kit.Button("OK", half, Tone.Leaf, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel));
    }

    [Sample]
    private static void Sample() => Create(Game.ItemGenSpec.GetModifySpec(Rarity.Grade3, isHonor: false), chosen: []);

    private void Init(ItemGenModifySpec spec, List<HeroData> chosen)
    {
        // Must come before Picker.Init, whose callback shows this crew. The crew is made only
        // once, so Selected has to stay the same list while heroes come and go.
        crew = new(spec, Picker.Selected);
        TitleLabel.Text = ConstString.UI_Blacksmith_ModifyOptionHeroSelect;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
        Picker.HeroController.ShowSortTargetPoint(ParamType.BlacksmithPoint);
        // The heroes chosen earlier are passed in, so that reopening the window carries on from
        // them.
        Picker.Init(chosen, () => CrewFacts.Show(crew));
    }
}
