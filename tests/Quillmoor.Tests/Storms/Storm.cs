using Hearth;
using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Types;
using Quillmoor.Tests.App;
using Quillmoor.Tests.Road;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>
/// Wild taps on a ready-made account while answers get lost, both programs are cut off and the calendar leaps. After each gust there must be
/// a way back to the inn, and client and server must agree. The same seed brings the same storm.
/// </summary>
public sealed class Storm : IDisposable
{
    private const int MostTapsAGust = 40, MostStepsBack = 200, SecondsOfDelay = 5;

    private static readonly string[] Leaps = ["10m", "3h", "1d", "7d", "40d"];

    private readonly PlayedGame played;
    private readonly Random dice;
    private readonly Monkey monkey;
    private readonly List<string> log = [];
    private readonly List<Action> troubles;

    public Storm(AccountPreset preset, int seed)
    {
        dice = new(seed);

        // Of these subjects the account would be gone, or the device another one. The last ones are still being built.
        monkey = new(seed, "Sign out", "Delete", "Change", "Endless", "Arenas");
        troubles = [() => { }, LoseRequests, LoseAnswers, DelayAnswers, RefuseRequests, RestartClient, RestartServer, Leap];
        played = new(seed: seed);
        played.StartOn("device");
        EnterAs($"{preset}".ToLowerInvariant());
    }

    public void Blow(int gusts)
    {
        for (int gust = 0; gust < gusts; gust++)
        {
            try
            {
                Action trouble = troubles[dice.Next(troubles.Count)];
                log.Add($"-- {trouble.Method.Name}");
                trouble();
                for (int taps = dice.Next(MostTapsAGust); taps > 0; taps--) monkey.Act();
                played.Proxy.ClearRules();
                GoBackToTheInn();
                List<string> findings = [.. played.Faults, .. played.Differences()];
                if (findings.Count > 0) Assert.Fail(string.Join('\n', findings));
            }
            catch (Exception error)
            {
                string last = string.Join('\n', log.TakeLast(3).Concat(monkey.Actions.TakeLast(MostTapsAGust)));
                throw new InvalidOperationException($"In gust {gust + 1}: {error.Message}\nBefore that:\n{last}", error);
            }
        }
    }

    public void Dispose() => played.Dispose();

    private static void GoBackToTheInn()
    {
        for (int steps = 0; steps < MostStepsBack; steps++)
        {
            Play("wait 1");
            if (!GameInitializer.IsInitialized) Start();
            else if (Stack.Peek() is { } top) Leave(top);
            else if (PlayedRun.IsRunning) LeaveStage();
            else if (MainTopPanel.Instance.EmergencyController.IsRunning) Hand.TryPress("Emergency/Give up");
            else if (MenuPanel.Instance!.InnMenuController is { IsQuestInfoShown: true } menu) menu.OnClickQuestInfoButton();
            else if (MainUiConnector.Instance.CurrentView != ScreenType.Inn) Hand.GoTo(ScreenType.Inn);
            else if (GameInstance.Instance.NetworkEnvironment.RawClient.IsIdle) return;
        }

        Assert.Fail($"No way leads back to the inn from {Stack.Peek()?.GetType().Name ?? $"{MainUiConnector.Instance.CurrentView}"}.");
    }

    /// <summary>The back key closes whatever is open, and a picture book ends with its last page.</summary>
    private static void Leave(UiWindow top)
    {
        if (top is UiWinStoryPlayer { CanSkip: true } scene) Hand.Press(scene, "Skip");
        else if (top.CurrentState == UiWindow.WindowState.Open) Touch.Press(Key.Back);
    }

    private static void Start()
    {
        if (Stack.Peek() is UiPopUp notice) Hand.Press(notice, "OK");
        else Hand.TryPress("Start");
    }

    private static void LeaveStage()
    {
        string[] ways = ["GetRewardButton", "ReturnToInnButton", "ExitButton"];
        if (ways.FirstOrDefault(Hand.IsShown) is not { } way) return;
        Hand.Press(way);
        Hand.Agree();
    }

    /// <summary>Before the server has heard them.</summary>
    private void LoseRequests() => played.Proxy.Drop("/");

    /// <summary>The server has done what was asked, and nobody hears of it.</summary>
    private void LoseAnswers() => played.Proxy.On("/", async http =>
    {
        await played.Proxy.Forward(http);
        http.Abort();
    });

    private void RefuseRequests() => played.Proxy.Refuse("/", ServerFailureType.CouchbaseLockFailed);

    private void DelayAnswers()
    {
        Action release = played.Proxy.Hold("/");
        for (int taps = dice.Next(MostTapsAGust); taps > 0; taps--) monkey.Act();
        Play($"wait {dice.Next(SecondsOfDelay)}");
        release();
    }

    private void RestartClient()
    {
        played.StartOn("device");
        EnterAgain();
    }

    private void RestartServer() => played.RestartServer();

    private void Leap() => Play("skip " + Leaps[dice.Next(Leaps.Length)]);
}
