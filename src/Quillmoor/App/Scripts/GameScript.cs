using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>The engine's scripts with what they need to know of this game.</summary>
public static class GameScript
{
    private const int MostFramesForAnswers = 300, MostFramesForAStage = 1800;

    private static readonly Dictionary<string, ScriptMacro> Macros = new()
    {
        ["account"] = Enter,
        ["close"] = Close,
        ["dismiss"] = Dismiss,
        ["enter"] = EnterStage,
        ["follow"] = TutorialFollower.Follow,
        ["quest"] = GoToQuest,
    };

    private static readonly string[] Start =
        ["tap Start", "wait LoadingScreen/Contents 60", "gone LoadingScreen/Contents", "dismiss greetings"];

    /// <param name="clock">Of client and server; without one, no time can be skipped.</param>
    public static ScriptDriver Create(string name, IEnumerable<string> lines, SteppedClock? clock) => new(name, lines, macros: Macros)
    {
        Opener = name => WindowSamples.All.GetValueOrDefault(name),
        WorldSurface = nameof(MainSceneCameraDragHandler),
        Clock = clock,
        IsBusy = () => GameInstance.Exists && Game.NetworkEnvironment?.RawClient?.IsIdle == false,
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
        Game.Network.Hotkey.MakePreset(request, failure =>
        {
            refusal = failure;
            return FailoverActions.NONE;
        });
        while (!Game.NetworkEnvironment.RawClient.IsIdle) yield return "wait 0.01";
        if (refusal == ServerFailureType.AlreadyHaveAccount) throw new InvalidOperationException("this data folder holds another inn.");
        if (refusal is not null) throw new InvalidOperationException($"the server refuses: {refusal}.");

        LoginProcedure.Remember(LoginType.Local);
        foreach (string step in Start) yield return step;
    }

    /// <summary>Starts the game anew, with this main quest before the player.</summary>
    private static IEnumerable<string> GoToQuest(string number)
    {
        HotkeyForTestInfo command = new()
        {
            command = HotkeyForTestInfo.CommandType.MainQuestForceComplete,
            value = int.Parse(number, CultureInfo.InvariantCulture),
        };
        Game.Network.Hotkey.Command(command, MainSceneLoader.Restart);
        yield return "wait Touch 60";
        foreach (string step in Start) yield return step;
    }

    /// <summary>The name of an open stage, and those of the heroes who are to go. Ends when the stage stands.</summary>
    private static IEnumerable<string> EnterStage(string names)
    {
        string[] words = names.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        StageShortcut.Enter(words[0], words[1..]);
        for (int frame = 0; ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is null; frame++)
        {
            if (frame == MostFramesForAStage) throw new InvalidOperationException($"{words[0]} could not be entered.");
            yield return "wait 0.01";
        }
    }

    private static IEnumerable<string> Close(string what)
    {
        if (what != "windows") throw new InvalidOperationException("only windows can be closed.");
        WindowSamples.Clear();
        yield return "wait 0.01";
    }

    /// <summary>Closes the calendars, presents, offers, notices and scenes with which the first visit of a day begins, if any come.</summary>
    private static IEnumerable<string> Dismiss(string what)
    {
        if (what != "greetings") throw new InvalidOperationException("only greetings can be dismissed.");
        for (int i = 0; i < MostFramesForAnswers && !Game.NetworkEnvironment.RawClient.IsIdle; i++) yield return "wait 0.01";
        while (MainUiConnector.Instance.WindowStack.Peek() is { } top)
        {
            if (top is UiWinAttendCalendar or UIWinD5Retention or UiWinPackageOffer or UiWinNotice) yield return $"tap {top.GetType().Name}/Close";
            else if (top is not UiWinStoryPlayer scene) break;
            else yield return scene.CanSkip ? "tap UiWinStoryPlayer/Skip" : "wait 0.01";
        }
    }
}
