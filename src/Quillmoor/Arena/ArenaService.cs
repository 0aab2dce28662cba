/*
 * Sends each request to the ordinary or the honor arena's endpoint, so that callers choose once,
 * when they make the value, and needn't branch again. It holds nothing but that choice; the
 * default value stands for the ordinary arena. Answers go straight to the caller's callback,
 * except in Calculate, which refreshes the mailbox first. BeginBattle is the one request whose
 * data differs between the two arenas.
 */
namespace Quillmoor;

/// <summary>The requests that the arena and the honor arena have in common.</summary>
public readonly record struct ArenaService(bool IsHonorArena)
{
    /// <summary>
    /// Looked up anew at each access, so it follows the constants that are loaded at that moment.
    /// </summary>
    public ArenaTerms Terms => ArenaTerms.Of(Game.QuillmoorConstantSpecManager.Constants, IsHonorArena);

    private static NetworkAPI Network => Game.Network;

    /// <summary>A score reached for the first time and a season's rank are rewarded by mail.</summary>
    public static void FetchRewards() => Game.PlayerData.MailBox.UpdateNow();

    public void Status(CallbackDelegate<ArenaStatusInfo> callback)
    {
        if (IsHonorArena) Network.HonorArena.Status(callback);
        else Network.Arena.Status(callback);
    }

    public void Enter(CallbackDelegate callback)
    {
        if (IsHonorArena) Network.HonorArena.Enter(callback);
        else Network.Arena.Enter(callback);
    }

    /// <summary>
    /// The server's answer is dropped. What counts is that the mailbox is asked for the rewards
    /// before the caller goes on, which is why the callback runs last.
    /// </summary>
    public void Calculate(Action callback)
    {
        if (IsHonorArena) Network.HonorArena.Calculate(_ => OnCalculated());
        else Network.Arena.Calculate(_ => OnCalculated());

        void OnCalculated()
        {
            FetchRewards();
            callback();
        }
    }

    /// <summary>
    /// The failover is handed on as it is, here and for the start and end of a battle; the other
    /// requests take none.
    /// </summary>
    public void RefillTicket(CallbackDelegate<ArenaStatusInfo> callback, FailoverDelegate failover)
    {
        if (IsHonorArena) Network.HonorArena.RefillHonorArenaTicket(callback, failover);
        else Network.Arena.RefillArenaTicket(callback, failover);
    }

    /// <param name="enemy">Only the honor arena lets the player choose.</param>
    public void BeginBattle(
        ArenaBeginRequestInfo request, ArenaPlayerInfo? enemy, CallbackDelegate<ArenaPlayerInfo> callback, FailoverDelegate failover)
    {
        // The ordinary arena gets the request unchanged, and the enemy is ignored.
        if (!IsHonorArena)
        {
            Network.Arena.BeginBattle(request, callback, failover);
            return;
        }

        // The honor arena needs its own request type, which is filled field by field. Whatever
        // else the ordinary request comes to carry has to be copied here too, or the honor arena
        // won't receive it. The enemy must not be null on this path.
        HonorArenaBeginRequestInfo chosen = new()
        {
            PartyInfo = request.PartyInfo,
            DungeonPartyInfo = request.DungeonPartyInfo,
            UseGem = request.UseGem,
            HelpItemUniqueIndex = request.HelpItemUniqueIndex,
            MatchingTargetUser = enemy!,
        };
        Network.HonorArena.BeginBattle(chosen, callback, failover);
    }

    public void EndBattle(bool isVictory, CallbackDelegate callback, FailoverDelegate failover)
    {
        if (IsHonorArena) Network.HonorArena.EndBattle(isVictory, callback, failover);
        else Network.Arena.EndBattle(isVictory, callback, failover);
    }

    public void SelectLeaderboard(long start, long end, CallbackDelegate<ArenaRankerShortProfile[]> callback)
    {
        if (IsHonorArena) Network.HonorArena.SelectLeaderboard(start, end, callback);
        else Network.Arena.SelectLeaderboard(start, end, callback);
    }

    public void GetPartyInfo(long userID, CallbackDelegate<ArenaPlayerInfo> callback)
    {
        if (IsHonorArena) Network.HonorArena.GetPartyInfo(userID, callback);
        else Network.Arena.GetPartyInfo(userID, callback);
    }
}
