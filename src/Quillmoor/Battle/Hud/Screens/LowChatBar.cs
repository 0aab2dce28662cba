namespace Quillmoor;

/// <summary>
/// Keeps the chat bar at the foot of the screen for the length of a run. There is no menu below it then,
/// and higher up it would lie where the buttons of a victory or a defeat appear.
/// </summary>
public sealed class LowChatBar : SceneComponent
{
    protected override void Activated() => MainTopPanel.Instance?.ChatBar.SetLowered(isLowered: true);

    protected override void Deactivated()
    {
        if (GameInstance.Exists) MainTopPanel.Instance?.ChatBar.SetLowered(isLowered: false);
    }
}
