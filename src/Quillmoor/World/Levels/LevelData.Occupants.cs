namespace Quillmoor;

// Who is in the level, and how they come and go.
public sealed partial class LevelData
{
    private const float CombatScale = .7f, EnteringEnemyScale = 1.5f;
    private const float DoorWatchInS = .1f;

    /// <summary>The sides that have a list, in the order in which they are visited.</summary>
    private static readonly ActorFoeType[] ListedSides =
        [ActorFoeType.Friend, ActorFoeType.Enemy, ActorFoeType.NPC, ActorFoeType.Citizen, ActorFoeType.Noblesse];

    private readonly List<HeroData> reservedHeroToBeAdded = [];

    public List<HeroActor> FriendActors { get; private set; } = [];

    public List<HeroActor> EnemyActors { get; private set; } = [];

    public List<HeroActor> NpcActors { get; } = [];

    public List<HeroActor> CitizenActors { get; } = [];

    public List<HeroActor> NoblesseActors { get; } = [];

    /// <summary>Heroes on their way in.</summary>
    public IReadOnlyList<HeroData> ReservedHeroes => reservedHeroToBeAdded;

    /// <summary>The guests, and those on their way in; neither staff nor monsters.</summary>
    public int CurrentPeopleCount => FriendActors.Count + CitizenActors.Count + NoblesseActors.Count + reservedHeroToBeAdded.Count;

    /// <summary>Whether one more guest fits in.</summary>
    public bool HasRoom => CurrentPeopleCount < Spec.MaxPeopleCount;

    /// <summary>Friends, enemies, staff, citizens, noblesse. The lists may change meanwhile.</summary>
    public void ForEachActor(Action<HeroActor> functor) => ForEachActor(functor, static (actor, functor) => functor(actor));

    /// <summary>For callers that can't afford a closure.</summary>
    public void ForEachActor<T>(T argument, Action<HeroActor, T> functor)
    {
        foreach (ActorFoeType side in ListedSides)
            for (int i = 0; i < ActorsOf(side)!.Count; i++) functor(ActorsOf(side)![i], argument);
    }

    /// <summary>Counts a hero as present from now on.</summary>
    public void ReserveToBeAdded(HeroData hero)
    {
        if (ActorsOf(hero.FoeType) is not { } side || reservedHeroToBeAdded.Contains(hero)) return;
        if (hero.Actor.Exists() && !side.Contains(hero.Actor)) reservedHeroToBeAdded.Add(hero);
    }

    public void RemoveHeroFromReservation(HeroData hero) => reservedHeroToBeAdded.Remove(hero);

    /// <summary>Somewhere on the free floor, looking anywhere.</summary>
    public void AddActor(HeroActor actor, ActorFoeType foeType) => AddActor(actor, foeType, GenRandomSpawnPosition(), GenRandomEulerAngles());

    public void AddActor(HeroActor actor, ActorFoeType foeType, SceneObject spawnPos) => AddActor(actor, foeType, spawnPos.Position, spawnPos.Angles);

    /// <summary>A friend leaves the level it was in, unless it fights in the arena: then nothing happens.</summary>
    public void AddActor(HeroActor actor, ActorFoeType foeType, Vector3 spawnPos, Vector3 spawnRot, bool isEventHero = false)
    {
        HeroData hero = actor.HeroData;
        if (foeType == ActorFoeType.Friend && actor.ContainingLevel is { } former)
        {
            if (hero.ActionType.GetRepresentativeType() == HeroActionType.PvP) return;
            former.RemoveActor(actor);
            actor.RemoveContainingLevel();
        }

        hero.FoeType = foeType;
        if (ActorsOf(foeType) is { } side && !side.Contains(actor)) side.Add(actor);
        RemoveHeroFromReservation(hero);
        actor.SetContainingLevel(this);
        actor.InnHeadEvent.MoveInToLevel();
        actor.CombatHeadEvent.MoveInToLevel();
        actor.Status.LevelElapsedInS = 0;
        actor.PropDropped = actor.EventPropDropped = actor.GoldPropDropped = actor.GemPropDropped = false;

        actor.MaterialControl.FadeControl.SetOpacity(1);
        Place(actor, spawnPos, spawnRot);
        SetProperPositionOfWeapon(actor);
        if (hero.HeroSpec.IsBoss) Status.SetIsBossSection(true);
        actor.InitializeForLevel();
        Status.IsDirty = true;
        LvRendering?.OnActorAdded(actor, isEventHero);
    }

    /// <summary>The actor still names this level as its own, until the caller gives it another or none.</summary>
    public void RemoveActor(HeroActor actor)
    {
        actor.InnHeadEvent.MoveOutFromLevel();
        actor.CombatHeadEvent.MoveOutFromLevel();
        actor.FinalizeForLevel();

        // Its side may have changed since it came in.
        foreach (ActorFoeType side in ListedSides) ActorsOf(side)!.Remove(actor);
    }

    /// <summary>Puts a hero into a doorway, and holds the door until it has walked in. Without such a door the hero stays where it is.</summary>
    public void AddEnteringHeroFromDoor(HeroData hero, ActorFoeType foeType, string? enteringTacticsName, int doorIndex, bool isEventHero = false)
    {
        if (LvRendering?.GetFeature<LevelFeatureDoor>(LevelFeatureType.Door) is not { } doors)
        {
            LoggerQM.Error("Cannot Enter [No Door] : " + Spec.AssetNameOfEvent);
            return;
        }

        if (doors.EventMains.ElementAtOrDefault(doorIndex) is not { } doorway)
        {
            LoggerQM.Error("Cannot Enter [No EventMains] : " + Spec.AssetNameOfEvent);
            return;
        }

        if (hero.Actor is not { } body) return;
        LevelActorAutoDoorManager door = doors.DoorManagers[doorIndex];
        AddEnteringHeroFromPos(hero, foeType, enteringTacticsName, doorway.Position, doorway.Angles with { Y = -doorway.Angles.Y }, isEventHero);
        door.RequestOpenDoor(body);
        if (foeType == ActorFoeType.Enemy) body.Owner.LocalScale = new(EnteringEnemyScale);
        doors.Run(CloseDoor(door, body));
    }

    public void AddEnteringHeroFromPos(
        HeroData hero, ActorFoeType foeType, string? enteringTacticsName, Vector3 pos, Vector3 eulerAngle, bool isEventHero = false)
    {
        if (hero.Actor is not { } body) return;
        AddActor(body, foeType, pos, eulerAngle, isEventHero);
        if (!string.IsNullOrEmpty(enteringTacticsName)) hero.StartTactics(enteringTacticsName);
    }

    /// <summary>Weapons are drawn where there is fighting or training, and put away elsewhere.</summary>
    public void SetProperPositionOfWeapon(HeroActor actor)
    {
        bool isDrawn = IsLevelForCombat || (IsTrainingRoomLevel && actor.HeroData.ActionType.HasActionType(HeroActionType.InTraining));
        ActorActionBoxConnector points = actor.actionControl.boxConnector;
        Hang(points.WeaponMesh_R, isDrawn ? points.WeaponParent_R : points.WeaponSwap_R);
        Hang(points.WeaponMesh_L, isDrawn ? points.WeaponParent_L : points.WeaponSwap_L);

        static void Hang(SceneObject? weapon, SceneObject? point)
        {
            if (weapon is not null && point is not null) CommonProcedure.SetParent(point, weapon);
        }
    }

    /// <summary>Frees the seats that an actor holds. A bed stays its sleeper's until the <see cref="BedManager"/> gives it up.</summary>
    public void ClearEventState(Actor actor) =>
        LvRendering?.GetFeature<LevelFeatureBasicTwoState>(LevelFeatureType.Sit)?.FreePlacesOf(actor);

    public void StopTacticsOfAllActors() => ForEachActor(actor => actor.HeroData.StopTactics());

    public void StartTacticsOfAllActors() => ForEachActor(actor =>
    {
        if (actor.AmIAlive) actor.HeroData.StartTactics();
    });

    /// <summary>The start is kept in the level's own space, since the floor may be moved meanwhile.</summary>
    private static IEnumerator<Wait> CloseDoor(LevelActorAutoDoorManager door, HeroActor actor)
    {
        if (door.InitPositionObject is not { } inside) yield break;
        Vector3 start = door.Owner.ToLocal(actor.Position);
        do yield return Wait.Seconds(DoorWatchInS);
        while (actor.Exists() && actor.ContainingLevel == door.OwnerActor.LvData
            && !actor.moveControl.IsPassedByOrNearlyReachedToTarget(door.Owner.ToWorld(start), actor.Position, inside.Position));
        door.RequestCloseDoor(actor);
    }

    private void Place(HeroActor actor, Vector3 position, Vector3 angles)
    {
        if (LvRendering is { } scenery) CommonProcedure.SetParent(scenery.Owner, actor.Owner);
        actor.moveControl.SetPosition(position);
        actor.Owner.Angles = angles;
        HeroActorSpec body = actor.HeroActorSpec;
        if (!IsLevelForCombat) actor.Owner.LocalScale = new(body.ModelScale);
        else if (body.PrefabName is not ("Golem_01" or "Dragon_01" or "Dragon_02")) actor.Owner.LocalScale = new(CombatScale * body.ModelScale);
    }

    private List<HeroActor>? ActorsOf(ActorFoeType side) => side switch
    {
        ActorFoeType.Friend => FriendActors,
        ActorFoeType.Enemy => EnemyActors,
        ActorFoeType.NPC => NpcActors,
        ActorFoeType.Citizen => CitizenActors,
        ActorFoeType.Noblesse => NoblesseActors,
        _ => null,
    };
}
