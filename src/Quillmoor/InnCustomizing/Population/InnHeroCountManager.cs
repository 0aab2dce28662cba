namespace Quillmoor;

/// <summary>Lets idle hired heroes come and go, so that as many wander through the inn as its size allows.</summary>
public sealed class InnHeroCountManager : SceneComponent
{
    private static readonly Crowd UsualCrowd = new(Most: 30, PerLevel: 3, StayInS: 180), EmulatorCrowd = new(Most: 100, PerLevel: 5, StayInS: 600);

    /// <summary>Whom a scene holds, once for each scene.</summary>
    private readonly List<HeroData> mustStayHeroes = [];
    private Crowd crowd = UsualCrowd;

    private readonly record struct Crowd(int Most, int PerLevel, float StayInS);

    /// <summary>In game seconds.</summary>
    public float CheckInterval => 7;

    public int MaxInnHeroesPerLevel { get; set; } = UsualCrowd.PerLevel;

    public int MaxInnHeroesCount { get; set; } = 10;

    /// <summary>Who has been there longest comes first.</summary>
    public Queue<HeroData> InnWanderingHeroes { get; } = [];

    /// <summary>False while a feature keeps newcomers away.</summary>
    public bool IsAdmitting { get; private set; } = true;

    public void Init() => SetMaxInnHeroesCount();

    public void SetMaxInnHeroesCount()
    {
        crowd = Host.Current.GraphicsDeviceName.Contains("Emulated", StringComparison.Ordinal) ? EmulatorCrowd : UsualCrowd;
        MaxInnHeroesPerLevel = crowd.PerLevel;
    }

    /// <summary>The owner's room and the training room don't count. The account's level only gives the occasion.</summary>
    public void AdjustMaxInnHeroesCount(int accountLevel)
    {
        LevelDataManager levels = Game.PlayerData.LevelManager;
        int floors = levels.InnLevelCount - 1 - (levels.FindLevel(LevelType.TrainingRoom) is null ? 0 : 1);
        MaxInnHeroesCount = Math.Clamp(MaxInnHeroesPerLevel * floors, 0, crowd.Most);
    }

    public void InGameTimeEventCallBack()
    {
        if (!Game.TutorialManager.IsPlayingTutorial) AdjustActiveHeroCount();
    }

    public void AdjustActiveHeroCount()
    {
        AdjustTime();
        SendSurplusAway();
        if (InnWanderingHeroes.TryPeek(out HeroData? oldest) && oldest.InnWanderingTimeQuantum <= 0) RemoveOneHeroFromInn();
        if (IsAdmitting && InnWanderingHeroes.Count < MaxInnHeroesCount) AddHeroFromHired();
    }

    /// <summary>Ages the guests, and forgets those that are no longer in the inn.</summary>
    public void AdjustTime()
    {
        for (int left = InnWanderingHeroes.Count; left > 0; left--)
        {
            HeroData hero = InnWanderingHeroes.Dequeue();
            if (!hero.Actor.Exists() || hero.Actor.ContainingLevel is not { IsInnLevel: true }) continue;
            hero.InnWanderingTimeQuantum -= CheckInterval;
            InnWanderingHeroes.Enqueue(hero);
        }
    }

    /// <summary>Sends away who has been there longest. Null when that one must stay, and goes to the end of the queue, or is gone already.</summary>
    public HeroData? RemoveOneHeroFromInn()
    {
        if (!InnWanderingHeroes.TryDequeue(out HeroData? hero) || !hero.Actor.Exists()) return null;
        if (MustStay(hero))
        {
            AddHero(hero);
            return null;
        }

        // Who has a bed no longer counts as a guest, but leaves only when the stay is ended.
        if (hero.UsingBed is null) hero.Actor.Tactics.SetPreemptiveTactics(ClientConstants.Tactics_InnLeaving);
        return hero;
    }

    /// <summary>Lets in one idle hero whose looks are not in the inn yet, if there is one.</summary>
    public void AddHeroFromHired()
    {
        List<HeroData> hired = Game.PlayerData.HeroManager.AllHiredHeroes;
        if (hired.Count == 0) return;
        int drawn = Game.RandomGenerator.Next() % hired.Count;
        for (int step = 1; step <= hired.Count; step++)
        {
            HeroData hero = hired[(drawn + step) % hired.Count];
            if (!MayWalkIn(hero)) continue;
            Run(Game.HeroSpawnManager.SpawnHeroFromRandomFloorRandomDoorByInnHeroCountManager(hero));
            return;
        }
    }

    public void AddHero(HeroData hero)
    {
        if (InnWanderingHeroes.Contains(hero)) return;
        hero.InnWanderingTimeQuantum = GetTimeQuantum();
        InnWanderingHeroes.Enqueue(hero);
    }

    /// <summary>The usual stay, give or take a tenth.</summary>
    public float GetTimeQuantum() => crowd.StayInS * (Game.RandomGenerator.NextSingle() / 5 + .9f);

    /// <summary>For a scene, which frees the hero in its end. Calls are counted.</summary>
    public void SetHeroMustStay(HeroData hero) => mustStayHeroes.Add(hero);

    /// <summary>The hero stays on as a guest like any other.</summary>
    public void FreeHeroFromMustStayState(HeroData hero) => mustStayHeroes.Remove(hero);

    /// <summary>Workers stay as long as they belong to their party, and need no mark.</summary>
    public bool MustStay(HeroData hero) => hero.WorkingDungeonPartyInfo.IsWorking || mustStayHeroes.Contains(hero);

    /// <summary>The end of a visit, and of the scene that held the hero.</summary>
    public void RemoveHeroFromQueue(HeroData hero)
    {
        InnWanderingHeroes.Remove(hero);
        FreeHeroFromMustStayState(hero);
    }

    public bool IsInInn(string actorName) => InnWanderingHeroes.HasActor(actorName);

    /// <summary>Nobody walks in any more; guests still leave when their time is up.</summary>
    public void StopManager() => IsAdmitting = false;

    public void ResumeManager() => IsAdmitting = true;

    protected override void Started()
    {
        if (GameInstance.Exists) Game.EventProcedure.AccountLevelUp += AdjustMaxInnHeroesCount;
    }

    private bool MayWalkIn(HeroData hero) => !hero.Actor.Exists()
        && hero.ActionType.IsActionType(HeroActionType.DoNothing)
        && !hero.IsCreatingByInnHeroCountManager
        && !Game.PlayerData.HeroManager.IsCreatingActor(hero)
        && !IsInInn(hero.HeroSpec.ActorName)
        && !Game.InnCitizenCountManager.IsInInn(hero.HeroSpec.ActorName);

    private void SendSurplusAway()
    {
        int attemptsLeft = InnWanderingHeroes.Count;
        while (InnWanderingHeroes.Count > Math.Max(0, MaxInnHeroesCount))
        {
            if (attemptsLeft-- == 0)
            {
                LoggerQM.Error("Cannot remove any hero in Inn");
                return;
            }

            RemoveOneHeroFromInn();
        }
    }
}
