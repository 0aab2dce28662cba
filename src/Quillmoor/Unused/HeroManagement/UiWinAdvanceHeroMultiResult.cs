/*
 * Lays out a box with a list of hero rows and stores the list in ItemList, through which the rows
 * have to be supplied.
 */
namespace Quillmoor;

/// <summary>The heroes that a draw of many has advanced.</summary>
public sealed class UiWinAdvanceHeroMultiResult : SceneComponent
{
    public AdvenceListContent ItemList;

    public static SceneObject Build(string name, int width, int height)
    {
        UiWinAdvanceHeroMultiResult result = new();
        return Kit.Box(name, width, height, Kit.Rows("Heroes", width, height, UiHeroCollectionRow.Pitch, UiHeroCollectionRow.Build())
            .WithWholeMarks().Into(out result.ItemList)).With(result);
    }
}
