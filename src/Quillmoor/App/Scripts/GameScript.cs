using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The engine's scripts with what they need to know of this game.</summary>
public static class GameScript
{
    private static readonly Dictionary<string, ScriptMacro> Macros = new() { ["account"] = Enter };

    /// <param name="clock">Of client and server; without one, no time can be skipped.</param>
    public static ScriptDriver Create(string name, IEnumerable<string> lines, SteppedClock? clock) => new(name, lines, macros: Macros)
    {
        Openers = WindowSamples.All,
        WorldSurface = nameof(MainSceneCameraDragHandler),
        Clock = clock,
    };

    /// <summary>From the first picture to the inn, as this device's guest on a ready-made account.</summary>
    private static IEnumerable<string> Enter(string presetName)
    {
        if (!Enum.TryParse(presetName, ignoreCase: true, out AccountPreset preset) || !Enum.IsDefined(preset))
            throw new InvalidOperationException("there are only the accounts new, mid and late.");
        yield return "tap OK unless Touch";
        yield return "wait Touch 60";

        ServerFailureType? refusal = null;
        PresetRequestInfo request = new()
        {
            AccessToken = PlatformAccountProcedure.LocalAccount.GenAccessToken() ?? "",
            PlatformType = ClientConstants.PlatformType,
            Preset = preset,
        };
        GameInstance.Instance.Network.Hotkey.MakePreset(request, failure =>
        {
            refusal = failure;
            return FailoverActions.NONE;
        });
        while (!GameInstance.Instance.NetworkEnvironment.RawClient.IsIdle) yield return "wait 0.01";
        if (refusal == ServerFailureType.AlreadyHaveAccount) throw new InvalidOperationException("this data folder holds another inn.");
        if (refusal is not null) throw new InvalidOperationException($"the server refuses: {refusal}.");

        LoginProcedure.Remember(LoginType.Local);
        yield return "tap Start";
        yield return "wait LoadingScreen/Contents 60";
        yield return "gone LoadingScreen/Contents";
    }
}
