/*
 * Ties the AlchemySpec rows to the table named AlchemySpec_Data through the base class.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class AlchemySpecManager() : SpecTable<AlchemySpec>("AlchemySpec_Data");
