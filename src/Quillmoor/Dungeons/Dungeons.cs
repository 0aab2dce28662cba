/*
 * Gives the dungeon modes their shared types: scene components for the controllers, plain classes
 * for the player's data, and a holder for the spec of a built stage. They carry one Awaits key,
 * "Dungeons", so a type added here needs the same key to be awaited with them. The methods return
 * nothing, so a caller gets no result to test.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class BattleEventManager : SceneComponent
{
    public void Process(GameInstance root) { }
}

[Awaits("Dungeons")]
public sealed class ScenarioDungeonController : SceneComponent;

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonController : SceneComponent;

[Awaits("Dungeons")]
public sealed class WeeklyDungeonController : SceneComponent;

[Awaits("Dungeons")]
public sealed class EventDungeonController : SceneComponent;

[Awaits("Dungeons")]
public sealed class DungeonRecoverControl
{
    public void AskDungeonRetry() { }
}

[Awaits("Dungeons")]
public sealed class StageClearInfoManager
{
    /// <summary>
    /// A stage is identified by its type together with its name.
    /// </summary>
    public void SetAsCleared(StageType type, string name) { }
}

[Awaits("Dungeons")]
public sealed class WeeklyDungeonDataManager
{
    public void Init(AccountInfo info) { }
}

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonDataManager
{
    public void Init(AccountInfo info) { }
}

[Awaits("Dungeons")]
public sealed class EventDungeonDataManager
{
    public void Init(AccountInfo info) { }
}

[Awaits("Dungeons")]
public sealed class FormationDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Dungeons")]
public sealed class ScenarioDungeonStageDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Dungeons")]
public sealed class RecentlyEnteredDungeonDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Dungeons")]
public sealed class PartyDataManager;

[Awaits("Dungeons")]
public sealed class StageDataManager;

/// <summary>A stage that has been built.</summary>
[Awaits("Dungeons")]
public sealed class StageData
{
    /// <summary>
    /// Has no initializer: whoever makes the object sets it before anything reads the spec.
    /// </summary>
    public StageSpec StageSpec;
}
