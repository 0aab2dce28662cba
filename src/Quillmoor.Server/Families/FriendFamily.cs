/*
 * Handles friend lists, requests, friendship points and deletions, and lets neighbours take part
 * as if they were players. The rules of friendship sit in Friendships; this class adds what the
 * neighbours do of themselves. They accept requests at once, one may ask the player first, and
 * those who are friends send points once a day. NeighbourDays, a record of each player, holds when
 * the next greeting and the next request may come.
 */
namespace Quillmoor.Server.Families;

internal sealed class FriendFamily(Realm realm) : Family(realm)
{
    private const int Recommended = 10, MostRequestsOfNeighbours = 3;

    private Friendships Friendships => Realm.Friendships;

    private Neighbours Neighbours => Realm.Neighbours;

    public override void Prepare(Player player)
    {
        // CatchUp removes entries from both lists, so neither may be null.
        player.Friends.RecentlyFriendRequestHistory ??= [];
        player.Friends.RecentlyFriendShipPointSendHistory ??= [];
    }

    public override void CatchUp(Player player)
    {
        FriendSystemData friends = player.Friends;
        friends.RecentlyFriendRequestHistory.RemoveAll(entry => entry.NextRequestableTime <= Clock.Now);
        friends.RecentlyFriendShipPointSendHistory.RemoveAll(entry => entry.NextRequestableTime <= Clock.Now);
        // A neighbour's own catch-up sends no greetings, and a player without friends needs no
        // look at the day.
        if (Friendships.IdsOf(player).Count > 0 && !Neighbours.Contains(player.UserId)) LetNeighboursGreet(player);
    }

    [Operation("/friend/getfriendsystemdata")]
    public FriendSystemData GetFriendSystemData(Player player)
    {
        // Brings the deletion count up to the present first, so the client doesn't see an old one.
        player.Friends.FriendDeleteCountStatusUpdate(Clock.Now);
        Friendships.ForgetSettledRequests(player);
        return player.Friends;
    }

    [Operation("/friend/enquiryallfriend")]
    public List<AccountEnquiryResult> EnquiryAllFriend(Player player) => Friendships.Of(player).ConvertAll(friend => friend.Profile());

    /// <summary>Who looks for friends is also found: once a day a neighbour asks first.</summary>
    [Operation("/friend/getrecommendfriendlist")]
    public List<AccountEnquiryResult> GetRecommendFriendList(Player player)
    {
        // Copies the ids, because Shuffle reorders the array it is given.
        long[] ids = [.. Neighbours.Ids];
        Realm.Random.Shuffle(ids);
        // Takes one more than is shown. The query is lazy, so neighbours are visited only until
        // eleven suitable ones are found.
        List<Player> strangers = [.. ids.Select(Neighbours.Visit).Where(neighbour => CouldBefriend(player, neighbour)).Take(Recommended + 1)];
        NeighbourDays days = DaysOf(player);
        // With 11 strangers, the first ten are listed and the one at index 10 sends a request;
        // with ten or fewer nobody asks. Three open requests also hold it back.
        if (strangers.Count > Recommended && days.NextRequest <= Clock.Now && Friendships.RequestsTo(player).Count < MostRequestsOfNeighbours)
        {
            days.NextRequest = Clock.NextMidnight;
            Friendships.Ask(strangers[Recommended], player);
        }

        return [.. strangers.Take(Recommended).Select(stranger => stranger.Profile())];
    }

    /// <summary>Neighbours say yes at once.</summary>
    [Operation("/friend/sendfriendrequest")]
    public void SendFriendRequest(Player player, long userId)
    {
        Player asked = Find(userId, ServerFailureType.InvalidUserID);
        Friendships.Ask(player, asked);
        // Between players the request simply stays open until it is answered.
        if (!Neighbours.Contains(userId)) return;
        // Only the neighbour's room is checked here, since the neighbour has no client to answer
        // with.
        Require.That(Friendships.HasRoom(asked), ServerFailureType.MaxFriendRequestCandidateOverFlow);
        Friendships.Join(player, asked);
    }

    [Operation("/friend/sendfriendshippoint")]
    public void SendFriendShipPoint(Player player, long[] userIds)
    {
        // The list must hold at least one id and has an upper limit, and no id is handled twice.
        foreach (long userId in Require.Distinct(userIds, 1, SharedConstants.LongestListInRequest))
            Friendships.SendPoints(player, Find(userId, ServerFailureType.IsNotFriend));
    }

    [Operation("/friend/deletefriend")]
    public void DeleteFriend(Player player, long[] userIds)
    {
        player.Friends.FriendDeleteCountStatusUpdate(Clock.Now);
        foreach (long userId in Require.Distinct(userIds, 1, SharedConstants.LongestListInRequest))
        {
            Friendships.End(player, userId);
            // Counted after End, so a deletion that is refused doesn't use one up.
            player.Friends.UseFriendDeleteCount();
        }
    }

    /// <summary>
    /// Looks among players and neighbours alike, and brings the account up to date before it is
    /// used. The caller picks the failure for an unknown id.
    /// </summary>
    private Player Find(long userId, ServerFailureType failure) => Realm.CatchUp(Require.Present(Neighbours.FindAnybody(userId), failure));

    /// <summary>
    /// A request open in either direction rules a neighbour out, as it would only be asked again.
    /// </summary>
    private bool CouldBefriend(Player player, Player neighbour) => !Friendships.AreFriends(player, neighbour.UserId)
        && !Friendships.HasAsked(player, neighbour) && !Friendships.HasAsked(neighbour, player) && Friendships.HasRoom(neighbour);

    /// <summary>On each day on which the player comes.</summary>
    private void LetNeighboursGreet(Player player)
    {
        NeighbourDays days = DaysOf(player);
        if (days.NextGreeting > Clock.Now) return;
        // A player who comes at 09:00 and again at 20:00 is greeted once; the first visit after
        // midnight brings the next greeting.
        days.NextGreeting = Clock.NextMidnight;
        foreach (Player friend in Friendships.IdsOf(player).Where(Neighbours.Contains).Select(Neighbours.Visit))
        {
            // Skips friends whose points have already been sent.
            if (!Friendships.HasGreeted(friend, player)) Friendships.SendPoints(friend, player);
        }
    }

    private static NeighbourDays DaysOf(Player player) => player.Record<NeighbourDays>("neighbour-days");

    /// <summary>
    /// The two times run apart: a greeting doesn't delay a neighbour's request, nor the other way
    /// round.
    /// </summary>
    private sealed class NeighbourDays
    {
        public UTCDateTime NextGreeting { get; set; }

        public UTCDateTime NextRequest { get; set; }
    }
}
