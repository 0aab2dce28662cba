namespace Quillmoor;

/// <summary>What keeps a hero busy. Several can hold at once.</summary>
[Flags]
public enum HeroActionType
{
    DoNothing = 0,
    Exhaustion = 1,
    UseStore = 2,
    Gaming = 4,
    Dungeon = 16,
    Interrupted = 32,
    PvP = 64,
    Exploration = 128,
    Cooking = 256,
    InBed = 512,
    Alchemy = 1024,
    FloorReinforcing = 2048,
    InTraining = 4096,
    ItemModifying = 8192,
    SkipWave = 16384,
    GuildReinforce = 32768,
    GameMachineUsing = 65536,
}

public sealed class HeroActionTypeStatus
{
    private static readonly HeroActionType[] FromHighest = [.. Enum.GetValues<HeroActionType>().OrderDescending()];

    public event Action? OnTypeChanged;

    public HeroActionType Type { get; set; }

    /// <summary>Adds nothing if any of it holds already.</summary>
    public void AddActionType(HeroActionType newType)
    {
        if (HasActionType(newType)) return;
        Type |= newType;
        OnTypeChanged?.Invoke();
    }

    public void ClearActionType(HeroActionType oldType)
    {
        Type &= ~oldType;
        OnTypeChanged?.Invoke();
    }

    /// <summary>Any of these.</summary>
    public bool HasActionType(HeroActionType type) => (Type & type) != 0;

    /// <summary>Exactly these; <see cref="HeroActionType.DoNothing"/> for a free hero.</summary>
    public bool IsActionType(HeroActionType type) => Type == type;

    public HeroActionType GetRepresentativeType() => Array.Find(FromHighest, HasActionType);
}
