using System.Runtime.CompilerServices;

namespace Quillmoor.Tests;

/// <summary>The game writes numbers alike on every machine. The program sees to that, and here the tests do.</summary>
internal static class ProgramCulture
{
    [ModuleInitializer]
    internal static void Use() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
}
