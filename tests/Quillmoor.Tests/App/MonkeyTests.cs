/*
 * Lets a seeded Monkey loose in the inn for six rounds of a hundred moves and checks after each
 * that the player can get home. The things that take touches before the first move are the
 * yardstick: GoBack closes what was left open, and then each of them must be in reach again. The
 * game must have noted no fault, and client and server must agree on the gems.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

public sealed class MonkeyTests : IDisposable
{
    private const int Rounds = 6, ActionsARound = 100;

    private readonly PlayedGame game = new(patches: true);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1)]
    public void WhateverIsPressedThereIsAWayBackToTheInnAndThePurseIsRight(int seed)
    {
        game.StartOn("device");
        Download();
        EnterAsGuest("Marla");
        List<string> inn = WhatTakesTouches();
        Monkey monkey = new(seed, spared: ["Sign out", "Delete", "Change"]);
        for (int round = 0; round < Rounds; round++)
        {
            // Set on the server and in the client alike, so both sides begin the round with the
            // same stamina.
            game.ChangeOnServer(account => account.stamina = 1);
            PlayedGame.Account.UpdateStamina(1);
            // Rounds 1, 3 and 5 begin inside the settings window, the others in the bare inn.
            if (round % 2 == 1) OpenSettings();
            for (int action = 0; action < ActionsARound; action++) monkey.Act();

            GoBack();
            Assert.Empty(game.Faults);
            // Only losses count: something new in reach passes. The first missing path is named,
            // with the last 20 moves.
            string? lost = inn.Except(WhatTakesTouches()).FirstOrDefault();
            Assert.True(lost is null, $"{lost} is out of reach after:\n" + string.Join('\n', monkey.Actions.TakeLast(20)));
            game.ChangeOnServer(account => Assert.Equal(account.gem, PlayedGame.Account.GemCount));
        }
    }

    /// <summary>But for the chat bar's strip, which is there only while it has something to tell.</summary>
    private static List<string> WhatTakesTouches() =>
        [.. Monkey.Reachable().Select(box => box.Owner).Where(thing => thing.Name != "Strip").Select(thing => thing.Path)];

    /// <summary>The back key alone must close whatever is open. An emergency ends by itself.</summary>
    private static void GoBack()
    {
        Play("wait 3");
        Until(() =>
        {
            // Runs at each poll, so windows close one after another. One that is still opening or
            // closing isn't Open and gets no key until it has settled.
            if (Stack.Peek() is { CurrentState: UiWindow.WindowState.Open }) Touch.Press(Key.Back);
            return Stack.Count == 0 && Game.NetworkEnvironment.RawClient.IsIdle
                && MainTopPanel.Instance.EmergencyController.CurrentQuestType == EmergencyRequestController.QuestType.Invalid;
        });
        MainScreen.Rest();
        InnMenu menu = MenuPanel.Instance!.InnMenuController;
        menu.HideAllMenu();
        if (menu.IsQuestInfoShown) menu.OnClickQuestInfoButton();
        Play("wait 3");
    }
}
