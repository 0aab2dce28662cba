namespace Quillmoor.Server.Players;

/// <summary>The days for which a player has had a present. A clock that is wound to and fro brings each of them only once.</summary>
internal sealed class PaidDays
{
    private const int MostKept = 400;

    /// <summary>By their numbers, as <see cref="ServerClock.Today"/> counts them.</summary>
    public List<int> Days { get; set; } = [];

    /// <summary>False when the day has been paid before.</summary>
    public bool Add(int day)
    {
        if (Days.Contains(day)) return false;
        Days.Add(day);
        if (Days.Count > MostKept) Days.RemoveAt(0);
        return true;
    }
}
