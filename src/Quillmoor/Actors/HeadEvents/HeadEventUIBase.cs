namespace Quillmoor;

/// <summary>A head event made of widgets. It stays inside its floor of the inn.</summary>
public abstract class HeadEventUIBase : HeadEventBase
{
    public virtual float UiWidth => 0;

    public virtual float UiHeight => 0;

    /// <summary>Takes no tap while an emergency request runs.</summary>
    public void OnClickHandler()
    {
        if (!MainTopPanel.Instance.EmergencyController.IsRunning) OnClicked();
    }

    public bool IsContainingLevelSeenByMainCamera() => TargetActor.ContainingLevel is { Status.IsMainCamVisible: true };

    protected virtual void OnClicked() => Remove();

    protected override void UpdatePosition()
    {
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, ViewType, WorldPosition);
        UiProcedure.SnapUiToOwnerLevel(Owner, UiHeight, TargetActor.ContainingLevel);
    }
}
