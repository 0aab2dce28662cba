/*
 * Shows the opened stages of a dungeon as rows. Build lays out the view around one stage row as
 * the pattern, and AddListContents filters the stages and passes them to ListContents.
 */
namespace Quillmoor;

/// <summary>The open stages of a dungeon, one below the other.</summary>
public sealed class UiWinPopUpAdventStageListController : SceneComponent
{
    /// <summary>
    /// The pitch is 88 + 4 = 92, so five rows make a view 460 high.
    /// </summary>
    private const int RowsInView = 5, Pitch = UiWinPopUpAdventStageListItem.Height + 4, Height = Pitch * RowsInView;

    public AdvenceListContent ListContents;

    public bool HasContents { get; private set; }

    public static SceneObject Build(out UiWinPopUpAdventStageListController list)
    {
        list = new();
        SceneObject rows = Kit.Rows("Rows", UiWinPopUpAdventStageListItem.Width, Height, Pitch, UiWinPopUpAdventStageListItem.Build());
        return Kit.Box("Stages", AdventKit.Inside, Height, rows.Into(out list.ListContents)).With(list);
    }

    public void AddListContents(List<StageSpec> stages)
    {
        List<StageSpec> open = stages.FindAll(Game.StageClearInfoManager.IsOpened);
        // Counts only opened stages, so this is false even for a full list whose stages are all
        // still closed.
        HasContents = open.Count > 0;
        ListContents.SetData([.. open], resetScroll: true);
    }

    public void Clear() => AddListContents([]);
}
