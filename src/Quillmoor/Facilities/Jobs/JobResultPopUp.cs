namespace Quillmoor;

/// <summary>What a job has brought, in front of turning rays.</summary>
public abstract class JobResultPopUp : UiWindow
{
    protected const int Inside = Kit.PopUpInside;

    public Label MainTitleLabel, ResultLabel, ConfirmButtonLabel;

    /// <summary>For jobs that teach their workers something.</summary>
    public Label? MasteryIncreaseLabel, MasteryRewardLabel;

    /// <param name="showcase">A <see cref="Kit.Showcase"/>, or the stage of a hero.</param>
    /// <param name="details">Rows under the line that names the result.</param>
    /// <param name="moreAnswers">Buttons beside the one that closes the popup.</param>
    protected SceneObject Form(SceneObject showcase, ReadOnlySpan<SceneObject> details, params ReadOnlySpan<SceneObject> moreAnswers)
    {
        SceneObject close = Kit.Answer("OK", moreAnswers.IsEmpty ? Tone.Leaf : Tone.Wood, OnButtonClicked_Base_Close).Into(out ConfirmButtonLabel);
        return Kit.PopUp(this, OnButtonClicked_Base_Close,
        [
            showcase,
            Kit.Box("Result", Inside, 44, Kit.Title("Label", 37, width: Inside, color: Hue.Heading).Into(out ResultLabel)),
            .. details,
            Kit.Answers([close, .. moreAnswers]),
        ]).Into(out MainTitleLabel);
    }

    protected SceneObject MasteryRow(string icon)
    {
        const int height = 52, iconSize = 40, valueWidth = 100, gap = 12;
        return Kit.Picture("Mastery", "row-even", Inside, height).With(Kit.Horizontal("Parts", gap,
            Kit.Picture("Icon", icon, iconSize),
            Kit.Text("Name", 24, width: Inside - iconSize - valueWidth - gap * 4, pivot: Pivot.Left).Into(out MasteryIncreaseLabel),
            Kit.Title("Gain", 27, width: valueWidth, pivot: Pivot.Right).Into(out MasteryRewardLabel)));
    }

    protected void ShowMastery(string caption, int gain)
    {
        MasteryIncreaseLabel?.Text = caption;
        MasteryRewardLabel?.Text = MasteryPointProcedure.GetGainLabel(gain);
    }

    /// <summary>Opens the popup with its fanfare.</summary>
    protected void Present(string title, string result, string closeCaption)
    {
        MainTitleLabel.Text = title;
        ResultLabel.Text = result;
        ConfirmButtonLabel.Text = closeCaption;
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        Show();
    }
}
