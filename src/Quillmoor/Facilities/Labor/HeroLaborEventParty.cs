namespace Quillmoor;

/// <summary>
/// Shows the work that runs in a room: two of its heroes carry boxes, and the others take turns with them. The server knows nothing of it.
/// Its tasks belong on the actor controller.
/// </summary>
public sealed class HeroLaborEventParty
{
    private const int LeftDoor = ActionProcDoorway.LeftDoor, RightDoor = ActionProcDoorway.RightDoor;

    private readonly LevelData level;
    private readonly HeroLaborEventPartyWorkerControl workerControl = new();

    private HeroLaborEventParty(IEnumerable<HeroData> heroes, HeroLaborEventType type, LevelData room)
    {
        Type = type;
        level = room;
        foreach (HeroData hero in heroes) Admit(hero);
    }

    public List<HeroData> Party { get; } = [];

    public HeroLaborEventType Type { get; }

    public List<HeroData> CurrentWorkingHeroes => workerControl.WorkingHeroes;

    public List<HeroData> CurrentWorkingReadyHeroes => workerControl.WorkingReadyHeroes;

    private string TacticsName => Type switch
    {
        HeroLaborEventType.FloorReinforce => ClientConstants.Tactics_Labor_EnhancingLevel,
        HeroLaborEventType.CookingFood => ClientConstants.Tactics_Labor_Restaurant,
        HeroLaborEventType.ModifyingItem => ClientConstants.Tactics_Labor_Blacksmith,
        _ => ClientConstants.Tactics_Laber_Alchemy,
    };

    /// <summary>The heroes are members at once; nothing is seen before <see cref="StartWorking"/>.</summary>
    public static HeroLaborEventParty Create(IEnumerable<HeroData> heroes, HeroLaborEventType type, LevelData room) => new(heroes, type, room);

    public IEnumerator<Wait> StartWorking()
    {
        workerControl.Init(Party);
        yield return Wait.For(MakeWork());
        MakeReadyToWork();
    }

    public IEnumerator<Wait> MakeWork()
    {
        HeroData[] workers = [.. CurrentWorkingHeroes];
        foreach ((int index, HeroData hero) in workers.Index()) hero.WorkingDungeonPartyInfo.SetDoorIndex(index == 0 ? RightDoor : LeftDoor);
        foreach (HeroData hero in workers.Where(IsWorker))
        {
            yield return Wait.For(HeroLaborEventHeroActorControl.LoadHeroActor(hero));
            Enter(hero);
        }
    }

    public void MakeReadyToWork()
    {
        foreach (HeroData hero in CurrentWorkingReadyHeroes.Where(IsMember)) SendAway(hero, ClientConstants.Tactics_InnLeaving);
    }

    /// <summary>For a further job in the room. Its heroes vanish from the inn and wait for their turn.</summary>
    public IEnumerator<Wait> AddHeroesToParty(IEnumerable<HeroData> heroes)
    {
        // Members before the wait, so that a job that ends meanwhile finds them.
        List<HeroData> added = [.. heroes];
        added.ForEach(Admit);
        yield return Wait.For(HeroProcedure.RemoveHeroActorsOfParty(added.Select(hero => hero.InstanceID)));

        CurrentWorkingReadyHeroes.AddRange(added.Where(IsMember));
        FillFreeDoors();
    }

    /// <summary>For a job that has ended; waiting heroes take the doors of its workers. The waiting ones are also taken off the given list.</summary>
    public void RemoveHeroesFromParty(List<HeroData> heroes)
    {
        foreach (HeroData hero in heroes.FindAll(IsMember))
        {
            Party.Remove(hero);
            if (CurrentWorkingReadyHeroes.Remove(hero)) heroes.Remove(hero);
            if (CurrentWorkingHeroes.Remove(hero)) Release(hero);
            else hero.WorkingDungeonPartyInfo.FreeFromLabor();
        }

        FillFreeDoors();
    }

    public IEnumerator<Wait> InsertNewHero(HeroData candidate, int doorIndex)
    {
        candidate.WorkingDungeonPartyInfo.SetDoorIndex(doorIndex);
        if (candidate.Actor?.ContainingLevel is null) yield return Wait.For(HeroLaborEventHeroActorControl.LoadHeroActor(candidate));
        Enter(candidate);
    }

    /// <summary>A worker who stands outside its door hands over. It goes on while all others are still seen walking through the inn.</summary>
    public IEnumerator<Wait> ChangeHero(HeroActor terminated)
    {
        HeroData worker = terminated.HeroData;
        if (!IsWorker(worker)) yield break;

        List<HeroData> candidates = CurrentWorkingReadyHeroes.FindAll(hero => hero.Actor is null || hero.Actor.ContainingLevel == level);
        if (candidates.Count == 0)
        {
            terminated.Tactics.RestartTactics();
            yield break;
        }

        if (terminated.IsBoostButtonActivated) terminated.InnHeadEvent.ClearAll();
        HeroData candidate = workerControl.PromoteOneOf(candidates);
        workerControl.Relieve(worker);
        SendAway(worker, ClientConstants.Tactics_DestroySelf);
        yield return Wait.For(InsertNewHero(candidate, worker.WorkingDungeonPartyInfo.WorkingDoorIndex));
    }

    /// <summary>Lets all members go. The holder then drops the party.</summary>
    public void FreeFromLabor() => Party.ForEach(Release);

    private static void SendAway(HeroData hero, string tactics)
    {
        if (hero.Actor is not { } body) return;

        body.Tactics.SetPreemptiveTactics(tactics);
        body.FreeLine();
        HeroProcedure.EndVisit(hero);
    }

    /// <summary>A body that is still being made is left to the task that waits for it.</summary>
    private static void Release(HeroData hero)
    {
        hero.WorkingDungeonPartyInfo.FreeFromLabor();
        if (hero.Actor is not { ContainingLevel: not null } body) return;

        body.DeactiveBoostWork();
        body.FreeLine();
        hero.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, hero.HeroSpec.StandbyTacticsName);
        Game.InnHeroCountManager.AddHero(hero);
    }

    private bool IsMember(HeroData hero) => hero.WorkingDungeonPartyInfo.workingParty == this;

    private bool IsWorker(HeroData hero) => IsMember(hero) && CurrentWorkingHeroes.Contains(hero);

    private void Admit(HeroData hero)
    {
        Party.Add(hero);
        hero.WorkingDungeonPartyInfo.SetWorkingParty(this);
    }

    private void FillFreeDoors()
    {
        while (workerControl.NeedsWorker)
        {
            int door = CurrentWorkingHeroes is [{ WorkingDungeonPartyInfo.WorkingDoorIndex: RightDoor }] ? LeftDoor : RightDoor;
            Game.ActorController.Run(InsertNewHero(workerControl.PromoteOneOf(CurrentWorkingReadyHeroes), door));
        }
    }

    /// <summary>Who has been let go while the body was being made comes in as a guest.</summary>
    private void Enter(HeroData hero)
    {
        if (hero.Actor is not { } body) return;

        bool isWorker = IsWorker(hero);
        if (!isWorker && !hero.ActionType.IsActionType(HeroActionType.DoNothing)) return;

        string tactics = isWorker ? TacticsName : hero.HeroSpec.StandbyTacticsName;
        level.AddEnteringHeroFromDoor(hero, ActorFoeType.Friend, tactics, hero.WorkingDungeonPartyInfo.WorkingDoorIndex);
        if (isWorker) body.ReserveLine();
        else Game.InnHeroCountManager.AddHero(hero);
    }
}
