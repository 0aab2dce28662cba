namespace Quillmoor;

/// <summary>A social network that players can sign in with.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    /// <summary>Of whoever is signed in.</summary>
    string? UserID { get; }

    /// <summary>Answers the player's id there; nothing when the player gave up or was refused.</summary>
    void LogIn(Action<string?> callback);

    void LogOut();
}

/// <summary>This machine has none.</summary>
public sealed class NoSocialNetwork : ISocialNetwork
{
    public bool IsInitialized => false;

    public bool IsLoggedIn => false;

    public string? UserID => null;

    public void LogIn(Action<string?> callback) => callback(null);

    public void LogOut() { }
}
