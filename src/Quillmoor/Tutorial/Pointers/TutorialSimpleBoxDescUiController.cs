namespace Quillmoor;

/// <summary>A frame around a part of the screen, with or without words.</summary>
public sealed class TutorialSimpleBoxDescUiController : SceneComponent
{
    public void Init(TutorialManager manager) { }

    public void ShowOnlyBox(SceneObject parent, int width, int height, int offsetX = 0, int offsetY = 0, bool needCollider = false) { }

    /// <summary>A tap completes the step.</summary>
    public void ShowWithDescription(SceneObject parent, int width, int height, string description, int descriptionY) { }

    public void ShowWithDescription(SceneObject parent, int width, int height, int offsetX, int offsetY, string description, int descriptionY) { }

    public void HideBox() { }

    public void Hide() { }
}
