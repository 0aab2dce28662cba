namespace Quillmoor;

public sealed class AdventStageDataManager
{
    /// <summary>A cleared stage that the table does not know is left out.</summary>
    public void LoadFromServer(AccountInfo info)
    {
        if (info.ClearedAdventDungeonStageNames is { } cleared && Game.AdventDungeonStageSpec.DropLost(cleared))
            LoggerQM.Error("A cleared stage of the invasion is not in the table.");
    }
}
