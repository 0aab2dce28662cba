namespace Orvane.Network.API.Definitions.Types;

/// <summary>Bits. From the ninth on they differ from those of <see cref="ImmuneType"/>.</summary>
public enum UnusualCondition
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
    Thorn = 256,
    Aggro = 512,
    ClearAggro = 1024,
    Fury = 2048,
    Max = 4096,
}

public enum BuffEffectLocationType { Body, Head }
