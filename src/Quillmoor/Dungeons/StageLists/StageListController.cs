namespace Quillmoor;

/// <summary>The stages of a mode, one below the other.</summary>
public class StageListController : SceneComponent
{
    public AdvenceListContent ListContents;

    public bool HasContents { get; private set; }

    /// <summary>Shows the stages and scrolls to the target, or to the first one.</summary>
    public void AddListContents(List<StageListItem.Data> stages, StageSpec? targetSpec)
    {
        HasContents = stages.Count > 0;
        ListContents.SetData([.. stages], resetScroll: true);
        if (HasContents) ListContents.SetFocusItem(Math.Max(0, stages.FindIndex(row => row.StageSpec == targetSpec)));
    }

    public void Clear() => AddListContents([], null);
}

public sealed class UiWinPopUpScenarioStageListController : StageListController;

public sealed class UiWinPopUpDailyStageListController : StageListController;

public sealed class UiWinPopUpGuerrillaStageListController : StageListController;

public sealed class UiWinPopUpEventStageListController : StageListController;
