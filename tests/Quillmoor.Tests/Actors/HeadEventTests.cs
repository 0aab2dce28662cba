/*
 * Checks what appears over the heads of guests: speech bubbles, notifications and buttons. Each
 * body has an InnHeadEvent group whose managers create these things, and the group decides which
 * are shown. HeadEventManager keeps a stack of such groups for a level, which sets their depths.
 * Bubbles also slide sideways to keep clear of each other, of buttons and of the edges. Say makes
 * a guest speak and hands back its bubble, while MiddleOf and AssertApart measure where bubbles
 * lie.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.QuietInn;

namespace Quillmoor.Tests.ActorsTests;

public sealed class HeadEventTests : IDisposable
{
    private readonly QuietInn inn = new();

    private static List<HeadEvent> LobbyStack => HeadEventManager.Instance.GetInnHeadEventStack(Lobby);

    public void Dispose() => inn.Dispose();

    [Fact]
    public void ButtonsAndNotificationsShowTheirNewestAndHideTheBubbleUntilAllAreGone()
    {
        HeroActor guest = AddGuest();
        InnHeadEvent group = guest.InnHeadEvent;
        SpeechBubble bubble = Say(guest)!;
        NotificationEffect exp = group.NotificationEffectManager.Create(NotificationEffectType.GainExp)!;
        NotificationEffect levelUp = group.NotificationEffectManager.Create(NotificationEffectType.LevelUp)!;
        ButtonIndicator first = group.ButtonIndicatorManager.Create(ButtonIndicatorType.EvolutionCompleted);
        ButtonIndicator second = group.ButtonIndicatorManager.Create(ButtonIndicatorType.HarvestMaintenanceExpense);
        // Notifications and buttons are two separate lines, each showing its newest item, and
        // either is enough to hide the bubble.
        Assert.Equal([levelUp, second], Shown());
        Assert.Same(first, group.CurrentShowingEvent);

        group.SetVisibility(false);
        // Hidden twice but shown once below: visibility is a plain switch, not a count.
        group.SetVisibility(false);
        Assert.Empty(Shown());
        group.SetVisibility(true);
        group.MoveInToDungeon();
        Assert.Empty(Shown());
        group.MoveOutFromDungeon();

        // While this request runs, a click on the button has no effect. With Invalid set again,
        // the tap removes the second button and the first takes its place.
        MainTopPanel.Instance.EmergencyController.CurrentQuestType = EmergencyRequestController.QuestType.PubRequest;
        second.OnClickHandler();
        Assert.Equal([levelUp, second], Shown());
        MainTopPanel.Instance.EmergencyController.CurrentQuestType = EmergencyRequestController.QuestType.Invalid;
        group.NotificationEffectManager.ClearItemByType(NotificationEffectType.LevelUp);
        Tap(second.MainSprite.Owner);
        Assert.Equal([exp, first], Shown());

        first.Remove();
        // Long enough for the notification to run out. With the last button gone as well, the
        // bubble comes back.
        Play("wait 2");
        Assert.False(exp.Exists());
        Assert.Equal([bubble], Shown());

        // Each kind hides in its own way: a bubble by its message, a button by its main sprite.
        // Being active in the tree is therefore not enough to count as shown.
        List<HeadEventBase> Shown() => [.. new HeadEventBase[] { bubble, exp, levelUp, first, second }.Where(item => item.ActiveInTree && item switch
        {
            SpeechBubble => bubble.Message.Enabled,
            ButtonIndicator button => button.MainSprite.ActiveInTree,
            _ => true,
        })];
    }

    [Fact]
    public void ANewArrivalBringsNothingOfAHiddenGuestBackIntoView()
    {
        HeroActor hidden = AddGuest();
        ButtonIndicator button = hidden.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.Peddler);
        Vector3 place = hidden.Position;
        HeroProcedure.HideHero(hidden);
        // The arrival of another guest is what could switch the hidden guest's button on again.
        AddGuest();
        Play("wait 0.1");
        Assert.False(button.MainSprite.ActiveInTree);
        // A hidden guest gets no bubble at all, not merely an unseen one.
        Assert.Null(Say(hidden));

        HeroProcedure.RevealHero(hidden, place);
        Assert.True(button.MainSprite.ActiveInTree);
    }

    [Fact]
    public void TheLastToSpeakLiesOnTopAndSixFillALevel()
    {
        HeroActor[] guests = [.. Enumerable.Range(0, 7).Select(_ => AddGuest())];
        // Six groups fill the level's stack, so the seventh guest gets no bubble.
        Assert.Equal([true, true, true, true, true, true, false], guests.Select(guest => Say(guest) is not null).ToList());

        guests[0].InnHeadEvent.ClearAll();
        SpeechBubble again = Say(guests[1])!;
        // With guests[0] gone five groups remain, at depths 0 to 4. guests[1] has just spoken and
        // moves to 4, and the others close up below in their old order.
        Assert.Equal([4, 0, 1, 2, 3], guests[1..6].Select(guest => guest.InnHeadEvent.UIDepth));
        // Compares the back of the top bubble with the front of the next, so that no text shows
        // through from below.
        Assert.True(again.Background.Depth > guests[5].InnHeadEvent.SpeechBubbleManager.SpeechBubble!.Message.Depth);
    }

    [Fact]
    public void NothingIsLeftOfABodyThatSpeaksOnItsWayOutOrIsDestroyed()
    {
        HeroActor leaving = AddGuest(), destroyed = AddGuest();
        Lobby.RemoveActor(leaving);
        // Speaks after leaving the level's list but before the level is taken from the body. What
        // this creates must be cleared by the call that follows.
        Say(leaving);
        leaving.RemoveContainingLevel();
        Say(destroyed);
        destroyed.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.Peddler);
        destroyed.InnHeadEvent.NotificationEffectManager.Create(NotificationEffectType.UseGold);
        SimpleStringEffect.Create(destroyed, "Bye");
        TemporalText.Create(destroyed.HeroData, waitInS: 1, "Bye");
        Assert.Equal(2, LobbyStack.Count);

        // Leaves out the level's own RemoveActor, so the things over the head have to notice by
        // themselves that their body is gone.
        Lobby.FriendActors.Remove(destroyed);
        destroyed.Owner.Destroy();
        Play("wait 5.1");
        Assert.Empty(LobbyStack);
        // Searches inactive objects too, since a leftover that is merely hidden would count as
        // well. Trade indicators are the one kind allowed to remain.
        Assert.All(Scene.FindAll<HeadEventBase>(inactive: true), left => Assert.IsType<MercenaryTradeIndicator>(left));
        Assert.Empty(Scene.FindAll<TemporalText>(inactive: true));
    }

    [Fact]
    public void NotificationsOfAllBodiesFollowTheScreen()
    {
        HeroActor[] guests = [AddGuest(), AddGuest()];
        NotificationEffect[] notes =
            [.. guests.Select(guest => guest.InnHeadEvent.NotificationEffectManager.Create(NotificationEffectType.UseGold)!)];
        // The change of view must finish although game time stands still, and the notifications
        // must be there to come back.
        GameTime.Scale = 0;
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Exploration);
        Until(() => MainUiConnector.Instance.CurrentView == ScreenType.Exploration);
        Assert.All(notes, note => Assert.False(note.Owner.Active));

        MainViewTargetGroupController.Instance.ChangeViewTo(ScreenType.Inn);
        Until(() => MainUiConnector.Instance.CurrentView == ScreenType.Inn);
        Assert.All(notes, note => Assert.True(note.Owner.Active));
    }

    [Fact]
    public void BubblesFollowTheirSpeakersAndMakeWayForEachOtherAndTheButtonsAtTheSides()
    {
        HeroActor[] guests = [AddGuest(x: -5.4f), AddGuest(x: 1), AddGuest(x: 3)];
        SpeechBubble[] bubbles = [.. guests.Select(guest => Say(guest)!)];
        // Moved after speaking, so the bubble has to follow and cannot just keep its first place.
        guests[2].moveControl.SetPosition(guests[2].Position + new System.Numerics.Vector3(.5f, 0, 0));
        Play("wait .5");

        // The owner follows the speaker and the background slides within it, so the place on
        // screen is the sum of both offsets.
        Area[] areas =
            [.. bubbles.Select(one => one.Background.Bounds.Moved(new(one.Owner.LocalPosition.X + one.Background.Owner.LocalPosition.X, 0)))];
        // The first speaker stands so far left that the bubble is pushed in, up to 20 units from
        // the edge of the free width.
        Assert.InRange(areas[0].Left, -InnMenu.FreeWidth / 2, -InnMenu.FreeWidth / 2 + 20);
        Assert.InRange(areas[2].Left - areas[1].Right, 0, 10);
        // Making way moves the background alone: the owner stays within 2 units of the speaker.
        foreach (SpeechBubble bubble in bubbles)
            Assert.Equal(UiProcedure.WorldToMainRenderTextureRelative(bubble.PlaceHolder.Position).X, bubble.Owner.LocalPosition.X, tolerance: 2);
    }

    [Theory]
    [InlineData(-1.5f, 0)]
    [InlineData(0, 0)]
    [InlineData(-5.4f, -5.4f)]
    [InlineData(5.4f, 5.4f)]
    public void ABubbleMakesWayForTheButtonOverAnotherHead(float workerX, float speakerX)
    {
        HeroActor worker = AddGuest(x: workerX), speaker = AddGuest(x: speakerX);
        ButtonIndicator button = worker.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.EventQuest);
        SpeechBubble bubble = Say(speaker)!;
        Play("wait .5");
        // The distance between the middles less half of both widths is the gap. With widths of 100
        // and 40 and middles 75 apart it is 75 - 70 = 5; a negative gap would be an overlap.
        Assert.InRange(MathF.Abs(MiddleOf(bubble) - button.Owner.LocalPosition.X) - (bubble.UiWidth + button.UiWidth) / 2, 0, 10);
        // Even at the far left or right the bubble must not leave the free width to avoid the
        // button.
        Assert.InRange(MathF.Abs(MiddleOf(bubble)) + bubble.UiWidth / 2, 0, InnMenu.FreeWidth / 2f);
    }

    [Fact]
    public void ABubbleChangesSidesOnceWhenAButtonWalksPast()
    {
        HeroActor worker = AddGuest(x: -2), speaker = AddGuest();
        ButtonIndicator button = worker.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.EventQuest);
        SpeechBubble bubble = Say(speaker)!;
        int covered = 0;
        // 160 steps of .025 take the worker from -2 to 2, past the speaker.
        for (int frame = 0; frame < 160; frame++)
        {
            worker.moveControl.SetPosition(worker.Position + new Vector3(.025f, 0, 0));
            Step();
            // Overlaps of up to 10 units are let pass. Beyond that the frame counts as covered.
            if (MathF.Abs(MiddleOf(bubble) - button.Owner.LocalPosition.X) < (bubble.UiWidth + button.UiWidth) / 2 - 10) covered++;
        }

        // Some covering is expected, as the bubble must cross the button to change sides. More
        // than 25 frames would mean that it lingers or swings back and forth.
        Assert.InRange(covered, 1, 25);
        Assert.True(MiddleOf(bubble) < button.Owner.LocalPosition.X);
    }

    [Fact]
    public void TwoWhoSpeakOnOneSpotStandApart()
    {
        SpeechBubble[] bubbles = [Say(AddGuest())!, Say(AddGuest())!];
        Play("wait .5");
        AssertApart(bubbles[0], bubbles[1]);
    }

    [Fact]
    public void ThingsOverHeadsAllocateNothingWhileTheyStay()
    {
        HeroActor[] guests = [AddGuest(), AddGuest(x: 1), AddGuest(x: 4)];
        // The same three guests without anything over their heads give the measure, so that what
        // the rest of a frame allocates does not count.
        long bare = LeastAllocatedInAFrame();
        Say(guests[0]);
        Say(guests[1]);
        guests[2].InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.EventQuest).ShowMainQuestNoti();
        guests[2].InnHeadEvent.NotificationEffectManager.Create(NotificationEffectType.LevelUp);
        TemporalText.Create(guests[2].HeroData, waitInS: 5, "Hello");
        Assert.Equal(bare, LeastAllocatedInAFrame());

        // The least of 30 frames is taken, because work done once, such as setting up the new
        // items, would spoil an average.
        static long LeastAllocatedInAFrame() => Enumerable.Range(0, 30).Min(_ =>
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Step();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
    }

    [Fact]
    public void ABubbleWaitsUntilTheOthersLeaveItRoom()
    {
        HeroActor[] guests = [AddGuest(), AddGuest(), AddGuest()];
        SpeechBubble[] first = [Say(guests[0])!, Say(guests[1])!];
        Play("wait 1");
        SpeechBubble waiting = Say(guests[2])!;
        Play("wait .5");
        // All three guests stand on one spot, where two bubbles find room. The third bubble exists
        // already, but its message stays switched off.
        Assert.Equal([true, true, false], IsRead());

        Until(() => !first[0].Exists());
        Play("wait .5");
        Assert.Equal([false, false, true], IsRead());
        Play("wait 4");
        // The time for reading starts when the bubble is shown, so the wait before must not have
        // shortened it.
        Assert.True(waiting.Exists());

        List<bool> IsRead() => [.. first.Append(waiting).Select(one => one.Exists() && one.Message.Enabled)];
    }

    [Fact]
    public void WhoeverIsTappedAnswersAtOnceAndTheFirstToHaveSpokenFallsSilent()
    {
        HeroActor[] guests = [AddGuest(), AddGuest(), AddGuest()];
        SpeechBubble[] bubbles = [Say(guests[0])!, Say(guests[1])!];
        Play("wait .5");
        // In the test above a third bubble had to wait. An answer to a tap may not, so it pushes
        // out the oldest one.
        SpeechBubble answer = Say(guests[2], SpeechType.Picking)!;
        Assert.True(answer.Message.Enabled);
        Play("wait .5");
        Assert.Equal([false, true, true], bubbles.Append(answer).Select(one => one.Exists()));
        AssertApart(bubbles[1], answer);
    }

    private static float MiddleOf(SpeechBubble bubble) => bubble.Owner.LocalPosition.X + bubble.Background.Owner.LocalPosition.X;

    /// <summary>
    /// Side by side without overlap, at most 10 units between the edges; which of the two is on the
    /// left does not matter.
    /// </summary>
    private static void AssertApart(SpeechBubble one, SpeechBubble other) =>
        Assert.InRange(MathF.Abs(MiddleOf(one) - MiddleOf(other)) - (one.UiWidth + other.UiWidth) / 2, 0, 10);

    private static SpeechBubble? Say(HeroActor guest, SpeechType type = SpeechType.Stand)
    {
        SpeechBubbleManager manager = guest.InnHeadEvent.SpeechBubbleManager;
        manager.CreateSpeechBubble(new() { SpeechType = type, Speeches = ["Cheerful_Picking_03"] }, speechIndex: 0);
        // Null when the manager has refused the bubble, as with a hidden guest or a full level.
        return manager.SpeechBubble;
    }
}
