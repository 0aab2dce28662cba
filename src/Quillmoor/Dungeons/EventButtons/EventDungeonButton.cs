/*
 * Makes an event button from its template and shows, hides or destroys it through its owner
 * object. Create runs InitButton right after the instance is made, so a caller gets a button that
 * is already filled in.
 */
namespace Quillmoor;

/// <summary>What the buttons of all limited events share.</summary>
public abstract class EventDungeonButton : SceneComponent, IEventDungeonButton
{
    public Label DungeonLabel;

    public static T Create<T>(string template) where T : EventDungeonButton
    {
        T button = CommonProcedure.CreateInstance<T>(template)!;
        button.InitButton();
        return button;
    }

    public SceneObject GetButtonObject() => Owner;

    public virtual void ShowButton() => Owner.Active = true;

    public void HideButton() => Owner.Active = false;

    public virtual void Destroy() => Owner.Destroy();

    protected abstract void InitButton();
}
