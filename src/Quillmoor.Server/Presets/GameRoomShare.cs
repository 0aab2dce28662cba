using Quillmoor.Server.Families;

namespace Quillmoor.Server.Presets;

/// <summary>Where the game room is built, its two longest games have just begun.</summary>
internal sealed class GameRoomShare(Realm realm) : PresetShare(realm)
{
    private const int Gamers = 2;

    public override void Fill(Player player, AccountPreset preset)
    {
        if (Floors.Find(player, LevelType.GameRoom) is not { } room) return;
        GameMachineFamily machines = new(Realm);
        HashSet<long> busy = Roster.Busy(player);
        int machine = GameMachineRules.MachineCount(room.Level);
        foreach (long hero in player.Heroes.Ids.Where(id => !busy.Contains(id)).TakeLast(Math.Min(Gamers, machine)).ToList())
            machines.Use(player, new() { GameMachineIndex = --machine, UsingHeroId = hero });
    }
}
