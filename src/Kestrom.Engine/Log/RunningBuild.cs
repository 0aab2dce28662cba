using System.Reflection;
using System.Runtime.InteropServices;

namespace Kestrom.Engine.Log;

/// <summary>The first line of every log: whoever gets one sent must know what has written it.</summary>
public static class RunningBuild
{
    public static string Description { get; } =
        $"Build {typeof(RunningBuild).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion} " +
        $"on {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}";
}
