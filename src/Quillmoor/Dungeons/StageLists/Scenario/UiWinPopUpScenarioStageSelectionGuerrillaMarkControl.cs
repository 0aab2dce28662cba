/*
 * Shows a plate with a goblin and the coloured difficulty of the guerrilla stage hidden in a
 * campaign stage, or nothing if there is none. Build must come before Init, which writes to the
 * plate and label made there.
 */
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
        const int width = 150, height = 44, iconRoom = 44, margin = 12;
        mark = new();
        // The text is 150 - 44 - 12 = 94 wide and centred at (44 - 12) / 2 = 16, which leaves 44
        // for the goblin on the left and 12 on the right.
        mark.Contents = Kit.Picture("Plate", "purse", width, height).With(
            Kit.Picture("Icon", "goblin", 52).At(14 - width / 2, 2),
            Kit.Text("Difficulty", 22, width: width - iconRoom - margin, outline: 2).At((iconRoom - margin) / 2, 1).Into(out mark.DifficultyLabel));
        // The component sits on the outer group, so hiding the plate does not switch off the
        // component itself.
        return Kit.Group("Guerrilla mark", mark.Contents).With(mark);
    }
}
