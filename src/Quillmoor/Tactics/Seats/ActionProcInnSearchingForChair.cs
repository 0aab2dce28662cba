/*
 * Tries each seat at most once within a single tick and succeeds with the first that ReserveSeat
 * grants. It keeps no state, so one Instance serves all actors.
 */
namespace Quillmoor;

/// <summary>Reserves the first free seat from a random one on.</summary>
public sealed class ActionProcInnSearchingForChair : ActionProcBase
{
    public static ActionProcInnSearchingForChair Instance { get; } = new();

    protected override Return DoTickNormal(TacticsContext context)
    {
        if (context.OwnerActor.Seats is not { EventStates.Count: > 0 and var count }) return Return.Failure;
        int first = Game.RandomGenerator.Next() % count;
        // With 4 seats and a first of 2 the order is 2, 3, 0, 1.
        for (int i = 0; i < count; i++)
            if (context.OwnerActor.ReserveSeat((first + i) % count)) return Return.Success;
        return Return.Failure;
    }

    protected override string StatusLine(TacticsContext context) => "InnSearchingForChair";
}
