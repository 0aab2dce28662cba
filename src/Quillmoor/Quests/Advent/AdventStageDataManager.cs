namespace Quillmoor;

public sealed class AdventStageDataManager
{
    /// <summary>Throws for a cleared stage that the table does not know.</summary>
    public void LoadFromServer(AccountInfo info) =>
        info.ClearedAdventDungeonStageNames?.ForEach(name => GameInstance.Instance.AdventDungeonStageSpec.FindByName(name));
}
