using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Storage;

/// <summary>The saved game cannot be used; the message is for the person who started it.</summary>
public sealed class SavedGameException(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>Its content makes no sense, as opposed to not being at hand.</summary>
    internal bool IsDamage { get; private init; }

    internal static SavedGameException InUse(string path, Exception? cause = null) =>
        new($"The saved game {path} is in use by another running game. Close that one first.", cause);

    internal static SavedGameException Damaged(string path, Exception? cause = null) =>
        new($"The saved game {path} is damaged. Put back a copy of the whole folder {DataFolder(path)}, or move it away to begin a new game.", cause)
        {
            IsDamage = true,
        };

    /// <summary>Nothing for what has no sentence of its own.</summary>
    internal static SavedGameException? From(Exception reason, string path) => reason switch
    {
        SavedGameException known => known,
        SqliteException { SqliteErrorCode: SqliteCode.Corrupt or SqliteCode.NotADatabase } => Damaged(path, reason),
        SqliteException { SqliteErrorCode: SqliteCode.Busy or SqliteCode.Locked } => InUse(path, reason),
        SqliteException { SqliteErrorCode: SqliteCode.Full } => Full(path, reason),
        IOException error when DiskSpace.IsMissing(error) => Full(path, reason),
        UnauthorizedAccessException or
            SqliteException { SqliteErrorCode: SqliteCode.Forbidden or SqliteCode.ReadOnly or SqliteCode.CannotOpen } => new(
            $"The game may not write in {Path.GetDirectoryName(path)}, where its saved game is. " +
            "Give yourself the right to write that folder and its files, or choose another folder with --data-dir.", reason),
        SqliteException => new($"The saved game {path} cannot be opened: {reason.Message}", reason),
        _ => null,
    };

    private static SavedGameException Full(string path, Exception cause) =>
        new($"The disk is full, so the saved game {path} cannot be used. Make some room on it.", cause);

    private static string? DataFolder(string path) => Path.GetDirectoryName(Path.GetDirectoryName(path));
}
