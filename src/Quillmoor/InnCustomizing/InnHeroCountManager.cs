/*
 * Holds a check interval, a maximum fixed at 0 and a queue of heroes that its own empty methods
 * leave untouched.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class InnHeroCountManager : SceneComponent
{
    public void Init() { }

    public void AdjustMaxInnHeroesCount(int accountLevel) { }

    public void OnTimeEvent() { }

    public float CheckInterval = 7;

    public int MaxInnHeroesCount => 0;

    public Queue<HeroData> InnWanderingHeroes { get; } = [];

    public void RemoveHeroFromQueue(HeroData hero) { }
}
