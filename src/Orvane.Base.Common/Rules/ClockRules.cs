namespace Orvane.Base.Common.Rules;

/// <summary>Client and server count the time by a clock that nobody can turn. The machine's date tells them what that has missed.</summary>
public static class ClockRules
{
    /// <summary>By less than this, two good clocks may differ after a long evening.</summary>
    private static readonly TimeSpan LeastTurn = TimeSpan.FromSeconds(10);

    /// <summary>Whether the machine has slept, or its date has been set.</summary>
    /// <param name="passed">By the clock that nobody can turn.</param>
    /// <param name="shown">How far the date has gone on meanwhile.</param>
    public static bool HasTurned(TimeSpan passed, TimeSpan shown) => (shown - passed).Duration() > LeastTurn;
}
