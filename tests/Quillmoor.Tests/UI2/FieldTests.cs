/*
 * Pastes awkward texts into the fields of a played game, first for a new name and then for a data
 * transfer, and checks what is kept, refused or saved. The steps build on each other: the name
 * must be accepted before the transfer window can be tried.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.UI2Tests;

public sealed class FieldTests : IDisposable
{
    private static readonly string Endless = new('é', 10_000);

    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhateverIsPastedIsTakenAsFarAsItFitsAndAnsweredInWords()
    {
        game.StartOn("device");
        SignInAsGuest();
        InputField name = Await<UiWindowCreateNickName>().UserIDText;
        Paste("UiWindowCreateNickName/Name", Endless);
        // An é takes two bytes in UTF-8, so half as many letters fit as the limit has bytes.
        Assert.Equal(new('é', SharedConstants.UserNameMaxUTF8Bytes / 2), name.Value);
        // Hangul fillers look like nothing at all, and a name may not run over two lines. Both get
        // the same notice, which must be dismissed before the next try.
        foreach (string noName in (string[])["\u3164\uFFA0", "two\r\nwords"])
        {
            Paste("UiWindowCreateNickName/Name", noName);
            Play("tap UiWindowCreateNickName/OK");
            Dismiss(string.Format(ConstString.UI_UserNameNotVerified, SharedConstants.UserNameMaxUTF8Bytes));
        }

        // The direction mark, the blanks and the filler at the ends go, and the loose accent joins
        // its e. Client and server must hold the same result.
        Paste("UiWindowCreateNickName/Name", "\u200F Jose\u0301\u3164\n");
        Play("tap UiWindowCreateNickName/OK", "tap UiWinStoryPlayer/Skip", "wait 2");
        string saved = "";
        game.OnServer((_, player) => saved = player.Account.name);
        Assert.Equal(("José", "José"), (Account.UserName, saved));

        UiWinDataTransferLogin.Create(PlatformTypes.GOOGLE, null, null);
        Paste("UiWinDataTransferLogin/Name", Endless);
        Paste("UiWinDataTransferLogin/Code", Endless);
        Play("tap UiWinDataTransferLogin/OK", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_DataTransferErrorUserName);
    }

    private static void Paste(string field, string text)
    {
        Host.Current.Clipboard = text;
        // SelectAll makes the paste replace what an earlier one left in the field.
        Play("tap " + field, "key SelectAll", "key Paste");
    }
}
