/*
 * Seats up to two free heroes at the machines through the same family that handles their use, and
 * does nothing without a game room.
 */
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
        int machine = GameMachineRules.MachineCount(room.Level);
        // Counts down from the last machine: with five, heroes get indexes 4 and 3.
        foreach (HeroInfo hero in Roster.Free(player).TakeLast(Math.Min(Gamers, machine)))
            machines.Use(player, new() { GameMachineIndex = --machine, UsingHeroId = hero.InstanceID });
    }
}
