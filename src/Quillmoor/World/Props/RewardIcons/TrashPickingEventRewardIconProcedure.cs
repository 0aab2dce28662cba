/*
 * Each public method passes Show a way to fill the icon, and Show creates, fills and starts it in
 * that order.
 */
namespace Quillmoor;

/// <summary>Shows what a prop was worth, at the place where it lay.</summary>
public static class TrashPickingEventRewardIconProcedure
{
    /// <summary>
    /// Must be no less than the span of widget depths in one icon, or the layers of two icons would
    /// mix.
    /// </summary>
    public const int DepthsInAIcon = 100;

    public static void ShowItemIcon(int itemIndex, int count, Vector3 worldPos) =>
        Show(worldPos, icon => icon.SetItem(Game.ItemGenSpec.CreateMiscItem(itemIndex, count)));

    public static void ShowGoldIcon(int count, Vector3 worldPos) => Show(worldPos, icon => icon.SetGold(count));

    public static void ShowGemIcon(int count, Vector3 worldPos) => Show(worldPos, icon => icon.SetGem(count));

    /// <summary>Each lies over those that are still there.</summary>
    private static void Show(Vector3 worldPos, Action<TrashPickingEventRewardIconHandler> fill)
    {
        // Counted before the new icon exists. With two still there, the new one gets the base
        // depth plus 200.
        int iconCount = MainViewTargetGroupController.Instance!.InnView.Owner.FindAll<TrashPickingEventRewardIconHandler>(inactive: true).Count;
        TrashPickingEventRewardIconHandler icon = TrashPickingEventRewardIconHandler.CreateAndShowIcon();
        fill(icon);
        icon.Show(worldPos, ClientConstants.PickingRewardIconBaseDepthOnTexture + iconCount * DepthsInAIcon);
    }
}
