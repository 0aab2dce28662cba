namespace Quillmoor;

[Awaits("Behaviour AI")]
public sealed class TacticsContext : SceneComponent
{
    public enum InterruptFlagType { None, EscapeToSafePosition }

    public TacticsSpec? ActiveTactics { get; set; }

    public void SuspendTactics() { }

    public void ResumeTactics() { }

    public void StopTactics() { }

    public bool isTheSameTactics(string name) => false;

    public void SetInterrupt(InterruptFlagType flag, string tacticsName) { }
}
