/*
 * Lays out the tab where a piece is chosen for reclassification, and opens
 * UiWinPopUpSelectCatalyst for it. The base class puts the card, the list and the button together;
 * this class supplies the captions, the filter and the click.
 */
namespace Quillmoor;

/// <summary>Chooses the piece whose inner grade a catalyst is to draw anew.</summary>
public sealed class UiWinItemReclassify : SmithyChoiceTab<UiWinItemReclassifySelectedItemControl>
{
    private const int CardHeight = 240;

    protected override (string Candidates, string Button, string NoCandidates) Captions => (
        ConstString.UI_Blacksmith_ReclassifyCandidates,
        ConstString.UI_Blacksmith_SelectCatalyst,
        string.Format(CultureInfo.InvariantCulture, ConstString.UI_NoCandidateItemToEvolveMsg, SharedConstants.MaxItemReinforceLevel));

    public static SceneObject Build()
    {
        UiWinItemReclassify tab = new();
        return tab.Form("Reclassify", CardHeight, UiWinItemReclassifySelectedItemControl.Build().Into(out tab.SelectedItemControl),
            InventoryControllerEquip.Build,
            Kit.Button("Start", SmithyKit.ButtonWidth, Tone.Violet, tab.OnSelectCatalystButtonClicked).Into(out tab.ButtonLabel));
    }

    /// <summary>
    /// Pieces on a workbench pass as well; UiWinPopUpSelectCatalyst.Create turns them away with a
    /// notice.
    /// </summary>
    public override bool FilterItem(ItemInstance item) => !item.IsQuestItem;

    public void OnSelectCatalystButtonClicked()
    {
        // Without a chosen piece RequireChoice gives null and no window opens.
        if (RequireChoice() is { } item) UiWinPopUpSelectCatalyst.Create(item, callback: null);
    }
}
