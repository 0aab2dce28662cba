namespace Quillmoor.Server.Services;

/// <summary>The mail types of one occasion, one for each kind of reward.</summary>
internal sealed record MailTypes(string Gold, string Gem, string Mileage, string Stamina, string Hero, string Equipment)
{
    public string For(CostType reward) => reward switch
    {
        CostType.Gold => Gold,
        CostType.Gem => Gem,
        CostType.Mileage => Mileage,
        CostType.Stamina => Stamina,
        CostType.Hero => Hero,
        CostType.Equipment or CostType.Rune => Equipment,
        _ => throw new GameServerException(ServerFailureType.InvalidCostType),
    };
}
