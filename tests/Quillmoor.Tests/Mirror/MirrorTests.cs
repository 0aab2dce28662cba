/*
 * Tests that a played game fails by itself on drift and on logged errors. Each test provokes these
 * on purpose and reads the failure's message through FailureOf.
 */
using Xunit.Sdk;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Mirror;

public sealed class MirrorTests
{
    [Fact]
    public void APlantedDriftFailsAPlayedTestEvenIfARestartHasCoveredIt()
    {
        string failure = FailureOf(game =>
        {
            // Gold drifts before the restart, the other three after entering again, so the message
            // must name both the earlier drift and the later ones.
            game.ChangeOnServer(account => account.gold++);
            game.StartOn("device");
            EnterAgain();
            AccountProcedure.Pay(CostType.Stamina, 1);
            PlayedGame.Account.AddPlayerExp(1);
            Game.PlayerData.LevelManager.LobbyLevel!.Level++;
        });
        foreach (string subject in (string[])["gold", "stamina", "experience", "floors"]) Assert.Contains($"Drift in {subject}: ", failure);
    }

    [Fact]
    public void ALoggedErrorFailsAPlayedTestUnlessItIsAllowed()
    {
        string failure = FailureOf(game =>
        {
            game.AllowErrors("on purpose");
            Log.Error("Provoked on purpose");
            Log.Error("In the engine");
            LoggerQM.Exception("In the game");
        });
        Assert.Equal("Logged: In the engine\nLogged: In the game", failure);
    }

    /// <summary>
    /// The game is disposed inside the lambda, so a failure raised on disposal is caught as well as
    /// one raised during play. If nothing fails, Assert.Throws fails the test.
    /// </summary>
    private static string FailureOf(Action<PlayedGame> play) => Assert.Throws<FailException>(() =>
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("mid");
        play(game);
    }).Message;
}
