namespace Quillmoor;

/// <summary>A place in a layout that gets an icon.</summary>
public sealed class StandardIconDefaultHolder : SceneComponent
{
    private StandardIconHandler? realIconData;

    public HandlerType IconType = HandlerType.None;
    public bool IsUpdatingStateLabelForHero;

    /// <summary>Made when it is first asked for.</summary>
    public StandardIconHandler Icon => realIconData ??= Make();

    protected override void Created() => _ = Icon;

    private StandardIconHandler Make()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        icon.SetIconType(IconType);
        if (IsUpdatingStateLabelForHero) icon.HeroStateLabelControl.SetUpdatingStateLabelForHero();
        return icon;
    }
}
