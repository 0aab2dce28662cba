/*
 * Checks how the server publishes the bundles in the patch folder: a list with a revision, the
 * files it names and an archive of them all. One long test downloads and compares these, then
 * starts the server again and again over the same folder. The revision must stay while the bundles
 * are the same and change when one of them does.
 */
using System.IO.Compression;
using System.Net;
using Kestrom.Engine.Patching;
using Orvane.Network.API.Definitions.PatchInfo;

namespace Quillmoor.Server.Tests;

public sealed class PatchTests : DataFolderTest
{
    private const string List = "STAGE/patchlist_client_nastage.txt";

    [Fact]
    public async Task The_list_names_every_bundle_and_an_archive_of_them_all()
    {
        // Written in the reverse of the order in which the list and the archive must name them.
        Bundle("texture.a.bundle", "picture");
        Bundle("text.B.bundle", "table");
        int revision;
        await using (GameServer server = await Start())
        {
            using HttpClient http = new() { BaseAddress = server.PatchAddress };
            PatchListInfo list = PatchListInfo.Parse(await http.GetStringAsync(List))!;
            revision = list.Revision;
            foreach (PatchInfo info in list.PatchInfoList)
            {
                byte[] bytes = await http.GetByteArrayAsync("STAGE/" + info.FileNameInServer);
                // The checksum and size must be those of the bytes really served, for the archive
                // as well as the bundles.
                Assert.Equal((info.Crc, info.FileSize), (PatchCRC32.Instance.ComputeChecksum(bytes), bytes.Length));
            }
            // The last entry is the archive, so it is left out here and opened below.
            Assert.Equal(["Android/text.B.bundle", "Android/texture.a.bundle"], list.PatchInfoList[..^1].Select(info => info.Path));
            await using Stream archive = await http.GetStreamAsync("STAGE/" + list.PatchInfoList[^1].FileNameInServer);
            Assert.Equal(["text.B.bundle", "texture.a.bundle"], new ZipArchive(archive).Entries.Select(entry => entry.FullName));

            using HttpRequestMessage start = new(HttpMethod.Get, List) { Headers = { Range = new(0, 5) } };
            // The range covers bytes 0 to 5, both included. The list has to begin with the
            // revision, and the revision has to fill those six characters.
            Assert.Equal($"{revision}", await (await http.SendAsync(start)).Content.ReadAsStringAsync());
            // Names that climb out of the published folder are answered like a bundle that does
            // not exist.
            foreach (string? path in new[] { "STAGE/none.bundle", "STAGE/..%2f..%2fserver%2fgame.db", "%2e%2e/server/server.log" })
                Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync(path)).StatusCode);
        }

        DirectoryInfo published = new(Path.Combine(Folder, "server", "patch"));
        DateTime longAgo = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        // With the files dated back, a start that wrote them again would show in their times.
        foreach (FileInfo file in published.GetFiles()) file.LastWriteTimeUtc = longAgo;
        Assert.Equal(revision, await RevisionOfNextStart());
        Assert.All(published.GetFiles(), file => Assert.Equal(longAgo, file.LastWriteTimeUtc));
        string zip = published.GetFiles("*.zip").Single().FullName;
        byte[] whole = await File.ReadAllBytesAsync(zip);
        // Cuts nine bytes off the archive. The next start must notice and build it again, byte for
        // byte the same and under the same revision.
        await File.WriteAllBytesAsync(zip, whole[..^9]);
        Assert.Equal(revision, await RevisionOfNextStart());
        Assert.Equal(whole, await File.ReadAllBytesAsync(zip));
        // A single letter more in one bundle is enough for a new revision.
        Bundle("texture.a.bundle", "pictures");
        Assert.NotEqual(revision, await RevisionOfNextStart());
    }

    /// <summary>
    /// The server is closed again on return, so the caller may change files before the next start.
    /// </summary>
    private async Task<int> RevisionOfNextStart()
    {
        await using GameServer server = await Start();
        using HttpClient http = new() { BaseAddress = server.PatchAddress };
        return PatchListInfo.Parse(await http.GetStringAsync(List))!.Revision;
    }

    /// <summary>
    /// Bundles are put into the patch folder beside the server's own; the published files land in
    /// server/patch.
    /// </summary>
    private void Bundle(string name, string content)
    {
        Directory.CreateDirectory(Path.Combine(Folder, "patch"));
        File.WriteAllText(Path.Combine(Folder, "patch", name), content);
    }
}
