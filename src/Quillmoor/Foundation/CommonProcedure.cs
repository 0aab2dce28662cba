namespace Quillmoor;

public static class CommonProcedure
{
    public static T? CreateInstanceUnder<T>(SceneObject parent, string path) where T : class => Templates.Create<T>(path, parent);
}
