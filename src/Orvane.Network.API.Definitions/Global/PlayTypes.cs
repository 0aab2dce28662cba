/// <summary>
/// Names the difficulties, missions and boosted work, numbered by position, and the immunities,
/// which are single bits that can be combined.
/// </summary>
public enum DifficultyType { VeryEasy, Easy, Normal, Hard, VeryHard }
public enum MissionType { Annihilation, Hero, MemberCountLimit3, TimeLimit, Except_Shield, Except_Attack, Except_Heal }
public enum BoostWorkType { Invalid, Alchemy, Cook, FloorReinforce, ItemModify }

/// <summary>Bits. From the ninth on they differ from those of <see cref="Orvane.Network.API.Definitions.Types.UnusualCondition"/>.</summary>
public enum ImmuneType
{
    None = 0,
    Stun = 1,
    Petrify = 2,
    Freezing = 4,
    Confusion = 8,
    Silence = 16,
    Poison = 32,
    Burn = 64,
    Bleed = 128,
    KnockDown = 256,
    Aggro = 512,
    ClearAggro = 1024,
    Thorn = 2048,
    ElectricShock = 4096,
    Frostbite = 8192,
    Fury = 16384,
    /// <summary>
    /// The bit after Fury. All the immunities above together make 32767, so a combination of them
    /// stays below Max.
    /// </summary>
    Max = 32768,
}
