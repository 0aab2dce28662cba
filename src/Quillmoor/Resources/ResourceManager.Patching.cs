/*
 * Brings the data folder up to the server's patch list. LoadAssetsFromPatchServer first fetches
 * only the start of the list, unpacks archives left behind, and goes on to Update when the
 * revisions differ. Update fetches the whole list, picks the targets, asks the player, downloads
 * with a checksum test, stores the list and unpacks. The steps are coroutines sharing serverList,
 * patchDataInServer and isStopped; a step that fails for good raises the flag and ends normally,
 * so its caller has to test the flag after the wait.
 */
using System.Text;
using Kestrom.Engine.Patching;
using Orvane.Network.API.Definitions.PatchInfo;

namespace Quillmoor;

// Brings the downloaded data up to date: compares lists, asks, fetches, checks, and leaves the archives to the unpacking.
public sealed partial class ResourceManager
{
    /// <summary>
    /// FileDownload is given 5, the index of the sixth byte counted from zero. The second number
    /// lets two damaged copies be fetched again at once; the third brings the question.
    /// </summary>
    private const int RevisionBytes = 6, MostDamagedInARow = 3;
    private const double PatchSizeLimitForIntroSceneInMB = 10;

    /// <summary>A slow connection may take its time, one that brings nothing may not.</summary>
    private const float LongestSilence = 30;

    /// <summary>
    /// The long limit leaves a slow line its time; a file that stalls is stopped by LongestSilence
    /// instead.
    /// </summary>
    private static readonly TimeSpan ListTimeOut = TimeSpan.FromSeconds(60), FileTimeOut = TimeSpan.FromHours(10);

    /// <summary>
    /// Raw bytes of the last list that could be parsed. After a version-only load they are just the
    /// part asked for, which must not replace the whole list on disk.
    /// </summary>
    private byte[] patchDataInServer = [];
    private PatchHistory serverList = PatchHistory.None;
    private long downloadedSize;
    private bool isStopped;

    /// <summary>The files of the server's list that this client uses; empty when the revisions are equal.</summary>
    public List<PatchInfo> PatchTargets { get; private set; } = [];

    /// <summary>Bytes to download.</summary>
    public long PatchSize => PatchTargets.Where(file => file.NeedDownload).Sum(file => file.FileSize);

    private static string BasePath => Host.Current.DataFolder;

    private static string PatchFileName =>
        Game.IsAppleReview ? ClientConstants.ClientPatchTargetFileNameQA : ClientConstants.ClientPatchTargetFileNameStage;

    private static string FtpPath => Launch.PatchUrl.TrimEnd('/') + (Game.IsAppleReview ? "/QA/" : "/STAGE/");

    /// <summary>Ends with <see cref="LoadPatchDone"/>, or with a notice that restarts the game.</summary>
    public IEnumerator<Wait> LoadAssetsFromPatchServer()
    {
        LoadPatchDone = false;
        yield return Wait.For(LoadServerPatchList(versionOnly: true));

        // An archive left behind is older than whatever comes now, and must not be unpacked over it.
        if (!isStopped) yield return Wait.For(UnzipPatchFilesAtDownloadedAssetPathIfExist());
        // Covers a failed list as well as failed unpacking, since both only raise the flag.
        if (isStopped) yield break;

        (string folder, string listName) = (BasePath, PatchFileName);
        Task<PatchHistory> local = Workers.Run(() => PatchHistory.LoadClientPatchHistory(folder, listName));
        yield return Wait.Until(() => local.IsCompleted);
        // Any difference counts, not just a higher number: with 12 here and 11 on the server the
        // update runs too.
        if (serverList.Revision != local.Result.Revision) yield return Wait.For(Update(local.Result));
        if (!isStopped) FinalizePatchProcess();
    }

    /// <summary>Frees the room of bundles that the server no longer has. Its revision alone says nothing about them.</summary>
    public void CleanStalePatchData(PatchHistory localFiles)
    {
        // Without entries there is nothing to compare with, so no bundle is deleted and the local
        // list keeps its content.
        if (serverList.IsEmpty) return;
        foreach (PatchInfo bundle in localFiles.BundlesGoneFrom(serverList)) LocalFile.Delete(LocalFile.PathOf(PatchHistory.FileNameOf(bundle)));
        LocalFile.WriteBytes(LocalFile.PathOf(PatchFileName), patchDataInServer);
    }

    private IEnumerator<Wait> Update(PatchHistory local)
    {
        yield return Wait.For(LoadServerPatchList(versionOnly: false));
        if (isStopped) yield break;
        PatchTargets = serverList.GenPatchTargets(local);
        // With nothing to fetch the player isn't asked, but the new list is still stored, so that
        // the next start can find equal revisions.
        if (PatchSize > 0)
        {
            yield return Wait.For(CreatePopUpPatchDownload());
            yield return Wait.For(BeginDownloadPatchFilesCoroutine());
        }

        // Written only after the last download: a start broken off earlier still finds the old
        // revision and updates again. If unpacking is broken off, the next start picks up the
        // archives left in the folder; if it fails, this list is deleted again.
        LocalFile.WriteBytes(LocalFile.PathOf(PatchFileName), patchDataInServer);
        yield return Wait.For(UnzipPatchFilesAtDownloadedAssetPathIfExist());
    }

    private static void FinalizePatchProcess()
    {
        HideProgressStatus();
        if (TitlePanel is { LoadingScene.IsLoadingSceneShowing: true } title) title.SkipButton.Active = true;
        LoadPatchDone = true;
    }

    private void StopPatching(string cause, string? message = null)
    {
        isStopped = true;
        HideProgressStatus();
        UiWinErrorNotification.Create("Error:" + cause, message ?? TitleTexts.ListFailed);
    }

    private IEnumerator<Wait> LoadServerPatchList(bool versionOnly)
    {
        string address = FtpPath + PatchFileName;
        SetProgressByText(ConstString.UI_PatchListDownloading);
        using FileDownload load = new(address, ListTimeOut, Workers.Scheduler, versionOnly ? RevisionBytes - 1 : null);
        yield return Wait.Until(() => load.State != DownloadState.Running);
        // Parsing decides about success, not the download's state. On null the earlier list and
        // its bytes stay as they were.
        if (PatchHistory.Parse(Encoding.UTF8.GetString(load.Data)) is { } list)
        {
            serverList = list;
            patchDataInServer = load.Data;
            yield break;
        }

        DebugPellix.LogError($"Cannot Load Patch File : {address} ({load.Problem?.Message ?? load.Outcome})");
        StopPatching(load.Outcome);
    }

    /// <summary>Asks until the player agrees or leaves.</summary>
    private IEnumerator<Wait> CreatePopUpPatchDownload()
    {
        float megabytes = PatchSize / 1024f / 1024f;
        // 524288 bytes give 0.5 and are shown as 512.00KB, 3145728 bytes as 3.00MB.
        string size = megabytes < 1 ? $"{megabytes * 1024:F2}KB" : $"{megabytes:F2}MB";
        bool agreed = false;
        HideProgressStatus();
        Ask();
        yield return Wait.Until(() => agreed);

        // The two questions call each other, so whoever declines to leave is asked again; only
        // agreeing ends the wait.
        void Ask() => UiWinSimpleConfirm.CreateB1(string.Format(ConstString.PatchStartConfirmMsg, size), () => agreed = true, AskToLeave);
        void AskToLeave() => UiWinSimpleConfirm.CreateB1(ConstString.UI_ApplicationExitMsg, GameInstance.TerminateApplication, Ask);
    }

    private IEnumerator<Wait> BeginDownloadPatchFilesCoroutine()
    {
        long size = PatchSize;
        // Exactly 10485760 bytes don't start the scene yet, one more does.
        if (size / 1048576.0 > PatchSizeLimitForIntroSceneInMB) TitlePanel?.LoadingScene.StartLoadingScene();
        ShowProgressStatus();
        foreach (PatchInfo file in PatchTargets.Where(file => file.NeedDownload))
        {
            yield return Wait.For(Download(file, size));
            // Added only once the file is saved, so the bytes of a failed try don't count twice.
            downloadedSize += file.FileSize;
        }
    }

    /// <summary>Ends when the file lies whole in the data folder.</summary>
    private IEnumerator<Wait> Download(PatchInfo file, long patchSize)
    {
        string target = LocalFile.PathOf(PatchHistory.FileNameOf(file));
        // The number of tries has no limit; only a saved file ends the loop. Each turn has its own
        // download, while the count of damaged copies lasts through them.
        for (int damaged = 0; ;)
        {
            using FileDownload load = new(FtpPath + file.FileNameInServer, FileTimeOut, Workers.Scheduler);
            float silence = 0;
            do
            {
                long known = load.Downloaded;
                SetProgress(downloadedSize + known, patchSize);
                yield return Wait.Frame;
                // Any new byte within the frame sets the silence back to zero; otherwise the
                // frame's time is added until it passes the limit.
                silence = load.Downloaded > known ? 0 : silence + GameTime.RealStep;
                if (silence > LongestSilence) load.Stop();
            }
            while (load.State == DownloadState.Running);

            string? problem = load.State == DownloadState.TimedOut ? TitleTexts.NothingComes : load.Problem?.Message;
            if (load.State == DownloadState.Finished && PatchCRC32.Instance.ComputeChecksum(load.Data) != file.Crc)
            {
                DebugPellix.LogError("Downloaded File CRC Error : " + file.Path);
                // Counts 1 and 2 fetch again at once, 3 asks the player, 4 and 5 fetch again, 6
                // asks. Other failures in between don't reset the count.
                if (++damaged % MostDamagedInARow != 0) continue;
                problem = TitleTexts.FileIsDamaged;
            }
            else if (load.State == DownloadState.Finished)
            {
                // The wait stays inside the scope of the download, which is therefore not disposed
                // while the worker writes its data.
                Task<bool> saving = Workers.Run(() => LocalFile.WriteBytes(target, load.Data));
                yield return Wait.Until(() => saving.IsCompleted);
                if (saving.Result) yield break;
                problem = TitleTexts.NothingCanBeSaved;
            }

            yield return Wait.For(AskToRetry(file, load.Outcome, problem));
        }
    }

    private static IEnumerator<Wait> AskToRetry(PatchInfo file, string outcome, string? problem)
    {
        bool pressed = false;
        // Without a problem text the message would end in a line break, which TrimEnd takes away.
        string message = $"{TitleTexts.FileHasFailed(file.Path)}\n{problem}".TrimEnd();
        UiWinSimpleNotification.CreateA1(TitleTexts.TransferError(outcome), message, TitleTexts.Retry, () => pressed = true, hideBack: true);
        yield return Wait.Until(() => pressed);
    }
}
