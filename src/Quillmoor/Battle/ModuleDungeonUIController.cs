/*
 * Holds the playing UI, which may be null; IsPlaying is constantly false and the methods do
 * nothing.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class ModuleDungeonUIController : SceneComponent
{
    public ModuleDungeonPlayingUIBase? PlayingUI { get; set; }

    public bool IsPlaying => false;

    public void InitUI(StageData stage) { }

    public void TerminateUI() { }

    public void ShowUI() { }

    public void HideUI() { }
}
