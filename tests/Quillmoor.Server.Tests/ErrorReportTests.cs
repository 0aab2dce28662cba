/*
 * Sends error reports before and after login and checks that the log begins with the build, lists
 * them under the numbers returned, and starts afresh once it has grown large.
 */
using Kestrom.Engine.Log;

namespace Quillmoor.Server.Tests;

public sealed class ErrorReportTests : DataFolderTest
{
    [Fact]
    public async Task Reported_errors_stand_in_the_log_under_their_number_and_forge_no_entry()
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        long first = await client.Call<long>("/log/errorbeforelogin", new LogContent { Message = "early\n2026-03-02 20:00:00 [1] forged" });
        long second = await (await client.Login()).Call<long>("/log/error", new LogContent { Message = "late" });
        string log = Path.Combine(Folder, "server", "server.log");
        // Lines that begin with a space continue an entry and are skipped. Had the forged second
        // line kept its place at the margin, it would count as a third entry and fail here.
        Assert.Collection(File.ReadLines(log).Where(line => line[0] != ' '),
            build => Assert.EndsWith(RunningBuild.Description, build),
            entry => Assert.Matches($@"\[{first}\] .*early$", entry), entry => Assert.Matches($@"\[{second}\] .*late$", entry));

        // So long that the next entry begins another file.
        File.AppendAllText(log, new string(' ', 5 << 20));
        await client.Call<long>("/log/error", new LogContent { Message = "later" });
        Assert.Collection(File.ReadLines(log), build => Assert.EndsWith(RunningBuild.Description, build), entry => Assert.EndsWith("later", entry));
    }
}
