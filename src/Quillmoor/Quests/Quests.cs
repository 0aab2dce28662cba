/*
 * Declares the types through which quest, request, mission and advent data are reached. The
 * methods have empty bodies, so a call returns at once, changes no state and may come in any
 * order. Those that take an AccountInfo do not read it.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class MainQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void CheckNewMainQuest() { }
}

[Awaits("Quests")]
public sealed class EventQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Quests")]
public sealed class EventQuestManager
{
    public void SetEventCharacter() { }
}

[Awaits("Quests")]
public sealed class PubRequestDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void SetNewIcon() { }
}

[Awaits("Quests")]
public sealed class MissionManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void LoadCanClearInfoFromLocalData() { }

    public void CheckCanClear() { }

    /// <summary>
    /// The count is dropped, so calling this repeatedly adds up to nothing.
    /// </summary>
    public void AddMissionCount(QuestSpec.MissionTypes type, int count) { }

    public void SetMissionValue(QuestSpec.MissionTypes type, int value) { }
}

/// <summary>
/// Adds no members to SceneComponent; only its type sets it apart.
/// </summary>
[Awaits("Quests")]
public sealed class AdventDungeonController : SceneComponent;

[Awaits("Quests")]
public sealed class AdventDungeonDataManager
{
    public void Init(AccountInfo info) { }
}

[Awaits("Quests")]
public sealed class AdventQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Quests")]
public sealed class AdventStageDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
