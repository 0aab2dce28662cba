namespace Quillmoor;

// What becomes of a failed request whose caller leaves it to us.
public sealed partial class NetworkEnvironment
{
    /// <summary>What waits for its minute. A list that is fetched every few minutes and always refused would have more and more of them.</summary>
    private readonly HashSet<Delegate> repeats = [];

    private int currentRetryCount;
    private UiWinSimpleNotification? restartNotice;

    /// <summary>The lesson that a time-out has cut off since the program was started.</summary>
    public static string LessonCutOff { get; set; } = "";

    public FailoverActions DefaultFailOver(ServerFailureType failureType)
    {
        // Its steps wait for the answer. Once it is over, the player hears of the refusal as at any other time.
        if (Game.TutorialManager.IsPlayingLesson && RawClient.RequestHelper.Origin != RequestOrigin.Background && !EndsSession(failureType))
        {
            if (TakesRetry()) return FailoverActions.Retry;
            string lesson = Game.TutorialManager.CurrentTutorialName;
            // The next start brings it again. One that gets no answer there either would come again for ever.
            if (failureType == ServerFailureType.TimeOut && lesson != LessonCutOff) LessonCutOff = lesson;
            else Game.TutorialManager.AbandonLesson($"The server answers {failureType}.");
            // What the server has broken on, it has taken back, and only the lesson has needed it.
            if (failureType == ServerFailureType.FatalError) failureType = ServerFailureType.InvalidOperation;
        }

        switch (failureType)
        {
            case ServerFailureType.Dungeon_WrongParty or ServerFailureType.NoExplorationInfo or ServerFailureType.PubRequest_AlreadyRefreshed:
                return FailoverActions.NONE;
            // While the inn is loading there is nothing to refresh yet, so the request is sent again.
            case ServerFailureType.Dungeon_BusyHero or ServerFailureType.BusyHero when Game.IsGameStarted:
                Refresh(InventoryType.Hero, () => UiWinSimpleNotification.CreateA1(ConstString.UI_BusyHeroInPartyMsg));
                return FailoverActions.NONE;
            case ServerFailureType.NoEquipmentInventorySpace:
                RefreshFull(InventoryType.Equipment);
                return FailoverActions.NONE;
            case ServerFailureType.NoMiscInventorySpace:
                RefreshFull(InventoryType.Miscellaneous);
                return FailoverActions.NONE;
            case ServerFailureType.NoHeroInventorySpace:
                RefreshFull(InventoryType.Hero);
                return FailoverActions.NONE;
            case ServerFailureType.PacketIDUnmatched or ServerFailureType.SessionExpired:
                return RestartAfter(ConstString.UI_PacketIDUnmatched);
            // A connection that is back a moment later needs no word about what nobody has asked for, unless a player waits behind it.
            case ServerFailureType.TimeOut when RawClient.RequestHelper.Origin == RequestOrigin.Background && !IsAwaited && TakesRetry():
                return FailoverActions.Retry;
            case ServerFailureType.CouchbaseReadFailed or ServerFailureType.TimeOut:
                return RestartAfter(string.Format(CultureInfo.InvariantCulture, ConstString.UI_ServerTimeOutMsg, (int)failureType));
        }

        bool isHarmless = IsRefusal(failureType) && CanGoOn;
        if (isHarmless && RawClient.RequestHelper.Origin != RequestOrigin.Player) return FailoverActions.NONE;
        if (MessageFor(failureType) is { } message)
        {
            UiWinSimpleNotification.CreateA1(message);
            return FailoverActions.NONE;
        }

        if (isHarmless)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_FailureText);
            RefreshOwnedThings();
            return FailoverActions.NONE;
        }

        bool isFinal = failureType is ServerFailureType.BinaryVersionVerification or ServerFailureType.ServerIsMaintenance;
        return isFinal ? GiveUp(failureType) : RetryOrGiveUp(failureType);
    }

    /// <summary>For what the server must hear of, or the game can't go on: it is not enough to tell the player of a refusal.</summary>
    public FailoverActions FailOverInsisting(ServerFailureType failureType)
    {
        if (!EndsSession(failureType) && TakesRetry()) return FailoverActions.Retry;
        return EndsSession(failureType) || failureType == ServerFailureType.TimeOut ? DefaultFailOver(failureType) : GiveUp(failureType);
    }

    /// <summary>For what happens in a fight or a quest: a refusal that lasts costs what it was about, and not the evening.</summary>
    /// <param name="refused">Tells the player, and leads on.</param>
    public FailoverDelegate FailOverInsistingThen(Action? refused) => failureType =>
    {
        if (!IsRefusal(failureType) || !CanGoOn) return FailOverInsisting(failureType);
        if (TakesRetry()) return FailoverActions.Retry;
        currentRetryCount = 0;
        refused?.Invoke();
        return FailoverActions.NONE;
    };

    /// <summary>The same for what is not lost: it is told again a minute later.</summary>
    public FailoverDelegate FailOverInsistingThenRepeat(Action request) => FailOverInsistingThen(() => RepeatSoon(request, request));

    /// <summary>The default rules, and what to take back once the request will not be sent again.</summary>
    public FailoverDelegate FailOverThen(Action? refused) => failureType =>
    {
        FailoverActions action = DefaultFailOver(failureType);
        if (action != FailoverActions.Retry) refused?.Invoke();
        return action;
    };

    /// <summary>The default rules, and another attempt a minute after they have dropped the request.</summary>
    /// <param name="same">Equal for requests of which one is enough. By default that is the attempt itself, if it captures nothing.</param>
    public FailoverDelegate FailOverThenRepeat(Action request, Delegate? same = null) => FailOverThen(() => RepeatSoon(request, same ?? request));

    private void RepeatSoon(Action request, Delegate same)
    {
        if (!repeats.Add(same)) return;
        Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now.AddMinutes(1), () =>
        {
            repeats.Remove(same);
            request();
        });
    }

    /// <summary>Neither the loading screen nor the first evening gets further without the answer it has asked for.</summary>
    private static bool CanGoOn => GameInitializer.IsInitialized && (!Game.TutorialManager.IsPlayingTutorial || Game.TutorialManager.IsPlayingLesson);

    private static bool IsAwaited => MainUiConnector.Instance.WindowStack.LoadingIndicatorRequested > 0;

    /// <summary>The server has understood the request and said no. Sent again, it would only be refused again.</summary>
    public static bool IsRefusal(ServerFailureType failureType) => !EndsSession(failureType) && failureType is not (
        ServerFailureType.Default or ServerFailureType.Unknown or ServerFailureType.FatalError or ServerFailureType.TimeOut
        or ServerFailureType.ServerStatus_NotProcessible or ServerFailureType.CouchbaseReadFailed
        or ServerFailureType.CouchbaseDocumentWriteFailed or ServerFailureType.CouchbaseMultipleDocumentWriteFailed_OhMyGod);

    private static bool EndsSession(ServerFailureType failureType) => failureType is ServerFailureType.PacketIDUnmatched
        or ServerFailureType.SessionExpired or ServerFailureType.BinaryVersionVerification or ServerFailureType.ServerIsMaintenance;

    /// <summary>Refusals that a sentence explains and that change nothing.</summary>
    private static string? MessageFor(ServerFailureType failureType) => failureType switch
    {
        ServerFailureType.AlreadyCleared => ConstString.UI_Handle_QuestAlreadyCleared,
        ServerFailureType.NotYet => ConstString.UI_Handle_QuestNotYet,
        ServerFailureType.CouchbaseLockFailed => ConstString.UI_CouchBaseLockFailedErrorMsg,
        ServerFailureType.InvalidGuildNotice => ConstString.UI_GuildNoticeInvalid,
        ServerFailureType.CashShop_CannotFreePurchase => ConstString.UI_Handle_CashShop_CannotFreePurchase,
        >= ServerFailureType.InvalidBoostRequest_Cook and <= ServerFailureType.InvalidBoostRequest_ItemModify => ConstString.UI_InvalidBoostRequest,
        ServerFailureType.AlreadyReceivedEventReward => ConstString.UI_CollectEventAlreadyGetReward,
        ServerFailureType.WeeklyDungeon_InvalidDay => ConstString.UI_DailyDungeonDayIsOver,
        ServerFailureType.WeeklyDungeon_ReachedMaxEntranceCount => ConstString.UI_DailyDungeonCannotEnterCountMax,
        ServerFailureType.WeeklyDungeon_AlreadyRefreshed => ConstString.UI_CannotDailyDungeonResetMsgByRefreshCount,
        ServerFailureType.InfiniteDungeon_AlreadyPlayed => ConstString.UI_Infinite_UnavailableRound,
        ServerFailureType.InfiniteDungeon_AlreadyRefreshed => ConstString.UI_Infinite_UnavailableResetRound,
        ServerFailureType.AlreadyTerminatedEvent => ConstString.UI_EventTerminated,
        // The machine has slept until the event's next turn, and the player was faster than the news of it.
        ServerFailureType.EventQuestNotStarted => ConstString.UI_EventTerminated,
        // A winner has left the choice open over later seasons.
        ServerFailureType.HonorArenaNotWinner or ServerFailureType.HonorArenaNotSuperGrandSlammer => ConstString.UI_EventTerminated,
        ServerFailureType.LuckyShop_ShopClosed => UIWinLuckyShop.WhenItOpens,
        ServerFailureType.LuckyShop_PurchaseCountExceeded => ConstString.UI_LuckyShop_AlreadyBought,
        _ => null,
    };

    private FailoverActions RetryOrGiveUp(ServerFailureType failureType) => TakesRetry() ? FailoverActions.Retry : GiveUp(failureType);

    /// <summary>Counts one more attempt, if any is left.</summary>
    private bool TakesRetry()
    {
        if (currentRetryCount >= ClientConstants.MaxRetryCount) return false;
        currentRetryCount++;
        return true;
    }

    /// <summary>One notice, however many requests were waiting.</summary>
    private FailoverActions RestartAfter(string message)
    {
        if (restartNotice.Exists()) return FailoverActions.NONE;
        // What ends behind the notice does not count as taught.
        Game.TutorialManager.ClearCallback();
        restartNotice = UiWinSimpleNotification.CreateA1(message, Game.RestartMainScene);
        restartNotice.Insist();
        return FailoverActions.NONE;
    }

    /// <summary>Without a key the queue drops every later request, until the game starts anew.</summary>
    private FailoverActions GiveUp(ServerFailureType failureType)
    {
        Game.RealTimeEventManager.DeregisterEvent(MainTopPanel.Instance.StaminaCounter.StaminaEventIndex, removeAlreadyFired: true);
        Game.PlayerData.AccountData.APIKey = null;
        RawClient.ApiKey = null;
        switch (failureType)
        {
            case ServerFailureType.BinaryVersionVerification:
                NetworkAPIHelper.OfferNewVersion();
                break;
            case ServerFailureType.ServerIsMaintenance:
                RestartAfter(ConstString.UI_ServerIsMaintenanceMsgFormat);
                break;
            case ServerFailureType.ServerStatus_NotProcessible:
                RestartAfter(TitleTexts.SaveCannotBeRead);
                break;
            case ServerFailureType.CouchbaseDocumentWriteFailed:
                RestartAfter(TitleTexts.NothingCanBeSaved);
                break;
            // What follows a lost request may make no sense to the server, and the player is being told to start anew.
            default:
                if (!restartNotice.Exists()) NetworkAPIHelper.ExitSystemByInconsistency($"{ConstString.UI_ErrorMsgDefault} ({failureType})");
                break;
        }

        return FailoverActions.NONE;
    }

    /// <summary>After a refusal, when the client must have been wrong about something.</summary>
    private void RefreshOwnedThings()
    {
        Refresh(InventoryType.Hero, explain: null);
        Refresh(InventoryType.Equipment, explain: null);
        Refresh(InventoryType.Miscellaneous, explain: null);
    }

    private void RefreshFull(InventoryType type) => Refresh(type, () => CommonProcedure.CreateNotEnoughInventoryPopUp(type));

    /// <param name="explain">Also runs when the server refuses this as well: things stay as they are then.</param>
    private void Refresh(InventoryType type, Action? explain) => NetworkAPI.Inventory.RefreshInventory(type, result =>
    {
        PlayerData player = Game.PlayerData;
        if (type == InventoryType.Hero) player.HeroManager.RefreshHeroInventory(result.InvenSize, result.HeroInventory);
        else if (type == InventoryType.Equipment) player.InventoryData.RefreshEquipInventory(result.InvenSize, result.ItemInventory);
        else player.InventoryData.RefreshMiscInventory(result.InvenSize, result.ItemInventory);
        explain?.Invoke();
    }, failure =>
    {
        if (!IsRefusal(failure)) return FailoverActions.RunDefaultFailover;
        explain?.Invoke();
        return FailoverActions.NONE;
    });
}
