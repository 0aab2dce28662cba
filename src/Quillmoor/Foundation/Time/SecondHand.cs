namespace Quillmoor;

/// <summary>Says once a second that a time that is left has to be written anew.</summary>
public sealed class SecondHand
{
    private long lastSecond;

    /// <summary>To be asked each frame.</summary>
    public bool Moves()
    {
        long second = TimeManager.Now.Ticks / TimeSpan.TicksPerSecond;
        if (second == lastSecond) return false;
        lastSecond = second;
        return true;
    }
}
