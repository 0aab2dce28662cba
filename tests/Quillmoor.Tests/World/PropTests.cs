/*
 * Checks props from their fall through the tap and the server's answer to the account, and also
 * props held in a hand or placed in a level. The Dump methods for gold, gems, trash and event
 * items tell whether something fell. A tap sends a request through the Proxy, which counts it and
 * can be told to refuse it or to rewrite the answer. PropDropped is cleared where the same guest
 * is to drop again, and the played clock is moved on to get past daily limits.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.QuietInn;

namespace Quillmoor.Tests.WorldTests;

public sealed class PropTests : IDisposable
{
    private readonly QuietInn inn = new();

    /// <summary>
    /// Inactive props count too, because those on a floor out of view are inactive but still there.
    /// </summary>
    private static List<PropActor> Props => Scene.FindAll<PropActor>(inactive: true);

    private static List<TrashPickingEventRewardIconHandler> Icons => Scene.FindAll<TrashPickingEventRewardIconHandler>();

    public void Dispose() => inn.Dispose();

    [Fact]
    public void WhatFallsIsCollectedByATapAndIsStillOwnedAfterARestart()
    {
        (long Gold, long Gems, int Items) start = Owned();
        HeroActor guest = AddGuest();
        Collect(guest.DumpGoldProp());
        Collect(guest.DumpGemProp());
        for (int i = 0; i < 8; i++)
        {
            guest.PropDropped = false;
            Collect(guest.DumpTrash());
        }

        (long Gold, long Gems, int Items) owned = Owned();
        Assert.True(owned.Gold > start.Gold && owned.Gems > start.Gems && owned.Items > start.Items, $"{start} became {owned}");
        inn.Played.StartOn("device");
        EnterAs("new");
        Assert.Equal(owned, Owned());

        static void Collect(bool hasDropped)
        {
            Assert.True(hasDropped);
            PropActor prop = Assert.Single(Props);
            Tap(prop.Owner);
            Assert.Equal(PropAnimationType.Hit_01, prop.ActorState);
            Play("wait .6");
        }

        // The items are summed over the base items of drop set 9001, so it does not matter which
        // of them the trash held.
        static (long, long, int) Owned() => (PlayedGame.Account.GoldCount, PlayedGame.Account.GemCount,
            Game.ItemDropSetManager.FindById(9001)!.baseItemIdList.Sum(Game.PlayerData.InventoryData.GetMiscItemTotalCount));
    }

    [Fact]
    public void TwoTapsAskOnceAndAnAnswerThatOutlastsThePropStillCounts()
    {
        long gold = PlayedGame.Account.GoldCount;
        AddGuest(x: 3).DumpGoldProp();
        PropActor coin = Assert.Single(Props);
        // Taken before the coin is destroyed, since the reward icon must still appear there when
        // the answer comes. The second tap sends no second request.
        Vector3 place = UiProcedure.WorldToMainRenderTextureRelative(coin.Position);
        coin.OnGoldPropClicked();
        coin.OnGoldPropClicked();
        coin.Owner.DestroyNow();
        Play("wait .5");

        Assert.Equal(1, inn.Played.Proxy.Count("getgold"));
        Assert.True(PlayedGame.Account.GoldCount > gold);
        Assert.InRange(Vector3.Distance(Assert.Single(Icons).Owner.LocalPosition, place), 0, 20);
        Play("wait 1");
        Assert.Empty(Icons);
    }

    [Fact]
    public void ARefusalIsToldAndTheNextCoinCounts()
    {
        HeroActor guest = AddGuest();
        inn.Played.Proxy.Refuse("touchevent/", ServerFailureType.NoSpec);
        PickUp();
        Dismiss(ConstString.UI_FailureText);
        inn.Played.Proxy.ClearRules();
        // The refused coin has to be gone first, because PickUp expects a single prop.
        Until(() => Props.Count == 0);
        guest.PropDropped = false;
        PickUp();
        Assert.NotEmpty(Icons);

        void PickUp()
        {
            Assert.True(guest.DumpGoldProp());
            Tap(Assert.Single(Props).Owner);
            Play("wait .6");
        }
    }

    [Fact]
    public void AnEventItemThatBringsNothingIsTheLastOfTheDay()
    {
        Assert.True(AddGuest().DumpEventItem());
        Tap(Assert.Single(Props).Owner);
        Play("wait .6", "expect UiSysMsgRequestClear/Message " + ConstString.UI_Drops_DayIsOver);
        Assert.Equal(1, inn.Played.Proxy.Count("getitem"));
        Assert.Empty(Icons);
        Assert.Empty(Props);
        Assert.False(Game.DumpPropControl.CanDropEventItem());
        inn.Played.Clock.Skip(TimeManager.GetMidnightOfToday() - TimeManager.Now);
        Assert.True(Game.DumpPropControl.CanDropEventItem());
    }

    [Fact]
    public void TrashThatWouldHoldNothingTodayFallsOnlyForARequest()
    {
        // A chance of 100 takes luck out of it, so the refusal to drop below comes from the day
        // being over.
        const int always = 100;
        // The answer's own value slides over to the name Other: with N for NoTrashItemsToday,
        // "ReturnValue":5 becomes "ReturnValue":N,"Other":5, which is still valid JSON.
        inn.Played.Proxy.Rewrite("gettrash", "\"ReturnValue\":", $"\"ReturnValue\":{SharedConstants.NoTrashItemsToday},\"Other\":");
        HeroActor guest = AddGuest();
        Assert.True(guest.DumpTrash(always));
        Tap(Assert.Single(Props).Owner);
        Play("wait .6", "expect UiSysMsgRequestClear/Message " + ConstString.UI_Drops_DayIsOver);
        guest.PropDropped = false;
        Assert.False(guest.DumpTrash(always));

        PubRequestSpec cleaning = Game.PubRequestSpecManager.SpecList.First(
            spec => spec.PlayingSpec?.MissionType == PubEmergencyRequestMissionType.TouchTrash);
        MainTopPanel.Instance.EmergencyController.Init(cleaning, EmergencyRequestController.QuestType.PubRequest);
        // A running request for trash overrides the end of the day; without trash it could not be
        // fulfilled.
        Assert.True(guest.DumpTrash(always));
    }

    [Fact]
    public void AfterADropTenTapsBringNothingAndOnlyGoldFallsTwiceInARoom()
    {
        HeroActor guest = AddGuest();
        List<int> dropTaps = [];
        for (int tap = 0; tap < 1000; tap++)
        {
            guest.OnPickInnHero();
            // Nothing is collected and no time is played in this loop, so the count of props tells
            // how many have fallen, and a rise belongs to this very tap.
            if (Props.Count > dropTaps.Count) dropTaps.Add(tap);
        }

        // Each drop is paired with the next one: after a drop at tap 5 the next can come at 16 at
        // the earliest, with ten empty taps between.
        Assert.Equal(11, dropTaps.Zip(dropTaps.Skip(1), (earlier, later) => later - earlier).Min());
        Dictionary<string, int> counts = Props.CountBy(prop => prop.PropActorSpec.UniqueName).ToDictionary();
        Assert.Equal(1, counts["Beaker_01"]);
        Assert.InRange(counts.GetValueOrDefault("TouchGemme_01"), 0, 1);
        Assert.InRange(counts["TouchGold_01"], 20, 45);
    }

    [Fact]
    public void TrashThatNobodyTapsGoesAfterTenSecondsAlsoOutOfViewAndInAPause()
    {
        int rendered = Lobby.LvRendering!.RenderedProps.Count;
        AddGuest().DumpTrash();
        // Out of view the prop is inactive, and with a scale of 0 the game time stands still, so
        // its ten seconds must run independently of both. After 9 it is still there, after 11 it
        // is gone.
        Lobby.SetIsMainCamVisible(false);
        GameTime.Scale = 0;
        Play("wait 9");
        Assert.False(Assert.Single(Props).ActiveInTree);
        Play("wait 2");
        Assert.Empty(Props);
        Assert.Equal(rendered, Lobby.LvRendering.RenderedProps.Count);
    }

    [Fact]
    public void AFullCountStartsAnewAtNineForGoldAndAtMidnightForGems()
    {
        HeroActorDumpPropChanceControl control = new();
        UTCDateTime now = TimeManager.Now;
        // Gold has one drop left before its limit of 100, while gems have reached theirs of 10.
        control.Init(goldDroppedCount: 99, gemDroppedCount: 10, now, now);
        Assert.Equal((true, false), (control.CanDropGold(), control.CanDropGem()));
        control.AddGoldDropCount();
        Assert.Equal((false, false), (control.CanDropGold(), control.CanDropGem()));
        // This works because the played clock starts between ten and eleven: 22 hours later
        // midnight has passed but nine has not, and one hour more passes nine.
        inn.Played.Clock.Skip(TimeSpan.FromHours(22));
        Assert.Equal((false, true), (control.CanDropGold(), control.CanDropGem()));
        inn.Played.Clock.Skip(TimeSpan.FromHours(1));
        Assert.True(control.CanDropGold());
    }

    [Fact]
    public void AHandHoldsOneThing()
    {
        HeroActor guest = AddGuest();
        guest.CreateDrinkProp();
        guest.CreateBlacksmithBoxProp();
        // The box replaces the drink, and a step is let pass before the props are counted.
        Step();
        Assert.Equal("Box_01", Assert.Single(Props).PropActorSpec.UniqueName);
        guest.DestroyHoldingProp();
        Step();
        Assert.Empty(Props);
    }

    [Fact]
    public void AGateOpensRestsAndClosesAndARelicRunsToItsTarget()
    {
        Vector3 start = Lobby.LvRendering!.Owner.Position + new Vector3(0, 0, 1), target = start + new Vector3(-2, 0, 0);
        PropActor gate = PropProcedure.GenUnattachedPropAt(Game.PropActorSpec.FindByName("DimensionGate_01"), start, default, Lobby)!;
        PropActor relic = PropProcedure.GenUnattachedPropAt(Game.PropActorSpec.FindByName("RelicOrb_01"), start, default, Lobby)!;
        int cues = 0;
        gate.actionControl.AddAnimationEvent01Handler(() => cues++);
        relic.moveControl.SetRunDirectTargetPosition(target);
        Play("wait .6");
        Assert.Equal((target, PropAnimationType.LOOP_01), (relic.Position, relic.ActorState));

        Until(() => gate.ActorState == PropAnimationType.LOOP_01);
        // EndBegin starts the closing, and the animation counts as completed once that has played
        // out. The cue handler was added right after the gate was made, so it hears both cues of
        // the whole run.
        gate.actionControl.EndBegin();
        Assert.False(gate.actionControl.IsAnimationCompleted);
        Until(() => gate.actionControl.IsAnimationCompleted);
        Assert.Equal(2, cues);
    }
}
