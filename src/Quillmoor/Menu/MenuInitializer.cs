namespace Quillmoor;

public static class MenuInitializer
{
    public static void InitializeUIMenu() { }
}
