/*
 * Shows a currency's icon, a text with the cost, and a check mark. Build makes the row and its
 * click area, Init fills in the currency, and the two icon methods switch the mark. A click only
 * runs the caller's action, so the caller must move the mark itself.
 */
namespace Quillmoor;

/// <summary>One currency among those that can pay. The popup it stands in decides which one is chosen.</summary>
public sealed class UISelectBoxListItem : SceneComponent
{
    public Sprite Icon;
    public Label TextLabel;
    public SceneObject SelectedIcon;

    public void Init(CostType type, int cost)
    {
        (string icon, string text) = type switch
        {
            CostType.Gold => ("coin", ConstString.UI_SelectUseGold),
            CostType.FriendshipPoint => ("heart", ConstString.UI_SelectUseFriendshipPoints),
            CostType.Gem => ("gem", ConstString.UI_SelectUseGems),
            _ => ("", ""),
        };
        // An empty icon name ends the call here, before the picture or text is touched.
        if (icon.Length == 0) return;
        Icon.SpriteName = icon;
        TextLabel.Text = string.Format(CultureInfo.CurrentCulture, text, cost);
    }

    public void SetSelectedIcon() => SelectedIcon.Active = true;

    public void ResetSelectedIcon() => SelectedIcon.Active = false;

    /// <summary>The part for a layout.</summary>
    public static SceneObject Build(string name, int width, Action clicked, out UISelectBoxListItem row)
    {
        // With a width of 600 the text runs from -218 to 232 and the mark starts at 240, so they
        // don't overlap.
        const int textLeft = 82, markRoom = 68;
        row = new();
        SceneObject made = Kit.Card(name, width, 74,
            Kit.Picture("Icon", "gem", 52).At(44 - width / 2f, 0).Into(out row.Icon),
            Kit.Text("Text", 24, width: width - textLeft - markRoom, pivot: Pivot.Left).At(textLeft - width / 2f, 0).Into(out row.TextLabel),
            row.SelectedIcon = Kit.Picture("Chosen", "check", 44).At(width / 2f - 38, 0).Hidden());
        return made.With(new Button { Clicked = clicked }).With(row);
    }
}
