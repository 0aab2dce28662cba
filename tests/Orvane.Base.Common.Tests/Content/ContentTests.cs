using Orvane.Base.Common.Content;

namespace Orvane.Base.Common.Tests.Content;

public class ContentTests
{
    private static readonly string folder = Path.Combine(FindContent(), "tables");

    [Fact]
    public void AllTablesAreSound()
    {
        var names = Directory.GetFiles(folder, "*.csv").Select(path => Path.GetFileNameWithoutExtension(path));
        var problems = ContentCheck.Run(new FolderTableSource(folder), names);
        Assert.True(problems.Count == 0, string.Join('\n', problems.Take(100)));
    }

    private static string FindContent()
    {
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place != null; place = place.Parent)
        {
            if (Directory.Exists(Path.Combine(place.FullName, "content", "tables"))) return Path.Combine(place.FullName, "content");
        }
        throw new DirectoryNotFoundException("content");
    }
}
