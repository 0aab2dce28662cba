namespace Quillmoor.Tests.Road;

/// <summary>Puts the best heroes to work in a room, and takes what they have made.</summary>
/// <param name="page">With the jobs, if the window has several.</param>
internal class TimedWork(MenuItemType room, string? page = null) : LongWork
{
    public override bool TryVisit(Innkeeper player, out TimeSpan timeLeft)
    {
        bool isPossible = true;
        TimeSpan left = TimeSpan.Zero;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.Inn, room);
            if (page is not null) Hand.TurnTo(page);
            switch (FindJob())
            {
                case { CurrentState: JobListItem.StateType.Completed } done:
                    Hand.Press(done, "Collect");
                    break;
                case { CurrentState: JobListItem.StateType.OnGoing } running:
                    left = running.TimeLeft;
                    break;
                case var free:
                    isPossible = TryBegin(free) && TrySend();
                    break;
            }
        });
        timeLeft = left;
        return isPossible;
    }

    /// <summary>The place where the work is or can be done.</summary>
    protected virtual JobListItem? FindJob() => Scene.FindAll<JobListItem>().MaxBy(job => job.CurrentState);

    /// <summary>Opens the popup that asks for workers.</summary>
    protected virtual bool TryBegin(JobListItem? free)
    {
        if (free is not { CurrentState: JobListItem.StateType.Ready }) return false;
        Hand.Press(free, "Start");
        return true;
    }

    /// <summary>Chooses the workers and pays.</summary>
    protected virtual bool TrySend() => TryEmploy();

    /// <summary>In the popup that asks for workers.</summary>
    internal static bool TryEmploy()
    {
        JobStartPopUp popup = PlayedGame.Window<JobStartPopUp>();
        Hand.ChooseBest(popup.Picker);
        Hand.Press(popup, "OK");
        Hand.Agree();
        return !popup.IsInStack;
    }
}
