/*
 * Puts the last two or three free heroes to bed, starting now, with cost and duration taken from
 * the bedroom's level. The floor must already be built, as the lookup has no fallback.
 */
namespace Quillmoor.Server.Presets;

/// <summary>The latest recruits have just gone to bed. Some beds stay free.</summary>
internal sealed class BedShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        int level = Floors.Find(player, LevelType.Bedroom)!.Level;
        BedroomSpec bedroom = Tables.Bedroom.GetSpec(level);
        IEnumerable<HeroInfo> sleepers = Roster.Free(player).TakeLast(Choose(preset, mid: 2, late: 3));
        // The index doubles as the bed number, so beds 0 and 1 are filled in "mid", and 0 to 2 in
        // "late".
        foreach ((int bed, HeroInfo hero) in sleepers.Index())
        {
            player.Account.BedInfo[bed] = new()
            {
                BedLevel = level,
                BedIndex = bed,
                UsingHeroId = hero.InstanceID,
                UsedGold = bedroom.RequireGold,
                StartTime = Clock.Now,
                FinishTime = Clock.Now.AddSeconds(bedroom.RunningTimeSec),
            };
        }
    }
}
