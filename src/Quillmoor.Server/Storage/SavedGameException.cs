/*
 * Turns whatever stops a saved game from opening into one exception that carries a StartProblem
 * for code and a sentence for the player. SaveLock and Rescue throw InUse and Damaged directly,
 * while From sorts caught exceptions by type and SQLite code. Its first matching arm wins, so the
 * arms for single codes and for a full disk must stay above the one that takes the remaining
 * SqliteException and IOException as Unknown. A SavedGameException passes through unchanged and
 * keeps its first diagnosis.
 */
using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Storage;

/// <summary>The saved game cannot be used; the message is for the person who started it.</summary>
public sealed class SavedGameException(StartProblem problem, string message, Exception? cause = null) : Exception(message, cause)
{
    public StartProblem Problem => problem;

    /// <summary>
    /// Reached in two ways: SaveLock finds the lock file held, or SQLite reports Busy or Locked
    /// through From.
    /// </summary>
    internal static SavedGameException InUse(string path, Exception? cause = null) =>
        new(StartProblem.InUse, $"The saved game {path} is in use by another running game. " +
            "Close that one first, or choose another folder with --data-dir.", cause);

    internal static SavedGameException Newer(string path) =>
        new(StartProblem.Newer, $"The saved game {path} was made by a newer version of the game. Start that one: nothing is lost.");

    /// <summary>
    /// The promise that nothing was changed holds because Rescue tries everything on a copy and
    /// throws this before it moves the game or a backup.
    /// </summary>
    internal static SavedGameException Damaged(string path) => new(StartProblem.Damaged,
        $"The saved game {path} is damaged. Nothing in it has been changed. If you have a copy of the whole folder {DataFolder(path)}, " +
        "put it back, and keep the damaged one too.");

    /// <summary>The disk may have failed once only. What is damaged, <see cref="Rescue"/> finds out.</summary>
    internal static SavedGameException Unreadable(string path, Exception? cause = null) =>
        new(StartProblem.Unreadable, $"Some of the saved game {path} can't be read. Start the game again.", cause);

    /// <summary>Nothing for what has no sentence of its own.</summary>
    internal static SavedGameException? From(Exception reason, string path) => reason switch
    {
        SavedGameException known => known,
        SqliteException { SqliteErrorCode: SqliteCode.Corrupt or SqliteCode.NotADatabase } or
            SqliteException { SqliteExtendedErrorCode: SqliteCode.Unreadable or SqliteCode.CutShort } => Unreadable(path, reason),
        SqliteException { SqliteErrorCode: SqliteCode.Busy or SqliteCode.Locked } => InUse(path, reason),
        SqliteException { SqliteErrorCode: SqliteCode.Full } => Full(path, reason),
        IOException error when DiskSpace.IsMissing(error) => Full(path, reason),
        UnauthorizedAccessException or
            SqliteException { SqliteErrorCode: SqliteCode.Forbidden or SqliteCode.ReadOnly or SqliteCode.CannotOpen } => new(StartProblem.Forbidden,
            $"The game may not write in {Path.GetDirectoryName(path)}, where its saved game is. " +
            "Give yourself the right to write that folder and its files, or choose another folder with --data-dir.", reason),
        SqliteException or IOException => new(StartProblem.Unknown, $"The saved game {path} cannot be opened: {reason.Message}", reason),
        _ => null,
    };

    /// <summary>
    /// Shared by SQLite's own code for a full disk and by an IOException that DiskSpace recognizes.
    /// </summary>
    private static SavedGameException Full(string path, Exception cause) =>
        new(StartProblem.DiskFull, $"The disk is full, so the saved game {path} cannot be used. Make some room on it.", cause);

    /// <summary>
    /// Goes up two levels: /home/quill/saves/game.db gives /home/quill. Null when the path has no
    /// second level, which leaves a gap in the message and doesn't throw.
    /// </summary>
    private static string? DataFolder(string path) => Path.GetDirectoryName(Path.GetDirectoryName(path));
}
