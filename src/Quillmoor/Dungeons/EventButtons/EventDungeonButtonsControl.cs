/*
 * Holds at most one event button and passes show, hide and destroy on to it. InitButton destroys
 * the old button, chooses a new one and parents it here; when no event applies the field stays
 * null and the other calls do nothing.
 */
namespace Quillmoor;

/// <summary>The one place of the bottom menu for a limited event. A collaboration goes before the guerrilla event.</summary>
public sealed class EventDungeonButtonsControl : SceneComponent
{
    private IEventDungeonButton? eventDungeonButton;

    public void InitButton()
    {
        TryDestroyOldButton();
        // The guerrilla arm needs the status None, so a collaboration type without its own arm
        // gives no button even while the guerrilla event runs.
        eventDungeonButton = CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now) switch
        {
            CollaborationType.Gorvath => GorvathCollaboButton.Create(),
            CollaborationType.Lindelle => LindelleCollaboButton.Create(),
            CollaborationType.Summer => SummerEventDungeonButton.Create(),
            CollaborationType.None when GuerrillaDungeonDataManager.IsEventRunning => GuerrillaDungeonButton.Create(),
            _ => null,
        };
        if (eventDungeonButton is not null) CommonProcedure.SetParent(Owner, eventDungeonButton.GetButtonObject());
    }

    public void ShowButton() => eventDungeonButton?.ShowButton();

    public void Hidebutton() => eventDungeonButton?.HideButton();

    public void TryDestroyOldButton()
    {
        eventDungeonButton?.Destroy();
        eventDungeonButton = null;
    }
}
