/*
 * Carries out the player's friend actions: it checks what the client already knows, asks for
 * confirmation where needed, and then calls the server. After a success that changes friends, it
 * updates or syncs the FriendSyncronizer first and only then tells the player and runs the
 * callback, so a callback can read the new list. Failures pass through IsRefusal: a real refusal
 * becomes a message, anything else goes to the default failover. The class keeps no state of its
 * own and reads it from Game at each call.
 */
namespace Quillmoor;

/// <summary>What a player does with friends. A refusal ends in a notification, and the callback is then not called.</summary>
public static class FriendProcedure
{
    private const string NamePlaceholder = "{userName}";

    public static FriendSyncronizer Friends => Account.FriendSyncronizer;

    /// <summary>Nothing where the lobby's level has no row: the server then decides.</summary>
    public static int? FriendLimit => Game.LobbySpecManager.GetSpecOfLevel(Lobby?.Level ?? 0)?.AddFriendsLimit;

    /// <summary>
    /// Asks the send history anew at each read. Before the server's first answer there is no list,
    /// and the result is empty rather than null.
    /// </summary>
    public static long[] NotGreetedToday =>
        [.. (Friends.FriendList ?? []).Select(friend => friend.UserID).Where(id => !IsFriendShipPointSended(id))];

    internal static LevelData? Lobby => Game.PlayerData.LevelManager.FindLevel(LevelType.Lobby);

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>Tells the player when the list is full.</summary>
    public static bool CheckRoomForFriend()
    {
        // With an absent list or limit the comparison is false, so an unknown state counts as room
        // and the server decides. A list of 30 at a limit of 30 is full.
        bool isFull = Friends.FriendList?.Length >= FriendLimit;
        if (isFull) Say(ConstString.UI_Friend_CannotAcceptMore);
        return !isFull;
    }

    public static void FindFriend(string? userName, Action<AccountEnquiryResult> callback)
    {
        if (string.IsNullOrEmpty(userName)) Say(ConstString.UI_PleaseInputName);
        else if (NameRules.AreOne(userName, Account.UserName)) Say(ConstString.UI_CannotTryFindSelf);
        else Game.Network.Account.EnquiryAccount(userName, callback.Invoke, failure => Refuse(failure, ConstString.UI_CannotFindUser));
    }

    public static void SendFriendRequest(AccountEnquiryResult target, Action? callback)
    {
        // Checked before the question, so that no one confirms a request that can't be made. The
        // same local function is asked again in OnSent, when the list may have changed.
        if (IsFriend())
        {
            Say(ConstString.UI_AlreadyFriend);
            return;
        }

        if (!CheckRoomForFriend()) return;
        UiWinSimpleConfirm.CreateB1(ConstString.UI_AreYouReallyFriendRequest.Replace(NamePlaceholder, Markup.Literal(target.UserName)),
            () => Game.Network.Friend.SendFriendRequest(target.UserID, () => Friends.SyncAndGoOn(OnSent), OnRefused));

        bool IsFriend() => Friends.FriendList?.Any(friend => friend.UserID == target.UserID) == true;

        // Some say yes at once.
        void OnSent()
        {
            // Runs after the sync, so a target who is now in the list has become a friend at once.
            // If the sync itself was refused, the old list is read and the player hears only that
            // the request was sent.
            bool isFriend = IsFriend();
            Say(isFriend ? ConstString.UI_Friend_AcceptDone : ConstString.UI_Friend_SendRequestDone);
            // They may have asked first, which is settled by it.
            if (isFriend) Game.PlayerData.MailBox.UpdateNow();
            callback?.Invoke();
        }

        // Only the wording is chosen here. Refuse still decides whether it is shown, so a lost
        // connection never reaches the player as one of these messages.
        static FailoverActions OnRefused(ServerFailureType failure) => Refuse(failure, failure switch
        {
            ServerFailureType.AlreadyFriend => ConstString.UI_AlreadyFriend,
            ServerFailureType.MaxFriendRequestCandidateOverFlow => ConstString.UI_MaxFriendRequestCandidateOverFlow,
            ServerFailureType.AlreadySendFriendRequest => ConstString.UI_AlreadySendFriendRequest,
            _ => ConstString.ServerResponseFailed,
        });
    }

    public static void SendFriendShipPoint(long[] targets, Action? callback)
    {
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        int due = targets.Length * constants.SenderFriendShipPointCount;
        // Clamped at 0 for a purse already above its maximum. For example, with 3 targets at 10
        // points each, a maximum of 100 and 85 held, due is 30 and room is 15, so the player is
        // asked before points are lost.
        long room = Math.Max(0, constants.MaxFriendShipPoint - Account.FriendshipPoint);
        if (targets.Length == 0) Say(ConstString.UI_NoTargetSendFriendShipPoint);
        else if (due <= room) Send();
        else UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_FriendshipPointPurseTooSmallMsg, due, room), Send);

        void Send() => Game.Network.Friend.SendFriendShipPoint(targets, OnAccepted, OnRefused);

        void OnAccepted()
        {
            // The gain is measured around ApplySentPoints instead of being taken from due, so the
            // window reports what was really added. A gain below due is what marks the purse as
            // full.
            long before = Account.FriendshipPoint;
            Friends.ApplySentPoints(targets);
            int received = (int)(Account.FriendshipPoint - before);
            Friends.SyncAndGoOn(() => OnSent(received));
        }

        void OnSent(int received)
        {
            UIWinAmountOfFriendshipPoints.Create(
                sendPoints: targets.Length * constants.ReceiverFriendShipPointCount,
                getPoints: received,
                isPurseFull: received < due);
            callback?.Invoke();
        }

        static FailoverActions OnRefused(ServerFailureType failure)
        {
            // A refusal suggests that the client's history or list is out of date, so both are
            // fetched again. Other failures are left to the default failover, without a sync from
            // here.
            if (IsRefusal(failure)) Friends.SyncToServer();
            return Refuse(failure, ConstString.UI_FailureText);
        }
    }

    public static void SendFriendShipPointToAllFriends(Action? callback)
    {
        // The pattern covers both an absent and an empty list. If there are friends but all were
        // greeted, the target array is empty and SendFriendShipPoint says so, without calling
        // back.
        if (Friends.FriendList is not { Length: > 0 }) Say(ConstString.UI_Frined_NoFriends);
        else SendFriendShipPoint(NotGreetedToday, callback);
    }

    /// <summary>
    /// Without a record the result is null, which counts as not sent.
    /// </summary>
    public static bool IsFriendShipPointSended(long userID) =>
        Friends.FriendSystemData?.RecentlyFriendShipPointSendHistory.Blocks(userID, TimeManager.Now) == true;

    public static void DeleteFriend(AccountEnquiryResult friend, Action callback)
    {
        // The name goes into the text before string.Format runs, so its braces are doubled: "a{0}"
        // becomes "a{{0}}" and is shown as "a{0}". Otherwise Format would fill it with the count
        // or throw. The named placeholder must also be gone by then, since Format can't parse it.
        string name = Markup.Literal(friend.UserName).Replace("{", "{{").Replace("}", "}}");
        string question = string.Format(
            ConstString.UI_AreYouDeleteFriend.Replace(NamePlaceholder, name), SharedConstants.MaxFriendShipDeleteRemainingCount);
        UiWinSimpleConfirm.CreateB1(question, () => Game.Network.Friend.DeleteFriend([friend.UserID], OnDeleted, OnRefused));

        void OnDeleted()
        {
            // Removed locally first, so the friend disappears even when the following sync is
            // refused.
            Friends.ApplyDeletion(friend.UserID);
            Friends.SyncAndGoOn(() => UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_DeleteDone, callback));
        }

        static FailoverActions OnRefused(ServerFailureType failure)
        {
            if (!IsRefusal(failure)) return FailoverActions.RunDefaultFailover;
            bool isUsedUp = failure == ServerFailureType.NotEnoughFriendDeleteCount;
            // The message waits for the sync, which goes on after a refusal too. NONE is returned
            // straight away, because this failure is dealt with here.
            Friends.SyncAndGoOn(() => Say(isUsedUp ? ConstString.UI_OverflowFriendDeleteLimit : ConstString.UI_FailureText));
            return FailoverActions.NONE;
        }
    }

    public static void CheckInviteCode(string code, Action<AccountEnquiryResult>? callback) =>
        Game.Network.Friend.CheckInviteCode(code, owner => callback?.Invoke(owner), OnWrongCode);

    public static void RecommendFriend(AccountEnquiryResult owner, Action? callback) => Game.Network.Friend.RecommendFriend(owner, () =>
    {
        // Set only once the server has accepted. UIFriendRecommend reads this flag to close its
        // code input.
        Account.SetInviteCodeEntered(true);
        callback?.Invoke();
    }, OnWrongCode);

    private static FailoverActions OnWrongCode(ServerFailureType failure) => Refuse(failure, ConstString.UI_Friend_WrongInviteCode);

    /// <summary>A lost connection tells nothing of names, codes and friends; that a record can't be read is said of a name that nobody has.</summary>
    private static bool IsRefusal(ServerFailureType failure) =>
        NetworkEnvironment.IsRefusal(failure) || failure == ServerFailureType.CouchbaseReadFailed;

    /// <summary>
    /// Gives the failure handler its answer: NONE when the message has settled the matter, the
    /// default failover when the failure says nothing about the request.
    /// </summary>
    private static FailoverActions Refuse(ServerFailureType failure, string message)
    {
        if (!IsRefusal(failure)) return FailoverActions.RunDefaultFailover;
        Say(message);
        return FailoverActions.NONE;
    }

    private static void Say(string message) => UiWinSimpleNotification.CreateA1(message);
}
