/*
 * Plays campaign stages by taps and checks that scenes open with the expected words before the
 * fight and after the win, and stay away once the stage is won. A pass runs Enter, SkipScene, Win,
 * SkipScene and Leave; the helpers act on the one running game through static members, so a
 * PlayedRun must exist before the first of them. The second test restarts the program in the midst
 * of the last scenes instead of leaving by the result window.
 */
using Quillmoor.Tests.Road;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class StageStoryTests
{
    [Theory]
    [InlineData("Cave_Easy_10", "I am the Big Cheese", "Beaten!")]
    [InlineData("Cave_Easy_15", "Silk on the walls", "Enough!")]
    [InlineData("HonorPeak_Hard_45", "Behind him", "And behind the last door")]
    public void AStageHasItsScenesUntilItIsWon(string stageName, string before, string after)
    {
        using PlayedRun run = new();
        ScenarioDungeonStageSpec stage = Game.ScenarioDungeonStageSpec[stageName];
        Enter(stage);
        SkipScene(before);
        Win();
        SkipScene(after);
        Leave();

        // No SkipScene this time: Win waits for the battle, and none runs while a scene is up, so
        // a repeated scene would hold the test here.
        Enter(stage);
        Win();
        Leave();
    }

    [Fact]
    public void LastWordsThatTheProgramsEndHasCutOffComeAgainUntilTheyAreOver()
    {
        using PlayedRun run = new();
        // Experience is the server's until the result window shows it.
        run.Played.AllowDrift();
        Enter(Game.ScenarioDungeonStageSpec["Cave_Easy_05"]);
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
        Play("wait GetRewardButton 30");
        run.Played.OnServer((_, player) =>
            player.Account.MainQuestInfo = new() { CurrentQuestIndex = 2, ClearedQuests = [1], DialogShown = new bool[5] });

        Restart();
        // The scene is only awaited, not skipped, so the next start has to show it again from
        // "Hic!". Once both scenes are skipped, the last restart must find an empty stack.
        Await<UiWinStoryPlayer>();
        Restart();
        SkipScene("Hic!");
        Play("wait 1");
        SkipScene("Forty years");
        Play("wait 1");
        Restart();
        Assert.Equal(0, Stack.Count);

        void Restart()
        {
            run.Played.StartOn("device");
            Play("wait Touch", "tap Start");
            Until(() => GameInitializer.IsInitialized);
        }
    }

    private static void Enter(ScenarioDungeonStageSpec stage)
    {
        PartyScreen.Open(stage);
        StrongestParty.Choose();
        Play("tap EnterButton");
    }

    private static void SkipScene(string firstWords)
    {
        UiWinStoryPlayer scene = Await<UiWinStoryPlayer>();
        Until(() => scene.CanSkip);
        Assert.StartsWith(firstWords, scene.ScriptLabel.Text);
        Assert.False(PlayedRun.IsInBattle);
        Play("tap UiWinStoryPlayer/Skip");
    }

    private static void Win()
    {
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
        Play("wait GetRewardButton 30", "tap GetRewardButton");
    }

    private static void Leave()
    {
        // The tap on WorldMap has to wait until the window's coroutine is over, and the next Enter
        // until the run is.
        DungeonResultWindow result = Await<DungeonResultWindow>();
        Until(() => result.IsCoroutineCompleted);
        Play("tap WorldMap");
        Until(() => !PlayedRun.IsRunning);
    }
}
