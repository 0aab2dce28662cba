namespace Quillmoor;

/// <summary>The panel of the main screen, below all bars and windows.</summary>
public sealed class MainBaseUiPanel : SceneComponent
{
    /// <summary>What floats over the views is made below it.</summary>
    public SceneObject PanelContents;

    public static MainBaseUiPanel Instance { get; private set; } = null!;

    protected override void Created() => Instance = this;
}
