namespace Quillmoor;

/// <summary>The sign over a monster that asks the player to tap it.</summary>
public sealed class FingerKickNotiControl(HeroActor actor)
{
    private FingerKickNotiPositionControl? indicator;

    public void Show()
    {
        Hide();
        indicator = CommonProcedure.CreateInstance<FingerKickNotiPositionControl>(FingerKickNotiPositionControl.Template);
        indicator?.Init(actor);
    }

    public void Hide()
    {
        indicator?.Owner.Destroy();
        indicator = null;
    }
}
