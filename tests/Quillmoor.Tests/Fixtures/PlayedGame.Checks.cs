using System.Collections.Concurrent;
using Quillmoor.Server;
using Quillmoor.Server.Players;
using Quillmoor.Tests.Mirror;

namespace Quillmoor.Tests;

// What every played test ends with: nothing has logged an error, and the client agrees with the server.
public sealed partial class PlayedGame
{
    /// <summary>Time for an answer to arrive and be applied.</summary>
    private const int FramesToSettle = 30;

    private readonly ConcurrentQueue<string> errors = new();
    private readonly List<string> allowedErrors = [], drift = [];
    private bool allowsDrift;

    /// <summary>Errors and exceptions that game and server have logged, without the allowed ones.</summary>
    public IEnumerable<string> Faults => errors
        .Concat(ServerLog.Split('\n').Where(line => line.Contains($"] {ServerFailureType.FatalError}: ", StringComparison.Ordinal)))
        .Where(error => !allowedErrors.Exists(error.Contains))
        .Distinct();

    /// <summary>A client that is loading, waits for an answer or has lost its session can't be expected to agree.</summary>
    private static bool IsComparable => GameInstance.Exists && GameInitializer.IsInitialized
        && Game.NetworkEnvironment is { IsGivenUp: false, RawClient.IsIdle: true };

    /// <summary>For a test that provokes errors: those with one of these in their text don't fail it.</summary>
    public void AllowErrors(params string[] parts) => allowedErrors.AddRange(parts);

    /// <summary>For a test that changes only the client, or only the server.</summary>
    public void AllowDrift() => allowsDrift = true;

    /// <summary>Where client and server differ now.</summary>
    public List<string> Differences() => MirrorCheck.Differences(Game.PlayerData, server.Realm);

    /// <summary>Changes the account on the server and enters it anew, so that the two agree before and after.</summary>
    internal void RestartAfter(Action<Realm, Player> change)
    {
        NoteDrift();
        bool allowedDrift = allowsDrift;
        allowsDrift = true;
        OnServer(change);
        StartOn(Path.GetFileName(Folder));
        allowsDrift = allowedDrift;
        EnterAgain();
        Play("wait 1");
    }

    /// <summary>The test fails at its end if client and server differ once all is calm.</summary>
    public void Compare()
    {
        Clock.IsStopped = true;
        for (int frame = 0; hasDevice && frame < FramesToSettle; frame++) Step();
        Clock.IsStopped = false;
        NoteDrift();
    }

    private void ListenForErrors()
    {
        LogQueue.Drain();
        Log.Written += OnEngineLog;
        LoggerQM.NewMessage += OnGameLog;
    }

    private void OnEngineLog(LogKind kind, string text, string stack)
    {
        if (kind is LogKind.Error or LogKind.Exception) errors.Enqueue($"{text}\n{stack}".TrimEnd());
    }

    private void OnGameLog(LogTypes type, string text, UTCDateTime time)
    {
        if (type is LogTypes.Error or LogTypes.Exception) errors.Enqueue(text.TrimEnd());
    }

    /// <summary>Also before a restart, after which the client would have the server's numbers again.</summary>
    private void NoteDrift()
    {
        if (!allowsDrift && hasDevice && IsComparable) drift.AddRange(Differences());
    }

    private List<string> FinalFindings()
    {
        try
        {
            Compare();
            LogQueue.Drain();
            return [.. drift.Select(difference => "Drift in " + difference), .. Uncounted(), .. Faults.Select(error => "Logged: " + error)];
        }
        finally
        {
            Log.Written -= OnEngineLog;
            LoggerQM.NewMessage -= OnGameLog;
        }
    }
}
