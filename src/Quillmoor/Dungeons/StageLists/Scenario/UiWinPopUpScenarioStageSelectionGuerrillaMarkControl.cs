namespace Quillmoor;

/// <summary>Says how hard the guerrilla stage is that a clear of the chosen stage may find.</summary>
public sealed class UiWinPopUpScenarioStageSelectionGuerrillaMarkControl : SceneComponent
{
    public SceneObject Contents;
    public Label DifficultyLabel;

    public void Init(ScenarioDungeonStageSpec spec)
    {
        GuerrillaDungeonStageSpec? hidden = GuerrillaDungeonDataManager.HiddenIn(spec);
        Contents.Active = hidden is not null;
        if (hidden is not null) DifficultyLabel.Text = DifficultyUIColorProcedure.GetColoredMessageByDifficulty(hidden.Difficulty);
    }

    public static SceneObject Build(out UiWinPopUpScenarioStageSelectionGuerrillaMarkControl mark)
    {
        const int width = 150;
        mark = new();
        mark.Contents = Kit.Picture("Plate", "purse", width, 44).With(
            Kit.Picture("Icon", 14 - width / 2, 2, "goblin", 52),
            Kit.Text("Difficulty", 16, 1, 22, width: width - 56, outline: 2).Into(out mark.DifficultyLabel));
        return Kit.Group("Guerrilla mark", mark.Contents).With(mark);
    }
}
