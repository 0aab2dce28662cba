/*
 * Drives single figures through their action states and checks how these begin, end and clean up.
 * Bodies and rooms come from BodyTest, whose helpers step the loop frame by frame until a
 * condition holds. Most tests change the state directly or start a motion through actionControl,
 * then read actorState, Status or the clip player. The later ones turn to what hangs on a body:
 * its reservation of a level and its material.
 */
namespace Quillmoor.Tests.ActorsTests;

public sealed class BodyStateTests(Inn inn) : BodyTest(inn)
{
    /// <summary>A clip with the wrong wrap mode would hold a body for ever.</summary>
    [Theory]
    [InlineData("Bodo_01", true)]
    [InlineData("Clang_01", false)]
    [InlineData("Slime_01", true)]
    public void StatesThatEndByThemselvesLeadBackToTheStandSeenOrNot(string name, bool isSeen)
    {
        HeroActor body = Body(Room("Pub_01", isSeen), name);
        HeroActorStateType[] passing =
            [HeroActorStateType.Idle, HeroActorStateType.Hit, HeroActorStateType.Teleport, HeroActorStateType.BattleCry, HeroActorStateType.Down];
        foreach (HeroActorStateType type in passing)
        {
            body.ChangeState(type);
            // At 60 frames a second this allows 15 to 240 frames. The lower bound catches a state
            // that ends at once, the upper one a clip that loops.
            Assert.InRange(UntilState(body, HeroActorStateType.Stand), Second / 4, 4 * Second);
        }
    }

    [Fact]
    public void EveryTypeHasItsStateAndLeavesNothingBehind()
    {
        HeroActor body = Body(Room("Pub_01"));
        body.CurrentSkillSpec = Skill("Bash");
        // The enumeration itself supplies the cases, so a new type without a state of its own
        // fails here. The body is not reset between types, which means that leaving one state has
        // to undo its changes to Status.
        foreach (HeroActorStateType type in Enum.GetValues<HeroActorStateType>())
        {
            body.ChangeState(type);
            Assert.Equal(type, body.actorState.type);
            Inn.Frames(3);
        }

        // The flag acts as a sum of raises and lowerings. Zero shows that they have balanced out
        // over all the types.
        Assert.Equal(0, body.Status.FlagIsActiveSkillUsable);
        Assert.False(body.Status.IsSuperArmor);
    }

    [Fact]
    public void AnUnseenClipGoesOnWhereItWouldHaveBeen()
    {
        LevelData level = Room("Pub_01", isSeen: false);
        HeroActor body = Body(level);
        ClipPlayer clips = body.actionControl.Animation!;
        body.actionControl.IdleMotionBegin();
        Inn.Frames(Second);
        // Out of the camera's sight the clip player is switched off, so the clip's time has to be
        // made up when the room comes into view.
        Assert.False(clips.Enabled);

        level.Status.SetIsMainCamVisible(true);
        Inn.Frames(1);
        Assert.True(clips.Enabled && clips.IsPlaying("Idle_01"));
        // One unseen second must have counted. The tolerance of .04 s is a little over two frames.
        Assert.Equal(1, clips.TimeOf("Idle_01"), tolerance: .04);
    }

    [Fact]
    public void AClipInRealTimeEndsOnceWhileTheGameStandsStill()
    {
        HeroActor body = Body(Room("Pub_01"));
        int ends = 0;
        GameTime.Scale = 0;
        body.actionControl.PlayAnimationByRealTime(body, "Hit_01", _ => ends++);
        // A callback for the missing clip would add 10, so a total of 1 proves that the real clip
        // ended once and the unknown one reported nothing.
        body.actionControl.PlayAnimationByRealTime(body, "NoSuchClip", _ => ends += 10);
        Until(() => !body.actionControl.IsPlaying("Hit_01"));
        Assert.Equal(1, ends);
        // Playing in real time switches the player's clock for that clip, and it must be back on
        // game time afterwards.
        Assert.Equal(Clock.Game, body.actionControl.Animation!.Clock);
    }

    [Fact]
    public void ADrinkIsHeldUntilTheDrinkerSitsAgain()
    {
        HeroActor body = Body(Room("Pub_01"));
        body.ContainingLevel!.Status.SetIsLevelRendered(true);
        body.ChangeState(HeroActorStateType.Sit, HeroActorSitStartType.Loop);
        body.actionControl.DrinkingMotionBegin();
        PropActor cup = body.HoldingProp!;
        Inn.Frames(Second);
        Assert.True(cup.Exists() && body.actorState.IsDrinking);
        ClipPlayer clips = body.actionControl.Animation!;
        // The cup has to follow the animated mouth bone, not merely hang somewhere on the body.
        AssertNear(clips.BonePosition(clips.Skeleton!.Find("Mouth")), cup.Position, .4f);
        Until(() => body.actorState.IsSat);
        Inn.Frames(2);
        Assert.False(cup.Exists());
    }

    [Theory]
    [InlineData(HeroActorStateType.SleepL)]
    [InlineData(HeroActorStateType.SleepR)]
    public void ASleeperSnoresUntilWokenAndCountsAsAsleepUntilUp(HeroActorStateType side)
    {
        HeroActor body = Body(Room("Bedroom_01"));
        body.ChangeState(side);
        Until(() => body.Status.IsSleeping);
        Inn.Frames(10 * Second);
        SceneObject? snore = body.SleepEffect;
        Assert.True(snore.Exists());

        // Getting up removes the snore at once, while IsSleeping holds until the body has reached
        // Stand.
        body.actionControl.StandUpFromBedBegin();
        Assert.True(!snore.Exists() && body.Status.IsSleeping);
        UntilState(body, HeroActorStateType.Stand);
        Assert.False(body.Status.IsSleeping);
    }

    [Fact]
    public void InADungeonABodyStandsOnGuardAndCheersForGood()
    {
        HeroActor body = Body(Cave());
        Assert.Equal(HeroActorStateType.BStand, body.actorState.type);
        body.actionControl.BattleCry();
        // Two rounds of start, loop and end show that the cheer begins again by itself. A single
        // round would also pass if it stopped after the end clip.
        for (int round = 0; round < 2; round++)
            foreach (string clip in (string[])["BattleCryStart_01", "BattleCryLoop_01", "BattleCryEnd_01"])
                Until(() => body.actionControl.IsPlaying(clip));
        Assert.True(body.actorState.IsBattleCrying);
    }

    [Fact]
    public void AHeroHoldsOneReservationAndNoneOnceItsBodyIsGone()
    {
        LevelData first = Room("Pub_01"), second = Room("Bedroom_01");
        HeroActor body = Body(Room("Restaurant_01"));
        body.ReserveLevelToMoveIn(first);
        // The second reservation replaces the first, so the hero leaves the first level's list
        // without being told to.
        body.ReserveLevelToMoveIn(second);
        Assert.Empty(first.ReservedHeroes);
        Assert.Single(second.ReservedHeroes);

        body.ContainingLevel!.RemoveActor(body);
        body.Owner.DestroyNow();
        Assert.Empty(second.ReservedHeroes);
    }

    [Fact]
    public void ATapsOutlineGivesWayToTheConditionsAndTwinsKeepTheirOwnLooks()
    {
        LevelData cave = Cave();
        HeroActor body = Body(cave, "Slime_01", ActorFoeType.Enemy), twin = Body(cave, "Slime_01", ActorFoeType.Enemy);
        // The twin is never given a condition, so its drawn material serves as the untouched look
        // to compare with.
        Material skin = body.Owner.Find<MeshBody>()!.Material, plain = twin.Owner.Find<MeshBody>()!.DrawnMaterial!;
        body.WearBurn();
        body.WearFury();
        Color fire = skin.Outline;
        body.MaterialControl.OutlineControl.ShowPickingOutlineWithDuration(Color.White, duration: .5f);
        // The tap's white outline covers that of the burning and furious body for .5 s. One second
        // later the colour noted before the tap must be back.
        Assert.Equal((Color.White, .05f), (skin.Outline, skin.OutlineWidth));
        Inn.Frames(Second);
        Assert.Equal(fire, skin.Outline);
        Assert.Equal(Color.Clear, plain.Glaze);

        body.RemoveBurn();
        // Removing the burn brings back the plain look in all four values, though WearFury was
        // called as well.
        Assert.Equal((plain.Glaze, plain.Outline, plain.OutlineWidth, plain.Rim), (skin.Glaze, skin.Outline, skin.OutlineWidth, skin.Rim));
    }
}
