/*
 * Accepts account data, mission counts and values without keeping them, as each method has an
 * empty body.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class MissionManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void LoadCanClearInfoFromLocalData() { }

    public void CheckCanClear() { }

    public void AddMissionCount(QuestSpec.MissionTypes type, int count) { }

    public void SetMissionValue(QuestSpec.MissionTypes type, int value) { }
}
