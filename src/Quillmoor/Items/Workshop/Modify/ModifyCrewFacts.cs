/*
 * Shows how long a modification takes and how much mastery the party brings, beside a mark for
 * readiness. Build lays out the two lines and the mark. Show is to be called again whenever the
 * crew changes, since it reads the figures from ModifyCrew once and does not watch them.
 */
namespace Quillmoor;

/// <summary>The time and the mastery of the chosen workers, with a tick when they may begin.</summary>
public sealed class ModifyCrewFacts : SceneComponent
{
    private const int MarkSize = HeroPicker.ReadyMarkSize, LinesWidth = 400;

    public Label DurationDescLabel, DurationLabel, RequiredBlacksmithPointDescLabel, RequiredBlacksmithPointLabel;
    public ReadyMarkTweener ReadyToWorkMark;

    public static SceneObject Build()
    {
        ModifyCrewFacts facts = new();
        // The empty box on the left is as large as the mark on the right, which keeps the lines in
        // the middle.
        return Kit.Horizontal("Facts", SmithyKit.Margin,
            Kit.Box("Margin", MarkSize, MarkSize),
            Kit.Vertical("Lines", 2,
                JobStartPopUp.Fact("Time", LinesWidth, out facts.DurationDescLabel, out facts.DurationLabel),
                JobStartPopUp.Fact("Mastery", LinesWidth, out facts.RequiredBlacksmithPointDescLabel, out facts.RequiredBlacksmithPointLabel)),
            Kit.Box("Mark", MarkSize, MarkSize, HeroPicker.BuildReadyMark(out facts.ReadyToWorkMark))).With(facts);
    }

    /// <param name="crew">Null while there is no item.</param>
    public void Show(ModifyCrew? crew)
    {
        RequiredBlacksmithPointDescLabel.Text = ConstString.UI_Blacksmith_ItemModify_BlacksmithPointDescription;
        DurationDescLabel.Text = ConstString.UI_Blacksmtih_ModifyOptionRunningTime;
        // Without a crew a length of zero and "0/0" are shown, so no figures of an earlier item
        // remain.
        DurationLabel.Text = crew?.DurationText ?? DurationUIProcedure.GetLengthLabel(0);
        RequiredBlacksmithPointLabel.Text = crew?.MasteryText ?? "0/0";
        // An empty party gets no tick, even if IsReadyToWork holds for it. A null crew fails the
        // pattern too and hides the mark.
        if (crew is { IsReadyToWork: true, Workers.Count: > 0 }) ReadyToWorkMark.Show();
        else ReadyToWorkMark.Hide();
    }
}
