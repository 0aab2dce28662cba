/*
 * Runs the works that raise a floor's level, from the request to the reward. BeginFloorReinforce
 * sends the request and, once it is accepted, records the status, pays, makes the heroes busy and
 * starts their labour party. CompleteFloorReinforce and CancelFloorReinforce both end the work
 * through EndWork, but only the first teaches the workers and raises the level. Statuses and
 * parties lie in the account data under the floor's id. After a login, MakeHeroesWork rebuilds the
 * parties from the statuses.
 */
namespace Quillmoor;

/// <summary>The timed work of heroes that raises a floor by a level. A floor has one at a time, kept under the floor's id.</summary>
public static class FloorReinforce
{
    private const int LevelsPerSignFrame = 3;

    private static AccountData Account => Game.PlayerData.AccountData;

    private static LevelDataManager Levels => Game.PlayerData.LevelManager;

    /// <summary>Null for a floor that is not built.</summary>
    public static InnManagementSpec? GetCurrentReinforceSpec(LevelType type) => SpecOf(type, levelsAhead: 0);

    /// <summary>Null also for a floor at its highest level.</summary>
    public static InnManagementSpec? GetNextReinforceSpec(LevelType type) => SpecOf(type, levelsAhead: 1);

    /// <summary>The work on a floor, running or finished; null when there is none.</summary>
    public static FloorReinforceStatusInfo? StatusOf(LevelData? floor) =>
        floor is null ? null : Account.FloorReinforceStatus.GetValueOrDefault(floor.InstanceID);

    /// <summary>
    /// False for a finished work too, although its status stays until the work is completed or
    /// cancelled.
    /// </summary>
    public static bool IsRunningOn(LevelData? floor) => StatusOf(floor) is { } status && IsRunning(status);

    public static void BeginFloorReinforce(LevelType type, List<HeroData> heroes, Action? onSuccess)
    {
        // A floor that is not built or is at its highest level ends here, without a call of
        // onSuccess.
        if (GetNextReinforceSpec(type) is not { } target) return;

        InnCustomizeReinforceStartRequestInfo request = new()
        {
            LevelType = type,
            TargetLevel = target.Class,
            Heroes = heroes.ConvertAll(hero => hero.InstanceID),
        };
        Game.Network.InnCustomize.StartFloorReinforce(request, status =>
        {
            // Add throws if the floor already has a status, so EndWork must have removed the last
            // one.
            Account.FloorReinforceStatus.Add(status.LevelID, status);
            AccountProcedure.Pay(CostType.Gold, status.UsedGold);
            ConsumeResources(target);
            List<HeroData> workers = Employ(status);
            foreach (HeroData hero in workers)
                if (!Game.PlayerData.HeroManager.IsCreatingActor(hero)) HeroProcedure.RemoveHeroActorOnly(hero);
            StartParty(status, workers);
            MenuItemNewIconControlProcedure.UpdateInnOwnerRoom();
            onSuccess?.Invoke();
        });
    }

    public static void ConsumeResources(InnManagementSpec target)
    {
        // When the checker says that the quest item is used, the quest's list replaces the usual
        // materials and is not added to them.
        IEnumerable<(int Item, int Count)> materials = MainQuestQuestItemChecker.IsUseQuestItem(target)
            ? UiRequiredMaterialsHolder.QuestItems
            : MaterialRules.Of(target);
        foreach ((int item, int count) in materials) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
    }

    /// <param name="useGem">0 for a work that is finished.</param>
    /// <param name="onSuccess">Gets what the workers have learnt.</param>
    public static void CompleteFloorReinforce(LevelType type, int useGem, Action<int>? onSuccess)
    {
        LevelData floor = Levels.FindLevel(type)!;
        Game.Network.InnCustomize.CompleteFloorReinforce(floor.InstanceID, useGem, () =>
        {
            // Must come before IncreaseFloorLevel, as the next spec follows from the present
            // level. For a work from 3 to 4 it is the spec of level 4; after the rise it would be
            // that of 5, or null at the top.
            int learnt = MasteryPointProcedure.Teach(EndWork(floor), HeroMasteryType.Build, GetNextReinforceSpec(type)!.RewardBuildPoint);
            AccountProcedure.Pay(CostType.Gem, useGem);
            IncreaseFloorLevel(floor, type);
            onSuccess?.Invoke(learnt);
        }, DropWhenUnknown);
    }

    /// <summary>Nothing is given back.</summary>
    public static void CancelFloorReinforce(LevelType type, Action? onSuccess)
    {
        LevelData floor = Levels.FindLevel(type)!;
        Game.Network.InnCustomize.CancelFloorReinforce(floor.InstanceID, () =>
        {
            EndWork(floor);
            onSuccess?.Invoke();
        }, DropWhenUnknown);
    }

    public static void IncreaseFloorLevel(LevelData floor, LevelType type)
    {
        floor.Level++;
        // True for levels 4, 7, 10 and so on: with three levels to a frame, each of these is the
        // first of a new one.
        if (floor.Level % LevelsPerSignFrame == 1) LevelActorManager.AddOrChangeLevelSignDeco(floor);
        if (GameMachineRules.RoomRisesWith(type) && Game.PlayerData.LevelManager.FindLevel(LevelType.GameRoom) is { } gameRoom)
        {
            gameRoom.Level = floor.Level;
            LevelActorManager.AddOrChangeLevelSignDeco(gameRoom);
        }

        // The level is already raised, so null means that the top has just been reached.
        if (GetNextReinforceSpec(type) is null) Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.MaxLevelFloorCount, 1);
        InnCustomManager.AfterAddOrEnhanceLevel(floor);
    }

    /// <summary>
    /// Even the last seconds of a running work cost at least 1 gem. A finished one is completed
    /// with 0 and does not need this price.
    /// </summary>
    public static int GetImmediateEndRequireGem(FloorReinforceStatusInfo status) =>
        Math.Max(1, JobProcedure.GetGemCost(WorkType.Build, status.EndTime, status.TotalSecondsInSpec));

    public static bool IsBoostable() => BoostProcedure.IsBoostable(BoostWorkType.FloorReinforce);

    public static void BoostWork(long levelID)
    {
        if (!Account.FloorReinforceStatus.TryGetValue(levelID, out FloorReinforceStatusInfo? status) || !IsRunning(status)) return;

        // The end moves only after the server agrees. The status is the object in the account, so
        // IsRunning sees the new end at once.
        Game.Network.InnCustomize.BoostFloorReinforce(
            levelID, () => status.EndTime = BoostProcedure.Apply(BoostWorkType.FloorReinforce, levelID, status.EndTime));
    }

    /// <summary>At login. The workers of a finished work stay busy, but are not seen.</summary>
    public static void MakeHeroesWork()
    {
        // StartParty adds under the floor's id and would throw on a party left from before.
        Account.FloorReinforceLaborParties.Clear();
        foreach (FloorReinforceStatusInfo status in Account.FloorReinforceStatus.Values)
        {
            // Done before the floor is checked, so the heroes are busy even if their floor is
            // missing.
            List<HeroData> workers = Employ(status);
            if (!Levels.IsVaildLevelId(status.LevelID))
            {
                LoggerQM.Error($"A work is on the floor {status.LevelID}, which is not there.");
                continue;
            }

            if (IsRunning(status)) StartParty(status, workers);
            FloorReinforceLevelUI.Of(Levels.FindById(status.LevelID))?.Show();
        }
    }

    /// <summary>Among the floors that can be reinforced; 0 while one of them is not built.</summary>
    public static int GetMinFloorLevelOfInn() => RequestRules.FloorLevel(RequestRules.AllFloors, PlayerHoldings.Current);

    /// <summary>Whether the main quest waits for this floor to grow.</summary>
    public static bool IsWantedByMainQuest(LevelType type) =>
        RequestRules.MissionOf(Game.PlayerData.MainQuestDataManager.UnfinishedQuest) is { } mission
        && Levels.FindLevel(type) is { } floor && floor.Level < mission.ClearConditionNum
        && MainQuestNotifyIconChecker.NeedMainQuestNotification(
            mission, new(PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.FloorReinforce, type.ToString()));

    /// <summary>
    /// A work that ends exactly now counts as finished.
    /// </summary>
    private static bool IsRunning(FloorReinforceStatusInfo status) => status.EndTime > TimeManager.Now;

    /// <summary>
    /// The spec is found by level: for a floor at 3, 0 levels ahead asks for that of 3 and 1 for
    /// that of 4.
    /// </summary>
    private static InnManagementSpec? SpecOf(LevelType type, int levelsAhead) =>
        Levels.FindLevel(type) is { } floor ? Game.InnManagementSpecManager.TryGet(floor.Level + levelsAhead, type) : null;

    private static List<HeroData> Employ(FloorReinforceStatusInfo status)
    {
        List<HeroData> workers = JobProcedure.FindWorkers(status.HeroIdList);
        JobProcedure.SetBusy(workers, status.LevelID, HeroActionType.FloorReinforcing);
        return workers;
    }

    private static void StartParty(FloorReinforceStatusInfo status, List<HeroData> workers)
    {
        // Without workers there is no party, so EndWork has to cope with finding none.
        if (workers.Count == 0) return;

        HeroLaborEventParty party = HeroLaborEventParty.Create(workers, HeroLaborEventType.FloorReinforce, Levels.FindById(status.LevelID));
        Account.FloorReinforceLaborParties.Add(status.LevelID, party);
        Game.ActorController.Run(party.StartWorking());
    }

    /// <returns>The workers, who are idle again.</returns>
    private static List<HeroData> EndWork(LevelData floor)
    {
        // The heroes' ids are kept in the status, so they must be read before it is removed. This
        // throws if the floor has no work.
        List<HeroData> workers = JobProcedure.FindWorkers(Account.FloorReinforceStatus[floor.InstanceID].HeroIdList);
        if (Account.FloorReinforceLaborParties.Remove(floor.InstanceID, out HeroLaborEventParty? party)) party.FreeFromLabor();
        JobProcedure.SetIdle(workers, HeroActionType.FloorReinforcing);
        Account.FloorReinforceStatus.Remove(floor.InstanceID);
        MenuItemNewIconControlProcedure.RemoveWork(floor.InstanceID);
        return workers;
    }

    /// <summary>
    /// A work that the server cannot find gets no failover; other failures get the default one.
    /// </summary>
    private static FailoverActions DropWhenUnknown(ServerFailureType failure) =>
        failure == ServerFailureType.CannotFindReinforceStatus ? FailoverActions.NONE : FailoverActions.RunDefaultFailover;
}
