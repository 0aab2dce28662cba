namespace Quillmoor.Server.Services;

/// <summary>How many letters a player has written on one day.</summary>
internal sealed class WrittenLetters
{
    public UTCDateTime Day { get; set; }
    public int Number { get; set; }

    /// <returns>The number with this one.</returns>
    public int Count(UTCDateTime day)
    {
        if (Day != day) (Day, Number) = (day, 0);
        return ++Number;
    }
}
