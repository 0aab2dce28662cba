namespace Quillmoor;

/// <summary>Knows which townsfolk are in the inn. <see cref="InnVisitors"/> lets them come and go.</summary>
public sealed class InnCitizenCountManager : SceneComponent
{
    private const float BaseTimeQuantum = 300, TimeQuantumSpread = 10;

    /// <summary>In game seconds.</summary>
    public float CheckInterval => 11;

    /// <summary>Who has been there longest comes first.</summary>
    public Queue<HeroData> InnWanderingCitizens { get; } = [];

    public int CurrentCount => InnWanderingCitizens.Count;

    public void AddCitizen(HeroData citizen)
    {
        if (InnWanderingCitizens.Contains(citizen)) return;
        citizen.InnWanderingTimeQuantum = GetTimeQuantum();
        InnWanderingCitizens.Enqueue(citizen);
    }

    public float GetTimeQuantum() => BaseTimeQuantum + Game.RandomGenerator.NextSingle() * TimeQuantumSpread;

    public bool IsInInn(string actorName) => InnWanderingCitizens.HasActor(actorName);

    public void RemoveHeroFromQueue(HeroData hero) => InnWanderingCitizens.Remove(hero);
}
