namespace Quillmoor;

/// <summary>The sign over a monster that asks the player to tap it.</summary>
[Awaits("Combat")]
public sealed class FingerKickNotiControl(HeroActor actor)
{
    public HeroActor Actor { get; } = actor;

    public void Show() { }

    public void Hide() { }
}
