namespace Quillmoor;

/// <summary>Brings bodies into the floors of the inn.</summary>
public sealed class HeroSpawnManager : SceneComponent
{
    private const int LeftDoor = 0, RightDoor = 1;
    private const float WidestCitizenHeading = 255;

    public sealed record SpawnedHeroData(long HeroDataInstanceID, float ElapsedInS = 0, bool IsLeavingTriggered = true);

    /// <summary>The citizens that were placed in a room.</summary>
    public List<SpawnedHeroData> SpawnedHeros { get; } = [];

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    /// <summary>A floor that has room for a guest; null when none has.</summary>
    public static LevelData? SelectRandomFloor()
    {
        LevelDataManager levels = Game.PlayerData.LevelManager ?? throw new InvalidOperationException("[SpawnHero] null LevelDataManager");
        List<LevelData> candidates = levels.GetLevelsThatCanBeEnteredFromInventory();
        return candidates.Count == 0 ? null : candidates[Game.RandomGenerator.Next() % candidates.Count];
    }

    /// <summary>True for the left one.</summary>
    public static bool SelectRandomDoor() => int.IsOddInteger(Game.RandomGenerator.Next());

    /// <summary>A hero who is given something to do while its body is being made stays away.</summary>
    public IEnumerator<Wait> SpawnHeroFromRandomFloorRandomDoorByInnHeroCountManager(HeroData hero)
    {
        if (hero.IsCreatingByInnHeroCountManager) yield break;
        hero.IsCreatingByInnHeroCountManager = true;
        LevelData? level = null;
        try
        {
            level = SelectRandomFloor();
            if (level is null || hero.WorkingDungeonPartyInfo.workingParty is not null) yield break;
            bool throughLeftDoor = SelectRandomDoor();
            level.ReserveToBeAdded(hero);
            yield return Wait.For(Heroes.CreateActor(hero));
            bool isStillFree = hero.ActionType.IsActionType(HeroActionType.DoNothing) && Heroes.Contains(hero);
            if (isStillFree) Enter(hero, level, enterOnInit: true, throughLeftDoor, ActorFoeType.Friend);
            else HeroProcedure.RemoveHeroActorOnly(hero);
        }
        finally
        {
            level?.RemoveHeroFromReservation(hero);
            hero.IsCreatingByInnHeroCountManager = false;
        }
    }

    /// <summary>Nothing for a worker, whom its party brings in.</summary>
    /// <param name="enterOnInit">Walks in through a door; otherwise the body is in the level but out of sight.</param>
    public IEnumerator<Wait> SpawnHero(HeroData hero, LevelData level, bool enterOnInit, bool throughLeftDoor, ActorFoeType foeType)
    {
        while (hero.IsCreatingByInnHeroCountManager) yield return Wait.Frame;
        if (hero.WorkingDungeonPartyInfo.workingParty is not null) yield break;
        yield return Wait.For(Heroes.CreateActor(hero));
        Enter(hero, level, enterOnInit, throughLeftDoor, foeType);
    }

    public IEnumerator<Wait> SpawnInnMonster(HeroData hero, LevelData level, bool enterOnInit, bool throughLeftDoor)
    {
        yield return Wait.For(SpawnHero(hero, level, enterOnInit, throughLeftDoor, ActorFoeType.Enemy));
        hero.Actor?.DoorIndex = throughLeftDoor ? LeftDoor : RightDoor;
    }

    public IEnumerator<Wait> SpawnCitizenOnInit(LevelData level, HeroInfo info) => SpawnCitizenOnInit(level, Heroes.FindById(info.InstanceID));

    /// <summary>The citizen stands somewhere in the room, as if it had long been there.</summary>
    public IEnumerator<Wait> SpawnCitizenOnInit(LevelData level, HeroData citizen)
    {
        yield return Wait.For(Heroes.CreateActor(citizen));
        if (citizen.Actor is null) yield break;
        Vector3 heading = new(0, Game.RandomGenerator.NextSingle() * WidestCitizenHeading, 0);
        level.AddEnteringHeroFromPos(citizen, ActorFoeType.Citizen, citizen.HeroSpec.NPCTacticsOnInit, level.GenRandomSpawnPosition(), heading);
        SpawnedHeros.Add(new(citizen.InstanceID));
        Game.InnCitizenCountManager.AddCitizen(citizen);
    }

    public void AddHeroOrCitizenToProperQueue(HeroData hero)
    {
        if (hero.IsHired) Game.InnHeroCountManager.AddHero(hero);
        else Game.InnCitizenCountManager.AddCitizen(hero);
    }

    /// <summary>Forgets a citizen that was placed in a room; anybody else is left alone.</summary>
    public void RemoveImmediately(HeroData? hero)
    {
        if (hero is null || SpawnedHeros.Find(spawned => spawned.HeroDataInstanceID == hero.InstanceID) is not { } entry) return;
        SpawnedHeros.Remove(entry);
        Heroes.RemoveHeroData(hero.InstanceID);
    }

    private static void Enter(HeroData hero, LevelData level, bool enterOnInit, bool throughLeftDoor, ActorFoeType foeType)
    {
        if (hero.Actor is not { } body) return;
        if (!enterOnInit) level.AddActor(body, foeType, ClientConstants.CameraInvisiblePosition, spawnRot: default);
        else if (throughLeftDoor) level.AddEnteringHeroFromDoor(hero, foeType, ClientConstants.Tactics_NewlyActivatedHeroFromLeft, LeftDoor);
        else level.AddEnteringHeroFromDoor(hero, foeType, ClientConstants.Tactics_NewlyActivatedHeroFromRight, RightDoor);

        // A body that has found no door would wait out of sight for ever.
        if (body.ContainingLevel is null)
        {
            HeroProcedure.RemoveHeroActorOnly(hero);
        }
        else if (foeType == ActorFoeType.Friend)
        {
            Heroes.SetActiveHiredHero(hero);
            Game.InnHeroCountManager.AddHero(hero);
        }
    }
}
