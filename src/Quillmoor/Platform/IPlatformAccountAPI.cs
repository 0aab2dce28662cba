namespace Quillmoor;

/// <summary>One way in which a player can be known.</summary>
public interface IPlatformAccountAPI
{
    /// <summary>False on a machine that lacks the service, whose buttons are then switched off.</summary>
    bool IsAvailable { get; }

    /// <summary>Answers nothing when that way is closed.</summary>
    void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback);

    void Logout();
}
