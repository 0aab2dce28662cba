namespace Quillmoor;

public sealed class StoryScriptSpecManager() : ClientTable<StoryScriptSpec>("StoryScriptSpec_Data")
{
    /// <summary>The lines of one scene, in order; none when there is no such scene.</summary>
    public List<StoryScriptSpec> GetScriptList(string stageUniqueName, StoryEntryPoint entryPoint) =>
        [.. SpecList.Where(line => line.StageUniqueName == stageUniqueName && line.EntryPoint == entryPoint).OrderBy(line => line.StoryAlign)];
}
