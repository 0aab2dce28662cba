namespace Quillmoor;

/// <summary>A hero's advancement and stats before and after a draw.</summary>
public sealed class UiWinAdvanceHeroSingleResult : SceneComponent
{
    public Label OldAdvanceLevelText, NewAdvanceLevelText, OldStatText, NewStatText;
    public Label HeroName, OldAdvanceLevel, NewAdvanceLevel, OldStat, NewStat;

    /// <summary>The hero stands before the detail camera, and leaves with this part.</summary>
    public bool DoPopActor;

    protected override void Started()
    {
        OldAdvanceLevelText.Text = ConstString.UI_Gacha_ExAdvanceLevelText;
        NewAdvanceLevelText.Text = ConstString.UI_Gacha_NowAdvanceLevelText;
        OldStatText.Text = NewStatText.Text = ConstString.UI_Gacha_TotalStatText;
    }

    protected override void Deactivated() => PopActor();

    protected override void Destroyed() => PopActor();

    private void PopActor()
    {
        if (!DoPopActor) return;
        DoPopActor = false;
        MainUiConnector.Instance.HeroDetailCameraController.PopActorRequest();
    }
}
