namespace Quillmoor;

/// <summary>The popup in which heroes are chosen for timed work: a card with what it costs and takes, the heroes, and the button that pays.</summary>
public abstract class JobStartPopUp : TallPopUp, IConditionCheckTarget
{
    protected const int PictureSize = StandardIconHandler.Size, CardMargin = 14, FactHeight = 32;

    public HeroPicker Picker;
    public Label DurationTitleLabel, DurationLabel, NecessaryGoldTitleLabel, ConfirmButtonText, CancelButtonText;
    public CheckCost NecessaryGold, NecessaryGoldOnButton;
    public Button ConfirmButton;

    /// <summary>The confirm button was pressed, and the gold is there.</summary>
    public abstract void ConditionCheckSuccessHandler();

    /// <summary>A line of the card, with a name on the left and a value on the right.</summary>
    internal static SceneObject Fact(string name, int width, out Label title, out Label value)
    {
        const int valueWidth = 130;
        return Kit.Box(name, width, FactHeight,
            Kit.Text("Title", 22, width: width - valueWidth, pivot: Pivot.Left, color: Hue.Second).At(-width / 2f, 0).Into(out title),
            Kit.Text("Value", 24, width: valueWidth, pivot: Pivot.Right).At(width / 2f, 0).Into(out value));
    }

    /// <summary>The lines of the card with the time and the gold.</summary>
    protected SceneObject[] TimeAndGold(int width)
    {
        NecessaryGold = new() { CostType = CostType.Gold };
        return
        [
            Fact("Time", width, out DurationTitleLabel, out DurationLabel),
            Fact("Gold", width, out NecessaryGoldTitleLabel, out NecessaryGold.CostValue).With(NecessaryGold),
        ];
    }

    /// <param name="head">What stands over the list of heroes. Its places belong to <paramref name="picker"/>.</param>
    protected SceneObject Form(HeroPicker picker, int headHeight, SceneObject head)
    {
        const int cancelWidth = 200, confirmWidth = Inside - cancelWidth - Gap;
        Picker = picker;
        return Form(
            [Kit.Box("Head", Inside, headHeight, head), picker.BuildList(Inside, Room - headHeight - Gap)],
            Kit.Button("Cancel", cancelWidth, Tone.Wood, OnButtonClicked_Base_Close).Into(out CancelButtonText),
            Kit.GoldButton("OK", confirmWidth, Tone.Leaf, out ConfirmButtonText, out NecessaryGoldOnButton).Into(out ConfirmButton));
    }

    protected void ShowCaptions(string title, string confirm)
    {
        TitleLabel.Text = title;
        DurationTitleLabel.Text = ConstString.UI_Worker_DurationTitle;
        NecessaryGoldTitleLabel.Text = ConstString.UI_Worker_NecessaryGoldTitle;
        ConfirmButtonText.Text = confirm;
        CancelButtonText.Text = ConstString.Cancel;
    }

    protected void ShowGold(int amount)
    {
        NecessaryGold.SetAmount(amount);
        NecessaryGoldOnButton.SetAmount(amount);
    }
}
