using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Plays what the mixer gives.</summary>
internal sealed unsafe class SoundCard : IDisposable
{
    private static Mixer? playing;
    private readonly AudioStream stream;

    private SoundCard(Mixer mixer)
    {
        playing = mixer;
        stream = Raylib.LoadAudioStream(Mixer.Rate, 32, Mixer.Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Linux fills the screen with complaints when it is asked for a card that isn't there.</summary>
    private static bool MayExist => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd")
        || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run", "pulse", "native"));

    /// <summary>Null when the system has no sound.</summary>
    public static SoundCard? Open(Mixer mixer)
    {
        if (MayExist) Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady()) return new(mixer);
        Log.Once("There is no sound card; the game stays silent.");
        return null;
    }

    /// <summary>All sounds keep their places.</summary>
    public void Pause() => Raylib.PauseAudioStream(stream);

    public void Resume() => Raylib.ResumeAudioStream(stream);

    public void Dispose()
    {
        Raylib.StopAudioStream(stream);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        playing = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* samples, uint frames) => playing?.Fill(new(samples, (int)frames * Mixer.Channels));
}
