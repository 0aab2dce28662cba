namespace Quillmoor;

/// <summary>The heroes that a draw of many has advanced.</summary>
public sealed class UiWinAdvanceHeroMultiResult : SceneComponent
{
    public AdvenceListContent ItemList;
}
