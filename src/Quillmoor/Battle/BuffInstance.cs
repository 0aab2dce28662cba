namespace Quillmoor;

/// <summary>A buff that is running on a body.</summary>
[Awaits("Combat")]
public sealed class BuffInstance(BuffSpec buffSpec)
{
    public readonly BuffSpec buffSpec = buffSpec;
}
