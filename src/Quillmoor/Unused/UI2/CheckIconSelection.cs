/*
 * Passes when the selection holds at least the minimum number of filled entries, and otherwise
 * tells the player what is missing. Both the count and the default message depend on the icon kind
 * of TargetSelected.
 */
namespace Quillmoor;

/// <summary>The player has chosen enough heroes or items.</summary>
public sealed class CheckIconSelection : ConditionBase
{
    public UiIconSelectedData TargetSelected;
    public int MinSelectionCount;
    public string? CustomFailureMessage;

    public void SetCustomFailureMessage(string message) => CustomFailureMessage = message;

    /// <summary>
    /// For kinds other than heroes and items the count is 0, so only a minimum of 0 or less passes.
    /// </summary>
    public override bool CanPass() => TargetSelected.GetSelectedIconCount() >= MinSelectionCount;

    public override void AfterFailure()
    {
        // The switch binds tighter than ??, so the kind matters only when no custom message is
        // set.
        string? message = CustomFailureMessage ?? TargetSelected.IconType switch
        {
            HandlerType.Hero => ConstString.UI_NoSelectedHeroPopUpMsg,
            HandlerType.Equipment or HandlerType.Consumable => ConstString.UI_NoSelectedItemPopUpMsg,
            _ => null,
        };
        // Other kinds without a custom message fail silently.
        if (message is not null) UiWinSimpleNotification.CreateA1(message);
    }
}
