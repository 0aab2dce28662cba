namespace Quillmoor;

/// <summary>The card of a page: the chosen item and what is to become of it, or the request to choose one.</summary>
public abstract class SmithySelectedItemControl : SceneComponent
{
    public StandardIconDefaultHolder ItemIcon;
    public Label EmptyLabel;
    public SceneObject Content;

    public ItemInstance? CurrItem { get; private set; }

    /// <summary>Asks for an item.</summary>
    public virtual string EmptyText => ConstString.UI_Blacksmith_SelectTarget;

    /// <param name="item">Null empties the card.</param>
    public void SetItem(ItemInstance? item)
    {
        CurrItem = item;
        EmptyLabel.Text = EmptyText;
        EmptyLabel.Owner.Active = item is null;
        Content.Active = item is not null;
        if (item is null)
        {
            Clear();
            return;
        }

        ItemIcon.Icon.UpdateFrom(item, forDisplay: false);
        Show(item);
    }

    protected abstract void Show(ItemInstance item);

    protected virtual void Clear() => ItemIcon.Icon.ClearAndShowBaseBackgroundImage();

    protected SceneObject Form(params ReadOnlySpan<SceneObject> rows) =>
        Kit.Group("Chosen", SmithyKit.Prompt("anvil", out EmptyLabel), Kit.Vertical("Content", 12, rows).Taken(out Content)).With(this);
}
