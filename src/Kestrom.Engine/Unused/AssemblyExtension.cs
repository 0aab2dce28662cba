using System.Reflection;
using Kestrom.Engine.Log;

namespace Kestrom.Engine.Utilities;

public static class AssemblyExtension
{
    public static List<Assembly> LoadAllAssembliesByBaseDirectory() => LoadAllAssembliesByDirectory(AppContext.BaseDirectory);

    /// <summary>The libraries already loaded and those of the folder; one that cannot be loaded is logged and left out.</summary>
    public static List<Assembly> LoadAllAssembliesByDirectory(string directoryPath)
    {
        List<Assembly> assemblies = [.. AppDomain.CurrentDomain.GetAssemblies()];
        foreach (string file in Directory.EnumerateFiles(directoryPath, "*.dll"))
        {
            try
            {
                assemblies.Add(Assembly.Load(AssemblyName.GetAssemblyName(file)));
            }
            catch (Exception e)
            {
                LoggerQM.Exception("어셈블리 {0}를 가져오는 것에 실패했습니다.\n{1}", file, e);
            }
        }
        return assemblies;
    }
}
