/*
 * Changes a player's friendship points and goodbye allowance in place on the record that is passed
 * in, with the time supplied by the caller. Spending checks the balance first and throws before
 * anything has changed. UseFriendDeleteCount knows no time and never refills, so
 * FriendDeleteCountStatusUpdate has to run before it.
 */
using Orvane.Network.API.Definitions.Exceptions;

namespace Orvane.Base.Common.Rules;

/// <summary>The rules of a player's friendship points and of the day's allowance of goodbyes.</summary>
public static class FriendSystemDataExtension
{
    public static void AddFriendShipPoint(this FriendSystemData data, int gainedFriendShipPoint, QuillmoorConstants constants, UTCDateTime now)
    {
        // Points above the maximum are lost: with a maximum of 100, 95 plus 10 gives 100.
        data.FriendShipPoint = Math.Clamp(data.FriendShipPoint + gainedFriendShipPoint, 0, constants.MaxFriendShipPoint);
        data.FriendShipPointTimeStamp = now;
    }

    public static void UseFriendShipPoint(this FriendSystemData data, int needFriendShipPoint, UTCDateTime now)
    {
        if (data.FriendShipPoint < needFriendShipPoint) throw new GameServerException(ServerFailureType.NotEnoughFriendShipPoint);
        data.FriendShipPoint -= needFriendShipPoint;
        data.FriendShipPointTimeStamp = now;
    }

    /// <summary>Refills the allowance once a midnight of the server has passed.</summary>
    public static void FriendDeleteCountStatusUpdate(this FriendSystemData data, UTCDateTime now)
    {
        long stamp = data.FriendDeleteTimeStamp.ToUniversalTime().Ticks;
        // Rounds the stamp up to a UTC midnight: 15:00 gives the midnight that ends that day,
        // while a stamp exactly at midnight stays. The refill comes only after that moment, not at
        // it.
        long midnight = (stamp + TimeSpan.TicksPerDay - 1) / TimeSpan.TicksPerDay * TimeSpan.TicksPerDay;
        if (midnight >= now.ToUniversalTime().Ticks) return;
        data.FriendDeleteRemainingCount = SharedConstants.MaxFriendShipDeleteRemainingCount;
        data.FriendDeleteTimeStamp = now;
    }

    public static void UseFriendDeleteCount(this FriendSystemData data)
    {
        if (data.FriendDeleteRemainingCount <= 0) throw new GameServerException(ServerFailureType.NotEnoughFriendDeleteCount);
        data.FriendDeleteRemainingCount--;
    }

    /// <summary>Whether one of the record's histories still bars a player.</summary>
    public static bool Blocks(this List<FriendRequestHistoryInfo> history, long userId, UTCDateTime now) =>
        history.Exists(entry => entry.UserID == userId && entry.NextRequestableTime > now);
}
