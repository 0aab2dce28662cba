/*
 * Gives a test a temporary folder and a clock, and starts servers on both. Servers started one
 * after another share them, which is how a test sees what survives a restart. They must be stopped
 * before Dispose deletes the folder.
 */
namespace Quillmoor.Server.Tests;

/// <summary>A data folder of its own, gone after the test, and servers that run on it.</summary>
public abstract class DataFolderTest : IDisposable
{
    private protected readonly TestClock clock = new();

    protected string Folder { get; } = Directory.CreateTempSubdirectory("quillmoor-server-").FullName;

    public void Dispose()
    {
        Directory.Delete(Folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    private protected Task<GameServer> Start() => Start(isForDevelopers: true);

    /// <summary>
    /// The fixed seed gives each server the same start for its chance.
    /// </summary>
    private protected Task<GameServer> Start(bool isForDevelopers, DateTimeOffset? closedUntil = null) => GameServer.Start(new()
    {
        DataFolder = Folder,
        TablesFolder = ContentFolder.Tables,
        PatchFolder = Path.Combine(Folder, "patch"),
        Clock = clock,
        Seed = 1,
        DeveloperCommands = isForDevelopers,
        MaintenanceUntil = closedUntil,
    });
}
