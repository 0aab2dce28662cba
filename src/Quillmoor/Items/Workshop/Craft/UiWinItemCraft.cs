/*
 * Runs the crafting tab, where the chosen item is a recipe and the server's reply is the finished
 * piece. Build wires the shared form to the recipe card, and FilterItem decides which recipes are
 * listed. ConditionCheckSuccessHandler checks choice and materials and sends the request.
 * CraftResponseHandler then books the costs and the product, plays the scene and shows the result.
 */
namespace Quillmoor;

/// <summary>Turns a recipe into a piece of equipment.</summary>
public sealed class UiWinItemCraft : SmithyChoiceTab<UiWinItemCraftSelectedItemControl>, IConditionCheckTarget
{
    protected override (string Candidates, string Button, string NoCandidates) Captions =>
        (ConstString.UI_Blacksmith_CraftCandidates, ConstString.UI_Blacksmith_CraftConfirm, ConstString.UI_NoCandidateItemToCraftMsg);

    public static SceneObject Build()
    {
        // The card is built first because the start button writes its price label and guarded
        // button into the card's cost and material controls.
        UiWinItemCraft tab = new();
        SceneObject card = UiWinItemCraftSelectedItemControl.Build().Into(out tab.SelectedItemControl);
        return tab.Form("Craft", SmithyCostControl.Height, card, InventoryControllerConsumable.Build,
            Kit.GoldButton("Start", SmithyKit.ButtonWidth, Tone.Leaf, out tab.ButtonLabel, out tab.SelectedItemControl.GoldCost)
                .Into(out tab.SelectedItemControl.Materials.GuardedButton));
    }

    /// <summary>The recipe's own, or those of the main quest.</summary>
    public static List<(int Item, int Count)> MaterialsFor(ItemCraftSpec spec) =>
        SmithyProcedure.QuestOrder(WorkNames.Craft) is { } order ? MaterialRules.Of(order) : MaterialRules.Of(spec);

    /// <summary>
    /// A null craft spec keeps an item out of the list, which lets later steps look up the spec
    /// without a null check.
    /// </summary>
    public override bool FilterItem(ItemInstance item) =>
        Game.ItemGenSpec.GetCraftSpec(item.BaseItemIndex) is not null && SmithyProcedure.IsOffered(item, WorkNames.Craft);

    public void ConditionCheckSuccessHandler()
    {
        // The materials are checked only once a recipe is chosen; either failure ends here, before
        // anything is sent.
        if (RequireChoice() is not { } recipe || !SelectedItemControl.RequireMaterials()) return;

        ItemCraftSpec spec = Game.ItemGenSpec.GetCraftSpec(recipe.BaseItemIndex)!;
        // Recipe and spec are captured for the reply, so a later change of choice does not alter
        // what is paid for.
        Game.Network.Item.Craft(recipe.BaseItemIndex, reply => CraftResponseHandler(recipe, spec, reply));
    }

    private void CraftResponseHandler(ItemInstance recipe, ItemCraftSpec targetSpec, ItemInfo responseItem)
    {
        // Gold, materials and one recipe are taken here, after the reply, so a request without an
        // answer leaves the bag as it was.
        AccountProcedure.Pay(CostType.Gold, targetSpec.GoldCost);
        foreach ((int item, int count) in MaterialsFor(targetSpec)) Inventory.RemoveMiscItem(item, count);
        Inventory.RemoveMiscItem(recipe.BaseItemIndex, 1);
        ItemInstance made = responseItem.Unpack(Game.ItemGenSpec);
        Inventory.AddItem(made, isNew: false);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.EquipmentCraftPlayCount, 1);

        ItemInstance[] materials = [.. MaterialRules.Of(targetSpec).Select(need => Game.ItemGenSpec.CreateMiscItem(need.Item, need.Count))];
        // The popup, the new selection and the quest count wait for the scene's callback, while
        // the bag is already up to date when the scene starts.
        SmithyProcedure.PlayScene(Game.BlacksmithEventControl.Upgrade(recipe, made, materials, () =>
        {
            WinItemCraftResultPopup.Create(made);
            Reselect(recipe);
            SmithyProcedure.CountForQuests(WorkNames.Craft);
        }));
        DoneCallback?.Invoke();
    }
}
