namespace Quillmoor;

/// <summary>A button with a name plate at its foot, over whoever sits in the seat of honor.</summary>
public abstract class ChampionIndicator : ButtonIndicator
{
    private const int NameWidth = 200, PlateHeight = 36, PlateMargin = 40, PlateY = -46, Font = 22;

    public Label NameLabel;
    public Sprite NamePlate;

    /// <summary>Puts the name on a plain button, with which it comes and goes.</summary>
    public static SceneObject WithName(SceneObject button)
    {
        button.Into(out ChampionIndicator indicator);
        SceneObject name = Kit.Text("Name", Font, width: NameWidth, color: Hue.Cream).Into(out indicator.NameLabel);
        SceneObject plate = Kit.Picture("Plate", "name-plate", NameWidth + PlateMargin, PlateHeight).Into(out indicator.NamePlate).With(name);
        plate.Add(new Stretch { Label = indicator.NameLabel, Least = PlateMargin * 2, Margin = PlateMargin });
        indicator.MainSprite.Owner.Add(plate.At(0, PlateY));
        indicator.NameLabel.ReadsMarkup = false;
        return button;
    }

    public void SetName(string name) => NameLabel.Text = name;

    public override void SetDepth()
    {
        base.SetDepth();
        NamePlate.Depth = NameLabel.Depth = MainSprite.Depth;
    }
}
