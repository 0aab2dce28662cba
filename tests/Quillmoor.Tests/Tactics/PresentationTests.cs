/*
 * Plays the staged scenes of the training room: fusion, genuine fusion between partners, and the
 * entrances of new and evolving heroes. Each test starts a script on a guest, mostly a hidden one,
 * waits for a status or motion, and then checks place, visibility or direction.
 */
namespace Quillmoor.Tests.TacticsTests;

public sealed class PresentationTests : Stage
{
    private readonly LevelData room;

    public PresentationTests() => room = Room("TrainingRoom_01");

    [Theory]
    [InlineData("Left", LevelFeatureType.FusionL, HeroActorStateType.FusionL)]
    [InlineData("Right", LevelFeatureType.FusionR, HeroActorStateType.FusionR)]
    [InlineData("Main", LevelFeatureType.Fusion, HeroActorStateType.FusionMain)]
    public void AHiddenHeroAppearsAndBeginsItsPartOnItsSpot(string part, LevelFeatureType points, HeroActorStateType motion)
    {
        HeroActor hero = Hidden();
        Begin(hero, $"Fusion {part} RUN");
        // The main hero shows itself after one second, the side ones after two, with three frames
        // of slack.
        Assert.InRange(Until(() => !hero.Status.IsHidden), part == "Main" ? 60 : 120, part == "Main" ? 63 : 123);

        // Calling the hero away must not rob it of its part: the fusion motion is still awaited
        // afterwards.
        CallAway(hero);
        Until(() => hero.actorState.type == motion);

        Assert.InRange((hero.Position - hero.Feature(points)!.EventMains[0]!.Position).Length(), 0, .1f);
    }

    [Fact]
    public void GenuineFusionWaitsForThePartnerAndMirrorsTheRightOne()
    {
        HeroActor left = Hidden(), right = Hidden();
        left.HeroData.genuineFunsionTarget = right.HeroData;
        right.HeroData.genuineFunsionTarget = left.HeroData;
        left.HeroData.StartTactics(ClientConstants.Tactics_GenuineFusionLeft);
        // Eight seconds alone must leave the left hero ready but still standing; only the
        // partner's script lets both begin to move.
        Inn.Frames(8 * FramesPerSecond);
        Assert.True(left.Status.IsFusionReady && left.actorState.IsStanding);

        right.HeroData.StartTactics(ClientConstants.Tactics_GenuineFusionRight);
        Until(() => left.Status.IsFusionMoveBegun && right.Status.IsFusionMoveBegun);

        // A negative X scale is the mirror image, so the two face each other's way.
        Assert.True(left.Owner.LocalScale.X > 0 && right.Owner.LocalScale.X < 0);
    }

    [Fact]
    public void EntrancesEndInTheMiddleOfTheRoom()
    {
        HeroActor newcomer = Guest(room), evolving = Hidden();
        Begin(newcomer, "GachaHeroIncoming");
        // One hero is in the room already while the other is sent in through a door, yet both must
        // end in the same middle.
        room.AddEnteringHeroFromDoor(evolving.HeroData, ActorFoeType.Friend, ClientConstants.Tactics_EvolutionHeroEntering, doorIndex: 1);

        Until(() => newcomer.actorState.IsBattleCrying);
        // Both conditions must hold in the same frame, so the earlier of the two has to wait for
        // the later.
        Until(() => newcomer.Tactics.Index == 1 && evolving.Status.IsEvolutionMoveDone);

        Assert.False(evolving.Status.IsHidden);
        // Only X is compared; depth and height may differ.
        Assert.All([newcomer, evolving], hero => Assert.Equal(room.LvRendering!.Owner.Position.X, hero.Position.X, tolerance: .001f));
    }

    private HeroActor Hidden()
    {
        HeroActor hero = Guest(room);
        HeroProcedure.HideHero(hero);
        return hero;
    }
}
