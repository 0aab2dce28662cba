/*
 * Mirrors a controller's choice in a row of fixed icon places. SetSelectionController hooks Add
 * and Delete to the controller's callbacks, and both redraw everything through
 * UpdateSelectionIcons, which copies the choice, clears the places and fills them from the first
 * on.
 */
namespace Quillmoor;

/// <summary>Shows the choice of a <see cref="UiIconSelectionController"/> in fixed places, one for each that may be chosen.</summary>
public sealed class UiIconSelectionViewer : SceneComponent
{
    private const float PopScale = 1.1f, PopSeconds = .15f;

    public StandardIconDefaultHolders SelectedIconHolders;

    public UiIconSelectionController? SelectionController { get; private set; }

    /// <summary>A copy of the controller's.</summary>
    public UiIconSelectedData SelectedData => field ??= UiIconSelectedData.Of(Owner);

    /// <summary>Takes over the controller's callbacks.</summary>
    public void SetSelectionController(UiIconSelectionController selectionController)
    {
        SelectionController = selectionController;
        SelectedData.IconType = selectionController.IconType;
        selectionController.OnSelectedCallback = Add;
        selectionController.OnDeselectedCallback = Delete;
    }

    public void Add(StandardIconHandler icon) => UpdateSelectionIcons(added: true);

    public void Delete(StandardIconHandler icon) => UpdateSelectionIcons(added: false);

    /// <param name="added">The last icon pops.</param>
    public void UpdateSelectionIcons(bool added)
    {
        // Needs a controller, and comes first because the loop reads the copy.
        SelectionController!.CopyData(SelectedData);
        SelectedIconHolders.Clear();
        List<StandardIconHandler> icons = SelectedIconHolders.Icons;
        int count = SelectionController.CurrentSelectedCount;
        // There must be at least as many icons as choices, or the index fails. When the first of
        // three is deselected, the other two move up one place.
        for (int i = 0; i < count; i++)
        {
            if (SelectionController.IconType == HandlerType.Hero) icons[i].UpdateFrom(SelectedData.SelectedHeroList[i], forDisplay: false);
            else icons[i].UpdateFrom(SelectedData.SelectedItemList[i], forDisplay: false);
        }

        if (added && count > 0) Pop(icons[count - 1].Owner);
    }

    protected override void Started()
    {
        SelectedIconHolders.Clear();
        // Draws what was chosen before the start. A controller set later is first drawn at its
        // next change.
        if (SelectionController is not null) UpdateSelectionIcons(added: false);
    }

    /// <summary>
    /// Grows to 1.1 and shrinks back to 1, .15 seconds each way.
    /// </summary>
    private static void Pop(SceneObject icon) => Tween.Scale(icon, new(PopScale, PopScale, 1), PopSeconds, Clock.Real)
        .Then(() => Tween.Scale(icon, Vector3.One, PopSeconds, Clock.Real, Ease.Linear));
}
