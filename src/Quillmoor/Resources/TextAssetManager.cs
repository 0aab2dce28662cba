/*
 * Keeps the downloaded tables in memory and hands them out by name. PreLoadAsset starts a
 * coroutine that lets a worker read the bundle files into a queue, and empties that queue into the
 * dictionary once a frame. So the dictionary and the counters are changed by the coroutine, not by
 * the worker. Find serves what has arrived so far, so a caller that needs a certain table has to
 * wait for the load.
 */
using System.Collections.Concurrent;

namespace Quillmoor;

/// <summary>The downloaded game data: one bundle for each table.</summary>
public sealed class TextAssetManager : ITableSource
{
    /// <summary>
    /// Parts of file names, not whole names: a file is left out when one of these occurs anywhere
    /// in its name, in upper or lower case.
    /// </summary>
    private static readonly string[] NoClientPatchTextAssetList =
    [
        SharedConstants.SpecName_SoundSpec_BGM,
        ClientConstants.SpecName_SoundSpec_SoundSourceSetting,
        SharedConstants.SpecName_IntroSceneSpec,
        ClientConstants.SpecName_LangSpec_Intro,
        ClientConstants.SpecName_LangSpec_Tip,
        SharedConstants.SpecName_ServerStringSpec_Data,
        SharedConstants.SpecName_LoginTimeRewardSpec_Data,
        SharedConstants.SpecName_ServerMaintenanceSpec_Data,
        SharedConstants.SpecName_CouponSpec_Data,
        SharedConstants.SpecName_CouponSpec_Reward,
        "whole",
    ];

    /// <summary>
    /// Names match in any case; if two bundles hold the same name, the one read later replaces the
    /// other.
    /// </summary>
    private readonly Dictionary<string, byte[]> texts = new(StringComparer.OrdinalIgnoreCase);

    private TextAssetManager() { }

    public static TextAssetManager Instance { get; } = new();

    /// <summary>Files found by the last load.</summary>
    public int LoadTargetCount { get; private set; }

    /// <summary>Files done; one more than were found when all is finished.</summary>
    public int LoadCurrentCount { get; private set; }

    public static bool NeedSkip(string fileName) =>
        Array.Exists(NoClientPatchTextAssetList, name => fileName.Contains(name, StringComparison.OrdinalIgnoreCase));

    public FrameTask PreLoadAsset() => Game.Run(LoadAssetBundle());

    /// <summary>
    /// Gives null and logs an error for an unknown name, also after UnloadAllAssets or before the
    /// load has come to that table.
    /// </summary>
    public byte[]? Find(string name)
    {
        if (texts.TryGetValue(name, out byte[]? text)) return text;
        LoggerQM.Error("There is no downloaded table " + name);
        return null;
    }

    public void UnloadAllAssets() => texts.Clear();

    private IEnumerator<Wait> LoadAssetBundle()
    {
        texts.Clear();
        string[] files =
        [
            .. Directory.GetFiles(Host.Current.DataFolder, "*" + BundleNames.Suffix)
                .Where(file => Path.GetFileName(file).StartsWith(BundleNames.Text, StringComparison.Ordinal)),
        ];
        LoadTargetCount = files.Length;
        LoadCurrentCount = 0;

        // The worker touches nothing of this manager: after a restart it may still be reading beside the next load.
        ConcurrentQueue<BundleEntry?> read = new();
        // A skipped or unreadable file still puts a null into the queue, so that the count of
        // files done moves on for it too.
        Task reading = Workers.Run(() => Array.ForEach(files, file => read.Enqueue(NeedSkip(Path.GetFileName(file)) ? null : Read(file))));
        for (bool isOver = false; !isOver;)
        {
            yield return Wait.Frame;
            // Read before the queue is emptied: once the worker is done nothing more is added, so
            // this last round takes the rest. Asked afterwards, entries added in between could be
            // lost.
            isOver = reading.IsCompleted;
            for (; read.TryDequeue(out BundleEntry? text); LoadCurrentCount++)
                if (text is not null) texts[text.Name] = text.Data;
        }

        // Tells finished from merely counted: with 40 files the count reaches 40 in the loop and
        // 41 here, with no files it goes from 0 to 1.
        LoadCurrentCount = LoadTargetCount + 1;
    }

    private static BundleEntry? Read(string file)
    {
        try
        {
            using FileStream stream = File.OpenRead(file);
            // Only the first entry of a bundle is used; a bundle without entries gives null.
            return Bundle.Read(Path.GetFileName(file), stream).Entries is [var text, ..] ? text : null;
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            LoggerQM.Error($"The downloaded table {Path.GetFileName(file)} can't be read: {problem.Message}");
            return null;
        }
    }
}
