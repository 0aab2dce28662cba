/*
 * Sends honor arena operations to paths under /honorarena, all through RequestWithLoading, and
 * keeps no match or season state itself. A fight is a pair of calls: BeginBattle delivers the
 * opponent data as an ArenaPlayerInfo, and EndBattle reports the outcome. The remaining calls read
 * status, candidates and rankings, or store choices such as the rune and mascot. Callers hold on
 * to whatever they need from one callback to the next call.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The honor arena: matching, fights, and the winners of past seasons.</summary>
public class HonorArena(RawClientRequestHelper client)
{
    public void Enter(CallbackDelegate? callback) =>
        client.RequestWithLoading("/honorarena/enter", callback);

    /// <summary>
    /// Only asks about the count; drawing new candidates is the separate RefreshMatching request,
    /// with its own result type.
    /// </summary>
    public void CheckFreeRefreshCount(CallbackDelegate<HonorArenaFreeRefreshMatchingCountCheckInfo>? callback) =>
        client.RequestWithLoading("/honorarena/checkfreerefreshcount", callback);

    public void RefreshMatching(CallbackDelegate<HonorArenaRefreshMatchingResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/refreshmatching", callback, failover);

    /// <summary>
    /// Reads candidates without asking for a new draw, so it suits reopening a screen, while
    /// RefreshMatching requests a change.
    /// </summary>
    public void GetMatching(CallbackDelegate<HonorArenaMatchingCandidatesInfo>? callback) =>
        client.RequestWithLoading("/honorarena/getmatching", callback);

    public void BeginBattle(HonorArenaBeginRequestInfo request, CallbackDelegate<ArenaPlayerInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/beginbattle", request, callback, failover);

    /// <summary>
    /// The payload is a bare bool with no opponent or battle ID, so the call itself doesn't say
    /// which fight it ends.
    /// </summary>
    public void EndBattle(bool isVictory, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/endbattle", isVictory, callback, failover);

    public void Calculate(CallbackDelegate<HonorArenaSeasonRewardInfo>? callback) =>
        client.RequestWithLoading("/honorarena/calculate", callback);

    public void Status(CallbackDelegate<ArenaStatusInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/status", callback, failover);

    /// <summary>
    /// Packs both bounds into one object because a request carries a single payload. They pass
    /// through unchanged: 1 and 50 become Start = 1 and End = 50.
    /// </summary>
    public void SelectLeaderboard(long start, long end, CallbackDelegate<ArenaRankerShortProfile[]>? callback) =>
        client.RequestWithLoading("/honorarena/selectleaderboard", new ArenaLeaderboardSelectRequestInfo { Start = start, End = end }, callback);

    /// <summary>
    /// Answers with the same ArenaStatusInfo as Status, so one handler can serve both and no extra
    /// status request is needed after a refill.
    /// </summary>
    public void RefillHonorArenaTicket(CallbackDelegate<ArenaStatusInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/refillticket", callback, failover);

    public void GetHonorArenaRankerOfTheLast5Weeks(CallbackDelegate<ArenaRankerShortProfile[]>? callback) =>
        client.RequestWithLoading("/honorarena/rankersof5weeks", callback);

    /// <summary>
    /// Selects by hero grade, whereas GetHonorArenaRankerPartyInfo selects by season index; both
    /// values go out bare.
    /// </summary>
    public void GetHonorArenaRankerOfTheGradeListInfo(HeroGrade grade, CallbackDelegate<HonorArenaRankerListInfo>? callback) =>
        client.RequestWithLoading("/honorarena/rankersofthegrade", grade, callback);

    public void GetHonorArenaRankerPartyInfo(int seasonIndex, CallbackDelegate<HonorArenaRankerPartyInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/rankerpartyoftheseason", seasonIndex, callback, failover);

    /// <summary>
    /// Delivers one profile, not an array, unlike the other calls that return
    /// ArenaRankerShortProfile.
    /// </summary>
    public void GetSuperGrandSlamUserProfile(CallbackDelegate<ArenaRankerShortProfile>? callback) =>
        client.RequestWithLoading("/honorarena/getsupergrandslammer", callback);

    public void GetSuperGrandSlamPartyInfo(CallbackDelegate<HonorArenaSuperGrandSlamRankerParyInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/getsupergrandslamparty", callback, failover);

    /// <summary>
    /// Sends the rune's index and gets no data back; read the stored choice with
    /// GetSuperGrandSlamRune.
    /// </summary>
    public void SetSuperGrandSlamRune(int runeIndex, CallbackDelegate? callback) =>
        client.RequestWithLoading("/honorarena/setsupergrandslamrune", runeIndex, callback);

    public void GetSuperGrandSlamRune(CallbackDelegate<HonorArenaSuperGrandSlamRuneInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/getsupergrandslamrune", callback, failover);

    public void SetWinnerMascotCharacter(string characterUniqueName, CallbackDelegate? callback) =>
        client.RequestWithLoading("/honorarena/setwinnermascot", characterUniqueName, callback);

    public void GetWinnerMascotCharacter(CallbackDelegate<HonorArenaWinnerMascotInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/honorarena/getwinnermascot", callback, failover);

    /// <summary>
    /// Yields the same ArenaPlayerInfo type as BeginBattle, but for a chosen user ID and without
    /// the begin request.
    /// </summary>
    public void GetPartyInfo(long userID, CallbackDelegate<ArenaPlayerInfo>? callback) =>
        client.RequestWithLoading("/honorarena/getpartyinfo", userID, callback);
}
