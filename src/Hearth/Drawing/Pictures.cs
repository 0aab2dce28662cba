namespace Hearth;

internal static class Pictures
{
    public static void DrawAll() { }
}
