/*
 * Runs floor upgrades as timed jobs on top of the Jobs base class. Start checks the floor and its
 * next level, takes the gold and materials and stores a work in the account; Complete raises the
 * floor, while Cancel and Boost hand the work to the base. The overrides at the end tell the base
 * where works are kept and how to read their workers and times. Here the level changes only in
 * Complete, so a work carries the id of its target row from start to finish.
 */
namespace Quillmoor.Server.Families;

/// <summary>Raises floors by a level. A floor has one work at a time, which is kept under the floor's id.</summary>
internal sealed class InnCustomizeFamily(Realm realm) : Jobs<FloorReinforceStatusInfo>(realm, WorkType.Build)
{
    [Operation("/inncustomize/start")]
    public FloorReinforceStatusInfo Start(Player player, InnCustomizeReinforceStartRequestInfo request)
    {
        Require.That(CommonCalculator.ReinforcedFloors.Contains(request.LevelType), ServerFailureType.InnCustomize_NoLevel);
        LevelInfo floor = Require.Present(Floors.Find(player, request.LevelType), ServerFailureType.InnCustomize_NoLevel);
        Require.That(!player.Account.FloorReinforceStatus.ContainsKey(floor.InstanceID), ServerFailureType.AlreadyFloorReinforceBegan);
        // A floor at level 3 has the row for level 4 looked up. A floor with no next row is
        // refused, and so is a TargetLevel that differs from the row's Class.
        InnManagementSpec? target = Tables.InnManagement.TryGet(floor.Level + 1, request.LevelType);
        Require.That(target is not null && target.Class == request.TargetLevel, ServerFailureType.InvalidReinforceLevel);
        int ownerRoomLevel = Floors.Find(player, LevelType.InnOwnerRoom)!.Level;
        Require.That(Tables.InnOwnerRoom.Allows(target, ownerRoomLevel), ServerFailureType.LowInnOwnerRoomReinforceLevel);

        // A work that asks for no mastery needs nobody.
        List<HeroInfo> workers = target.BuildPoint == 0 && request.Heroes is [] ? [] : Roster.Idle(player, request.Heroes);
        int seconds = SecondsByMastery(player, workers, HeroMasteryType.Build, target.ReinforceTimeSec, target.BuildPoint);
        Wallet.Pay(player, CostType.Gold, target.ReinforceGoldCost);
        // A list from the quest replaces the row's own materials altogether. Only null falls back
        // to the row, so an empty list takes nothing.
        IEnumerable<(int Item, int Count)>? supplied = Progress.QuestMaterialsFor(player, Deed.Raised(request.LevelType));
        foreach ((int item, int count) in supplied ?? MaterialRules.Of(target)) Inventory.Take(player, item, count);

        FloorReinforceStatusInfo work = new()
        {
            SpecIndex = target.UniqueID,
            BeginTime = Clock.Now,
            EndTime = Clock.Now.AddSeconds(seconds),
            LevelID = floor.InstanceID,
            HeroIdList = workers.ConvertAll(hero => hero.InstanceID),
            UsedGold = target.ReinforceGoldCost,
            TotalSecondsInSpec = target.ReinforceTimeSec,
        };
        Add(player, work);
        return work;
    }

    [Operation("/inncustomize/complete")]
    public void Complete(Player player, InnCustomizeReinforceCompleteRequestInfo request)
    {
        FloorReinforceStatusInfo work = WorkOn(player, request.LevelInstanceID);
        InnManagementSpec reached = TargetOf(work);
        LevelType type = reached.FloorLevelType;
        FinishAtPriceSent(player, work, request.UseGem);
        AddMastery(player, work, HeroMasteryType.Build, reached.RewardBuildPoint);
        // The new level is the Class of the row stored at the start, not the present level plus
        // one.
        Floors.Find(player, type)!.Level = reached.Class;
        // The game room is set to the same level as such a floor; a player without a game room is
        // passed over.
        if (GameMachineRules.RoomRisesWith(type)) Floors.Find(player, LevelType.GameRoom)?.Level = reached.Class;
        Progress.ReportFloorLevel(player, type, reached.Class);
        // With no row above the level reached, the floor is at its highest and counts for the
        // quests about such floors.
        if (Tables.InnManagement.TryGet(reached.Class + 1, type) is null) Progress.Report(player, QuestSpec.MissionTypes.MaxLevelFloorCount);
    }

    [Operation("/inncustomize/cancel")]
    public void Cancel(Player player, long levelId)
    {
        FloorReinforceStatusInfo work = WorkOn(player, levelId);
        // Raising the inn owner's room to level 2 is the one work refused here.
        Require.That(TargetOf(work) is not { FloorLevelType: LevelType.InnOwnerRoom, Class: 2 }, ServerFailureType.InvalidOperation);
        Cancel(player, work);
    }

    [Operation("/inncustomize/boost")]
    public void Boost(Player player, InnCustomizeReinforceBoostRequestInfo request) =>
        Boost(player, WorkOn(player, request.LevelInstanceID), BoostWorkType.FloorReinforce, ServerFailureType.InvalidBoostRequest_FloorReinforce);

    protected override IEnumerable<FloorReinforceStatusInfo> JobsOf(Player player) => player.Account.FloorReinforceStatus.Values;

    /// <summary>
    /// Complete needs the target row for the new level, so a work whose row is not in the tables
    /// does not count as finishable.
    /// </summary>
    protected override bool IsFinishable(Player player, FloorReinforceStatusInfo job) => Tables.InnManagement.FindByID(job.SpecIndex) is not null;

    protected override void Add(Player player, FloorReinforceStatusInfo job) => player.Account.FloorReinforceStatus.Add(job.LevelID, job);

    protected override void Remove(Player player, FloorReinforceStatusInfo job) => player.Account.FloorReinforceStatus.RemoveValue(job);

    protected override IEnumerable<long> WorkersOf(FloorReinforceStatusInfo job) => job.HeroIdList;

    protected override UTCDateTime FinishTimeOf(FloorReinforceStatusInfo job) => job.EndTime;

    protected override void SetFinishTime(FloorReinforceStatusInfo job, UTCDateTime time) => job.EndTime = time;

    /// <summary>
    /// The row's full time, before the workers' mastery is taken into account.
    /// </summary>
    protected override int PricedSecondsOf(FloorReinforceStatusInfo job) => job.TotalSecondsInSpec;

    /// <summary>
    /// Looks only among the player's own works, by the id of the floor; a floor without a work
    /// fails with CannotFindReinforceStatus.
    /// </summary>
    private static FloorReinforceStatusInfo WorkOn(Player player, long levelId) =>
        Require.Present(player.Account.FloorReinforceStatus.GetValueOrDefault(levelId), ServerFailureType.CannotFindReinforceStatus);

    private InnManagementSpec TargetOf(FloorReinforceStatusInfo work) =>
        Require.Present(Tables.InnManagement.FindByID(work.SpecIndex), ServerFailureType.NoSpec);
}
