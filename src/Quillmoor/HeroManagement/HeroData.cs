namespace Quillmoor;

/// <summary>A hero, monster, guest or avatar in the running game.</summary>
[Awaits("Heroes")]
public sealed class HeroData(HeroSpec spec)
{
    /// <summary>0 for heroes that are only shown.</summary>
    public long InstanceID { get; set; }

    public HeroSpec HeroSpec { get; private set; } = spec;

    public HeroType HeroType { get; private set; } = spec.PhysicalAtkMin == 0 ? HeroType.Magical : HeroType.Physical;

    public HeroReinforceLevel ReinforceLevel { get; } = new();

    public HeroActionTypeStatus ActionType { get; } = new();

    public int CurrentLevel { get; set; } = 1;

    /// <summary>Gathered inside the current level.</summary>
    public long CurrentExp { get; set; }

    /// <summary>One of the player's own.</summary>
    public bool IsHired { get; set; }

    /// <summary>The player protects it from being used up.</summary>
    public bool IsLocked { get; set; }

    public ActorFoeType FoeType { get; set; } = spec.BaseFoeType;

    /// <summary>The party, job or room that has taken the hero; 0 when it is free.</summary>
    public long OwnerPartyID { get; set; }

    public int ExplorationPoint { get; set; } = spec.ExplorationPoint;

    public int BlacksmithPoint { get; set; } = spec.BlacksmithPoint;

    public int CookPoint { get; set; } = spec.CookPoint;

    public int AlchemyPoint { get; set; } = spec.AlchemyPoint;

    public int BuildPoint { get; set; } = spec.BuildPoint;

    private InterruptType interruptFlag;
    private object? interruptParam;

    public event Action? OnSetInterruptFlag;

    public void ChangeHeroSpec(HeroSpec spec) => HeroSpec = spec;

    /// <summary>What calls the hero away from the inn.</summary>
    public InterruptType GetInterruptFlag() => interruptFlag;

    public object? GetInterruptParam() => interruptParam;

    public void SetInterruptFlag(InterruptType flag, object? param)
    {
        (interruptFlag, interruptParam) = (flag, param);
        OnSetInterruptFlag?.Invoke();
    }

    public void FreeFromInterrupt()
    {
        interruptFlag = InterruptType.None;
        OnSetInterruptFlag?.Invoke();
    }

    public HeroActor? Actor { get; set; }

    public HeroSkill? HeroSkill { get; set; }

    public ActorParameter Parameters { get; } = new();

    public ActiveSkillController ActiveSkillController { get; } = new();

    public PropActor? Relic { get; set; }

    public Bed? UsingBed { get; set; }

    public HeroDataWorkingParty? WorkingDungeonPartyInfo { get; set; }

    public int StatAttackCountAtPos { get; set; }

    public void StartTactics() { }

    public void StartTactics(string name) { }

    public void StopTactics() { }

    public void DestroyRelic() { }

    public void DestroyDamageTexts() { }

    public HeroData? genuineFunsionTarget { get; set; }
}
