namespace Hearth;

/// <summary>One picture: first what the cameras see, then the interface in one ordered pass.</summary>
internal static partial class Pictures
{
    public static void DrawAll()
    {
        SceneObject.StepAside();
        Scene.Guard(Views);
        SceneObject.StepHome();
        Scene.Guard(Interface);
    }

    private static readonly Action Views = DrawViews, Interface = DrawInterface;
}
