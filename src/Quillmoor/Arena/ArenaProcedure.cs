/*
 * Takes the player through the arena's steps: settling old business, refilling tickets, entering
 * the season, beginning a fight and reporting its end. SettleStatus and EnterArenaProcess clear
 * one obstacle at a time, then start over with a fresh status until none is left. The class keeps
 * no state, so isHonorArena travels through the calls and picks the ArenaService. Gems and items
 * are taken from the local data only after the server has agreed.
 */
namespace Quillmoor;

/// <summary>Leads from the wish to fight to the result, in the arena and in the honor arena.</summary>
public static class ArenaProcedure
{
    private const float LeastWaitSeconds = .5f;

    /// <summary>The player has fought in the season that is running.</summary>
    public static bool HasEntered(this ArenaStatusInfo status) => status.SeasonID == status.CurrentSeasonID;

    /// <summary>
    /// An empty SeasonID means there is no earlier season to pay for. With SeasonID "A",
    /// CurrentSeasonID "B" and IsCalculated false this is true; once calculated, or when both ids
    /// are equal, it is false.
    /// </summary>
    public static bool NeedCalculate(ArenaStatusInfo arenaStatus) =>
        !string.IsNullOrEmpty(arenaStatus.SeasonID) && !arenaStatus.HasEntered() && !arenaStatus.IsCalculated;

    /// <summary>If it is over, says so and then closes all windows.</summary>
    public static bool CheckSeasonOpen(ArenaStatusInfo status)
    {
        // A season that ends at this very moment still counts as open. On false the player has
        // already been told, so callers just stop.
        if (status.SeasonEndTime >= TimeManager.Now) return true;
        UiWinSimpleNotification.CreateA1(ConstString.UI_PvP_NotOpened, MainUiConnector.Instance.WindowStack.CloseAllWindowStack);
        return false;
    }

    /// <summary>Fetches the status, after a fight that was left open has been lost and an ended season has been paid.</summary>
    public static void SettleStatus(bool isHonorArena, Action<ArenaStatusInfo> settled)
    {
        ArenaService service = new(isHonorArena);
        service.Status(status =>
        {
            if (!CheckSeasonOpen(status)) return;
            if (!isHonorArena) Game.GlobalObjects.DungeonBottomMenu.SetPvPRewardUpEventIcon(status.ArenaRewardEventActivated);
            // The order matters: a fight left open in the running season is reported as lost
            // first. One from an earlier season fails HasEntered and goes on to the calculation
            // check instead.
            if (status.CurrentInBattlePlayer is not null && status.HasEntered()) EndBattle(isVictory: false, isHonorArena, Again);
            else if (NeedCalculate(status)) service.Calculate(Again);
            else settled(status);
        });

        // Each settlement changes the status on the server, so it is fetched anew and checked from
        // the top. The caller's settled gets only a status that needs neither step.
        void Again() => SettleStatus(isHonorArena, settled);
    }

    /// <param name="enemy">The opponent chosen in the honor arena.</param>
    public static void EnterArenaProcess(
        ArenaStatusInfo arenaStatus, ArenaPlayerInfo playerInfo, bool useGem, ItemInstance? item, bool isHonorArena, ArenaPlayerInfo? enemy)
    {
        if (!CheckSeasonOpen(arenaStatus)) return;
        ArenaService service = new(isHonorArena);
        // With no ticket and an old season, the first round offers the refill, the second enters
        // the season and the third begins the fight. A player who declines the refill ends the
        // chain, as Again is then not called.
        if (arenaStatus.Ticket < 1) ArenaTicketRefill(arenaStatus, isHonorArena, Again);
        else if (!arenaStatus.HasEntered()) service.Enter(() => service.Status(Again));
        else service.BeginBattle(Request(), enemy, Begin, BeginBattleFailOver);

        void Again(ArenaStatusInfo status) => EnterArenaProcess(status, playerInfo, useGem, item, isHonorArena, enemy);

        void Begin(ArenaPlayerInfo opponent) => BeginBattleProcedure(playerInfo, opponent, item, isHonorArena, useGem);

        ArenaBeginRequestInfo Request() => new()
        {
            PartyInfo = playerInfo.PartyInfo,
            DungeonPartyInfo = [.. playerInfo.Party.Select(hero => hero.InstanceID)],
            UseGem = useGem,
            HelpItemUniqueIndex = item?.BaseItemIndex ?? ItemGenBaseSpec.InvalidIndex,
        };
    }

    /// <param name="refilled">Gets the new status when the player has read the notice.</param>
    public static void ArenaTicketRefill(ArenaStatusInfo currentStatus, bool isHonorArena, Action<ArenaStatusInfo>? refilled)
    {
        ArenaService service = new(isHonorArena);
        // When no ticket is missing the notice has been shown, and refilled is never called.
        if (!CheckTicketMissing(currentStatus, service)) return;
        UiWinSimpleConfirmUseGem.Create(service.Terms.TicketGems, ConstString.UI_RefillArenaTicket,
            () => service.RefillTicket(status => RefillTicketProcedure(status, service, refilled), OnRefillRefused), cancelHandler: null);
    }

    /// <summary>Tells a player who has all tickets.</summary>
    public static bool CheckTicketMissing(ArenaStatusInfo status, ArenaService arena)
    {
        bool isMissing = status.Ticket < arena.Terms.MaxTickets;
        if (!isMissing) UiWinSimpleNotification.CreateA1(ConstString.UI_UnavailableRefillArenaTicket);
        return isMissing;
    }

    /// <summary>The last ticket may have come back by itself while the player was choosing.</summary>
    public static FailoverActions OnRefillRefused(ServerFailureType failure)
    {
        // Only this failure is explained here; NONE tells the service that nothing more is to be
        // done, and others get the default handling.
        if (failure != ServerFailureType.InvalidOperation) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(ConstString.UI_UnavailableRefillArenaTicket);
        return FailoverActions.NONE;
    }

    /// <summary>Shows the dungeon screen and builds the fight there.</summary>
    public static void StartBattleDungeon(ArenaPlayerInfo playerInfo, ArenaPlayerInfo enemyInfo, ItemGenBaseSpec? item, bool isHonorArena)
    {
        // For the player's own side GetHeroes gives the known records where it finds them, so the
        // mark stays on those heroes and not on copies.
        foreach (HeroData hero in playerInfo.GetHeroes()) hero.ActionType.AddActionType(HeroActionType.PvP);
        // This changes enemyInfo itself and must come before the fight is built from it, so that
        // the fighters carry the new ids.
        enemyInfo.GiveTemporaryIds();
        Game.GlobalObjects.InnBottomMenu.HideBottomMenu();
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        // The callback is registered before the view is changed below, so the change can't be
        // missed. The fight is built only once the dungeon screen is there.
        views.AddViewChangedVolatileCallback(_ =>
        {
            ArenaBattleDungeonController controller = Game.ArenaBattleDungeonController;
            Game.GlobalObjects.DungeonBottomMenu.HideBottomMenu();
            WinPopUp2C1.CreateC1WithoutTimer(ConstString.UI_Pvp_EnterPvpRoom, ConstString.UI_Pvp_StageLoading_Msg,
                ConstString.UI_Pvp_StageLoading_Msg, () => controller.IsStageReady, onCompletedCallback: null, LeastWaitSeconds);
            controller.Run(controller.CreateDungeonAndAssignHeroes(playerInfo, enemyInfo, item, isHonorArena));
        });
        views.ChangeViewTo(ScreenType.ScenarioDungeon);
    }

    /// <param name="callback">Not called when the season has ended meanwhile, or the server won't hear of the fight.</param>
    public static void EndBattle(bool isVictory, bool isHonorArena, Action? callback)
    {
        // Handles every failure except an ended season, which gets its own notice below.
        FailoverDelegate insist = Game.NetworkEnvironment.FailOverInsistingThen(
            () => DungeonRecoverControl.Remove(ConstString.UI_BattleResultLost));
        new ArenaService(isHonorArena).EndBattle(isVictory, () =>
        {
            // Rewards are asked for before the callback, which may go on to fetch a new status.
            ArenaService.FetchRewards();
            callback?.Invoke();
        }, failure =>
        {
            if (failure != ServerFailureType.SeasonEnded) return insist(failure);
            UiWinSimpleNotification.CreateA1(ConstString.UI_ArenaSeasonEnded);
            return FailoverActions.NONE;
        });
    }

    /// <param name="prevRival">Ranks just below the player.</param>
    /// <param name="lastRival">Ranks just above the player.</param>
    public static void ShowResultPopup(bool isVictory, ArenaPlayerInfo playerInfo, ArenaPlayerInfo enemyInfo,
        Dictionary<long, int> playerAnalysisMap, Dictionary<long, int> enemyAnalysisMap, ArenaStatusInfo newStatus,
        ArenaRankerShortProfile? prevRival, ArenaRankerShortProfile? lastRival, bool isHonorArena)
    {
        // playerInfo still holds the score and rank from before the fight, and newStatus those
        // after it. From 1200 to 1185 the delta is -15.
        ArenaBattleResultInfo result = new()
        {
            IsVictory = isVictory,
            CurrentScore = newStatus.Score,
            ScoreDelta = newStatus.Score - playerInfo.Score,
            PrevRank = playerInfo.Rank,
            CurrentRank = newStatus.Rank,
            MyBattleAnalysis = Analyse(playerInfo, playerAnalysisMap),
            EnemyBattleAnalysis = Analyse(enemyInfo, enemyAnalysisMap),
        };
        if (isHonorArena) UiWinPopupHonorArenaResult.Create(result, newStatus, playerInfo, enemyInfo, prevRival, lastRival);
        else UiWinPopupArenaResult.Create(result, newStatus, playerInfo, enemyInfo, prevRival, lastRival);
    }

    /// <summary>
    /// Fallen heroes add nothing, and an empty list gives 0.
    /// </summary>
    public static int GetCurrentHPSum(List<HeroData> heroList)
    {
        int sum = 0;
        foreach (HeroData hero in heroList)
            if (hero.Actor.IsLiving()) sum += hero.Parameters.CurHP;
        return sum;
    }

    private static void RefillTicketProcedure(ArenaStatusInfo status, ArenaService arena, Action<ArenaStatusInfo>? refilled)
    {
        // The gems leave the local account as soon as the server has refilled, not when the notice
        // is closed.
        AccountProcedure.Pay(CostType.Gem, arena.Terms.TicketGems);
        UiWinSimpleNotification.CreateA1(ConstString.UI_CompleteRefillArenaTicket, () => refilled?.Invoke(status));
    }

    /// <summary>Takes what the server has taken.</summary>
    private static void BeginBattleProcedure(
        ArenaPlayerInfo playerInfo, ArenaPlayerInfo enemyInfo, ItemInstance? item, bool isHonorArena, bool useGem)
    {
        // Runs only when the server has accepted the fight, so a refused one costs neither gems
        // nor the item.
        if (useGem) AccountProcedure.Pay(CostType.Gem, new ArenaService(isHonorArena).Terms.TicketGems);
        if (item is not null)
        {
            Game.PlayerData.InventoryData.RemoveMiscItem(item.BaseItemIndex, 1);
            DeedProcedure.Report(new Deed(PubRareRequestMissionType.UsePotion, WorkNames.Dungeon));
        }

        StartBattleDungeon(playerInfo, enemyInfo, item?.BaseSpec, isHonorArena);
    }

    private static FailoverActions BeginBattleFailOver(ServerFailureType failureType)
    {
        // A missing ticket gets its own notice; any other failure is left to the default handling.
        if (failureType != ServerFailureType.NotEnoughArenaTicket) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(ConstString.UI_NotEnoughArenaTicket);
        return FailoverActions.NONE;
    }

    /// <summary>
    /// The damage map must be keyed by the ids the side holds now, which for an opponent are the
    /// temporary ones. A hero without an entry counts as 0.
    /// </summary>
    private static ArenaBattleAnalysisInfo[] Analyse(ArenaPlayerInfo side, Dictionary<long, int> damage)
    {
        // At least 1, so that a side without any damage gets shares of 0 instead of a division by
        // zero. As a float it also keeps the fractions: 300 and 100 give .75 and .25.
        float total = Math.Max(1, damage.Values.Sum());
        return
        [
            .. from hero in side.GetHeroes()
               let dealt = damage.GetValueOrDefault(hero.InstanceID)
               select new ArenaBattleAnalysisInfo(hero, dealt, dealt / total),
        ];
    }
}
