/*
 * Shows a restaurant job and refuses to cancel one that used quest items; other jobs take the
 * shared path.
 */
namespace Quillmoor;

public sealed class UiRestaurantItem() : ProductionListItem(Workshop.Restaurant)
{
    public override void OnCancelButtonClicked()
    {
        if (Labor is RestaurantLabor { isUseQuestItem: true }) UiWinSimpleNotification.CreateA1(ConstString.UI_QuestCookCannotBeCanceled);
        else base.OnCancelButtonClicked();
    }

    protected override void ShowProduct(StandardIconHandler icon, ItemGenBaseSpec product)
    {
        // An entry without a job is drawn as 1 batch.
        icon.UpdateFrom(product, Labor?.Count ?? 1, setAsReward: false);
        icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
    }
}
