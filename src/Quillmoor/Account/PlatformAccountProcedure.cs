namespace Quillmoor;

public static class PlatformAccountProcedure
{
    private static readonly IPlatformAccountAPI GoogleAccount = new GoogleAccountAPI(), LocalAccount = new LocalAccountAPI();

    public static void TryLoginAndGetPlatformAccountInfo(Action<PlatformAccountInfo?> callback) => GoogleAccount.Login(PlatformTypes.GOOGLE, callback);

    public static void TryLocalLoginAndGetPlatformAccountInfo(Action<PlatformAccountInfo?> callback) => LocalAccount.Login(PlatformTypes.DEV, callback);

    public static void TryInitialize() { }
}
