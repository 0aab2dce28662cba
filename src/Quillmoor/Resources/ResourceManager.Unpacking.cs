using Pellix.FileCompression.Net35.ZipUtil;

namespace Quillmoor;

// Archives are unpacked one after the other beside the frames; those that an interrupted start left behind as well.
public sealed partial class ResourceManager
{
    private const float CheckSeconds = .1f;

    private int remainZipFiles, totalZipEntries;
    private volatile int currentZipEntry;
    private volatile bool isUnzipping, unpackingFailed;

    /// <summary>Archives were found or fetched in this run.</summary>
    public bool IsThereZipFileRemained => remainZipFiles > 0;

    private IEnumerator<Wait> UnzipPatchFiles()
    {
        string[] archives = Directory.GetFiles(BasePath, "*.zip");
        (currentZipEntry, totalZipEntries, unpackingFailed) = (0, 0, false);
        if (archives.Length > 0) ShowProgressStatus();
        foreach (string archive in archives)
        {
            isUnzipping = true;
            Task.Run(() => UnzipFile(archive));
            while (isUnzipping) yield return Wait.Seconds(CheckSeconds);
        }

        yield return Wait.Frame;
    }

    private void UnzipFile(string archive)
    {
        try
        {
            DebugPellix.Log("[UNZIP PATCH] START : " + archive);
            totalZipEntries += PellixZipUtil.GetTotalEntries([archive]);
            PellixZipUtil.Unzip(BasePath, archive, () => currentZipEntry++);
            DebugPellix.Log("[UNZIP PATCH] DONE : " + archive);
        }
        catch (Exception problem)
        {
            DebugPellix.LogError($"[UNZIP PATCH] {archive} : {problem.Message}");
            unpackingFailed = true;
        }
        finally
        {
            File.Delete(archive);
            isUnzipping = false;
        }
    }

    private void ShowUnpacking()
    {
        if (isUnzipping && totalZipEntries > 0) ShowRatio(ConstString.UI_PatchDecompressing, currentZipEntry / (float)totalZipEntries);
    }
}
