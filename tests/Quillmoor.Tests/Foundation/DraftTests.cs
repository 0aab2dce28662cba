/*
 * Tests that unfinished chat lines and letters are kept for the channel, receiver, guild and
 * server they were begun for. Starting again on the same device stands for closing and reopening
 * the game, after which the drafts must still be there. Line and Letter open the place in question
 * and return what stands in it, while Begin types a letter's subject without sending it.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FoundationTests;

public sealed class DraftTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatIsBegunStandsOnlyWhereItIsMeantFor()
    {
        game.StartOn("Anna");
        EnterAsGuest("Anna");
        Lead("Kettles");
        Assert.Equal("", Line("Guild"));
        // The text goes into the guild's channel, because the Line call before it has just chosen
        // that one; the order of these calls matters.
        Play("tap UIWinChat/Input", "type Among us", "wait 1");
        Assert.Equal("", Line("General"));
        Play("tap UIWinChat/Input", "type For all", "wait 1");
        Assert.Equal("Among us", Line("Guild"));
        Begin(null, "To the guild");
        Begin("Bert", "To Bert");

        game.StartOn("Anna");
        EnterAgain();
        Assert.Equal(("For all", "Among us", "To the guild", "To Bert"), (Line("General"), Line("Guild"), Letter(null), Letter("Bert")));

        // The old guild is closed and another founded, so both guild drafts must be gone while the
        // letter to Bert stays.
        game.OnServer((realm, anna) => realm.Guilds.Close(realm.Guilds.Of(anna)!));
        Lead("Pans");
        game.StartOn("Anna");
        EnterAgain();
        Assert.Equal(("", "", "To Bert"), (Line("Guild"), Letter(null), Letter("Bert")));
    }

    [Fact]
    public void AnotherServersInnOfTheSameNumberHasItsOwn()
    {
        game.AllowDrift();
        game.StartOn("Anna");
        EnterAsGuest("Anna");
        long number = Account.UserID;
        Begin("Bert", "To Bert");

        game.RestartServer(File.Delete);
        game.StartOn("Anna");
        Play("wait Touch", "tap Start", "wait UiWindowCreateNickName");
        // The account number is the same as before, so the number alone cannot be what tells the
        // two inns apart.
        Assert.Equal((number, ""), (Account.UserID, Letter("Bert")));
    }

    private static string Line(string channel)
    {
        if (Stack.FindWindow<UIWinChat>() is null) Play("tap ChatBar/Open chat", "wait UIWinChat", "wait 1");
        Play($"tap UIWinChat/{channel}", "wait 1");
        return Window<UIWinChat>().ChatTextInput.Value;
    }

    /// <summary>What stands in the letter to somebody, or else to the guild, when it is opened.</summary>
    private static string Letter(string? receiver)
    {
        // Windows are closed first, so that the title read below comes from a newly opened letter
        // and not from one still on the screen.
        Stack.CloseAllWindowStack();
        UiWinPopUpSendTextMail.Create(receiver, entireGuild: receiver is null);
        return Await<UiWinPopUpSendTextMail>().MailTitle.Value;
    }

    private static void Begin(string? receiver, string words)
    {
        Letter(receiver);
        Play("tap UiWinPopUpSendTextMail/Subject", "type " + words, "wait 1");
    }

    private void Lead(string guild)
    {
        Stack.CloseAllWindowStack();
        game.OnServer((realm, anna) => realm.Guilds.Found(anna, guild));
        // The guild is founded on the server behind the client's back, so the client has to ask
        // for it.
        GameInstance.Instance.Network.Guild.GetGuildInfo(GameInstance.Instance.PlayerData.GuildDataManager.UpdateGuildInfo);
        Play("wait 1");
    }
}
