using System.Reflection;

namespace Quillmoor;

/// <summary>Marks the method that builds the template of a resource path. A method may serve several.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class LayoutAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

public static class Layouts
{
    internal const BindingFlags OwnStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>For a class with one layout.</summary>
    public static string PathOf<T>() =>
        typeof(T).GetMethods(OwnStatics).SelectMany(method => method.GetCustomAttributes<LayoutAttribute>(false)).Single().Path;

    /// <summary>Registers every layout of the game under its path.</summary>
    public static void Register()
    {
        foreach (Type type in typeof(Layouts).Assembly.GetTypes())
            foreach (MethodInfo method in type.GetMethods(OwnStatics))
                foreach (LayoutAttribute layout in method.GetCustomAttributes<LayoutAttribute>(false))
                    Templates.Register(layout.Path, method.CreateDelegate<Func<SceneObject>>());
    }
}
