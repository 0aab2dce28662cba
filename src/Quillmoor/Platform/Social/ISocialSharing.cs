namespace Quillmoor;

/// <summary>Where pictures and invitations go, and whom the player knows there. Answers come on the main thread.</summary>
public interface ISocialSharing
{
    bool IsLoggedIn { get; }

    bool MayPublish { get; }

    /// <summary>Answers whether the player has agreed.</summary>
    void LogIn(Action<bool> callback);

    /// <inheritdoc cref="LogIn"/>
    void AskToPublish(Action<bool> callback);

    /// <summary>Answers where the picture can be found; nothing when it has not arrived.</summary>
    void PostPhoto(byte[] png, string message, Action<string?> callback);

    /// <summary>Calls back only if it has gone out.</summary>
    void Invite(string link, Action callback);

    /// <summary>Calls back only with a list.</summary>
    void GetFriends(Action<List<SocialFriend>> callback);

    /// <summary>Calls back only with a picture.</summary>
    void GetPicture(string userId, Action<Texture> callback);
}
