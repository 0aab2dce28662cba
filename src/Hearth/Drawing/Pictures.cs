namespace Hearth;

/// <summary>One picture: first what the cameras see, then the interface in one ordered pass.</summary>
internal static partial class Pictures
{
    public static void DrawAll()
    {
        Scene.Guard(Views);
        Scene.Guard(Interface);
    }

    private static readonly Action Views = DrawViews, Interface = DrawInterface;
}
