namespace Quillmoor;

public static partial class Kit
{
    private const int ArrowSize = 34;

    /// <summary>
    /// Gives a <see cref="List"/>, <see cref="Rows"/> or <see cref="Columns"/> arrows that pulse where there is more, in place of its scroll bar.
    /// </summary>
    public static SceneObject WithArrows(this SceneObject list)
    {
        list.Find<ScrollBar>()?.Owner.Active = false;
        list.Into(out ScrollView view);
        bool isVertical = view.Way != ScrollWay.Horizontal;
        SceneObject arrows = Group("Arrows",
            Picture("Start", isVertical ? "arrow-up" : "arrow-left", ArrowSize, color: Hue.Lamp).Into(out Sprite start).Hidden(),
            Picture("End", isVertical ? "arrow-down" : "arrow-right", ArrowSize, color: Hue.Lamp).Into(out Sprite end).Hidden());
        arrows.Add(new Panel());
        if (list.Find<AdvenceListContent>(inactive: true) is not { } rows)
            return list.With(arrows.With(new VerticalScrollIndicatorWithScrollView { ScrollView = view, IconUp = start, IconDown = end }));
        return list.With(arrows.With(new ScrollIndicator
        {
            IsVertical = isVertical,
            TargetList = rows,
            ClippingPanel = view.Panel!,
            IconUpOrLeft = start,
            IconDownOrRight = end,
        }));
    }

    /// <summary>
    /// Shows the scroll bar only while the view moves: of a <see cref="UiScrollTextBox"/>, or of <see cref="Rows"/> that have arrows.
    /// </summary>
    public static SceneObject WithFadingBar(this SceneObject list)
    {
        if (list.Get<UiScrollTextBox>() is { } box)
            list.Add(new SceneObject("Indicator") { new TextBoxScrollIndicator { ScrollTextBox = box, ClippingPanel = box.ScrollView.Panel! } });
        list.Into(out ScrollBarIndicator indicator).Into(out indicator.ScrollBar);
        indicator.ScrollBar.Owner.Active = true;
        indicator.ScrollBar.View = null;
        indicator.ScrollBar.Alpha = 0;
        return list;
    }
}
