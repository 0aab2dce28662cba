/*
 * Sends the game room's requests: playing games and slot machines, occupying game machines, and
 * drawing from the clearing house. Games and slot machines go without the loading indicator, so
 * that it doesn't cover the play; machine use, the initialization calls and the draws show it. No
 * outcome is worked out here, since bets and draws are answered by the server through the
 * callback.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The machines and games of the game room.</summary>
public class GameRoom(RawClientRequestHelper client)
{
    public void Start(GamerInfo requestInfo, CallbackDelegate<GamerAfterPlayInfo>? callback, FailoverDelegate? failOver = null) =>
        client.Request("/gameroom/start", requestInfo, callback, failOver);

    /// <summary>
    /// The three slot machine plays share their request and reply types, so the method chosen, and
    /// with it the route, is all that tells the server which kind of play it is.
    /// </summary>
    public void SlotMachinePlay(GameRoomBetRequestInfo requestInfo, CallbackDelegate<GameRoomBetResponseInfo>? callback,
        FailoverDelegate? failOver = null) =>
        client.Request("/gameroom/slotmachineplay", requestInfo, callback, failOver);

    public void SlotMachineEnter(CallbackDelegate<GameRoomSlotMachineEnterInfo>? callback) =>
        client.Request("/gameroom/enterslotmachine", callback);

    public void SlotMachine2LineWinPlay(GameRoomBetRequestInfo requestInfo, CallbackDelegate<GameRoomBetResponseInfo>? callback) =>
        client.Request("/gameroom/slotmachine2linewinplay", requestInfo, callback);

    public void SlotMachine2LineOneMoreTimePlay(GameRoomBetRequestInfo requestInfo, CallbackDelegate<GameRoomBetResponseInfo>? callback) =>
        client.Request("/gameroom/slotmachine2lineonemoreplay", requestInfo, callback);

    /// <summary>
    /// Begins the use of a machine, which CancelUsingGameMachine or CompleteUsingGameMachine later
    /// ends. Only this first step returns data; the other two just signal the reply.
    /// </summary>
    public void UseGameMachine(GameMachineRequestInfo requestInfo, CallbackDelegate<UsingGameMachineInfo>? callback) =>
        client.RequestWithLoading("/gameroom/usegamemachine", requestInfo, callback);

    public void CancelUsingGameMachine(CancelUsingGameMachineRequestInfo request, CallbackDelegate? callback) =>
        client.RequestWithLoading("/gameroom/cancelusing", request, callback);

    public void CompleteUsingGameMachine(CompleteUsingGameMachineRequestInfo request, CallbackDelegate? callback) =>
        client.RequestWithLoading("/gameroom/completeusing", request, callback);

    /// <summary>
    /// Nothing is reset locally. The request has no body, and the callback gets the time
    /// information with which the server answers.
    /// </summary>
    public void GameMachinePlaycntAndRecommendConditionInitialization(CallbackDelegate<GameMachineInitTimeResponseInfo>? callback,
        FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/gameroom/gamemachineplaycntandrecommendconditioninitialization", callback, failOver);

    public void GameRoomClaeringHouseInitialization(CallbackDelegate<GameRoomClearingHouseInitTimeResponseInfo>? callback,
        FailoverDelegate? failOver = null) =>
        client.RequestWithLoading("/gameroom/gameroomclearinghouseinitialization", callback, failOver);

    /// <summary>
    /// Has a request type of its own, while the hero, equipment and material draws below share one.
    /// </summary>
    public void ClearingHouseRewardGacha(GameRoomClearingHouseRewardGachaRequestInfo request,
        CallbackDelegate<GameRoomClearingHouseRewardGachaResponseInfo>? callback) =>
        client.RequestWithLoading("/gameroom/clearinghouserewardgacha", request, callback);

    public void ClearingHouseHeroGacha(GameRoomClaeringHouseGachaRequestInfo request,
        CallbackDelegate<GameRoomClaeringHouseHeroGachaResponseInfo>? callback) =>
        client.RequestWithLoading("/gameroom/clearinghouseherogacha", request, callback);

    /// <summary>
    /// Since the three draws take the same request, the same object would compile in any of them;
    /// the method decides what is drawn, and each has its own reply type.
    /// </summary>
    public void ClearingHouseEquipGacha(GameRoomClaeringHouseGachaRequestInfo request,
        CallbackDelegate<GameRoomClearingHouseEquipGachaResponseInfo>? callback) =>
        client.RequestWithLoading("/gameroom/clearinghouseequipgacha", request, callback);

    public void ClearingHouseMaterialGacha(GameRoomClaeringHouseGachaRequestInfo request,
        CallbackDelegate<GameRoomClearingHouseMaterialGachaResponseInfo>? callback) =>
        client.RequestWithLoading("/gameroom/clearinghouseematerialgacha", request, callback);
}
