/*
 * Binds SpecTable to AdventSpec under the table name AdventSpec_Data.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventSpecManager() : SpecTable<AdventSpec>("AdventSpec_Data");
