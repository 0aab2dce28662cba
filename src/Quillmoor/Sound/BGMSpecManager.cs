namespace Quillmoor;

/// <summary>Names the piece for each kind of music.</summary>
public sealed class BGMSpecManager() : ClientTable<BGMSpec>("SoundSpec_BGM", builtIn: true)
{
    public List<BGMSpec> GetList() => SpecList;
}
