/*
 * Names the data table that SpecTable<ExplorationSpec> is to serve.
 */
namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationSpecManager() : SpecTable<ExplorationSpec>("ExplorationSpec_Data");
