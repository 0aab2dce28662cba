/*
 * Compares the paths that occur as string literals in the client's assembly with the keys of the
 * server's operation table, so that an operation the client can ask for is not forgotten.
 */
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Orvane.Client.Network;

namespace Quillmoor.Server.Tests;

public sealed partial class OperationTests : DataFolderTest
{
    [Fact]
    public async Task Every_path_of_the_client_has_an_operation()
    {
        await using GameServer server = await Start();
        IEnumerable<string> paths = Literals(typeof(NetworkAPI).Assembly.Location).Where(text => Path().IsMatch(text));
        // Works in one direction: operations that the client does not mention are no failure.
        Assert.Empty(paths.Except(OperationTable.Find(server.Realm).Keys));
    }

    /// <summary>
    /// Walks the assembly's heap of string literals without running its code. The strings are
    /// yielded one by one, and the file stays open until the caller has finished with them.
    /// </summary>
    private static IEnumerable<string> Literals(string assembly)
    {
        using PEReader file = new(File.OpenRead(assembly));
        MetadataReader metadata = file.GetMetadataReader();
        // Offset 0 holds the heap's empty entry and would count as a nil handle, which would end
        // the loop before it began.
        UserStringHandle next = MetadataTokens.UserStringHandle(1);
        while (!next.IsNil)
        {
            yield return metadata.GetUserString(next);
            next = metadata.GetNextHandle(next);
        }
    }

    /// <summary>
    /// Takes one or two segments of small letters, digits and underscores: "/party/add" matches,
    /// "/Party" and "/a/b/c" do not.
    /// </summary>
    [GeneratedRegex("^(/[a-z0-9_]+){1,2}$")]
    private static partial Regex Path();
}
