namespace Quillmoor;

/// <summary>A source and the volume it was given, for callers that turn it down and up again.</summary>
public sealed class SoundSourceAndVolume
{
    public SoundSource? sound;
    public float volume;
}
