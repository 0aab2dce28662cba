/*
 * Holds one equipment icon, scaled to the size asked for, and creates it on first use. Whichever
 * member is called first makes the icon through IconHandler, so no separate set-up call is needed.
 * MakeIcon leaves it without a click handler and with its touch box off until TakeTaps supplies
 * both.
 */
namespace Quillmoor;

/// <summary>A place for an item's icon that takes no taps unless it is told to.</summary>
public sealed class UiWinPopUpItemDetailIconHolder : SceneComponent
{
    private StandardIconHandler? iconHandler;

    public StandardIconHandler IconHandler => iconHandler ??= MakeIcon();

    /// <summary>
    /// The cast keeps the division from being a whole-number one: half the standard size gives a
    /// scale of 0.5 instead of 0.
    /// </summary>
    public static SceneObject Build(string name, int size = StandardIconHandler.Size) =>
        Kit.Box(name, size, size, Kit.Group("Place").Scaled((float)size / StandardIconHandler.Size).With(new UiWinPopUpItemDetailIconHolder()));

    public void UpdateFrom(ItemInstance itemInstance, bool forDisplay) => IconHandler.UpdateFrom(itemInstance, forDisplay);

    public void Clear() => IconHandler.ClearAndShowBaseBackgroundImage();

    public void TakeTaps(Action<StandardIconHandler, bool> handler)
    {
        IconHandler.SetClickHandler(handler);
        IconHandler.Owner.Get<TouchBox>()!.Enabled = true;
    }

    private StandardIconHandler MakeIcon()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        icon.SetIconType(HandlerType.Equipment);
        icon.SetClickHandler(null);
        icon.Owner.Get<TouchBox>()!.Enabled = false;
        return icon;
    }
}
