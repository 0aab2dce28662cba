namespace Quillmoor.Tests.Road;

/// <summary>Something that goes on by itself once heroes have been sent to it.</summary>
internal abstract class LongWork : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        bool isPossible = TryVisit(player, out TimeSpan timeLeft);
        player.Wait(timeLeft);
        return isPossible;
    }

    /// <summary>Takes what is done, or begins if nothing is going on. False if there is no way.</summary>
    /// <param name="timeLeft">Of what is still going on.</param>
    public abstract bool TryVisit(Innkeeper player, out TimeSpan timeLeft);
}
