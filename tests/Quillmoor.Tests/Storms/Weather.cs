using System.Collections.Concurrent;
using Microsoft.AspNetCore.Http;

namespace Quillmoor.Tests.Storms;

/// <summary>What becomes of the next requests between game and server.</summary>
internal sealed class Weather(ServerProxy proxy, Random dice)
{
    /// <summary>Past the client's patience.</summary>
    private const int TooMany = ClientConstants.MaxRetryCount + 1;

    /// <summary>Refusals that any request can meet without a fault of client or player.</summary>
    private static readonly ServerFailureType[] MildRefusals =
        [ServerFailureType.CouchbaseLockFailed, ServerFailureType.NotYet, ServerFailureType.BusyHero, ServerFailureType.NoSpec];

    /// <summary>After these, the client starts anew.</summary>
    private static readonly ServerFailureType[] FinalRefusals =
        [ServerFailureType.SessionExpired, ServerFailureType.TimeOut, ServerFailureType.ServerIsMaintenance];

    /// <summary>All that it refuses with, and what a lost connection is called.</summary>
    public static IEnumerable<string> Refusals => [.. MildRefusals.Concat(FinalRefusals).Select(refusal => refusal.ToString())];

    private readonly ConcurrentQueue<string> struck = new();
    private Action? release;

    /// <summary>Gives what it has become, for the message of a failure.</summary>
    /// <param name="isMild">The client can go on.</param>
    public string Turn(bool isMild)
    {
        Clear();
        int count = dice.Next(1, isMild ? TooMany : TooMany + 1);
        switch (dice.Next(6))
        {
            case 0:
                Strike(count, http =>
                {
                    http.Abort();
                    return Task.CompletedTask;
                });
                return $"{count} requests get lost";
            case 1:
                Strike(count, proxy.LoseAnswer);
                return $"{count} answers get lost";
            case 2:
                ServerFailureType[] refusals = isMild ? MildRefusals : FinalRefusals;
                ServerFailureType refusal = refusals[dice.Next(refusals.Length)];
                Strike(1, http =>
                {
                    http.Response.StatusCode = 400;
                    http.Response.Headers["failuretype"] = refusal.ToString();
                    return Task.CompletedTask;
                });
                return $"a request is refused: {refusal}";
            case 3:
                release = proxy.Hold("/");
                return "answers take their time";
            default:
                return "fair weather";
        }
    }

    /// <summary>What was late arrives now.</summary>
    public void Clear()
    {
        release?.Invoke();
        release = null;
        proxy.ClearRules();
    }

    /// <summary>The requests that have been struck since it was last asked.</summary>
    public IEnumerable<string> TakeStruck()
    {
        while (struck.TryDequeue(out string? path)) yield return $"struck: {path}";
    }

    private void Strike(int count, RequestDelegate rule) => proxy.On("/", http =>
    {
        if (Interlocked.Decrement(ref count) < 0) return proxy.Forward(http);
        struck.Enqueue(http.Request.Path);
        return rule(http);
    });
}
