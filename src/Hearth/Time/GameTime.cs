namespace Hearth;

/// <summary>Game time follows <see cref="Scale"/>; real time is one sixtieth of a second a frame.</summary>
public static class GameTime
{
    public const double FrameLength = 1.0 / 60;

    private static float scale = 1;

    /// <summary>Game seconds of the current frame.</summary>
    public static float Step { get; private set; } = (float)FrameLength;

    public static float RealStep => (float)FrameLength;

    /// <summary>Length of a fixed step; there is one for each sixtieth of a second of game time.</summary>
    public static float FixedStep => (float)FrameLength;

    public static double Now { get; private set; }

    public static double RealNow { get; private set; }

    /// <summary>Frames stepped so far.</summary>
    public static long Frame { get; private set; }

    /// <summary>Real multiplied by this is game time; 0 stops it. A change counts from the next frame on.</summary>
    public static float Scale
    {
        get => scale;
        set => scale = MathF.Max(0, value);
    }

    internal static void Advance()
    {
        Frame++;
        Step = scale * RealStep;
        Now += scale * FrameLength;
        RealNow = Frame * FrameLength;
    }

    internal static void Reset()
    {
        scale = 1;
        Step = RealStep;
        Now = RealNow = 0;
        Frame = 0;
    }
}
