/*
 * Lists the SQL that creates the players, sessions and saves tables. IF NOT EXISTS goes by the
 * table's name alone, so a column edited here doesn't reach a database that already has the table;
 * that takes a step in Upgrades.
 */
namespace Quillmoor.Server.Storage;

internal static class Schema
{
    /// <summary>Run at every start; each one leaves what exists as it is.</summary>
    public static readonly string[] Statements =
    [
        "CREATE TABLE IF NOT EXISTS players (user_id INTEGER PRIMARY KEY, account_id TEXT NOT NULL UNIQUE, name TEXT UNIQUE COLLATE NOCASE)",
        """
        CREATE TABLE IF NOT EXISTS sessions (user_id INTEGER PRIMARY KEY, account_id TEXT NOT NULL UNIQUE, session_index INTEGER NOT NULL,
            api_key TEXT NOT NULL, packet_index INTEGER NOT NULL, request TEXT, reply TEXT)
        """,
        """
        CREATE TABLE IF NOT EXISTS saves (owner INTEGER NOT NULL, part TEXT NOT NULL, id INTEGER NOT NULL, data TEXT NOT NULL,
            PRIMARY KEY (owner, part, id)) WITHOUT ROWID
        """,
    ];
}
