using Quillmoor.Art.Bundles;

namespace Quillmoor.Tests;

/// <summary>Gives the game the sounds that a patch would bring, and listens to what the host records.</summary>
internal sealed class SoundRecorder : IDisposable
{
    private static readonly Dictionary<string, Bundle> Packed =
        GameBundles.All(Path.Combine(Content.Folder, "tables"))
            .Where(bundle => bundle.Entries[0].Kind == "sound").ToDictionary(bundle => bundle.Name);

    private readonly Func<string, Bundle?> builtIn = AssetResourceLoader.BuiltIn;
    private int told;

    public SoundRecorder() => AssetResourceLoader.BuiltIn = name => name == Missing ? null : Packed.GetValueOrDefault(name) ?? builtIn(name);

    /// <summary>A bundle that never came.</summary>
    public string? Missing { get; set; }

    /// <summary>The music that can be heard now, with its volume.</summary>
    public static (string Name, float Volume)[] Music =>
        [.. Voices.Where(voice => voice is { IsPlaying: true, Volume: > 0, Clip.Channels: 2 }).Select(voice => (voice.Clip.Name, voice.Volume))];

    public static List<SilentVoice> Voices => ((HeadlessHost)Host.Current).Voices;

    /// <summary>The effects that were begun audibly since the last question, without those of the floors and their guests.</summary>
    public string[] Effects()
    {
        SceneObject? levels = GameInstance.Exists ? Game.LevelActorManager.InnLvBase : null;
        IEnumerable<string?> ofLevels = levels?.FindAll<Hearth.SoundSource>(inactive: true).Select(source => source.Clip?.Name) ?? [];
        string[] heard =
        [
            .. Voices.Skip(told).Where(voice => voice is { Volume: > 0, Clip.Channels: 1 }).Select(voice => voice.Clip.Name)
                .Where(name => !ofLevels.Contains(name)),
        ];
        told = Voices.Count;
        return heard;
    }

    public void Dispose() => AssetResourceLoader.BuiltIn = builtIn;
}
