/*
 * Plays the share button and its window as a guest in the inn. One test leaves the window in two
 * ways and opens it again; the other lets a picture fail, then shares it and checks the saved
 * file. Both build the button in a scene of their own and follow its windows through the game's
 * stack.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.PlatformTests;

public sealed class SharingTests : IDisposable
{
    private readonly PlayedGame game = new();

    public SharingTests()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheButtonWorksAgainHoweverItsWindowWasLeft()
    {
        FacebookShareButton button = Scene.Build(() => FacebookShareButton.Build("Share button", 400)).Get<FacebookShareButton>()!;
        button.Init(FacebookShareType.GachaHero);
        // Leaves the window once by its button and once by the key. Each round begins with a click
        // that must open it again, and the click after the loop checks this for the last way.
        foreach (string way in (string[])["tap UiWinFacebookShareMsgEnter/Cancel", "key Escape"])
        {
            button.ShareButtonClicked();
            Play("tap UiWinFacebookShareMsgEnter/OK");
            Dismiss(ConstString.UI_FacebookTypeShareMsg);
            Play(way);
            Assert.Equal(0, Stack.Count);
        }

        button.ShareButtonClicked();
        Assert.Equal(1, Stack.Count);
    }

    [Fact]
    public void APictureWaitsForItsWindowAndCanBeTriedAgainAfterAFailure()
    {
        FacebookShareButton button = Scene.Build(() => FacebookShareButton.Build("Share button", 400)).Get<FacebookShareButton>()!;
        button.Init(FacebookShareType.GachaHero);
        button.Show();
        Share();
        Dismiss(ConstString.UI_FailureText);

        // The first try had no picture and ended in the failure notice. With one in place, the
        // same button must succeed.
        Device.Picture = [1, 2, 3];
        Share();
        string file = Path.Combine(Folder, "shared", "Screenshot-1.png");
        Dismiss($"{ConstString.UI_Facebook_ShareImageSuccess}\n{file}");
        Assert.Equal([1, 2, 3], File.ReadAllBytes(file));
        Assert.False(button.Contents.Active);

        void Share()
        {
            button.ShareButtonClicked();
            Play("tap UiWinFacebookShareMsgEnter/OK");
            Dismiss(ConstString.UI_FacebookTypeShareMsg);
            Play("tap Words", "type Look!", "tap UiWinFacebookShareMsgEnter/OK", "wait 2");
            Assert.Equal(0, Stack.Count);
            // Called only after the stack is empty, so the picture is not taken while the window
            // is still open.
            button.SetAbleToTakeScreenShot();
        }
    }
}
