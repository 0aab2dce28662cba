namespace Quillmoor.Server.Presets;

internal sealed class FloorShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Unlocks;

    public override void Fill(Player player, AccountPreset preset)
    {
        foreach (LevelType type in Tables.MainQuests.FloorsOpenedBy(player.Account.MainQuestInfo.ClearedQuests)) Floors.Add(Realm, player, type);

        // No floor is higher than the owner's room, and each has a level left to reach.
        int highest = Choose(preset, mid: 3, late: 12);
        foreach (LevelType type in Tables.InnManagement.GetSortedAll().Where(row => row.Class == 2).Select(row => row.FloorLevelType))
            Floors.Find(player, type)?.Level = type == LevelType.InnOwnerRoom ? highest : Between(highest * 2 / 3, highest - 1);
        Floors.Find(player, LevelType.GameRoom)?.Level = highest;
    }
}
