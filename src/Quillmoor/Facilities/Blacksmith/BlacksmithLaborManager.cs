/*
 * Keeps the smithy's item modification jobs in step between the server, the base class's job list
 * and the workbenches. Starting, completing and cancelling each send a request and touch local
 * data only in the reply. Both loading and starting build a job with Unpack; both completing and
 * cancelling take it apart with Release. The benches must be initialised before LoadFromServer,
 * since it claims a bench for each job it restores.
 */
namespace Quillmoor;

public sealed class BlacksmithLaborManager() : FacilityLaborManager<BlacksmithLabor>(
    LevelType.Blacksmith, HeroActionType.ItemModifying, HeroLaborEventType.ModifyingItem, BoostWorkType.ItemModify)
{
    public IReadOnlyList<BlacksmithLabor> BlacksmithWorkList => WorkList;

    /// <summary>
    /// The party is kept on the account, so the base class reads and writes it there and no copy
    /// lives here.
    /// </summary>
    protected override HeroLaborEventParty? Party
    {
        get => Account.ItemModifyParty;
        set => Account.ItemModifyParty = value;
    }

    private static ItemInventoryData Inventory => Game.PlayerData.InventoryData;

    private static BlacksmithWorkbenchManager Benches => Game.BlacksmithWorkbenchManager;

    /// <summary>A job without its item, its row or its bench is logged and left out.</summary>
    public void LoadFromServer(AccountInfo info)
    {
        List<BlacksmithLabor> labors = [];
        foreach (ModifyWorkInfo job in info.BlacksmithWorkInfo.Values)
        {
            if (Inventory.FindEquipmentItemWithHeroInventory(job.ItemInstanceID) is not { } item)
            {
                LoggerQM.Error($"A job names the item {job.ItemInstanceID}, which is not there.");
                continue;
            }

            // Checked before Unpack, which fetches the same row with GetModifySpec and relies on
            // its being there.
            if (Game.ItemGenSpec.FindModifySpec(job.Rarity, job.IsHonor) is null)
            {
                LoggerQM.Error($"The job {job.InstanceID} is of a rarity that the smith does not modify: {job.Rarity}.");
                continue;
            }

            BlacksmithLabor labor = Unpack(job, item);
            // The first job to claim a bench keeps it; a later one for the same bench is refused
            // and stays out of the list.
            if (Benches.RegisterWork(labor.WorkbenchIndex, labor)) labors.Add(labor);
        }

        // Handed over in one go, after the loop, so the base class gets just the jobs that hold
        // both an item and a bench.
        Restore(labors);
    }

    /// <param name="optionFixed">By slot, the options to keep. The item learns of them when the server has agreed.</param>
    public void AddWork(ItemInstance target, bool[] optionFixed, List<HeroData> workers, int workbenchIndex, Action callback)
    {
        // The item is described by its wearer and slot as well as its id, because it may be worn
        // by a hero instead of lying in the bag.
        ModifyWorkBeginRequestInfo request = new()
        {
            IsEquipped = target.IsWorn,
            OwnerHeroId = target.OwnerHeroInstanceId,
            EquippedSlotIndex = target.EquippedSlotIndex,
            ItemInstanceID = target.InstanceID,
            OptionFixedStatus = [.. optionFixed],
            WorkbenchIndex = workbenchIndex,
            WorkersID = workers.ConvertAll(hero => hero.InstanceID),
        };
        Game.Network.Item.ModifyBegin(request, job =>
        {
            // The kept options are taken from the reply, not from the argument, so the item shows
            // what the server recorded.
            target.OptionFixed = job.OptionFixedStatus;
            target.ModifyBegin();
            BlacksmithLabor labor = Unpack(job, target);
            Begin(labor);
            MenuItemNewIconControlProcedure.UpdateBlacksmithRoom();
            Benches.RegisterWork(labor.WorkbenchIndex, labor);
            Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.EquipmentModificationPlayCount, 1);
            // The gold is the sum the server reports, while the materials below come from the
            // job's own spec row.
            AccountProcedure.Pay(CostType.Gold, job.UsedGold);
            foreach ((int item, int count) in labor.ModifySpec.Materials) Inventory.RemoveMiscItem(item, count);
            callback();
        });
    }

    public void CompleteWork(BlacksmithLabor work, UiWinItemModifyOption workListWindow, bool isInstanceComplete, int gemCost) =>
        Game.Network.Item.ModifyDone(new() { WorkID = work.InstanceID, UseGem = gemCost }, reply =>
        {
            // Looked up when the reply arrives, so the results land on the item now in the bag or
            // on a hero, even if a refresh replaced it meanwhile.
            ItemInstance item = work.TargetItem;
            item.Options = reply.Modified.Options;
            item.OptionValues = reply.Modified.OptionValues;
            item.OptionFixed = reply.Modified.OptionFixed;
            SmithyProcedure.RefreshWearer(item);
            Release(work);
            int learnt = MasteryPointProcedure.Teach(work.Workers, HeroMasteryType.Blacksmith, reply.BlacksmithPointIncrement);
            DeedProcedure.Report(new Deed(PubRareRequestMissionType.Blacksmith, WorkNames.Modify));
            // The former fixed options come from the reply, because the item's own were
            // overwritten above.
            UiWinModifyItemOptionResult.Create(item, reply.OldOptionFixedInfo, learnt);
            if (isInstanceComplete) AccountProcedure.Pay(CostType.Gem, reply.UsedGem);
            // The player may have closed the window while the request was under way.
            if (workListWindow.Exists()) workListWindow.Init();
        });

    /// <summary>Nothing is given back.</summary>
    public void CancelWork(BlacksmithLabor work, UiWinItemModifyOption workListWindow) =>
        Game.Network.Item.ModifyCancel(new() { WorkID = work.InstanceID }, () =>
        {
            Release(work);
            if (workListWindow.Exists()) workListWindow.Init();
        });

    protected override void SendBoost(BlacksmithLabor labor, Action boosted) =>
        Game.Network.Item.ModifyBoost(new() { WorkID = labor.InstanceID }, () => boosted());

    private static BlacksmithLabor Unpack(ModifyWorkInfo job, ItemInstance target) => new()
    {
        InstanceID = job.InstanceID,
        Workers = JobProcedure.FindWorkers(job.WorkersID),
        WorkDurationInSecond = job.WorkDurationInSecond,
        StartTime = job.StartTime,
        FinishTime = job.FinishTime,
        WorkbenchIndex = job.WorkbenchIndex,
        TargetItem = target,
        ModifySpec = Game.ItemGenSpec.GetModifySpec(job.Rarity, job.IsHonor),
    };

    /// <summary>
    /// Undoes what starting a job set up: the item leaves its modifying state, the bench can be
    /// registered again and the base class drops the job.
    /// </summary>
    private void Release(BlacksmithLabor work)
    {
        work.TargetItem.ModifyDone();
        Benches.DeregisterWork(work.WorkbenchIndex);
        End(work);
    }
}
