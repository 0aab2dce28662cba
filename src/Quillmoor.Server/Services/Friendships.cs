namespace Quillmoor.Server.Services;

/// <summary>Who is whose friend. A friendship is always kept on both sides; a request waits in the other's mail box.</summary>
internal sealed class Friendships(Realm realm) : RealmPart(realm)
{
    public const int MostWaitingRequests = 30;

    public IReadOnlyCollection<long> IdsOf(Player player) => Saved(player).Ids;

    public bool AreFriends(Player player, long userId) => Saved(player).Contains(userId);

    /// <summary>Those who have deleted their accounts are forgotten.</summary>
    public List<Player> Of(Player player)
    {
        List<Player> friends = [];
        foreach (long userId in IdsOf(player).ToList())
        {
            if (Realm.Neighbours.FindAnybody(userId) is { } friend) friends.Add(Realm.CatchUp(friend));
            else Saved(player).Remove(userId);
        }

        return friends;
    }

    public bool HasRoom(Player player)
    {
        LobbySpec? lobby = Tables.Lobby.GetSpecOfLevel(Floors.Find(player, LevelType.Lobby)?.Level ?? 0);
        return lobby is null || IdsOf(player).Count(userId => Players.FindById(userId) is not null) < lobby.AddFriendsLimit;
    }

    public List<Letter> RequestsTo(Player player) =>
        Mail.Waiting(player).FindAll(letter => letter.View.MailType == SharedConstants.MailType_FriendRequest);

    /// <summary>Requests bear the names that their senders have by now, and go with them.</summary>
    public void BringRequestsUpToDate(Player player)
    {
        foreach (Letter request in RequestsTo(player))
        {
            if (AskerOf(player, request) is { } asker) request.View.SenderName = asker.Account.name;
            else player.Letters.Remove(request.View.ID);
        }
    }

    public bool HasAsked(Player asker, Player asked) => RequestsTo(asked).Exists(request => AskerOf(asked, request)?.UserId == asker.UserId)
        || asker.Friends.RecentlyFriendRequestHistory.Blocks(asked.UserId, Clock.Now);

    /// <summary>Somebody who was turned down can ask again tomorrow.</summary>
    public void Ask(Player asker, Player asked)
    {
        Require.That(asker.UserId != asked.UserId, ServerFailureType.CannotBeFriendYourSelf);
        Require.That(asker.Account.name.Length > 0, ServerFailureType.UserNameNotVerified);
        Require.That(!AreFriends(asker, asked.UserId), ServerFailureType.AlreadyFriend);
        Require.That(!HasAsked(asker, asked), ServerFailureType.AlreadySendFriendRequest);
        Require.That(HasRoom(asker), ServerFailureType.MaxFriendCountOverFlow);
        Require.That(RequestsTo(asked).Count < MostWaitingRequests, ServerFailureType.MaxFriendRequestCandidateOverFlow);
        Letter request = Mail.Send(asked, SharedConstants.MailType_FriendRequest, new(), asker.Account.name);
        asked.Map<Request>(Request.Part).Add(request.View.ID, new() { AskerId = asker.UserId });
        asker.Friends.RecentlyFriendRequestHistory.Add(new() { UserID = asked.UserId, NextRequestableTime = Clock.NextMidnight });
    }

    /// <summary>Answers a request with yes. The name on it must still belong to who has sent it: that is whom the player sees.</summary>
    public void Accept(Player player, Letter request)
    {
        Player asker = Require.Present(AskerOf(player, request), ServerFailureType.FriendServerDocumentKeyNotFound);
        Require.That(asker.Account.name == request.View.SenderName, ServerFailureType.FriendServerDocumentKeyNotFound);
        Require.That(HasRoom(player) && HasRoom(asker), ServerFailureType.MaxFriendCountOverFlow);
        Join(player, asker);
    }

    /// <summary>Requests between the two are settled by it: whoever parts can ask again.</summary>
    public void Join(Player one, Player other)
    {
        Add(one, other);
        Add(other, one);

        void Add(Player player, Player friend)
        {
            if (!AreFriends(player, friend.UserId)) Saved(player).Add(friend.UserId, new() { Since = Clock.Now });
            player.Friends.RecentlyFriendRequestHistory.RemoveAll(asked => asked.UserID == friend.UserId);
            foreach (Letter settled in RequestsTo(player).Where(request => AskerOf(player, request)?.UserId == friend.UserId))
                player.Letters.Remove(settled.View.ID);
        }
    }

    public void End(Player player, long friendId)
    {
        Require.That(Saved(player).Remove(friendId), ServerFailureType.IsNotFriend);
        if (Players.FindById(friendId) is { } friend) Saved(friend).Remove(player.UserId);
    }

    public bool HasGreeted(Player sender, Player friend) => sender.Friends.RecentlyFriendShipPointSendHistory.Blocks(friend.UserId, Clock.Now);

    /// <summary>Each friend can be greeted once a day. Both gain by it.</summary>
    public void SendPoints(Player sender, Player friend)
    {
        Require.That(AreFriends(sender, friend.UserId), ServerFailureType.IsNotFriend);
        Require.That(!HasGreeted(sender, friend), ServerFailureType.AlreadySendFriendShipPoint);
        sender.Friends.RecentlyFriendShipPointSendHistory.Add(new() { UserID = friend.UserId, NextRequestableTime = Clock.NextMidnight });
        Wallet.Earn(sender, CostType.FriendshipPoint, Tables.Constants.SenderFriendShipPointCount);

        // Nobody would ever empty a neighbour's mail box, or take what a full purse has no room for.
        if (Realm.Neighbours.Contains(friend.UserId) || HasFullPurse(friend)) return;
        Goods points = Goods.Of(CostType.FriendshipPoint, Tables.Constants.ReceiverFriendShipPointCount);
        Mail.Send(friend, SharedConstants.MailType_FriendshipPoint, points, sender.Account.name);
    }

    /// <summary>Drops what is kept about requests that were answered or have expired.</summary>
    public static void ForgetSettledRequests(Player player)
    {
        SavedMap<Request> requests = player.Map<Request>(Request.Part);
        foreach (long mailId in requests.Ids.Where(id => !player.Letters.Contains(id)).ToList()) requests.Remove(mailId);
    }

    private Player? AskerOf(Player asked, Letter request) =>
        asked.Map<Request>(Request.Part).TryGetValue(request.View.ID, out Request? sent) ? Players.FindById(sent.AskerId) : null;

    /// <summary>Or will have, with the greetings that wait in the mail.</summary>
    private bool HasFullPurse(Player player) => player.Friends.FriendShipPoint
        + Mail.Waiting(player).Sum(letter => letter.Goods.Money.GetValueOrDefault(CostType.FriendshipPoint)) >= Tables.Constants.MaxFriendShipPoint;

    private static SavedMap<Friendship> Saved(Player player) => player.Map<Friendship>("friendships");

    private sealed class Friendship
    {
        public UTCDateTime Since { get; set; }
    }

    private sealed class Request
    {
        public const string Part = "friend-requests";

        public long AskerId { get; set; }
    }
}
