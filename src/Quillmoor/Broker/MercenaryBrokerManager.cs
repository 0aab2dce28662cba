/*
 * Keeps the broker's current offer and carries a trade from the request to the server up to the
 * farewell scene. TryToTrade sends the heroes' ids; the reply credits the gains, and
 * StartTradeEvent then prepares the heroes behind a waiting window. When they are ready, the flow
 * control plays the scene and opens the result window at its end. Refusals go to OnRefused
 * instead, and nothing is credited.
 */
namespace Quillmoor;

/// <summary>The broker in the study, who takes heroes off the player's hands for honor points.</summary>
public sealed class MercenaryBrokerManager
{
    private const float ShortestWait = .5f;

    private readonly MercenaryTradeEventHeroLoadingControl heroLoadingControl = new();
    private readonly MercenaryTradeEventFlowControl tradeEventFlowControl;
    private MercenaryBrokerInfo? currentBrokerInfo;

    /// <summary>
    /// The property initializer has run before this body, so the manager and the flow control share
    /// one NPC control and see the same broker.
    /// </summary>
    public MercenaryBrokerManager() => tradeEventFlowControl = new(NpcControl);

    public MercenaryTradeEventNPCControl NpcControl { get; } = new();

    public HeroData? BrokerNPC => NpcControl.Npc;

    public void LoadFromServer(AccountInfo info)
    {
        // Without an offer in the account nothing is stored and the broker is not sent in.
        if (info.MercenaryBroker is { } offer) SetCurrentBrokerInfo(offer, enterBroker: true);
    }

    public void SetCurrentBrokerInfo(MercenaryBrokerInfo info, bool enterBroker)
    {
        currentBrokerInfo = info;
        // The entrance runs on as a routine of its own, so the broker is not yet seated when this
        // method returns.
        if (enterBroker) Game.Run(NpcControl.EnterBrokerActor());
    }

    public MercenaryBrokerInfo? GetCurrentBrokerInfo() => currentBrokerInfo;

    /// <summary>The heroes stay in the account's list until they have gone through the gate.</summary>
    public void TryToTrade(int tradeId, List<HeroData> heroListToTrade, bool isTutorial, string tutoHeroName, Action? callbackAfterReceived) =>
        Game.Network.MercenaryBroker.Trade(tradeId, heroListToTrade.ConvertAll(hero => hero.InstanceID), isTutorial, tutoHeroName, reward =>
        {
            // Credited before the scene begins, so the gains do not depend on how the scene goes.
            ApplyTradeResult(reward);
            if (isTutorial)
            {
                heroListToTrade.ForEach(hero => HeroDataManager.Meet(hero.HeroSpec));
                DeedProcedure.Report(new Deed(PubRareRequestMissionType.CashShop, WorkNames.Hero));
            }

            StartTradeEvent(heroListToTrade, reward);
            DeedProcedure.Report(new Deed(PubRareRequestMissionType.ReturnHero));
            // Comes after the waiting window has been asked for and does not wait for the scene to
            // end, so the callback must not count on the heroes being gone from the account.
            callbackAfterReceived?.Invoke();
        }, OnRefused);

    public void ApplyTradeResult(MercenaryTradeResultInfo rewardInfo)
    {
        AccountProcedure.IncreaseMileage(rewardInfo.HonorPoint);
        AccountProcedure.IncreaseGem(rewardInfo.Gem);
    }

    public void StartTradeEvent(List<HeroData> heroListToTrade, MercenaryTradeResultInfo rewardInfo)
    {
        // Must come before the window, because AreHeroesReady looks at the tasks started here and
        // an empty task list counts as ready.
        heroLoadingControl.ReadyHeroes(heroListToTrade);
        WinPopUp2C1.CreateC1WithoutTimer(
            ConstString.UI_MercenaryTrade_EnterWaitTitle,
            ConstString.UI_MercenaryTrade_EnterWaitingMsg,
            ConstString.UI_MercenaryTrade_EnterWaitingDoneMsg,
            heroLoadingControl.AreHeroesReady,
            () => Game.ActorController.Run(tradeEventFlowControl.StartTradeEvent(heroListToTrade, CreateResultWindow)),
            ShortestWait);

        void CreateResultWindow() => UiWinMercenaryTradeResult.Create(rewardInfo);
    }

    private static FailoverActions OnRefused(ServerFailureType failure)
    {
        // Two refusals have a message of their own. Any other leaves reason null and is passed to
        // the default handling.
        string? reason = failure switch
        {
            ServerFailureType.MercenaryBroker_MinimumHeroCountLimit => ConstString.UI_Mercenary_Warning4Herores,
            ServerFailureType.MercenaryBroker_NeedUpdateList => ConstString.UI_Mercenary_UpdateTimePassed,
            _ => null,
        };
        if (reason is null) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(reason, MainUiConnector.Instance.WindowStack.CloseAllWindowStack);
        return FailoverActions.NONE;
    }
}
