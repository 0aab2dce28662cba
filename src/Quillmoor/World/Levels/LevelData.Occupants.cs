namespace Quillmoor;

public sealed partial class LevelData
{
    public List<HeroActor> FriendActors { get; private set; } = [];

    public List<HeroActor> EnemyActors { get; private set; } = [];

    public List<HeroActor> NpcActors { get; } = [];

    public List<HeroActor> CitizenActors { get; } = [];

    public List<HeroActor> NoblesseActors { get; } = [];

    public int CurrentPeopleCount => FriendActors.Count + CitizenActors.Count + NoblesseActors.Count;

    public bool HasRoom => CurrentPeopleCount < Spec.MaxPeopleCount;

    public void ForEachActor(Action<HeroActor> functor) { }

    public void ReserveToBeAdded(HeroData hero) { }

    public void RemoveHeroFromReservation(HeroData hero) { }

    public void AddActor(HeroActor actor, ActorFoeType foeType) { }

    public void AddActor(HeroActor actor, ActorFoeType foeType, SceneObject spawnPos) { }

    public void AddActor(HeroActor actor, ActorFoeType foeType, Vector3 spawnPos, Vector3 spawnRot, bool isEventHero = false) { }

    public void RemoveActor(HeroActor actor) { }

    public void AddEnteringHeroFromDoor(HeroData hero, ActorFoeType foeType, string? enteringTacticsName, int doorIndex, bool isEventHero = false) { }

    public void AddEnteringHeroFromPos(
        HeroData hero, ActorFoeType foeType, string? enteringTacticsName, Vector3 pos, Vector3 eulerAngle, bool isEventHero = false)
    { }

    public Vector3 GenRandomSpawnPosition() => default;

    public Vector3 GenRandomEulerAngles() => default;

    public bool IsActorOccupied(Vector3 position) => false;

    public Vector3 GenWanderingPosition(HeroActor actor) => default;

    public void ClearEventState(Actor actor) { }

    public void StopTacticsOfAllActors() { }

    public void StartTacticsOfAllActors() { }

    public void SetProperPositionOfWeapon(HeroActor actor) { }

    public int LiveFriendCount => 0;

    public void OnFriendKilled(HeroData hero) { }

    public void OnEnemyKilled(HeroData heroData) { }

    public void OnDungeonCleared() { }

    public int GetLiveEnemyInBattleCount() => 0;

    public bool IsThereLiveEnemyFor(HeroActor actor) => false;

    public List<HeroActor>? FindLiveEnemyFor(HeroActor actor) => null;

    public HeroActor? FindBossActor() => null;

    public List<HeroActor> RemoveAllFriends() => [];

    public List<HeroActor> RemoveAllEnemies() => [];

    public List<HeroActor> RemoveAllAliveFriends() => [];
}
