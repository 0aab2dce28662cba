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
        if (icon.Length == 0) return;
        Icon.SpriteName = icon;
        TextLabel.Text = string.Format(CultureInfo.CurrentCulture, text, cost);
    }

    public void SetSelectedIcon() => SelectedIcon.Active = true;

    public void ResetSelectedIcon() => SelectedIcon.Active = false;

    /// <summary>The part for a layout.</summary>
    public static SceneObject Build(string name, float x, float y, int width, Action clicked, out UISelectBoxListItem row)
    {
        row = new();
        SceneObject made = Kit.Card(name, x, y, width, 74,
            Kit.Picture("Icon", 44 - width / 2f, 0, "gem", 52).Into(out row.Icon),
            Kit.Text("Text", 82 - width / 2f, 0, 24, "", width - 150, pivot: Pivot.Left).Into(out row.TextLabel),
            row.SelectedIcon = Kit.Picture("Chosen", width / 2f - 38, 0, "check", 44).Hidden());
        return made.With(new Button { Clicked = clicked }).With(row);
    }
}
