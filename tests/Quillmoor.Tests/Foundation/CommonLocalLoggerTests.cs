/*
 * Writes through two separate loggers of one name into a temporary data folder, and expects the
 * build's description once, at the top, with both lines below it.
 */
namespace Quillmoor.Tests.FoundationTests;

public class CommonLocalLoggerTests
{
    [Fact]
    public void Lines_are_appended_in_the_data_folder_below_the_build_that_writes_them()
    {
        Host before = Host.Current;
        DirectoryInfo folder = Directory.CreateTempSubdirectory();
        // The host is shared by the whole process, so it is put back even when the assertion
        // fails.
        Host.Current = new HeadlessHost { DataFolder = folder.FullName };
        try
        {
            new CommonLocalLogger("Client").Log("first");
            new CommonLocalLogger("Client").Log("김");
            Assert.Equal([RunningBuild.Description, "first", "김"], File.ReadAllLines(Path.Combine(folder.FullName, "Client_Log.txt")));
        }
        finally
        {
            Host.Current = before;
            folder.Delete(recursive: true);
        }
    }
}
