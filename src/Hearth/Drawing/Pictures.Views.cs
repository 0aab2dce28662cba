namespace Hearth;

internal static partial class Pictures
{
    private static void DrawViews() { }
}
