namespace Quillmoor;

/// <summary>Holds what floats over the inn at its sides.</summary>
public sealed class MenuPanel : SceneComponent
{
    public InnMenu InnMenuController;

    public static MenuPanel? Instance { get; private set; }

    public void SetShowInnMenu(bool isShown) => InnMenuController.Owner.Active = isShown;

    protected override void Created() => Instance = this;

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }
}
