/*
 * Names SQLite's result codes.
 */
namespace Quillmoor.Server.Storage;

internal static class SqliteCode
{
    public const int Forbidden = 3;
    public const int Busy = 5;
    public const int Locked = 6;
    public const int ReadOnly = 8;
    public const int Corrupt = 11;
    public const int Full = 13;
    public const int CannotOpen = 14;
    public const int NotADatabase = 26;

    // Extended codes.
    public const int Unreadable = 266;
    /// <summary>
    /// The low byte of an extended code is its primary code: 522 is 2 * 256 + 10.
    /// </summary>
    public const int CutShort = 522;
}
