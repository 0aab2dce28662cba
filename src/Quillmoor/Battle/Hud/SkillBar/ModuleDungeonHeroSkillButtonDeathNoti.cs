namespace Quillmoor;

/// <summary>Turns the button of a fallen hero grey and puts a grave stone on it.</summary>
public sealed class ModuleDungeonHeroSkillButtonDeathNoti(SceneObject skillButton, Sprite graveStoneIcon)
{
    private const float Gray = 100 / 255f, LeastAlpha = .1f;

    private static readonly Color grayColor = new(Gray, Gray, Gray);

    /// <summary>Gauges are white pictures with a tint, so white would not bring them back.</summary>
    private readonly List<(Widget Widget, Color Color)> grayed = [];

    public void OnHeroDeath()
    {
        OnHeroRebirth();
        graveStoneIcon.Owner.Active = true;
        foreach (PictureWidget widget in skillButton.FindAll<PictureWidget>(inactive: true))
        {
            if (widget == graveStoneIcon || widget.Alpha <= LeastAlpha) continue;
            grayed.Add((widget, widget.Color));
            widget.Color *= grayColor;
        }
    }

    public void OnHeroRebirth()
    {
        graveStoneIcon.Owner.Active = false;
        foreach ((Widget widget, Color color) in grayed) widget.Color = color.WithAlpha(widget.Alpha);
        grayed.Clear();
    }
}
