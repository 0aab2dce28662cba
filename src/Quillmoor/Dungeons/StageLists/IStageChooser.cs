namespace Quillmoor;

/// <summary>The window around a list of stages, as its rows see it.</summary>
public interface IStageChooser
{
    StageSpec? ChosenStage { get; }

    void ListItemClicked(StageSpec? stageSpec);
}
