using System.Text;
using Kestrom.Engine.Patching;
using Orvane.Client.Network.RawClients;
using Orvane.Network.API.Definitions.PatchInfo;

namespace Quillmoor;

// Brings the downloaded data up to date: compares lists, asks, fetches, checks, and leaves the archives to the unpacking.
public sealed partial class ResourceManager
{
    private const string PatchFileName = "patchlist_client_nastage.txt", PatchFileNameForReview = "patchlist_client_naqa.txt";
    private const string ListFailed = "Download PatchList Failed, Please Restart the game";
    private const int RevisionBytes = 6, MostDamagedInARow = 3;
    private const double PatchSizeLimitForIntroSceneInMB = 10;

    private static readonly TimeSpan ListTimeOut = TimeSpan.FromSeconds(60), FileTimeOut = TimeSpan.FromHours(10);

    private byte[] patchDataInServer = [];
    private bool introSceneActivated;

    /// <summary>Bytes to download.</summary>
    public long PatchSize { get; private set; }

    private static string BasePath => Host.Current.DataFolder;

    private static string ListName => GameInstance.Instance.IsAppleReview ? PatchFileNameForReview : PatchFileName;

    private static string FtpPath => Launch.PatchUrl.TrimEnd('/') + (GameInstance.Instance.IsAppleReview ? "/QA/" : "/STAGE/");

    /// <summary>Ends with <see cref="LoadPatchDone"/>, or with a notice that restarts the game.</summary>
    public IEnumerator<Wait> LoadAssetsFromPatchServer()
    {
        HideProgressStatus();
        LoadPatchDone = false;
        string listPath = Path.Combine(BasePath, ListName);
        PatchHistory local = PatchHistory.ReadLocal(listPath);
        List<PatchInfo> targets = [];
        yield return Wait.For(LoadServerPatchList(versionOnly: true));
        if (patchDataInServer.Length == 0) yield break;
        bool isNew = PatchHistory.ReadRevision(Encoding.UTF8.GetString(patchDataInServer)) != local.Revision;
        if (isNew)
        {
            yield return Wait.For(LoadServerPatchList(versionOnly: false));
            if (patchDataInServer.Length == 0) yield break;
            targets = PatchHistory.Read(Encoding.UTF8.GetString(patchDataInServer)).FindTargets(local);
            targets.RemoveAll(file => !file.NeedDownload);
        }

        PatchSize = targets.Sum(file => file.FileSize);
        remainZipFiles = Directory.GetFiles(BasePath, "*.zip").Length;
        if (PatchSize > 0)
        {
            yield return Wait.For(ConfirmDownload());
            yield return Wait.For(DownloadPatchFiles(targets));
        }

        yield return Wait.For(UnzipPatchFiles());
        if (unpackingFailed)
        {
            File.Delete(listPath);
            StopPatching("Error:", ListFailed);
            yield break;
        }

        if (isNew) LocalFile.WriteText(listPath, Encoding.UTF8.GetString(patchDataInServer));
        HideProgressStatus();
        if (introSceneActivated) Title?.ShowSkipButton();
        LoadPatchDone = true;
    }

    private static void StopPatching(string title, string message) => UiWinErrorNotification.Create(title, message);

    private IEnumerator<Wait> LoadServerPatchList(bool versionOnly)
    {
        string address = FtpPath + ListName;
        patchDataInServer = [];
        SetProgressByText(ConstString.UI_PatchListDownloading);
        using FileDownload list = new(address, ListTimeOut, versionOnly ? RevisionBytes - 1 : null);
        yield return Wait.Until(() => list.State != DownloadState.Running);
        if (list.State == DownloadState.Finished && list.Data.Length > 0)
        {
            patchDataInServer = list.Data;
            yield break;
        }

        DebugPellix.LogWarning("Cannot Load Patch File : " + address);
        DebugPellix.Log($"Download Error Message : {ListFailed}{(list.Problem is { } problem ? "\nMESSAGE : " + problem.Message : "")}");
        StopPatching("Error:" + list.Outcome, ListFailed);
    }

    /// <summary>Asks until the player agrees or leaves.</summary>
    private IEnumerator<Wait> ConfirmDownload()
    {
        float megabytes = PatchSize / 1024f / 1024f;
        string size = megabytes < 1 ? string.Format("{0:F2}KB", megabytes * 1024) : string.Format("{0:F2}MB", megabytes);
        bool agreed = false;
        Ask();
        yield return Wait.Until(() => agreed);

        void Ask() => UiWinSimpleConfirm.CreateB1(string.Format(ConstString.PatchStartConfirmMsg, size), () => agreed = true, AskToLeave);
        void AskToLeave() => UiWinSimpleConfirm.CreateB1(ConstString.UI_ApplicationExitMsg, GameInstance.TerminateApplication, Ask);
    }

    private IEnumerator<Wait> DownloadPatchFiles(List<PatchInfo> files)
    {
        if (PatchSize / 1048576.0 > PatchSizeLimitForIntroSceneInMB && Title is { } title)
        {
            title.LoadingScene.StartLoadingScene();
            introSceneActivated = true;
        }

        ShowProgressStatus();
        SetProgress(0, 1);
        long done = 0;
        foreach (PatchInfo file in files)
        {
            string target = TargetOf(file);
            for (int damaged = 0; ;)
            {
                using FileDownload load = new(FtpPath + file.FileNameInServer, FileTimeOut);
                while (load.State == DownloadState.Running)
                {
                    SetProgress(done + load.Downloaded, PatchSize);
                    yield return Wait.Frame;
                }

                if (load.State == DownloadState.Finished)
                {
                    if (PatchCRC32.Instance.ComputeChecksum(load.Data) == file.Crc)
                    {
                        WriteWhole(target, load.Data);
                        break;
                    }

                    DebugPellix.LogError("Downloaded File CRC Error : " + file.Path);
                    if (++damaged < MostDamagedInARow) continue;
                    damaged = 0;
                }

                yield return Wait.For(AskToRetry(file, load));
            }

            done += file.FileSize;
            if (file.Path.Contains(".zip", StringComparison.Ordinal)) remainZipFiles++;
        }
    }

    private static IEnumerator<Wait> AskToRetry(PatchInfo file, FileDownload load)
    {
        bool pressed = false;
        string problem = load.Problem is { } error ? "\n\r" + error.Message : "";
        UiWinSimpleNotification.CreateA1("Data Transfer Error : " + load.Outcome,
            $"Failed to get a data file ({file.Path})\n\rRetry to transfer.{problem}", "Retry", () => pressed = true, hideBack: true);
        yield return Wait.Until(() => pressed);
    }

    /// <summary>The list comes from outside: it names files, never folders.</summary>
    private static string TargetOf(PatchInfo file)
    {
        string name = file.Path.Split('/', '\\')[^1];
        if (name is "" or "." or ".." || name.Contains(':') || Path.GetFileName(name) != name) throw new InvalidDataException("The patch list names no plain file: " + file.Path);
        return Path.Combine(BasePath, name);
    }

    private static void WriteWhole(string target, byte[] data)
    {
        File.WriteAllBytes(target + ".new", data);
        File.Move(target + ".new", target, overwrite: true);
    }
}
