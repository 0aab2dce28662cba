/*
 * Serves the sharing interface from the local machine, with no sign-in step. Callbacks run before
 * the call returns, so callers must be ready for the answer at once.
 */
namespace Quillmoor;

/// <summary>Sharing without a network: pictures become files, invitations go to the clipboard, and nobody is known.</summary>
public sealed class LocalSharing : ISocialSharing
{
    public bool IsLoggedIn => true;

    public bool MayPublish => true;

    public void LogIn(Action<bool> callback) => callback(true);

    public void AskToPublish(Action<bool> callback) => callback(true);

    /// <summary>The message lies beside the picture.</summary>
    public void PostPhoto(byte[] png, string message, Action<string?> callback)
    {
        // Takes the first free number, judged by the picture alone: with Screenshot-1.png and
        // Screenshot-2.png there, the next is 3.
        int number = 1;
        while (File.Exists(PathOf(number, "png"))) number++;
        // The text is written only once the picture is stored; if either fails, the answer is
        // null.
        bool isSaved = LocalFile.WriteBytes(PathOf(number, "png"), png) && LocalFile.WriteText(PathOf(number, "txt"), message + "\n");
        callback(isSaved ? PathOf(number, "png") : null);
    }

    public void Invite(string link, Action callback)
    {
        Host.Current.Clipboard = link;
        callback();
    }

    public void GetFriends(Action<List<SocialFriend>> callback) => callback([]);

    /// <summary>
    /// Never calls back, since there is no picture to give.
    /// </summary>
    public void GetPicture(string userId, Action<Texture> callback) { }

    private static string PathOf(int number, string extension) => LocalFile.PathOf(Path.Combine("shared", $"Screenshot-{number}.{extension}"));
}
