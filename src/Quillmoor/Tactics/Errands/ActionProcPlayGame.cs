/*
 * Walks a hero to a game machine, seats him, starts the game and succeeds once it is complete.
 * OnStateStart books the seat in the game room first and then in the level, and state leaves None
 * only if both agree. The ticks then lead through Walking, WaitSitting and PlayGame, and OnAbandon
 * gives back what is still held.
 */
namespace Quillmoor;

/// <summary>Takes a seat at a machine and stays until the game is over. That seat is one of the level's too, and is held in both places.</summary>
public sealed class ActionProcPlayGame() : ActionProcMoving(MoveType.WALK)
{
    private GameRoomManager.Sit? targetSit;
    private State state;

    public enum State { None, Walking, WaitSitting, PlayGame }

    private static GameRoomManager GameRoom => Game.GameRoomManager;

    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        targetSit = GameRoom.ReserveSit(actor.HeroData);
        if (targetSit is null) return;
        // If the level refuses the seat, the game room's booking is undone and the state stays
        // None, so the first tick fails.
        if (actor.ReserveSeat(actor.Seats?.EventMains.IndexOf(targetSit.SitMain) ?? ClientConstants.InvalidEventIndex)) state = State.Walking;
        else GameRoom.EndGame(targetSit);
    }

    public override void OnAbandon(TacticsContext context)
    {
        base.OnAbandon(context);
        if (targetSit is null || state == State.None) return;

        // A finished game has freed its seat already, and the next player may have it.
        if (targetSit.usingHero == context.OwnerActor.HeroData)
        {
            // A game under way is forced to stop before its seat is given up.
            if (state == State.PlayGame && targetSit is { startGame: true, complete: false }) GameRoom.ForceToExitGame(targetSit);
            GameRoom.EndGame(targetSit);
        }

        context.OwnerActor.ClearEventStates();
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (targetSit is null || state == State.None) return Return.Failure;
        switch (state)
        {
            case State.Walking when ReachByPath(actor, targetSit.SitInit):
                ActionProcInnSittingOnChair.SitOn(actor, targetSit.SitMain);
                state = State.WaitSitting;
                break;
            // The game may start only on a tick that finds the body seated.
            case State.WaitSitting when actor.actorState.IsSat:
                GameRoom.StartGame(targetSit);
                state = State.PlayGame;
                break;
            case State.PlayGame when targetSit is { startGame: true, complete: true }:
                // None keeps a later OnAbandon away from a seat that may already be another
                // player's.
                state = State.None;
                return Return.Success;
        }

        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        // An interrupt ends the errand as a failure in whichever state it comes.
        context.ClearInterrupt();
        return Return.Failure;
    }

    protected override string StatusLine(TacticsContext context) => "SittingOnChair:" + context.OwnerActor.actorState.DevGetStateString();
}
