/*
 * Pins down how the script interpreter spends frames and changes scripts, with one guest in a pub
 * room. Tests start a few script lines under the name Test, step the inn frame by frame, and read
 * the guest's context for its index, active action and pending interrupt. Frame ranges allow one
 * frame of slack, with 60 frames to the second.
 */
namespace Quillmoor.Tests.TacticsTests;

public sealed class InterpreterTests : Stage
{
    private readonly HeroActor guest;

    public InterpreterTests() => guest = Guest(Room("Pub_01"));

    private TacticsContext Context => guest.Tactics;

    [Theory]
    [InlineData("Success", 0)]
    [InlineData("SuccNext", 3)]
    public void FailingConditionsCostNoFrameAndAFinishedActionIsFollowedByThePause(string successType, int next)
    {
        // Statements count from 0 after the settings. The first two conditions fail within one
        // frame, so the wait at index 2 already runs. It lasts 60 frames; then SuccessType leads
        // to index 0 or 3, and the half-second pause takes about 30 more.
        Start(">ReevaluationInS 0.5", ">SuccessType " + successType, "IsSat Reset", "If Always IsSlept Then Reset", "If Then Wait 1", "Always Idle");
        Inn.Frames(1);
        Assert.Equal(2, Context.Index);

        Assert.InRange(Until(() => Context.ActiveAction is null), 60, 61);
        Assert.Equal(next, Context.Index);
        Assert.InRange(Until(() => Context.ActiveAction is not null), 31, 32);
    }

    [Fact]
    public void AFailedProcedureEndsItsActionAndTheNextStatementFollows()
    {
        // Seat 99 cannot be taken, so the first action ends by itself and the second must be
        // running three frames later.
        Start("Always SitDownEx 99", "Always Stay -1");
        Inn.Frames(3);
        Assert.NotNull(Doing<ActionProcStay>(guest));
    }

    [Fact]
    public void ASuspendedActionGoesOnWhereItStood()
    {
        Start("Always Wait 1");
        Inn.Frames(31);
        Context.SuspendTactics();
        // Far longer than what is left of the wait; if suspended time counted, the action would
        // end at once instead of after 30 more frames.
        Inn.Frames(200);
        Context.ResumeTactics();
        Assert.InRange(Until(() => Context.ActiveAction is null), 30, 31);
    }

    [Theory]
    [InlineData("Stay 2", false, 120)]
    [InlineData("Stay 2", true, 1)]
    [InlineData("RandomWait 2 2", true, 120)]
    public void AWaitingScriptBeginsWhenTheActionHasEnded(string action, bool escapes, int frames)
    {
        Start("Always " + action);
        Inn.Frames(1);
        if (escapes) CallAway(guest);
        else Context.SetPreemptiveTactics("JustStay");
        // A later request for "null" does not displace the one that waits: JustStay still begins.
        // CallAway cuts Stay short after a frame, but not RandomWait, which runs its full 120.
        Context.SetPreemptiveTactics("null");

        Assert.InRange(Until(() => Context.TacticsName == "JustStay"), frames, frames + 1);
        Assert.Equal(TacticsContext.InterruptFlagType.None, Context.interruptFlag);
    }

    [Fact]
    public void ChangeTacticsGivesWayToACallFromOutside()
    {
        // The word is matched whatever its case and leads to the hero's standby script. In the
        // second half a pending call wins over it.
        Start("Always ChangeTactics dEfAuLt");
        Context.Reevaluate();
        Assert.Equal(guest.HeroData.HeroSpec.StandbyTacticsName, Context.TacticsName);

        Start("Always ChangeTactics Default");
        CallAway(guest);
        Context.Reevaluate();
        Assert.Equal("JustStay", Context.TacticsName);
    }

    [Fact]
    public void AnUnknownNameChangesNothing()
    {
        Start("Always Stay -1");
        // The unknown name is refused with an exception before script or flag is touched, and the
        // old script keeps running.
        Assert.Throws<KeyNotFoundException>(() => CallAway(guest, "Nonsense"));
        Inn.Frames(5);
        Assert.Equal(("Test", TacticsContext.InterruptFlagType.None), (Context.TacticsName, Context.interruptFlag));
    }

    [Fact]
    public void AScriptThatJumpsInACircleDoesNotHangTheGame()
    {
        // The five-second pause is far longer than ten frames, so exactly one complaint is
        // expected.
        Start(">ReevaluationInS 5", "top:", "Always GoTo top");
        Inn.Frames(10);
        Assert.Equal(["[Tactics] Test : jumps in a circle"], Errors.Take());
    }

    [Fact]
    public void NoScriptStartsOnTheDead()
    {
        Start("Always Stay -1");
        Context.SetPreemptiveTactics("InnLeaving");
        // Death comes after a script was queued and before the stop, the moment when the queued
        // one would otherwise take over.
        guest.AmIAlive = false;
        Context.StopTactics();
        Inn.Frames(2);
        Assert.Null(Context.ActiveTactics);
    }

    private void Start(params string[] lines) => Context.StartTactics(Script(lines), clearAttachments: true);
}
