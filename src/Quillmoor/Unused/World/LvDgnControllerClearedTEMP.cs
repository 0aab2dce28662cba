/*
 * Its exit button serves as its state: Switch sets the button's Active, and IsShown reads it back.
 */
namespace Quillmoor;

public sealed class LvDgnControllerClearedTEMP : LvDgnController
{
    public SceneObject StageExitButton;

    protected override bool IsShown => StageExitButton.Active;

    protected override void Switch(bool isEnabled) => StageExitButton.Active = isEnabled;

    protected override void Show() => Sign.LevelNameLabel.Text = Sign.GetLevelNameForUI();
}
