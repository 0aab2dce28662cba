/*
 * Ties MercenaryBrokerSpec rows to their table name; SpecTable does the rest.
 */
namespace Quillmoor;

[Awaits("Exploration")]
public sealed class MercenaryBrokerSpecManager() : SpecTable<MercenaryBrokerSpec>("MercenaryBrokerSpec_Data");
