namespace Hearth;

public sealed class Tween
{
    internal static void StepAll() { }

    internal static void Reset() { }
}
