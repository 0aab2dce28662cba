/*
 * Ties StoryScriptSpec rows to the table StoryScriptSpec_Data; everything else comes from
 * ClientTable.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class StoryScriptSpecManager() : ClientTable<StoryScriptSpec>("StoryScriptSpec_Data");
