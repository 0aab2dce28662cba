using System.Collections.Concurrent;

namespace Quillmoor;

/// <summary>Sounds that come with the program: the title needs them before anything is downloaded.</summary>
public static class BuiltInSounds
{
    private static readonly ConcurrentDictionary<string, SoundClip?> Made = [];

    /// <summary>Music is there at once; an effect takes some milliseconds, so ask for it from a worker.</summary>
    public static SoundClip? Load(string name) => Made.GetValueOrDefault(name) ?? (Made[name] = Make(name));

    private static SoundClip? Make(string name) => new Bundle(name, [new("sound", name, [])]).Get<SoundClip>(name);
}
