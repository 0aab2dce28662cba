namespace Quillmoor;

/// <summary>A hero, monster, guest or avatar in the running game. <see cref="HeroDataManager"/> builds them.</summary>
public sealed partial class HeroData
{
    private InterruptType interruptFlag;
    private object? interruptParam;

    /// <param name="skillInfo">Without one, the skills are those with which the kind begins.</param>
    public HeroData(HeroSpec spec, SkillInfo? skillInfo = null)
    {
        HeroSpec = spec;
        SetHeroType(spec);
        FoeType = spec.BaseFoeType;
        HeroSkill = new(Game.SkillSpec, Game.PassiveSkillSpec, spec, skillInfo);
        ActiveSkillController = new(this);
        Parameters = new(this);
    }

    public event Action? OnSetInterruptFlag;

    /// <summary>Negative for those that the server doesn't know, 0 for heroes that are only shown.</summary>
    public long InstanceID { get; set; }

    public HeroSpec HeroSpec { get; private set; }

    public HeroType HeroType { get; private set; }

    public HeroSkill HeroSkill { get; }

    public HeroReinforceLevel ReinforceLevel { get; } = new();

    public HeroActionTypeStatus ActionType { get; } = new();

    public ActorParameter Parameters { get; }

    public ActiveSkillController ActiveSkillController { get; }

    public HeroDataBedroomBuffControl BedroomBuffControl { get; } = new();

    public HeroDataWorkingParty WorkingDungeonPartyInfo { get; } = new();

    /// <summary>By <see cref="ItemSlotType"/>; null for an empty slot.</summary>
    public List<ItemInstance?> Equipments { get; } = [];

    public int EquipedItemsCount => Equipments.Count(item => item is not null);

    public int CurrentLevel { get; set; }

    /// <summary>Gathered inside the current level.</summary>
    public long CurrentExp { get; set; }

    public int ExplorationPoint { get; set; }

    public int BlacksmithPoint { get; set; }

    public int CookPoint { get; set; }

    public int AlchemyPoint { get; set; }

    public int BuildPoint { get; set; }

    /// <summary>One of the player's own.</summary>
    public bool IsHired { get; set; }

    /// <summary>The player protects it from being used up.</summary>
    public bool IsLocked { get; set; }

    /// <summary>The signed-in player's name, unless another was given.</summary>
    public string OwnerAccountName
    {
        get => string.IsNullOrEmpty(field) ? field = Game.PlayerData.AccountData.UserName : field;
        set;
    }

    public int PinIndex { get; set; }

    public UTCDateTime LastDungeonTime { get; set; }

    public UTCDateTime HiredTimeStamp { get; set; }

    public ActorFoeType FoeType { get; set; }

    /// <summary>The party, job or room that has taken the hero. Only that it is 0, for a free hero, can be relied on.</summary>
    public long OwnerPartyID { get; set; }

    public Bed? UsingBed { get; set; }

    public GameMachine? UsingGameMachine { get; set; }

    /// <summary>Whom a genuine fusion aims at.</summary>
    public HeroData? genuineFunsionTarget { get; set; }

    /// <summary>Always 0: every part in a fusion has a single spot.</summary>
    public int fusionIndex { get; set; }

    /// <summary>The inn is bringing the hero in.</summary>
    public bool IsCreatingByInnHeroCountManager { get; set; }

    /// <summary>Seconds until a guest is due to leave the inn.</summary>
    public float InnWanderingTimeQuantum { get; set; }

    public void ChangeHeroSpec(HeroSpec spec) => HeroSpec = spec;

    public void SetHeroType(HeroSpec spec) => HeroType = HeroStats.TypeOf(spec);

    public void SetCreatingByInnHeroCountManagerFlag(bool flag) => IsCreatingByInnHeroCountManager = flag;

    /// <summary>What calls the hero away from the inn.</summary>
    public InterruptType GetInterruptFlag() => interruptFlag;

    public object? GetInterruptParam() => interruptParam;

    public void SetInterruptFlag(InterruptType flag, object? param)
    {
        interruptFlag = flag;
        interruptParam = param;
        OnSetInterruptFlag?.Invoke();
    }

    public void FreeFromInterrupt() => SetInterruptFlag(InterruptType.None, interruptParam);

    public void SetUsingBed(Bed bed)
    {
        UsingBed = bed;
        Occupy(bed.Bedroom, HeroActionType.InBed);
    }

    public void ClearUsingBed()
    {
        UsingBed = null;
        Release(HeroActionType.InBed);
    }

    public void SetUsingGameMachine(GameMachine gameMachine)
    {
        UsingGameMachine = gameMachine;
        Occupy(gameMachine.Gameroom, HeroActionType.GameMachineUsing);
    }

    public void ClearUsingGameMachine()
    {
        UsingGameMachine = null;
        Release(HeroActionType.GameMachineUsing);
    }

    private void Occupy(LevelActor room, HeroActionType action)
    {
        OwnerPartyID = room.LvData!.InstanceID;
        ActionType.AddActionType(action);
    }

    private void Release(HeroActionType action)
    {
        OwnerPartyID = 0;
        ActionType.ClearActionType(action);
    }
}
