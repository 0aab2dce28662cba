/*
 * Declares components and classes of the inn whose methods have empty bodies, so that calls to
 * them change nothing. The hero count manager alone holds values: an interval, a fixed maximum and
 * a queue.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class HeroSpawnManager : SceneComponent;

[Awaits("Inn management")]
public sealed class InnCustomizingPresentationManager : SceneComponent;

[Awaits("Inn management")]
public sealed class BedManager : SceneComponent
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Inn management")]
public sealed class InnHeroCountManager : SceneComponent
{
    public void Init() { }

    public void AdjustMaxInnHeroesCount(int accountLevel) { }

    public void OnTimeEvent() { }

    public float CheckInterval = 7;

    /// <summary>
    /// Stays 0 whatever level AdjustMaxInnHeroesCount is given, as that method has no body.
    /// </summary>
    public int MaxInnHeroesCount => 0;

    public Queue<HeroData> InnWanderingHeroes { get; } = [];
}

[Awaits("Inn management")]
public sealed class InnCitizenCountManager : SceneComponent
{
    public void Init() { }
}

[Awaits("Inn management")]
public sealed class InnCustomManager;

[Awaits("Inn management")]
public sealed class FloorReinforce
{
    public void MakeHeroesWork() { }
}
