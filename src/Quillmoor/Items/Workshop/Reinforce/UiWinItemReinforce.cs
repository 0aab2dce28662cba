/*
 * Joins the list of items that can be raised to the card that sets the target level and its cost.
 * Build wires the button's gold and material checks into the card. Once the condition check has
 * passed, ConditionCheckSuccessHandler makes sure of an item, the materials and a higher level, in
 * that order, and sends the request; the reply lists the items anew and tells whoever opened the
 * window.
 */
namespace Quillmoor;

/// <summary>Raises a piece of equipment, worn or not, by any number of levels.</summary>
public sealed class UiWinItemReinforce : SmithyChoiceTab<UiWinItemReinforceSelectedItemControl>, IConditionCheckTarget
{
    protected override (string Candidates, string Button, string NoCandidates) Captions =>
        (ConstString.UI_Blacksmith_ReinforceCandidates, ConstString.UI_Blacksmith_ReinforceConfirm, ConstString.UI_NoCandidateItemToReinforceMsg);

    public static SceneObject Build()
    {
        UiWinItemReinforce tab = new();
        SceneObject card = UiWinItemReinforceSelectedItemControl.Build().Into(out tab.SelectedItemControl);
        // The card must exist by now, since the button's cost and guard are stored in its fields.
        return tab.Form("Reinforce", SmithyCostControl.Height, card, InventoryControllerEquip.Build,
            Kit.GoldButton("Start", SmithyKit.ButtonWidth, Tone.Sky, out tab.ButtonLabel, out tab.SelectedItemControl.GoldCost)
                .Into(out tab.SelectedItemControl.Materials.GuardedButton));
    }

    public override bool FilterItem(ItemInstance item) =>
        item.ReinforceLevel < SharedConstants.MaxItemReinforceLevel && SmithyProcedure.IsOffered(item, WorkNames.Reinforce);

    public void ConditionCheckSuccessHandler()
    {
        if (RequireChoice() is not { } item || !SelectedItemControl.RequireMaterials()) return;

        if (!SelectedItemControl.CanReinforce())
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Blacksmith_InvalidReinforceLevel);
            return;
        }

        // The level comes from the card's copy, which follows the stepper. The null check is
        // settled by CanReinforce, which is false without a copy.
        int level = SelectedItemControl.NextItem!.ReinforceLevel;
        ItemReinforceServerControl.SendReinforceRequest(item, level, SelectedItemControl.GetUsedMateirals(), () =>
        {
            Reselect(item);
            DoneCallback?.Invoke();
        });
    }
}
