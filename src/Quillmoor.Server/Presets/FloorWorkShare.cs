/*
 * Starts work on the pub's next level with the last three free heroes, storing the job under the
 * floor's instance id. The pub must exist already.
 */
namespace Quillmoor.Server.Presets;

/// <summary>Three heroes have just begun to raise the pub.</summary>
internal sealed class FloorWorkShare(Realm realm) : PresetShare(realm)
{
    private const int Workers = 3;

    public override void Fill(Player player, AccountPreset preset)
    {
        LevelInfo pub = Floors.Find(player, LevelType.Pub)!;
        // Time and cost stand in the row of the level to be reached, so a pub at level 5 needs the
        // row for 6.
        InnManagementSpec target = Tables.InnManagement.TryGet(pub.Level + 1, LevelType.Pub)!;
        player.Account.FloorReinforceStatus[pub.InstanceID] = new()
        {
            SpecIndex = target.UniqueID,
            BeginTime = Clock.Now,
            EndTime = Clock.Now.AddSeconds(target.ReinforceTimeSec),
            LevelID = pub.InstanceID,
            HeroIdList = [.. Roster.Free(player).TakeLast(Workers).Select(hero => hero.InstanceID)],
            UsedGold = target.ReinforceGoldCost,
            TotalSecondsInSpec = target.ReinforceTimeSec,
        };
    }
}
