namespace Quillmoor;

/// <summary>A stage that has been built.</summary>
[Awaits("Dungeons")]
public sealed class StageData
{
    public StageSpec StageSpec;
}
