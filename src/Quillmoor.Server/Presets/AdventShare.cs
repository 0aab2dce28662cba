/*
 * Grants three advent tickets first, whatever the season. It goes on just for a late account with
 * a valid advent status, marking quests 1 and 2 as cleared, and adds dungeon stages and their
 * points if the status is Dungeon.
 */
namespace Quillmoor.Server.Presets;

/// <summary>Tickets from earlier advents, and in the late account a good start in the present one.</summary>
internal sealed class AdventShare(Realm realm) : PresetShare(realm)
{
    private const int Tickets = 3, QuestsDone = 2, StagesDone = 7;

    public override void Fill(Player player, AccountPreset preset)
    {
        Rewards.Grant(player, new() { Items = Rewards.Make(SharedConstants.AdventTicketBaseIndex, Tickets) });
        AdventStatus status = Tables.Advent.StatusAt(Clock.Now);
        if (preset != AccountPreset.Late || status == AdventStatus.Invalid) return;
        player.Account.AdventQuestInfo.ClearedQuests = [.. Enumerable.Range(1, QuestsDone)];
        if (status != AdventStatus.Dungeon) return;
        // The slice throws if the group has fewer than seven stages. Names and points both come
        // from it, so they agree.
        var stages = Tables.AdventStages.StagesOf(Tables.Advent.GroupAt(Clock.Now))[..StagesDone];
        player.Account.ClearedAdventDungeonStageNames = stages.ConvertAll(stage => stage.UniqueName);
        player.Account.adventpoint = stages.Sum(stage => stage.RewardPoint);
    }
}
