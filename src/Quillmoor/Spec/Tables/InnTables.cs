/*
 * Ties the inn's rooms, facilities and exploration to their tables. Each manager loads its own
 * list on construction and none refers to another, so they can be created in any order.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class BedroomSpecManager() : SpecTable<BedroomSpec>("BedroomSpec_Data");

[Awaits("Facilities")]
public sealed class BlacksmithSpecManager() : SpecTable<BlacksmithSpec>("BlacksmithSpec_Data");

[Awaits("Facilities")]
public sealed class RestaurantSpecManager() : SpecTable<RestaurantSpec>("RestaurantSpec_Data");

/// <summary>
/// Reinforcement rows have their own type and table beside RestaurantSpec_Data; alchemy is split
/// the same way.
/// </summary>
[Awaits("Facilities")]
public sealed class RestaurantReinforceSpecManager() : SpecTable<RestaurantReinforceSpec>("RestaurantSpec_Reinforce");

[Awaits("Facilities")]
public sealed class AlchemySpecManager() : SpecTable<AlchemySpec>("AlchemySpec_Data");

[Awaits("Facilities")]
public sealed class AlchemyReinforceSpecManager() : SpecTable<AlchemyReinforceSpec>("AlchemySpec_Reinforce");

[Awaits("Exploration")]
public sealed class ExplorationSpecManager() : SpecTable<ExplorationSpec>("ExplorationSpec_Data");

[Awaits("Exploration")]
public sealed class MercenaryBrokerSpecManager() : SpecTable<MercenaryBrokerSpec>("MercenaryBrokerSpec_Data");
