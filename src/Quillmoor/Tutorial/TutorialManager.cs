namespace Quillmoor;

[Awaits("Tutorials")]
public sealed class TutorialManager : SceneComponent
{
    public void Init() { }

    public bool IsPlayingTutorial => false;

    public void ActivateTutorialObjectAndStart(string? tutorialName, Action? callback) { }
}
