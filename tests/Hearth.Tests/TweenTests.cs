/*
 * Checks when tweens move their target, what values they set and which callbacks they make. The
 * tests start tweens on one shared object, let frames pass and compare its place or the entries in
 * Heard. Sixty frames make a second, so a tween of .1 seconds takes six frames and the expected
 * places can be counted by hand. Sequences, delays, loops and the TweenPart component are checked
 * against the same count.
 */
namespace Hearth.Tests;

public sealed class TweenTests : EngineTest
{
    private readonly SceneObject thing;

    public TweenTests() => thing = new("Thing");

    [Fact]
    public void SetsItsExactEndAndThenCallsBack()
    {
        // These numbers have no exact binary form. The comparison with == holds only if the last
        // step sets the given end itself instead of a computed value, and does so before the
        // callback.
        Vector3 end = new(.1f, 77.7f, -3.3f);
        Tween.Move(thing, end, .1f, Clock.Game).Then(() => Heard.Add(thing.LocalPosition == end ? "exact" : "off"));
        Frames(5);
        Assert.Empty(Heard);
        Frames(1);
        Assert.Equal(["exact"], Heard);
    }

    [Fact]
    public void EachFollowsItsOwnClock()
    {
        // A scale of zero stops the game clock while the real clock runs on, so only the second
        // tween gets through its six frames.
        GameTime.Scale = 0;
        Tween game = Tween.Scale(thing, new(2), .1f, Clock.Game), real = Tween.Turn(thing, new(0, 90, 0), .1f, Clock.Real);
        Frames(10);
        Assert.Equal((false, true), (game.IsDone, real.IsDone));
    }

    [Fact]
    public void NothingToDoStillTakesItsTimeAndNoTimeStillCallsBack()
    {
        // A tween from 1 to 1 serves as a timer and must not be cut short for lack of change. One
        // of zero seconds ends in the next frame.
        Tween.Value(thing, 1, 1, .1f, Clock.Game, _ => { }).Then(() => Heard.Add("timer"));
        Tween.Move(thing, Vector3.One, 0, Clock.Game).Then(() => Heard.Add("at once"));
        Frames(1);
        Assert.Equal(["at once"], Heard);
        Frames(5);
        Assert.Equal("timer", Heard[^1]);
    }

    [Fact]
    public void EndsSilentlyWithItsTargetAndWhenKilled()
    {
        Tween killed = Tween.Move(thing, Vector3.One, .1f, Clock.Game).Then(() => Heard.Add("killed"));
        Frames(2);
        killed.Kill();
        // A killed tween leaves its target where it stands, neither back at the start nor at the
        // end.
        Vector3 place = thing.LocalPosition;
        Frames(8);
        Assert.Equal(place, thing.LocalPosition);
        Tween.Move(thing, Vector3.One, .1f, Clock.Game).Then(() => Heard.Add("gone"));
        thing.DestroyNow();
        Frames(8);
        Assert.Empty(Heard);
        Assert.Empty(Logged);
    }

    [Fact]
    public void CompletesAtOnceAndGoesBackFromWhereItIs()
    {
        Tween tween = Tween.Value(thing, 0, 10, 1, Clock.Game, value => thing.LocalPosition = new(value, 0, 0), Ease.Linear)
            .Then(() => Heard.Add("there"));
        Frames(30);
        // After 30 frames the value is 5. Going back takes as long as coming did, so 15 frames
        // later it is 2.5 and after 15 more 0. The callback "there" is not made, only the one
        // given here.
        tween.PlayBackwards(() => Heard.Add("back"));
        Frames(15);
        Assert.Equal(2.5f, thing.LocalPosition.X, 1e-3f);
        Frames(15);
        Assert.Equal((0, "back"), (thing.LocalPosition.X, Heard.Single()));

        // Complete sets the end and calls back before it returns; no frame runs in between.
        Tween.Move(thing, Vector3.One, 1, Clock.Game).Then(() => Heard.Add("complete")).Complete();
        Assert.Equal((Vector3.One, "complete"), (thing.LocalPosition, Heard[^1]));
    }

    [Fact]
    public void SwingsAndRestarts()
    {
        List<float> seen = [];
        // One pass takes three frames at 1 a frame. The count of 2 means passes, there and back,
        // so the setter is called six times and not again in the last two frames.
        Tween.Value(thing, 0, 3, .05f, Clock.Game, seen.Add, Ease.Linear).Repeat(Loops.Swing, 2);
        Frames(8);
        Assert.Equal([1, 2, 3, 2, 1, 0], seen.Select(value => (int)MathF.Round(value)));
    }

    [Fact]
    public void SequencePlaysItsPartsAtTheirTimes()
    {
        Tween Part(string name) => Tween.Value(thing, 0, 1, .1f, Clock.Real, _ => { })
            .WhenStarted(() => Heard.Add(name + " starts")).Then(() => Heard.Add(name + " ends"));
        // The sequence lasts .05 + .1 seconds, or nine frames. In the ninth "b" ends and the next
        // turn starts "a" at once, giving five entries; each further turn adds four. The parts
        // name the real clock but run on the time of their sequence.
        Tween sequence = Tween.Sequence(thing, Clock.Game, (0, Part("a")), (.05f, Part("b"))).Repeat(Loops.Restart);
        Frames(9);
        Assert.Equal(["a starts", "b starts", "a ends", "b ends", "a starts"], Heard);
        Frames(9);
        Assert.Equal(9, Heard.Count);
        sequence.Kill();
        Frames(9);
        Assert.Equal(9, Heard.Count);
    }

    [Fact]
    public void EveryCurveRunsFromZeroToOne()
    {
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            Assert.Equal((0, 1), (Easing.At(ease, 0), Easing.At(ease, 1)));
            // Close to both ends a curve must stay within .05 of its end value, which catches a
            // curve that is right at 0 and 1 but jumps beside them.
            Assert.True(MathF.Abs(Easing.At(ease, .001f)) < .05f && MathF.Abs(Easing.At(ease, .999f) - 1) < .05f, ease.ToString());
        }

        Assert.Equal((.25f, .75f, .5f), (Easing.At(Ease.InQuad, .5f), Easing.At(Ease.OutQuad, .5f), Easing.At(Ease.InOutCubic, .5f)));
    }

    [Fact]
    public void TweensOfALayoutStartAgainTogether()
    {
        SceneObject copy = Scene.Build(() =>
            new SceneObject("Mark") { new TweenPart { To = Vector3.One, Seconds = .1f, Ease = Ease.Linear } }).Clone();
        Frames(10);
        Assert.Equal(Vector3.One, copy.LocalPosition);
        // The restart puts the object back to its start within the call, without waiting for a
        // frame. Three of six frames then bring it halfway.
        TweenPart.RestartAll(copy);
        Assert.Equal(Vector3.Zero, copy.LocalPosition);
        Frames(3);
        Assert.Equal(.5f, copy.LocalPosition.X, 1e-3f);
    }

    /// <summary>
    /// Rounded, because the sums of frame times leave small errors that would spoil a comparison
    /// with whole numbers.
    /// </summary>
    private float X => MathF.Round(thing.LocalPosition.X, 3);

    [Fact]
    public void ADelayedTweenStartsFromWhereItsTargetIsThenAndReplacesNoOther()
    {
        Tween.Move(thing, new(6, 0, 0), .1f, Clock.Game).Then(() => Heard.Add("first"));
        // The delay covers the six frames of the first tween, so this one starts from 6, not from
        // 0, and gains 1 a frame: 9 after nine frames.
        Tween second = Tween.Move(thing, new(12, 0, 0), .1f, Clock.Game, Ease.Linear).After(.1f);
        Frames(9);
        Assert.Equal((9, "first"), (X, Heard.Single()));

        Frames(9);
        // A restart repeats the delay and keeps the start found the first time: six frames of
        // waiting at 6 and one step make 7.
        second.Restart();
        Frames(7);
        Assert.Equal(7, X);
    }

    [Fact]
    public void NoCallComesAfterAKillOrFromWhatIsGone()
    {
        // Declared before it is assigned because the callback of its first part needs it. Both
        // parts end in the same frame, so the kill must also silence the second part and the
        // sequence itself.
        Tween? sequence = null;
        Tween Part() => Tween.Value(thing, 0, 1, .1f, Clock.Game, _ => { });
        sequence = Tween.Sequence(thing, Clock.Game, (0, Part().Then(() => sequence!.Kill())), (0, Part().Then(() => Heard.Add("part"))))
            .Then(() => Heard.Add("sequence"));
        Frames(10);

        Tween orphan = Part().Then(() => Heard.Add("orphan"));
        // Complete on a tween whose target is gone must stay silent too. The next tween has no
        // target at all, and KillAll ends it before its first frame.
        thing.DestroyNow();
        orphan.Complete();
        Tween.Value(null, 0, 1, 0, Clock.Real, _ => { }).Then(() => Heard.Add("all"));
        Tween.KillAll();
        Frames(1);
        Assert.Empty(Heard);
    }

    [Fact]
    public void ASequenceBeginsEachTurnAsTheFirstAndCanGoBack()
    {
        Tween sequence = Tween.Sequence(thing, Clock.Game,
            (0, Tween.Move(thing, new(6, 0, 0), .1f, Clock.Game, Ease.Linear).Then(() => Heard.Add("half"))),
            (.1f, Tween.Move(thing, new(18, 0, 0), .1f, Clock.Game, Ease.Linear))).Repeat(Loops.Restart);
        // A turn takes twelve frames: 0 to 6, then 6 to 18. Frame 14 is the second of a new turn,
        // which starts from 0 again, so X is 2. Seven frames later it is 6 + 3 × 2 = 12.
        Frames(14);
        Assert.Equal(2, X);
        Frames(7);
        Assert.Equal(12, X);

        sequence.PlayBackwards(() => Heard.Add("back"));
        // Three frames lead back from 12 to 6 at 2 a frame, and two more to 4 at 1 a frame. The
        // callback "half" is made only on the way forward, hence twice in all.
        Frames(5);
        Assert.Equal(4, X);
        Frames(5);
        Assert.Equal(0, X);
        Assert.Equal(["half", "half", "back"], Heard);
    }

    [Fact]
    public void ATweenOfALayoutRestsWhileItIsSwitchedOff()
    {
        TweenPart part = new() { To = new(6, 0, 0), Seconds = .1f, Ease = Ease.Linear, Loops = Loops.Swing };
        thing.Add(part);
        Frames(3);
        part.Enabled = false;
        Frames(2);
        Assert.Equal(3, X);

        // Switching on begins the tween anew from its start, so one frame gives 1 and not the 4
        // that going on from 3 would give.
        part.Enabled = true;
        Frames(1);
        Assert.Equal(1, X);
    }
}
