/*
 * Base of the sign's views. Setting IsEnabled drives them: it empties the message, calls Switch,
 * then Show or Hide, which subclasses override.
 */
namespace Quillmoor;

/// <summary>One view of a hunting floor's sign.</summary>
public abstract class LvDgnController : SceneComponent
{
    public LevelBaseUIForDungeon Sign;
    public Label MessageLabel;

    public LevelData TargetLevelData { get; private set; } = null!;

    public LevelBaseUIForDungeon.ControllerType ControllerType { get; private set; }

    public bool IsEnabled
    {
        get => IsShown;
        set
        {
            // Comes first, so that a Show which sets a message isn't wiped.
            MessageLabel.Text = "";
            Switch(value);
            if (value) Show();
            else Hide();
        }
    }

    protected virtual bool IsShown => Owner.Active;

    public void InitializeFor(LevelData target, LevelBaseUIForDungeon.ControllerType controllerType)
    {
        TargetLevelData = target;
        ControllerType = controllerType;
        // Goes through the setter, so Switch and Hide run too, and the labels they use must exist
        // already.
        IsEnabled = false;
    }

    public void SetMessage(string message)
    {
        MessageLabel.Owner.Active = message.Length > 0;
        MessageLabel.Text = message;
    }

    protected virtual void Switch(bool isEnabled) { }

    protected virtual void Show() { }

    protected virtual void Hide() { }
}
