/*
 * Lets guests sit down, get up and leave in rooms built by Stage, and checks who holds which seat
 * afterwards. Do plays actions to their end, while Begin returns at once so that a test can step
 * in with Until halfway. The feature's EventStates hold the guest who has a seat, or null, and
 * EventMains and EventInits give the places for sitting and for standing beside it.
 */
namespace Quillmoor.Tests.TacticsTests;

public sealed class SeatTests : Stage
{
    [Theory]
    [InlineData("Lobby_01")]
    [InlineData("Pub_01")]
    [InlineData("Restaurant_01")]
    [InlineData("GameRoom_01")]
    [InlineData("Shop_02")]
    public void EverySeatIsReachedSatOnAndGivenBack(string room)
    {
        HeroActor guest = Guest(Room(room));
        LevelFeatureBasicTwoState seats = guest.Seats!;
        Assert.NotEmpty(seats.EventMains);
        for (int seat = 0; seat < seats.EventMains.Count; seat++)
        {
            Do(guest, "SitDownInTargetChair " + seat, "Drinking", "SitIdle");
            Assert.True(Holds(guest, "IsSat") && !Holds(guest, "HasEmptyTargetChair " + seat));
            Assert.InRange(Vector3.Distance(seats.EventMains[seat]!.Position, guest.Position), 0, .01f);

            Do(guest, "StandUpFromChair");
            Assert.True(Holds(guest, "HasEmptyTargetChair " + seat));
            Assert.InRange(Vector3.Distance(seats.EventInits[seat]!.Position, guest.Position), 0, .01f);
        }
    }

    [Fact]
    public void TheLastSeatGoesToOneOfTwo()
    {
        LevelData pub = Room("Pub_01");
        HeroActor one = Guest(pub), other = Guest(pub), hoarder = Guest(pub);
        // Starts at 1, so seat 0 is the one left for the two rivals.
        for (int seat = 1; seat < one.Seats!.EventStates.Count; seat++) hoarder.ReserveSeat(seat);

        Begin(one, "SitDown");
        Begin(other, "SitDown");
        // Index 1 means that the first action is over, whether it succeeded or not, so the loser
        // gets here too.
        Until(() => one.Tactics.Index == 1 && other.Tactics.Index == 1);

        Assert.Equal(0, Assert.Single([one, other], guest => guest.actorState.IsSat).SeatIndex);
        Assert.False(Holds(one, "HasEmptyChair"));
    }

    [Fact]
    public void WhoGetsUpLeavesTheSeatToWhoeverHasReservedItMeanwhile()
    {
        LevelData pub = Room("Pub_01");
        HeroActor leaving = Guest(pub), next = Guest(pub);
        Do(leaving, "SitDownEx 0");

        leaving.Tactics.StartTactics("InnLeaving", clearAttachments: true);
        // No frame runs between the new script and this reservation, so the seat has to be free as
        // soon as StartTactics returns.
        Assert.True(next.ReserveSeat(0));
        Until(() => !leaving.Exists());

        // The leaver's remaining steps must not clear a seat that belongs to somebody else by now.
        Assert.Same(next, next.Seats!.EventStates[0]);
    }

    [Fact]
    public void WhoIsCalledAwayOnTheWayStopsAndGivesUpTheSeat()
    {
        HeroActor guest = Guest(Room("Pub_01"));
        Begin(guest, "SitDown");
        Until(() => guest.actorState.IsWalking);

        CallAway(guest);
        Inn.Frames(1);

        Assert.True(guest.actorState.IsStanding);
        Assert.All(guest.Seats!.EventStates, Assert.Null);
    }

    [Theory]
    [InlineData("SitDownInTargetChair 99")]
    [InlineData("SitDownEx -1")]
    [InlineData("MoveToTargetChair 99")]
    [InlineData("MoveToTargetNPCPosition 99")]
    [InlineData("StandUpFromChair")]
    [InlineData("StandUpFromBed")]
    [InlineData("MoveToLevel")]
    [InlineData("MoveToDungeon RUN")]
    [InlineData("PlayGame")]
    [InlineData("Fusion Left WALK")]
    public void WhatCannotBeDoneIsPassedOver(string action) => Assert.InRange(Do(Guest(Room("Pub_01")), action), 1, 2);
}
