namespace Quillmoor;

/// <summary>Lets a control under the shield look pressed, while another object has the finger.</summary>
public sealed class TutorialPressEcho : SceneComponent, IHearsPress, IHearsHover
{
    public SceneObject? Target { get; set; }

    public void OnPress(bool isDown)
    {
        Target?.Find<Button>()?.OnPress(isDown);
        Target?.Find<PressMotion>()?.OnPress(isDown);
    }

    public void OnHover(bool isOver) => Target?.Find<Button>()?.OnHover(isOver);
}
