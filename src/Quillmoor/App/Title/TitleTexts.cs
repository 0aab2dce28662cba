/*
 * Looks up the title's messages by name in Game.IntroLangSpec and fills in a folder, file, port,
 * server or outcome where the text has room for one. Nothing is cached: each read goes through
 * Find again. Of picks the message for a failed start, and some of its cases share a property with
 * other callers.
 */
namespace Quillmoor;

/// <summary>Texts that are needed before anything is downloaded. They stand in the story's table, which comes with the program.</summary>
internal static class TitleTexts
{
    public static string Touch => Find("Title_Touch");

    public static string TryAgain => Find("Title_TryAgain");

    public static string WhoIsThere => Find("Title_Enter");

    public static string NotAvailableHere => Find("Title_NotHere");

    public static string NoSuchPage => Find("Title_NoPage");

    public static string GuestCannotBeKept => Find("Title_GuestNotKept");

    /// <summary>
    /// The file name takes the place of {0} in the text. The invariant culture keeps the player's
    /// regional settings out of the formatting.
    /// </summary>
    public static string KeyCannotBeRead(string file) => string.Format(CultureInfo.InvariantCulture, Find("Title_KeyUnreadable"), file);

    /// <summary>Asks whether to begin a new inn.</summary>
    public static string KeyIsLost => string.Format(CultureInfo.InvariantCulture, Find("Title_KeyLost"), Launch.SaveFolder);

    /// <summary>Asks the same of somebody who has the key, but no saved game.</summary>
    public static string InnIsLost => LocalAccountAPI.ServerElsewhere is { } server
        ? string.Format(CultureInfo.InvariantCulture, Find("Title_InnElsewhere"), server)
        : string.Format(CultureInfo.InvariantCulture, Find("Title_InnLost"), Launch.SaveFolder);

    public static string InnHasMoved => Find("Title_InnMoved");

    public static string NothingCanBeSaved => Find("Title_DiskFull");

    public static string SaveCannotBeRead => Find("Title_SaveUnreadable");

    public static string SaveIsDamaged => string.Format(CultureInfo.InvariantCulture, Find("Title_SaveDamaged"), Launch.SaveFolder);

    /// <summary>
    /// Meant to be read while Launch.DamagedFile is not null, as the title checks before it shows
    /// this; ForgetRescue then clears that field.
    /// </summary>
    public static string SaveIsRescued
    {
        get
        {
            // BackupTime is turned into local time first, so that the player reads the moment on
            // their own clock.
            string news = string.Format(
                CultureInfo.InvariantCulture, Find("Title_SaveRescued"), DurationUIProcedure.GetMomentLabel(Launch.BackupTime.ToLocalTime()));
            // With an empty DamagedFile the news stands alone. With a path, two more lines follow:
            // the text about the kept file, then the path itself.
            return Launch.DamagedFile is "" ? news : $"{news}\n{Find("Title_SaveKept")}\n{Launch.DamagedFile}";
        }
    }

    /// <summary>
    /// The first InUse case must stay above the plain one, or it would never be reached. With a
    /// ServerUrl set, InUse names the save folder; without one, it gives the general text. Any
    /// problem not listed falls to the last case, so a new StartProblem still gets a message.
    /// </summary>
    public static string Of(StartProblem problem) => problem switch
    {
        // Whoever plays elsewhere has chosen the folder of somebody else.
        StartProblem.InUse when Launch.ServerUrl.Length > 0 =>
            string.Format(CultureInfo.InvariantCulture, Find("Title_FolderInUse"), Launch.SaveFolder),
        StartProblem.InUse => Find("Title_InUse"),
        StartProblem.Newer => Find("Title_SaveNewer"),
        StartProblem.Damaged => SaveIsDamaged,
        StartProblem.Unreadable => SaveCannotBeRead,
        StartProblem.Forbidden => string.Format(CultureInfo.InvariantCulture, Find("Title_FolderForbidden"), Launch.SaveFolder),
        StartProblem.DiskFull => NothingCanBeSaved,
        StartProblem.PortTaken => string.Format(CultureInfo.InvariantCulture, Find("Title_PortTaken"), Launch.Port),
        _ => string.Format(CultureInfo.InvariantCulture, Find("Title_CannotStart"), Launch.SaveFolder),
    };

    public static string DataIsBroken => Find("Title_DataBroken");

    public static string ListFailed => Find("Title_ListFailed");

    public static string FileIsDamaged => Find("Title_FileDamaged");

    public static string NothingComes => Find("Title_NothingComes");

    public static string ServerIsSlow => Find("Title_Slow");

    public static string Retry => Find("Title_Retry");

    public static string Tip => Find("Title_Tip");

    public static string FileHasFailed(string file) => string.Format(CultureInfo.InvariantCulture, Find("Title_FileFailed"), file);

    public static string TransferError(string outcome) => string.Format(CultureInfo.InvariantCulture, Find("Title_TransferError"), outcome);

    /// <summary>
    /// All texts of this class pass through here, so a name must match its entry in the table
    /// exactly.
    /// </summary>
    private static string Find(string name) => Game.IntroLangSpec.FindByName(name);
}
