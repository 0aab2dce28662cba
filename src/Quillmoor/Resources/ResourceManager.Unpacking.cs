using Kestrom.Engine.Files;
using Pellix.FileCompression.Net35.ZipUtil;

namespace Quillmoor;

// Archives are unpacked one after the other beside the frames; those that an interrupted start left behind as well.
public sealed partial class ResourceManager
{
    /// <summary>Outlives a restart, after which the next patch step has to wait for it.</summary>
    private static Task<Exception?> unzipping = Task.FromResult<Exception?>(null);

    private volatile int currentZipEntry, totalZipEntries;

    /// <summary>Archives were found or fetched in this run.</summary>
    public bool IsThereZipFileRemained { get; private set; }

    private IEnumerator<Wait> UnzipPatchFilesAtDownloadedAssetPathIfExist()
    {
        yield return Wait.Until(() => unzipping.IsCompleted);
        string folder = BasePath;
        string[] archives = Directory.GetFiles(folder, "*.zip");
        if (archives.Length == 0) yield break;
        IsThereZipFileRemained = true;
        currentZipEntry = totalZipEntries = 0;
        ShowProgressStatus();
        for (unzipping = Workers.Run(() => Unzip(folder, archives)); !unzipping.IsCompleted;)
        {
            ShowRatio(ConstString.UI_PatchDecompressing, currentZipEntry / Math.Max(1f, totalZipEntries));
            yield return Wait.Frame;
        }

        if (unzipping.Result is not { } problem) yield break;
        LocalFile.Delete(LocalFile.PathOf(PatchFileName));
        if (problem is IOException error && DiskSpace.IsMissing(error)) StopPatching("Unpacking", TitleTexts.NothingCanBeSaved);
        else StopPatching("Unpacking");
    }

    /// <summary>An archive goes only when all of it is in place, or when the next start had better fetch it anew.</summary>
    private Exception? Unzip(string folder, string[] archives)
    {
        try
        {
            totalZipEntries = PellixZipUtil.GetTotalEntries(archives);
            foreach (string archive in archives) PellixZipUtil.Unzip(folder, archive, () => currentZipEntry++);
            return null;
        }
        catch (Exception problem)
        {
            DebugPellix.LogError("[UNZIP PATCH] FAILED : " + problem.Message);
            return problem;
        }
        finally
        {
            Array.ForEach(archives, LocalFile.Delete);
        }
    }
}
