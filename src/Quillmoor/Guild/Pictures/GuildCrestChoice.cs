/*
 * Shows a guild's logo and flag on two equal cards, each with a button that opens its picker.
 * Build makes the cards, and Show writes the captions and draws the current logo and flag.
 */
namespace Quillmoor;

/// <summary>A logo and a flag side by side, each with the button that changes it.</summary>
public sealed class GuildCrestChoice : SceneComponent
{
    private const int Gap = 12, Height = 210, PictureSize = 120;

    public GuildIconHandler GuildIcon, FlagIcon;
    public Label LogoButtonLabel, FlagButtonLabel;

    public static SceneObject Build(int width)
    {
        GuildCrestChoice choice = new();
        // What is left of the width after the gap, split in two.
        int half = Kit.Share(width, 2, Gap);
        return Kit.Horizontal("Crest", Gap,
            Half("Choose logo", GuildIconHandler.BuildLogo(PictureSize).Into(out choice.GuildIcon), choice.OnClickSelectLogoButton)
                .Into(out choice.LogoButtonLabel),
            Half("Choose flag", GuildIconHandler.BuildFlag(PictureSize).Into(out choice.FlagIcon), choice.OnClickSelectFlagButton)
                .Into(out choice.FlagButtonLabel)).With(choice);

        // The button is 24 narrower than the card, which leaves 12 on either side.
        SceneObject Half(string name, SceneObject picture, Action clicked) => Kit.Card("Card", half, Height, Kit.Vertical("Parts", Gap / 2,
            Kit.Box("Picture", PictureSize, PictureSize, picture),
            Kit.Button(name, half - Gap * 2, Tone.Sky, clicked, height: 54)));
    }

    /// <summary>
    /// Call it after Build, as the captions and both pictures are set only here.
    /// </summary>
    public void Show(int logoID, string countryCode)
    {
        LogoButtonLabel.Text = ConstString.UI_SelectGuildLogo;
        FlagButtonLabel.Text = ConstString.UI_SelectGuildFlag;
        GuildIcon.UpdateFrom(logoID);
        FlagIcon.UpdateFrom(countryCode);
    }

    /// <summary>
    /// The picker is handed the icon itself to write into, so no callback is passed; the flag works
    /// the same way.
    /// </summary>
    public void OnClickSelectLogoButton() => UiWinPopUpSelectGuildLogo.Create(GuildIcon, callback: null);

    public void OnClickSelectFlagButton() => UiWinPopUpSelectGuildFlag.Create(FlagIcon, callback: null);
}
