namespace Quillmoor;

/// <summary>The platform's game services. This machine has none, so nobody is ever signed in.</summary>
public sealed class GoogleAccountAPI : IPlatformAccountAPI
{
    public bool IsAvailable => false;

    public void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback) => callback(null);

    public void Logout() { }
}
