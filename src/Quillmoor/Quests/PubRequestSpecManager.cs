/*
 * Gives PubRequestSpec rows the lookups of SpecTable, under the name PubRequestSpec_Data.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class PubRequestSpecManager() : SpecTable<PubRequestSpec>("PubRequestSpec_Data");
