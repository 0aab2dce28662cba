/*
 * Follows one guest who sits down at a game, and checks when the seat is given up and when gold is
 * paid. Seated replaces the guest's tactics with a short script and returns the seat taken. The
 * single test runs three rounds with the same guest: called away, paid, and refused by the server.
 * The request count runs on through all of them.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GameRoomTests;

public sealed class GameRoomSeatTests : GameRoomTest
{
    private const string Start = "/gameroom/start";

    private static List<GameRoomManager.Sit> Seats => Game.GameRoomManager.GetSitList(Room);

    [Fact]
    public void AGuestPaysForAGameUnlessCalledAwayAndGivesUpTheSeat()
    {
        EmptyTheInn();
        HeroData hero = Game.PlayerData.HeroManager.AllHiredHeroes[0];
        Game.Run(Game.HeroSpawnManager.SpawnHero(hero, Room, enterOnInit: true, throughLeftDoor: true, ActorFoeType.Friend));
        // The guest must be inside and done with the arrival tactics before Seated puts its own
        // script in place.
        Until(() => hero.Actor is { ContainingLevel: not null, Tactics.TacticsName: not ClientConstants.Tactics_NewlyActivatedHeroFromLeft });
        HeroActor guest = hero.Actor!;
        long gold = PlayedGame.Account.GoldCount;

        GameRoomManager.Sit seat = Seated(guest);
        Play("wait 2");
        // The interrupt comes before the game is over, so the seat is freed without a start
        // request.
        hero.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, "JustStay");
        Play("wait 10");
        Assert.Equal((null, 0), (seat.usingHero, game.Proxy.Count(Start)));

        HeroData other = Game.PlayerData.HeroManager.AllHiredHeroes[1];
        // Another hero fills the seats except EventSitMain_04, so the guest has to take that one
        // and the room is then full.
        Seats.ForEach(any => any.usingHero = any.SitMain.Name == "EventSitMain_04" ? null : other);
        seat = Seated(guest);
        Assert.False(Game.GameRoomManager.IsExistEmptySit(Room));
        // Index 1 is the script's Stay line, which follows once PlayGame has succeeded.
        Until(() => guest.Tactics.Index == 1);

        Assert.Equal(gold + Game.HeroSpec.Find(hero.HeroSpec.Personality)!.GamblingGold, PlayedGame.Account.GoldCount);
        Assert.Equal((null, false), (seat.usingHero, guest.actorState.IsSat));

        // The player has asked for nothing, and is told nothing.
        game.Proxy.Refuse(Start, ServerFailureType.NoSpec);
        seat = Seated(guest);
        Until(() => seat.usingHero is null);
        Assert.Equal((2, 0), (game.Proxy.Count(Start), Stack.Count));
    }

    private static GameRoomManager.Sit Seated(HeroActor guest)
    {
        Dictionary<string, string> script = new() { ["Test"] = ">SuccessType SuccNext\nAlways PlayGame\nAlways Stay -1" };
        guest.Tactics.StartTactics(TacticsSpecLoader.LoadFromTextAsset("Test", script)!, clearAttachments: false);
        Play("wait 1");
        Until(() => guest.actorState.IsSat);
        return Seats.Single(seat => seat.usingHero == guest.HeroData);
    }
}
