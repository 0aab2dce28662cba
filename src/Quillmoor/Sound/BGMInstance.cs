namespace Quillmoor;

/// <summary>A loaded piece of music, and how loud it is meant to be.</summary>
public sealed class BGMInstance(BGMSpec spec, BGMSource source)
{
    public BGMType BGMType { get; } = spec.BGMType;

    public BGMSource BGMSource { get; } = source;

    public float Volume { get; } = Game.SoundSourceSettingSpecManager.FindByName(spec.ResourceName)?.Volume ?? 1;
}
