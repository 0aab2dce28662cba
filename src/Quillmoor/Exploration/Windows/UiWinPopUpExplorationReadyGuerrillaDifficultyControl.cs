/*
 * Offers three buttons for the difficulty rows of one spot and reports the spec behind the chosen
 * one. The rows lie DifficultyStep apart, so the spot's number plus the button's index times that
 * step gives a row's index. Init works back from a row to its spot and button, then takes the same
 * path as a click: ChangeDifficulty looks up the row, tells OnSpecChanged and lets SelectButton
 * redraw.
 */
namespace Quillmoor;

/// <summary>Chooses between the easy, the normal and the hard row of a spot.</summary>
public sealed class UiWinPopUpExplorationReadyGuerrillaDifficultyControl : SceneComponent
{
    private const int Gap = 8, ButtonHeight = 52, CaptionFont = 23;

    private static readonly string[] Names = ["Easy", "Normal", "Hard"];

    public Label GuerrillaAreaLabel;
    public List<Sprite> GuerrillaDifficultyIcons = [], GuerrillaDifficultyButtonSprites = [];
    public List<Label> GuerrillaDifficultyButtonLabels = [];

    private int spot;

    public Action<ExplorationSpec>? OnSpecChanged { get; set; }

    public static SceneObject Build(int width, int captionWidth, out UiWinPopUpExplorationReadyGuerrillaDifficultyControl control)
    {
        // A lambda or local function cannot capture an out parameter, so the buttons use this
        // second variable.
        UiWinPopUpExplorationReadyGuerrillaDifficultyControl made = control = new();
        int buttonWidth = Kit.Share(width - captionWidth - Gap, Names.Length, Gap);
        SceneObject caption = Kit.Text("Caption", CaptionFont, width: captionWidth, height: ButtonHeight, pivot: Pivot.Left, color: Hue.Heading)
            .Into(out made.GuerrillaAreaLabel);
        // The spread runs Button once for each name in order, so index 0 means Easy in all three
        // lists.
        return Kit.Horizontal("Difficulty", Gap, [caption, .. Names.Select(Button)]).With(made);

        SceneObject Button(string name, int index)
        {
            SceneObject button = Kit.Choice(name, buttonWidth, () => made.ChangeDifficulty(index), icon: "tree", height: ButtonHeight);
            button.Into(out Sprite ground).Into(out Label label);
            made.GuerrillaDifficultyButtonSprites.Add(ground);
            made.GuerrillaDifficultyButtonLabels.Add(label);
            made.GuerrillaDifficultyIcons.Add(button.FindObject("Icon")!.Get<Sprite>()!);
            return button;
        }
    }

    /// <param name="baseIndex">Of any of the spot's rows; that one is chosen.</param>
    public void Init(int baseIndex)
    {
        spot = ExplorationSpecManager.SpotOf(baseIndex);
        GuerrillaAreaLabel.Text = ConstString.UI_Exploration_GuerrillaAreaLabel;
        GuerrillaDifficultyButtonLabels[0].Text = ConstString.UI_Exploration_GuerrillaDifficulty_Easy;
        GuerrillaDifficultyButtonLabels[1].Text = ConstString.UI_Exploration_GuerrillaDifficulty_Normal;
        GuerrillaDifficultyButtonLabels[2].Text = ConstString.UI_Exploration_GuerrillaDifficulty_Hard;
        // Whole-number division finds the button. If the step were 100, index 105 would choose
        // button 1, and 405 would be held at 2, the last one.
        ChangeDifficulty(Math.Min(baseIndex / ExplorationSpecManager.DifficultyStep, Names.Length - 1));
    }

    /// <summary>A difficulty without a row does nothing.</summary>
    public void ChangeDifficulty(int index)
    {
        // Without a row the method returns before anything changes, so the old choice stays both
        // reported and drawn.
        if (Game.ExplorationSpec.FindSpec(spot + index * ExplorationSpecManager.DifficultyStep) is not { } spec) return;
        OnSpecChanged?.Invoke(spec);
        SelectButton(index);
    }

    public void SelectButton(int index)
    {
        for (int i = 0; i < Names.Length; i++)
        {
            // Sprite names count from 1: with Easy chosen, the first icon is
            // ui_icn_exploration_on_01 and the second ui_icn_exploration_off_02.
            GuerrillaDifficultyIcons[i].SpriteName = $"ui_icn_exploration_{(i == index ? "on" : "off")}_0{i + 1}";
            ButtonSpriteProcedure.ShowChoice(GuerrillaDifficultyButtonSprites[i], i == index);
        }
    }
}
