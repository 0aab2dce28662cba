namespace Quillmoor;

/// <summary>The engine's scripts with what they need to know of this game.</summary>
public static class GameScript
{
    /// <param name="clock">Of client and server; without one, no time can be skipped.</param>
    public static ScriptDriver Create(string name, IEnumerable<string> lines, SteppedClock? clock) => new(name, lines)
    {
        Openers = WindowSamples.All,
        WorldSurface = nameof(MainSceneCameraDragHandler),
        Clock = clock,
    };
}
