namespace Quillmoor;

/// <summary>A place for an item's icon that takes no taps.</summary>
public sealed class UiWinPopUpItemDetailIconHolder : SceneComponent
{
    private StandardIconHandler? iconHandler;

    public StandardIconHandler IconHandler => iconHandler ??= MakeIcon();

    public static SceneObject Build(string name, int size = StandardIconHandler.Size) =>
        Kit.Box(name, size, size, Kit.Group("Place").Scaled((float)size / StandardIconHandler.Size).With(new UiWinPopUpItemDetailIconHolder()));

    public void UpdateFrom(ItemInstance itemInstance, bool forDisplay) => IconHandler.UpdateFrom(itemInstance, forDisplay);

    public void Clear() => IconHandler.ClearAndShowBaseBackgroundImage();

    private StandardIconHandler MakeIcon()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        icon.SetIconType(HandlerType.Equipment);
        icon.SetClickHandler(null);
        icon.Owner.Get<TouchBox>()!.Enabled = false;
        return icon;
    }
}
