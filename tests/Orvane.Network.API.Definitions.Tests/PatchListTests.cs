/*
 * Pins the text form of PatchListInfo: Parse reads a revision, a root path and file lines split by
 * double bars, Serialize writes them back, and Parse gives null for text it can't read.
 */
using Orvane.Network.API.Definitions.PatchInfo;

namespace Orvane.Network.API.Definitions.Tests;

public class PatchListTests
{
    /// <summary>
    /// The second case has no root line and gets a single backslash as its root.
    /// </summary>
    [Theory]
    [InlineData("12\r\nroot\r\n||Android/a.bundle||.bundle||4294967295||a||5||Android||\r\n\r\nnote\r\n", "root")]
    [InlineData("12\n||Android/a.bundle||.bundle||4294967295||a||5||Android||", "\\")]
    public void Reads_what_publishers_write_and_writes_it_again(string text, string root)
    {
        PatchListInfo list = PatchListInfo.Parse(text)!;
        PatchInfo.PatchInfo file = Assert.Single(list.PatchInfoList);
        Assert.Equal((12, root), (list.Revision, list.PatchRootPath));
        Assert.Equal(("Android/a.bundle", "a", "Android"), (file.Path, file.FileNameInServer, file.BuildTarget));
        Assert.Equal((uint.MaxValue, 5), (file.Crc, file.FileSize));
        // Both inputs come back in one form: plain line feeds, the root written out, the trailing
        // note gone.
        Assert.Equal($"12\n{root}\n||Android/a.bundle||.bundle||4294967295||a||5||Android||\n\n", list.Serialize());
    }

    /// <summary>
    /// In turn: no text, a revision alone, a revision that is no number, and a Crc that is no
    /// number.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("12")]
    [InlineData("new\nroot")]
    [InlineData("12\nroot\n||a||.bundle||many||a||5||Android||")]
    public void Refuses_anything_else(string text) => Assert.Null(PatchListInfo.Parse(text));
}
