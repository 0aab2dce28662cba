namespace Quillmoor;

[Awaits("Quests")]
public sealed class StoryScriptSpecManager() : SpecTable<StoryScriptSpec>("StoryScriptSpec_Data");
