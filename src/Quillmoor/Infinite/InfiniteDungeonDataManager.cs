namespace Quillmoor;

public sealed class InfiniteDungeonDataManager
{
    public void Init(AccountInfo info) { }

    /// <summary>The endless dungeon is always played on the same stage.</summary>
    public InfiniteDungeonStageSpec GetStageSpec() => (InfiniteDungeonStageSpec)Game.InfiniteDungeonStageSpec.AllSpecs[0];
}
