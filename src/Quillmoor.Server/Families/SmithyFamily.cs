/*
 * Handles the smith's crafting, disassembling, reinforcing and reclassifying, each finished within
 * one request. Every operation first requires a smithy, then checks the target, takes the price
 * and changes the items. QuestOrder links the first three to the main quest: it decides whether
 * quest items may be worked on and can change what the work costs. Their deed is reported at the
 * end, after the order has been read.
 */
namespace Quillmoor.Server.Families;

/// <summary>What the smith does at once. His timed work is <see cref="ItemModifyFamily"/>.</summary>
internal sealed class SmithyFamily(Realm realm) : Family(realm)
{
    [Operation("/item/craft")]
    public ItemInfo Craft(Player player, long recipeIndex)
    {
        RequireSmithy(player);
        // Saturating keeps a large number from wrapping round to a valid index: 4294967297 becomes
        // 2147483647, where a plain cast would give 1.
        ItemCraftSpec recipe = Require.Present(Tables.Items.GetCraftSpec(int.CreateSaturating(recipeIndex)), ServerFailureType.NoRecipe);
        // The recipe is itself an item in the bag, found under its own index, and one is used up
        // for each craft.
        Require.That(Inventory.Count(player, recipe.RecipeIndex) > 0, ServerFailureType.ItemCraft_NoScroll);
        PubQuestItemRequestSpec? order = QuestOrder(player, WorkNames.Craft, recipe.RecipeIndex);
        // Asked before anything is paid, since the new piece needs a place at the end.
        Inventory.RequireRoom(player, InventoryType.Equipment);

        Wallet.Pay(player, CostType.Gold, recipe.GoldCost);
        // A quest order replaces the recipe's materials; the gold and the scroll are the same
        // either way.
        foreach ((int item, int count) in order is null ? MaterialRules.Of(recipe) : MaterialRules.Of(order)) Inventory.Take(player, item, count);
        Inventory.Take(player, recipe.RecipeIndex, 1);

        // The recipe names only a drop set, so the kind of equipment is drawn anew with each
        // craft.
        int kind = Tables.DropSets.SelectRandomDropInfo(recipe.DropSetID).itemId;
        ItemGenBaseSpec spec = Require.Present(Tables.Items.FindBaseSpec(kind), ServerFailureType.NoSpec);
        ItemInstance made = Tables.Items.CreateVanillaEquipment(spec, fromGacha: false);
        Tables.Items.AddRandomOptions(made, ItemSourceType.Gacha);
        Progress.Report(player, QuestSpec.MissionTypes.EquipmentCraftPlayCount);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Blacksmith, WorkNames.Craft));
        return Inventory.Add(player, made.Pack(), isNew: false);
    }

    [Operation("/item/disassemble")]
    public DisassembledEquipmentsInfo Disassemble(Player player, DisassembleEquipmentsRequestInfo request)
    {
        RequireSmithy(player);
        // Read once for the whole batch, before the deed is reported below.
        bool takesQuestItems = QuestOrder(player, WorkNames.Disassemble) is not null;
        List<long> ids = Require.Distinct(request.DisassembleEquipmentIdList, 1, int.MaxValue);
        List<ItemInfo> yield = [];
        foreach (long id in ids)
        {
            ItemGenBaseSpec spec = SpecOf(Inventory.Remove(player, id).BaseItemIndex);
            // Looser than the check in QuestOrder with a target: ordinary pieces pass even while
            // an order is open, and quest items pass only then.
            Require.That(takesQuestItems || !spec.IsQuestItem, ServerFailureType.InvalidTarget);
            yield.AddRange(Rewards.Make(spec.DisassembleBonusItem, spec.DisassembleBonusCount));
            yield.AddRange(Rewards.Drop(spec.DisassembleBonusDropSetId));
        }

        Rewards.Grant(player, new() { Items = yield });
        // The mission counts pieces while the quest counts the batch: five pieces report 5 here
        // and a single deed below.
        Progress.Report(player, QuestSpec.MissionTypes.EquipmentDisassemblyPlayCount, ids.Count);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Blacksmith, WorkNames.Disassemble));
        // Several pieces can yield the same material, so stacks are added up by item: 3 and 2 of
        // one kind are shown as 5.
        return new()
        {
            ResultMaterials = yield.GroupBy(stack => stack.BaseItemIndex).ToDictionary(kind => kind.Key, kind => kind.Sum(stack => stack.StackCount)),
        };
    }

    [Operation("/item/reinforce")]
    public ReinforceEquipmentPermitInfo Reinforce(Player player, ReinforceEquipmentRequestInfo request)
    {
        RequireSmithy(player);
        ItemInfo item = FreePiece(player, request.EquipmentId);
        ItemGenBaseSpec spec = SpecOf(item.BaseItemIndex);
        // Several levels can be gained at once, but at least one: a piece at 3 accepts 4 up to the
        // maximum.
        int level = Require.InRange(
            request.NewReinforceLeveL, item.ReinforceLevel + 1, SharedConstants.MaxItemReinforceLevel, ServerFailureType.ItemReinforce_InvalidLevel);

        Dictionary<int, int> materials = [];
        // Fills the dictionary with the materials for all levels from the current one to the
        // target, and sets the gold. The order passed in is null when no quest waits, and fetching
        // it also refuses a piece that doesn't fit.
        CommonCalculator.GetItemReinforceRequiredGoldAndMaterials(Tables.Items, item.ReinforceLevel, level, spec.Rarity, spec.ItemSubCategory,
            spec.UseClass1, materials, out int gold, QuestOrder(player, WorkNames.Reinforce, item.BaseItemIndex), spec.IsHonor);

        // The client takes from its own bag what it has sent.
        HashSet<KeyValuePair<int, int>> sent = [.. Require.Present(request.UsedMaterials).Where(use => use.Value != 0)];
        // Compares pairs of item and count, so the order of entries and those with a count of zero
        // make no difference.
        Require.That(sent.SetEquals(materials.Where(use => use.Value != 0)), ServerFailureType.ItemReinforce_InvalidMaterialCount);
        Wallet.Pay(player, CostType.Gold, gold);
        foreach ((int material, int count) in materials) Inventory.Take(player, material, count);

        // Must come before the new level is stored, or the difference would be zero; from 3 to 5
        // it reports 2.
        Progress.Report(player, QuestSpec.MissionTypes.EquipmentReinforcingPlayCount, level - item.ReinforceLevel);
        item.ReinforceLevel = level;
        Progress.Report(player, new Deed(PubRareRequestMissionType.Blacksmith, WorkNames.Reinforce));
        return new() { UseGold = gold, ReulstItem = item };
    }

    [Operation("/item/reclassify")]
    public ItemInfo Reclassify(Player player, ReclassifyRequestInfo request)
    {
        RequireSmithy(player);
        Progress.RequireOpened(player, MainQuestLockContentType.BlackSmith_Evo_Mod);
        ItemInfo item = FreePiece(player, request.ItemInstanceID);
        ItemGenBaseSpec catalyst = SpecOf(request.CatalystSpecIndex);
        Require.That(!SpecOf(item.BaseItemIndex).IsQuestItem, ServerFailureType.InvalidTarget);
        // The client names the catalyst by index, so its kind is checked before one is taken from
        // the bag.
        Require.That(catalyst.ItemSubCategory == ItemSubCategory.Catalyst, ServerFailureType.QualityStone_NoSuchGrade);
        Inventory.Take(player, catalyst.UniqueIndex, 1);
        // The catalyst's rarity steers the draw; the grade the piece had before plays no part.
        item.InnerGrade = Tables.Items.SelectRandomInnerGradeByCatalyst(catalyst.Rarity);
        return item;
    }

    private static void RequireSmithy(Player player) => Require.Present(Floors.Find(player, LevelType.Blacksmith), ServerFailureType.NoLevel);

    private ItemGenBaseSpec SpecOf(int itemIndex) => Require.Present(Tables.Items.FindBaseSpec(itemIndex), ServerFailureType.NoSpec);

    /// <summary>Worn or not, but not on a workbench.</summary>
    private ItemInfo FreePiece(Player player, long itemId)
    {
        ItemInfo item = Inventory.Find(player, itemId).Item;
        Require.That(!item.IsModifying, ServerFailureType.InvalidTarget);
        return item;
    }

    /// <summary>
    /// Null means that the main quest has no order for this kind of work.
    /// </summary>
    private PubQuestItemRequestSpec? QuestOrder(Player player, string work) =>
        Progress.QuestSupplyFor(player, new Deed(PubRareRequestMissionType.Blacksmith, work));

    /// <summary>While the main quest has an order the smith works only on quest items, and otherwise on none.</summary>
    private PubQuestItemRequestSpec? QuestOrder(Player player, string work, int targetIndex)
    {
        PubQuestItemRequestSpec? order = QuestOrder(player, work);
        bool isQuestItem = SpecOf(targetIndex).IsQuestItem;
        // Two cases pass: an order with a quest item, and no order with an ordinary one.
        Require.That(order is null ? !isQuestItem : isQuestItem, ServerFailureType.InvalidTarget);
        return order;
    }
}
