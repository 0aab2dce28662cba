/*
 * Hands the command line to ServerProgram.Main and returns its exit code.
 */
namespace Quillmoor.Server.Tests;

internal static class Program
{
    private static Task<int> Main(string[] args) => ServerProgram.Main(args);
}
