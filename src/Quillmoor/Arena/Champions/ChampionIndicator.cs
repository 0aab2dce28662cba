namespace Quillmoor;

/// <summary>A button with a name beneath, over whoever sits in the seat of honor.</summary>
public abstract class ChampionIndicator : ButtonIndicator
{
    private const int NameWidth = 240, NameY = -50, Font = 24;

    public Label NameLabel;

    /// <summary>Puts the name on a plain button, with which it comes and goes.</summary>
    public static SceneObject WithName(SceneObject button)
    {
        button.Into(out ChampionIndicator indicator);
        SceneObject name = Kit.Text("Name", Font, width: NameWidth, color: Hue.White, outline: 3).Into(out indicator.NameLabel);
        indicator.MainSprite.Owner.Add(name.At(0, NameY));
        indicator.NameLabel.ReadsMarkup = false;
        return button;
    }

    public void SetName(string name) => NameLabel.Text = $"<{name}>";

    public override void SetDepth()
    {
        base.SetDepth();
        NameLabel.Depth = MainSprite.Depth;
    }
}
