namespace Quillmoor;

/// <summary>Keeps the blows of a crowd apart: ten of them a second are a noise in which none means anything.</summary>
public sealed class BlowSounds
{
    private const double PauseOfEqualOnes = .7, PauseOfAll = .22;

    private readonly Dictionary<string, double> lastOfEach = new(StringComparer.Ordinal);
    private double last = double.MinValue;

    /// <param name="isHeavy">It need not wait for other blows, only for its like.</param>
    public bool Admit(string name, bool isHeavy)
    {
        double now = GameTime.RealNow;
        if (now < lastOfEach.GetValueOrDefault(name, double.MinValue) + PauseOfEqualOnes) return false;
        if (!isHeavy && now < last + PauseOfAll) return false;
        lastOfEach[name] = last = now;
        return true;
    }
}
