/*
 * Binds SpecTable to CollectEventSpec under the table name CollectEvent_Data.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class CollectEventSpecManager() : SpecTable<CollectEventSpec>("CollectEvent_Data");
