namespace Quillmoor;

/// <summary>The board while its quest waits for a stage to be cleared.</summary>
public sealed class UiWinPubMainQuestControllerLockedGroup : SceneComponent
{
    public Label OpenConditionLabel, LockedMessageLabel;

    public void Show(MainQuestSpec spec)
    {
        Owner.Active = true;
        OpenConditionLabel.Text = RequestConditionStringMaker.GetOpenCondition(spec);
        LockedMessageLabel.Text = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_MainQuestLocked);
    }

    public void Hide() => Owner.Active = false;
}
