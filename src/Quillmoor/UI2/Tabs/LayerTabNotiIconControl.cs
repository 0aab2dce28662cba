namespace Quillmoor;

/// <summary>Makes the dots of a tab when they are first needed, and keeps them at its upper edge.</summary>
internal sealed class LayerTabNotiIconControl(SceneObject parent)
{
    private const float ActiveHeight = 20, InactiveHeight = 12;

    public LayerTabNotiIcon? Icon { get; private set; }

    public void Show(bool isGreen, bool isSelected)
    {
        Icon ??= CommonProcedure.CreateInstanceUnder<LayerTabNotiIcon>(parent, LayerTabNotiIcon.Template)!;
        (isGreen ? Icon.RedDot : Icon.GreenDot).Hide();
        (isGreen ? Icon.GreenDot : Icon.RedDot).Show();
        Place(isSelected);
    }

    public void Place(bool isSelected) =>
        Icon?.Owner.LocalPosition = Icon.Owner.LocalPosition with { Y = isSelected ? ActiveHeight : InactiveHeight };
}
