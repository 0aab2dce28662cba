/*
 * Restarts the main scene in one running process and checks that nothing of the old game lasts
 * into the next: no objects, no window, no stopped time, no queued work. Restart leaves the game
 * in an untidy state on purpose and hands back weak references, which the first test examines
 * after a collection. The second test restarts at chosen moments of loading instead.
 */
using System.Runtime.CompilerServices;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

public sealed class RestartTests : IDisposable
{
    private readonly PlayedGame game = new(patches: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachRestartBuildsTheSameInnAndLetsGoOfTheOldOne()
    {
        game.StartOn("device");
        Download();
        EnterAsGuest("Marla");
        List<WeakReference[]> earlier = [];
        List<int> sizes = [];
        // Each pass leaves a game behind and counts the components of its successor, inactive ones
        // too. A leftover would make the four counts differ.
        for (int round = 0; round < 4; round++)
        {
            earlier.Add(Restart());
            EnterAgain();
            EmptyTheInn();
            Play("wait 1");
            // No window and a scale of 1 show that the open settings and the stopped time of
            // Restart were not carried over.
            Assert.Equal(("Marla", 0, 1f), (MainTopPanel.Instance.AccountNameLabel.Text, Stack.Count, GameTime.Scale));
            sizes.Add(Scene.FindAll<SceneComponent>(inactive: true).Count);
        }

        Assert.Single(sizes.Distinct());
        Assert.Empty(game.Faults);
        // The first collection queues finalizers, the wait lets them run, and the second collects
        // what they held until then.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.Empty(earlier.SelectMany(parts => parts).Where(part => part.IsAlive).Select(part => part.Target!.GetType().Name));
    }

    [Fact]
    public void ARestartAtAnyMomentOfLoadingLeavesAGameThatStarts()
    {
        game.StartOn("device");
        Download();
        EnterAsGuest("Marla");
        // The restart that a moment is meant for comes at the top of the next pass, and for the
        // last one after the loop.
        Func<bool>[] moments =
        [
            () => !Game.NetworkEnvironment.RawClient.IsIdle,
            () => MainTitlePanel.Instance is null,
            () => Game.SpecLoadedCount > 10,
            () => Game.SpecLoadedCount == Game.SpecLoadedCountMax,
            () => Game.IsGameStarted,
        ];
        foreach (Func<bool> moment in moments)
        {
            Restarts(Game.RestartMainScene);
            Play("wait Touch");
            MainTitlePanel.Instance!.StartGameButton.OnTap();
            Until(moment);
        }

        Restarts(Game.RestartMainScene);
        EnterAgain();
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void WhatWasLeftForTheMainThreadOfOneGameDoesNotRunInTheNext()
    {
        game.StartOn("device");
        bool hasRun = false;
        Restarts(() =>
        {
            Game.RestartMainScene();
            // Queued after the restart is asked for but before the next game is up, so it belongs
            // to the old one.
            DoOnMainThread.Add(() => hasRun = true);
        });
        Play("wait 1");
        Assert.False(hasRun);
    }

    /// <summary>With a window open, a request under way and time stopped.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference[] Restart()
    {
        // Only weak references leave this method. Inlined, its temporaries could live on in the
        // test and keep the old game from being collected.
        WeakReference[] parts = [new(Game), new(Game.GlobalObjects), new(PlayedGame.Account), new(Stack)];
        OpenSettings();
        Game.TimeScaler.InsertExclusiveAtFirst(0, float.PositiveInfinity);
        Loop.Step();
        // The second request follows right behind, so asking twice is covered too.
        Game.RestartMainScene();
        Restarts(Game.RestartMainScene);
        return parts;
    }
}
