/*
 * Shows one button for each pin colour and writes the choice into the hero. UpdateFrom sets the
 * target and the colours; a click goes through OnPinClicked, which changes the hero's PinIndex and
 * recolours the row. PinIndex counts from 1, while the button list counts from 0.
 */
namespace Quillmoor;

/// <summary>Buttons that mark a hero with one of a few colours, on this device only.</summary>
public sealed class HeroDetailPinGroup : SceneComponent
{
    public List<Button> PinButtons = [];

    public HeroData? TargetHeroData { get; private set; }

    public static SceneObject Build(string name)
    {
        const int size = 44, gap = 8;
        HeroDetailPinGroup group = new();
        return Kit.Horizontal(name, gap, [.. ClientConstants.HeroPinColors.Select((_, index) => Pin(index))]).With(group);

        SceneObject Pin(int index)
        {
            SceneObject pin = Kit.Picture($"Pin {index + 1}", "tick", size);
            // The handler captures the pin's object, by which OnPinClicked finds the index again.
            group.PinButtons.Add(new() { Clicked = () => group.OnPinClicked(pin) });
            return pin.With(group.PinButtons[index]);
        }
    }

    public void UpdateFrom(HeroData? hero)
    {
        SetActivations(hero is not null);
        if (hero is null) return;

        TargetHeroData = hero;
        SetChecked(hero.PinIndex - 1);
    }

    public void SetActivations(bool isOn) => PinButtons.ForEach(button => button.Owner.Active = isOn);

    /// <param name="index">-1 greys them all.</param>
    public void SetChecked(int index)
    {
        foreach ((int i, Button button) in PinButtons.Index())
            button.Owner.Get<Sprite>()!.Color = i == index ? ClientConstants.HeroPinColors[i] : Hue.Off;
    }

    public void OnPinClicked(SceneObject pin)
    {
        int index = PinButtons.FindIndex(button => button.Owner == pin);
        if (TargetHeroData is not { } hero || index < 0) return;

        // A click on the present colour takes the pin away. With PinIndex 2, the second button
        // (index 1) clears it, while the third sets it to 3.
        hero.PinIndex = hero.PinIndex == index + 1 ? ClientConstants.InvalidPinIndex : index + 1;
        SetChecked(hero.PinIndex - 1);
    }
}
