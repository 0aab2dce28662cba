namespace Quillmoor;

public static class PlatformAccountProcedure
{
    public static void TryInitialize() { }
}
