/*
 * Ties the AlchemyReinforceSpec rows to the table named AlchemySpec_Reinforce through the base
 * class.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class AlchemyReinforceSpecManager() : SpecTable<AlchemyReinforceSpec>("AlchemySpec_Reinforce");
