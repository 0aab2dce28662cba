namespace Quillmoor;

/// <summary>Admits path searches in the order of their requests, and only so many at once.</summary>
public sealed class PathFinderManager : SceneComponent
{
    public const int MaxCalcCount = 32;

    /// <summary>A holder that has not asked for so long has gone away, and must not hold up the others.</summary>
    private const float AbandonedAfterSeconds = 2;

    private readonly List<PathFinderTicket> ticketQ = [];
    private long globalTicketIndex;
    private int globalCalcCount;

    public void Init()
    {
        globalTicketIndex = 0;
        globalCalcCount = 0;
        ticketQ.Clear();
    }

    /// <summary>Null admits one search, which must be ended by <see cref="EndCalc"/>; a ticket is to be shown again later.</summary>
    public PathFinderTicket? CheckAvailability(PathFinderTicket? ticket)
    {
        ticket?.LastAskedAt = GameTime.Now;
        while (ticketQ.Count > 0 && GameTime.Now - ticketQ[0].LastAskedAt > AbandonedAfterSeconds) ticketQ.RemoveAt(0);

        bool isNext = ticketQ.Count == 0 || ticketQ[0] == ticket;
        if (isNext && globalCalcCount < MaxCalcCount)
        {
            if (ticket is null) globalTicketIndex++;
            Withdraw(ticket);
            globalCalcCount++;
            return null;
        }

        ticket ??= new(globalTicketIndex++) { LastAskedAt = GameTime.Now };
        if (!ticketQ.Contains(ticket)) ticketQ.Add(ticket);
        return ticket;
    }

    public void EndCalc() => globalCalcCount--;

    /// <summary>For a holder that no longer wants its path.</summary>
    public void Withdraw(PathFinderTicket? ticket)
    {
        if (ticket is not null) ticketQ.Remove(ticket);
    }
}
