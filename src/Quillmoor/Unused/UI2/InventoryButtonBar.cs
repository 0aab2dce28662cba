namespace Quillmoor;

/// <summary>A bar of buttons above a list that can be put away.</summary>
public abstract class InventoryButtonBar : SceneComponent
{
    public float HidingYPos;
    public List<Button> Buttons = [];

    /// <summary>In the order of the buttons.</summary>
    public List<Label> ButtonLabels = [];

    /// <summary>False at first, wherever the layout has put the bar.</summary>
    public bool IsShown { get; private set; }

    public void SetShown(bool isShown)
    {
        Owner.Active = IsShown = isShown;
        Owner.LocalPosition = Owner.LocalPosition with { Y = isShown ? 0 : HidingYPos };
    }

    /// <summary>Writes the labels of the buttons that carry such a tag; the others keep their texts.</summary>
    protected void NameButtons<TTag>(Func<TTag, string> nameOf) where TTag : SceneComponent
    {
        foreach ((Button button, Label label) in Buttons.Zip(ButtonLabels))
            if (button.Owner.Get<TTag>() is { } tag) label.Text = nameOf(tag);
    }
}

public abstract class InventorySortButtonsBase : InventoryButtonBar;

public abstract class InventoryFilterButtonsBase : InventoryButtonBar;
