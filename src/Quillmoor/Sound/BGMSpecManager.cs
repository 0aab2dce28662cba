namespace Quillmoor;

/// <summary>Names the piece for each kind of music.</summary>
public sealed class BGMSpecManager() : ClientTable<BGMSpec>(SharedConstants.SpecName_SoundSpec_BGM, builtIn: true)
{
    public List<BGMSpec> GetList() => SpecList;
}
