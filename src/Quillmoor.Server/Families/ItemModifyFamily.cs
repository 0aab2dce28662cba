/*
 * Draws new options for equipment at the blacksmith as a timed job on top of the Jobs base class.
 * Begin checks the bench and the item, takes gold and materials, marks the item as being modified
 * and returns the work. The new options are drawn only in Complete, which follows the fixed slots
 * stored in the work at the start. The mark set in Begin is cleared in Remove, and until then
 * Begin refuses the item.
 */
namespace Quillmoor.Server.Families;

/// <summary>Heroes draw new options for a piece of equipment, one piece a workbench.</summary>
internal sealed class ItemModifyFamily(Realm realm) : Jobs<ModifyWorkInfo>(realm, WorkType.Modify)
{
    [Operation("/item/modifybegin")]
    public ModifyWorkInfo Begin(Player player, ModifyWorkBeginRequestInfo request)
    {
        int level = Require.Present(Floors.Find(player, LevelType.Blacksmith), ServerFailureType.NoLevel).Level;
        Progress.RequireOpened(player, MainQuestLockContentType.BlackSmith_Evo_Mod);
        BlacksmithSpec smithy = Require.Present(Tables.Blacksmith.GetSpecOfLevel(level), ServerFailureType.Blacksmith_NoSpecForSuchLevel);
        // Benches are numbered from 0, so a BenchCount of 3 allows 0 to 2.
        int bench = Require.InRange(request.WorkbenchIndex, 0, smithy.BenchCount - 1, ServerFailureType.ItemModify_NotEnoughBenchCount);
        Require.That(JobsOf(player).All(job => job.WorkbenchIndex != bench), ServerFailureType.ItemModify_OccupiedWorkbench);

        OwnedItem owned = Inventory.Find(player, request.ItemInstanceID);
        ItemInstance item = owned.Item.Unpack(Tables.Items);
        Require.That(item is { HasOption: true, IsModifying: false, IsQuestItem: false }, ServerFailureType.InvalidTarget);
        // Counted before anything is paid, since the gold price depends on how many options are
        // kept and an impossible choice has to be refused first.
        int fixedCount = CountFixed(item, request.OptionFixedStatus);
        ItemGenModifySpec row = Tables.Items.GetModifySpec(item.ItemRarity, item.BaseSpec!.IsHonor);

        // The base's Start turns the worker ids into heroes and passes them to this callback,
        // which needs them for the duration. Payment, the mark on the item and the work itself are
        // all made inside it.
        return Start(player, request.WorkersID, workers =>
        {
            int seconds = SecondsByMastery(player, workers, HeroMasteryType.Blacksmith, SmithyRules.ModifySeconds(row, smithy), row.BlacksmithPoint);
            int gold = SmithyRules.ModifyCost(row, fixedCount);
            Wallet.Pay(player, CostType.Gold, gold);
            foreach ((int material, int count) in row.Materials) Inventory.Take(player, material, count);
            owned.Item.IsModifying = true;
            Progress.Report(player, QuestSpec.MissionTypes.EquipmentModificationPlayCount);
            return new()
            {
                InstanceID = Realm.NewId(),
                UsedGold = gold,
                IsEquipped = owned.Wearer is not null,
                OwnerHeroId = owned.Wearer?.InstanceID ?? 0,
                EquippedSlotIndex = Math.Max(0, owned.Slot),
                ItemInstanceID = item.InstanceID,
                OptionFixedStatus = request.OptionFixedStatus,
                WorkersID = workers.ConvertAll(hero => hero.InstanceID),
                Rarity = row.Rarity,
                IsHonor = row.IsHonor,
                WorkDurationInSecond = seconds,
                StartTime = Clock.Now,
                FinishTime = Clock.Now.AddSeconds(seconds),
                WorkDurationInSecondInSpec = row.RunningTime,
                WorkbenchIndex = bench,
            };
        });
    }

    [Operation("/item/modifydone")]
    public ModifyWorkCompletePermitInfo Complete(Player player, ModifyWorkCompleteRequestInfo request)
    {
        ModifyWorkInfo job = Find(player, request.WorkID);
        // The gem price is the one worked out here, not the number in the request; UseGem only has
        // to be above 0 when that price is not 0.
        int gems = FinishAtOurPrice(player, job);

        // Who only collects has agreed to no price.
        Require.That(gems == 0 || request.UseGem > 0, ServerFailureType.TooLowGemCostToImmediatelyComplete);
        int mastery = Tables.Items.GetModifySpec(job.Rarity, job.IsHonor).RewardBlacksmithPoint;
        AddMastery(player, job, HeroMasteryType.Blacksmith, mastery);
        ItemInfo item = Inventory.Find(player, job.ItemInstanceID).Item;
        DrawOptions(item, job.OptionFixedStatus);
        Progress.Report(player, new Deed(PubRareRequestMissionType.Blacksmith, WorkNames.Modify));
        return new() { Modified = item, OldOptionFixedInfo = job.OptionFixedStatus, BlacksmithPointIncrement = mastery, UsedGem = gems };
    }

    [Operation("/item/modifycancel")]
    public void Cancel(Player player, ModifyWorkCancelRequestInfo request) => Cancel(player, Find(player, request.WorkID));

    [Operation("/item/modifyboost")]
    public void Boost(Player player, ModifyWorkBoostRequestInfo request) =>
        Boost(player, Find(player, request.WorkID), BoostWorkType.ItemModify, ServerFailureType.InvalidBoostRequest_ItemModify);

    protected override IEnumerable<ModifyWorkInfo> JobsOf(Player player) => player.Account.BlacksmithWorkInfo.Values;

    /// <summary>
    /// Complete needs both the row, for the mastery it rewards, and the item, to draw on. If either
    /// is gone, the work does not count as finishable.
    /// </summary>
    protected override bool IsFinishable(Player player, ModifyWorkInfo job) =>
        Tables.Items.FindModifySpec(job.Rarity, job.IsHonor) is not null && Inventory.TryFind(player, job.ItemInstanceID) is not null;

    protected override void Add(Player player, ModifyWorkInfo job) => player.Account.BlacksmithWorkInfo.Add(job.InstanceID, job);

    protected override void Remove(Player player, ModifyWorkInfo job)
    {
        player.Account.BlacksmithWorkInfo.RemoveValue(job);
        // Frees the item for another modification. If the player no longer has it, there is no
        // mark to clear.
        Inventory.TryFind(player, job.ItemInstanceID)?.Item.IsModifying = false;
    }

    protected override IEnumerable<long> WorkersOf(ModifyWorkInfo job) => job.WorkersID;

    protected override UTCDateTime FinishTimeOf(ModifyWorkInfo job) => job.FinishTime;

    protected override void SetFinishTime(ModifyWorkInfo job, UTCDateTime time) => job.FinishTime = time;

    /// <summary>
    /// The row's full running time, before the smithy's level and the workers' mastery are taken
    /// into account.
    /// </summary>
    protected override int PricedSecondsOf(ModifyWorkInfo job) => job.WorkDurationInSecondInSpec;

    private static ModifyWorkInfo Find(Player player, long jobId) =>
        Require.Present(player.Account.BlacksmithWorkInfo.GetValueOrDefault(jobId), ServerFailureType.ItemModify_NoSuchWork);

    /// <summary>
    /// Counts the options to be kept. There must be one flag for each slot, so a missing array
    /// fails. An empty slot cannot be fixed, and MostFixedOptions limits the count. Flags of true,
    /// false, true over three filled slots give 2.
    /// </summary>
    private static int CountFixed(ItemInstance item, bool[]? isFixed)
    {
        Require.That(isFixed?.Length == item.Options.Length);
        List<int> kept = [.. item.Options.Where((_, slot) => isFixed[slot])];
        Require.That(!kept.Contains(ItemGenOptionSpec.InvalidOptionIndex) && kept.Count <= SmithyRules.MostFixedOptions(item.OptionCount));
        return kept.Count;
    }

    /// <summary>
    /// Changes the saved item in place. With two filled slots and an empty one, and flags of true,
    /// false, false, the first option is kept, the second is cleared and drawn again, and the third
    /// stays empty because it is marked as fixed too.
    /// </summary>
    private void DrawOptions(ItemInfo saved, bool[] isFixed)
    {
        ItemInstance item = saved.Unpack(Tables.Items);
        for (int slot = 0; slot < item.Options.Length; slot++)
        {
            // An empty slot stays empty.
            item.OptionFixed[slot] = isFixed[slot] || item.Options[slot] == ItemGenOptionSpec.InvalidOptionIndex;
            if (!item.OptionFixed[slot]) item.Options[slot] = ItemGenOptionSpec.InvalidOptionIndex;
        }

        Tables.Items.AddRandomOptions(item, ItemSourceType.Modify, item.Options.Length);
        // The draw worked on the unpacked item, so its result has to be put back into the saved
        // one. Options and values belong together by slot and are replaced together.
        saved.Options = item.Options;
        saved.OptionValues = item.OptionValues;
    }
}
