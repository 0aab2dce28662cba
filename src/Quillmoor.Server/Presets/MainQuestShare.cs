/*
 * Sets the current quest, derives the cleared ones from it and reports the highest of those as
 * progress. FloorShare and MissionShare read the cleared list, so it must be in place before they
 * run.
 */
namespace Quillmoor.Server.Presets;

/// <summary>The current quest has not been started yet; its opening scene has been seen.</summary>
internal sealed class MainQuestShare(Realm realm) : PresetShare(realm)
{
    private const int MidQuest = 20;

    public override PresetStep Step => PresetStep.Quests;

    public override void Fill(Player player, AccountPreset preset)
    {
        List<int> ids = Tables.MainQuests.SpecList.ConvertAll(quest => quest.Id);
        MainQuestInfo quests = player.Account.MainQuestInfo;
        quests.CurrentQuestIndex = Choose(preset, mid: MidQuest, late: ids.Max());
        // The current quest itself stays out: at 20, the last cleared id is below 20.
        quests.ClearedQuests = ids.FindAll(id => id < quests.CurrentQuestIndex);
        quests.DialogShown[0] = true;
        Progress.ReportValue(player, QuestSpec.MissionTypes.ClearedMainQuestIndex, quests.ClearedQuests.Max());
    }
}
