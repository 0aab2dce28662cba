namespace Quillmoor;

/// <summary>One tab of a <see cref="LayerTabController"/>, with its page and at most one dot: the one that was set last.</summary>
public sealed class LayerTab : SceneComponent
{
    /// <summary>The page.</summary>
    public SceneObject Contents;
    public Sprite TabSprite;
    public Label TabNameLabel;
    public Button TabButton;
    public int TabIndex;

    public bool IsEnabled { get; private set; }

    public bool IsSelected { get; private set; }

    private LayerTabNotiIconControl Dots => field ??= new(TabSprite.Owner);

    public void SetEnabled(bool isEnabled) => IsEnabled = Contents.Active = TabNameLabel.Owner.Active = TabSprite.Owner.Active = isEnabled;

    public void SetSelected(int selectedIndex, LayerTabConfiguration configuration)
    {
        if (!IsEnabled) return;
        Contents.Active = IsSelected = selectedIndex == TabIndex;
        Dots.Place(IsSelected);
        LayerTabUiConfiguration look = IsSelected ? configuration.Selected : configuration.Unselected;
        TabSprite.SpriteName = look.SpriteName;
        if (!configuration.StylesCaption) return;
        TabNameLabel.FontSize = look.FontSize;
        TabNameLabel.Owner.LocalPosition = look.LabelPosition;
    }

    public void SetTabNameLabel(string caption) => TabNameLabel.Text = caption;

    /// <summary>Something on the page is done.</summary>
    public void SetCompleteNoti()
    {
        if (IsEnabled) Dots.Show(isGreen: true, IsSelected);
    }

    /// <summary>The main quest leads to the page.</summary>
    public void SetMainQuestNoti()
    {
        if (IsEnabled) Dots.Show(isGreen: false, IsSelected);
    }

    public void ClearCompleteNoti() => Dots.Icon?.GreenDot.Hide();

    public void ClearMainQuestNoti() => Dots.Icon?.RedDot.Hide();
}
