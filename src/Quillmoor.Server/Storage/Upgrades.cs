using System.Text.Json.Nodes;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Brings a saved game of any earlier version to the present one. A step that has been released is never changed: add one whenever a table,
/// or a saved member or enumeration value, is renamed or changes its meaning. What is merely new gets its start value in a family's Prepare.
/// </summary>
internal static class Upgrades
{
    /// <summary>The version of a saved game is the number of these that it has been through.</summary>
    private static readonly Action<Database>[] Steps =
        [CreateTables, AddIndexes, KeyMascotsByLine, ListGuildDays, StartClock, RememberLeads, KeyGuildWords];

    public static int LatestVersion => Steps.Length;

    public static void Run(Database database, string path)
    {
        int version = database.Read("PRAGMA user_version", row => row.GetInt32(0)).Single();
        if (version > LatestVersion) throw SavedGameException.Newer(path);
        if (version == LatestVersion) return;
        database.InTransaction(() =>
        {
            foreach (Action<Database> step in Steps[version..]) step(database);
            return database.Run($"PRAGMA user_version = {LatestVersion}");
        });
    }

    // The first release had these tables and no version.
    private static void CreateTables(Database database)
    {
        database.Run("""
            CREATE TABLE IF NOT EXISTS players (user_id INTEGER PRIMARY KEY, account_id TEXT NOT NULL UNIQUE, name TEXT UNIQUE COLLATE NOCASE)
            """);
        database.Run("""
            CREATE TABLE IF NOT EXISTS sessions (user_id INTEGER PRIMARY KEY, account_id TEXT NOT NULL UNIQUE, session_index INTEGER NOT NULL,
                api_key TEXT NOT NULL, packet_index INTEGER NOT NULL, request TEXT, reply TEXT)
            """);
        database.Run("""
            CREATE TABLE IF NOT EXISTS saves (owner INTEGER NOT NULL, part TEXT NOT NULL, id INTEGER NOT NULL, data TEXT NOT NULL,
                PRIMARY KEY (owner, part, id)) WITHOUT ROWID
            """);
    }

    private static void AddIndexes(Database database)
    {
        database.Run("CREATE TABLE names (kind TEXT NOT NULL, key TEXT NOT NULL, id INTEGER NOT NULL, PRIMARY KEY (kind, key), UNIQUE (kind, id))");
        database.Run("""
            CREATE TABLE scores (ladder TEXT NOT NULL, season INTEGER NOT NULL, user_id INTEGER NOT NULL, score INTEGER NOT NULL,
                reached INTEGER NOT NULL, is_settled INTEGER NOT NULL DEFAULT 0, PRIMARY KEY (user_id, ladder, season))
            """);
        database.Run("CREATE INDEX scores_by_rank ON scores (ladder, season, score DESC, reached)");

        // Of two players whose names now count as one, both keep theirs; the later one is found only by the exact spelling.
        NameIndex names = new(database, "player");
        foreach ((long id, string name) in database.Read(
                     "SELECT user_id, name FROM players WHERE name IS NOT NULL ORDER BY user_id", row => (row.GetInt64(0), row.GetString(1))))
        {
            if (names.Find(name) is null) names.Set(id, name);
        }
    }

    private static void KeyMascotsByLine(Database database) => Rewrite(database, "account", account =>
    {
        JsonObject byLine = [];
        foreach ((_, JsonNode? mascot) in account["AccountMascotUnlockState"]!.AsObject()) byLine[mascot!["SetID"]!.ToString()] = mascot.DeepClone();
        account["AccountMascotUnlockState"] = byLine;
    });

    private static void ListGuildDays(Database database) => Rewrite(database, "guild-attendance", attendance =>
    {
        attendance["CheckIns"] = new JsonObject { ["Days"] = new JsonArray(attendance["LastCheckIn"]!.DeepClone()) };
        attendance["Rewards"] = new JsonObject { ["Days"] = new JsonArray(attendance["LastReward"]!.DeepClone()) };
    });

    // Until then, the server followed a clock that went back.
    private static void StartClock(Database database)
    {
        UTCDateTime now = ClockReading.Estimate(database);
        if (now == UTCDateTime.MinValue) return;
        database.Run("INSERT INTO saves (owner, part, id, data) VALUES (0, 'clock', 0, $1)",
            new JsonObject { ["Time"] = now.ToWireString() }.ToJsonString());

        int today = (int)(now.ToUniversalTime().Ticks / TimeSpan.TicksPerDay);
        Rewrite(database, "guild-attendance", attendance =>
        {
            attendance["LastCheckIn"] = LastOf(attendance["CheckIns"]!);
            attendance["LastReward"] = LastOf(attendance["Rewards"]!);
        });
        Rewrite(database, "guilds", guild =>
        {
            // Nobody has looked at it since the clock was ahead.
            if ((int)guild["Day"]! <= today) return;
            guild["Day"] = today;
            foreach (JsonNode? member in guild["Members"]!.AsArray()) member!["RecentCheckIns"] = new JsonObject();
        });
        database.Run("DELETE FROM saves WHERE part IN ('gift-days', 'greeting-days')");

        int LastOf(JsonNode paid) => paid["Days"]!.AsArray().Select(day => (int)day!).Where(day => day <= today).DefaultIfEmpty().Max();
    }

    // Until then, the clock knew only the present lead.
    private static void RememberLeads(Database database) => Rewrite(database, "clock", clock =>
    {
        if ((long?)clock["Lead"] is > 0 and { } length)
            clock["Leads"] = new JsonArray(new JsonObject { ["Length"] = length, ["Since"] = clock["LeadSince"]!.DeepClone() });
    });

    // Until then, the neighbours' English sentences were saved, and found no translation once they read otherwise.
    private static void KeyGuildWords(Database database) => database.Run("""
        UPDATE saves SET data = json_set(json_remove(data, '$.Description', '$.Notice'), '$.Charter', data ->> '$.Name')
        WHERE part = 'guilds' AND json_valid(data)
            AND data ->> '$.MasterId' IN (SELECT user_id FROM players WHERE account_id LIKE 'computer:%')
            AND data ->> '$.Name' IN ('First Kettle', 'The Odd Socks', 'Crumb Club', 'Muddy Boots', 'Night Porters', 'Stew & Sons',
                'Lantern Lane', 'The Spare Keys', 'Feather Beds', 'Dragon''s Doormat', 'Copper Ladles', 'The Last Orders')
        """);

    /// <summary>Changes every saved record of a part as JSON, since today's classes may no longer read it.</summary>
    private static void Rewrite(Database database, string part, Action<JsonObject> change)
    {
        foreach ((long owner, long id, string text) in database.Read(
                     "SELECT owner, id, data FROM saves WHERE part = $1", row => (row.GetInt64(0), row.GetInt64(1), row.GetString(2)), part))
        {
            JsonObject record;
            try
            {
                record = JsonNode.Parse(text)!.AsObject();
                change(record);
            }
            catch (Exception error) when (JsonSerializer.IsUnreadable(error) || error is NullReferenceException)
            {
                // Whoever needs it will find out what is left of it.
                continue;
            }

            database.Run("UPDATE saves SET data = $1 WHERE owner = $2 AND part = $3 AND id = $4", record.ToJsonString(), owner, part, id);
        }
    }
}
