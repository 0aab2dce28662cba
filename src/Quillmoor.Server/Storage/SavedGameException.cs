using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Storage;

/// <summary>The saved game cannot be opened; the message is for the person who started it.</summary>
public sealed class SavedGameException(string message, Exception? cause = null) : Exception(message, cause)
{
    internal static SavedGameException Damaged(string path, Exception? cause = null) =>
        new($"The saved game {path} is damaged. Put back a copy of it, or move it away to begin a new game.", cause);

    internal static SavedGameException From(SqliteException reason, string path) => reason.SqliteErrorCode switch
    {
        SqliteCode.Corrupt or SqliteCode.NotADatabase => Damaged(path, reason),
        SqliteCode.Busy or SqliteCode.Locked => new($"The saved game {path} is in use by another running game. Close that one first.", reason),
        SqliteCode.Full => new($"The disk is full, so the saved game {path} cannot be used.", reason),
        _ => new($"The saved game {path} cannot be opened: {reason.Message}", reason),
    };
}
