/*
 * Fills the gaps of a damaged account in place, mostly by replacing only values that are zero,
 * missing or at their minimum. Run takes the identity from the player registry and a lost guild
 * from the guilds' members, then mends quests, floors and scenario stages, and has the player meet
 * the known heroes. Quests must come before floors, since the cleared quests decide which floors
 * have to exist.
 */
using System.Globalization;

namespace Quillmoor.Server.Players;

/// <summary>
/// Makes an account playable again of which something could not be read. What other records remember comes from there, the rest is as in a new inn.
/// </summary>
internal static class AccountRepair
{
    public static void Run(Realm realm, Player player)
    {
        AccountInfo account = player.Account;
        account.userId = player.UserId;
        (account.accountId, account.name) = realm.Players.IdentityOf(player.UserId);
        if (account.level < 1) account.level = account.confirmedLevel;
        // With both levels lost, the account gets all start values, so gold, gems and stamina are
        // overwritten too.
        if (account.level < 1) NewAccount.SetValues(account, realm);
        account.confirmedLevel = Math.Max(account.confirmedLevel, 1);
        NewAccount.GiveRoom(account);
        if (account.AccountCreateTime == UTCDateTime.MinValue) account.AccountCreateTime = realm.Clock.Now;
        if (account.guildId == 0) account.guildId = realm.Guilds.WithMember(player.UserId)?.Id ?? 0;
        RestoreQuest(account);
        RestoreFloors(realm, player);
        foreach (string cleared in account.ClearedScenarioDungeonStageNames.Where(realm.Tables.ScenarioStages.Contains).ToList())
        {
            if (!account.UnlockedScenarioDungeonStageNames.Contains(cleared)) account.UnlockedScenarioDungeonStageNames.Add(cleared);
            realm.Tables.ScenarioStages.OpenAfter(account, cleared);
        }

        foreach (HeroInfo hero in player.Heroes.Where(realm.Roster.IsKnown)) Roster.Meet(player, realm.Roster.SpecOf(hero));
    }

    /// <summary>The quests come one after another.</summary>
    private static void RestoreQuest(AccountInfo account)
    {
        MainQuestInfo state = account.MainQuestInfo ??= new() { ClearedQuests = [] };
        // Cleared quests 1, 2 and 3 give 4; with none cleared, the appended 0 gives 1.
        if (state.CurrentQuestIndex < 1) state.CurrentQuestIndex = state.ClearedQuests.Append(0).Max() + 1;
    }

    private static void RestoreFloors(Realm realm, Player player)
    {
        Dictionary<string, LevelInfo> floors = player.Account.LevelInventory;
        List<LevelType> built = [.. NewAccount.FirstFloors, .. realm.Tables.MainQuests.FloorsOpenedBy(player.Account.MainQuestInfo.ClearedQuests)];
        foreach ((string key, LevelInfo floor) in floors)
        {
            floor.Level = Math.Max(floor.Level, 1);
            if (floor.InstanceID == 0 && long.TryParse(key, CultureInfo.InvariantCulture, out long id)) floor.InstanceID = id;
            // A Dictionary allows removal while it is enumerated, but not adding, so missing
            // floors wait for the next loop.
            if (string.IsNullOrEmpty(floor.SpecName)) floors.Remove(key);
        }

        foreach (LevelType type in built)
        {
            if (Floors.Find(player, type) is null) Floors.Add(realm, player, type);
        }

        // False sorts before true, so the owner's room ends on top whatever its number: floors at
        // 1, 1 and 4 with the room at 2 become 1, 2, 3 and the room 4.
        IEnumerable<LevelInfo> fromBelow = floors.Values.OrderBy(floor => floor.SpecName == SharedConstants.LevelName_InnOwnerRoom)
            .ThenBy(floor => floor.floor);
        foreach ((int below, LevelInfo floor) in fromBelow.ToList().Index()) floor.floor = below + 1;
    }
}
