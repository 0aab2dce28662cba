/*
 * Checks the readable names of generic types and the loading of a folder's libraries when one of
 * them is broken.
 */
using Kestrom.Engine.Utilities;

namespace Kestrom.Engine.Tests.Utilities;

public class ExtensionTests
{
    /// <summary>
    /// At run time Inner carries three type arguments, T as well as its own two, so the name must
    /// hand each to the right level.
    /// </summary>
    private class Outer<T>
    {
        public class Inner<TKey, TValue>;
    }

    [Theory]
    [InlineData(typeof(int), true, "Int32")]
    [InlineData(typeof(Dictionary<string, List<int>>), true, "Dictionary<String, List<Int32>>")]
    [InlineData(typeof(List<int>), false, "List`1<Int32>")]
    [InlineData(typeof(Outer<int>.Inner<string, List<bool>>), true, "ExtensionTests+Outer<Int32>+Inner<String, List<Boolean>>")]
    public void Type_names_show_their_arguments(Type type, bool trim, string expected) => Assert.Equal(expected, type.GetReadableTypeName(trim));

    [Fact]
    public void Libraries_that_cannot_be_loaded_are_left_out()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory();
        File.WriteAllText(Path.Combine(folder.FullName, "broken.dll"), "no library");
        File.Copy(typeof(Extension).Assembly.Location, Path.Combine(folder.FullName, "engine.dll"));
        // The engine is listed twice, and == shows that its renamed copy led to the same loaded
        // Assembly. The text file posing as a library must not stop the loading.
        Assert.Equal(2, AssemblyExtension.LoadAllAssembliesByDirectory(folder.FullName).Count(a => a == typeof(Extension).Assembly));
        folder.Delete(recursive: true);
    }
}
