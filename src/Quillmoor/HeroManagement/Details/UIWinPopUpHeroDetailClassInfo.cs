/*
 * Shows the class icon on the stage together with a tooltip that a tap opens and closes. Build
 * creates both and hides the tooltip; Init fills them for a hero and closes the tooltip again.
 * Whether it is open is kept nowhere but in ClassTooltip.Active.
 */
namespace Quillmoor;

/// <summary>The icon of a hero's class; a tap tells what the class is good at.</summary>
public sealed class UIWinPopUpHeroDetailClassInfo : SceneComponent
{
    public Sprite ClassIcon, ClassIconInToolTip;
    public SceneObject ClassTooltip;
    public Label ClassNameLabel, ClassDescLabel;
    /// <summary>
    /// Set after Build by the window that has a bedroom icon, and null elsewhere, as in the
    /// collection's hero window.
    /// </summary>
    public UIWinPopUpHeroDetailBedroomBuffInfo? BedroomInfo;

    /// <summary>The tooltip hangs below the icon and reaches to the right.</summary>
    public static SceneObject Build(string name)
    {
        const int width = 276, height = 170, inside = width - 28, iconSize = 36, textHeight = 100, mark = HeroKit.MarkSize;
        UIWinPopUpHeroDetailClassInfo info = new();
        info.ClassTooltip = Kit.Card("Tooltip", width, height, Kit.Vertical("Lines", 4,
            Kit.Horizontal("Head", HeroKit.Gap,
                Kit.Picture("Icon", width: iconSize).Into(out info.ClassIconInToolTip),
                Kit.Title("Name", 25, width: inside - iconSize - HeroKit.Gap, pivot: Pivot.Left, color: Hue.Heading).Into(out info.ClassNameLabel)),
            HeroKit.Paragraph("Description", 21, inside, textHeight, out info.ClassDescLabel)));
        // Positions are between centres: x is (276 - 48) / 2 = 114 and y is -(170 + 48) / 2 =
        // -109. The left edges of card and icon then line up at -24, and the card's top touches
        // the icon's bottom, also at -24.
        return Kit.Picture(name, width: mark).Into(out info.ClassIcon).With(new Button { Clicked = info.ToggleClassToolTip })
            .With(info).With(info.ClassTooltip.At((width - mark) / 2f, -(height + mark) / 2f).Hidden());
    }

    public void Init(HeroData hero)
    {
        // The name of the enum value is the key in both language tables, so renaming a value would
        // break the lookup.
        string key = hero.HeroSpec.HeroClassType.ToString();
        ClassIcon.SpriteName = ClassIconInToolTip.SpriteName = HeroClassIconImageNameProcedure.GetClassSpriteName(hero.HeroSpec);
        ClassNameLabel.Text = Game.HeroClassTypeNameLang.FindByName(key);
        ClassDescLabel.Text = Game.HeroClassTypeDescNameLang.FindByName(key);
        // ShowHero calls Init at each refresh, so an open tooltip closes whenever the hero is
        // shown anew, for instance after a dial was turned.
        TurnOffClassToolTip();
    }

    public void ToggleClassToolTip()
    {
        if (ClassTooltip.Active) TurnOffClassToolTip();
        else TurnOnClassToolTip();
    }

    public void TurnOnClassToolTip()
    {
        ClassTooltip.Active = true;
        // Keeps the two tooltips from being open together; without a bedroom icon there is nothing
        // to close.
        BedroomInfo?.TurnOffBedroomBuffToolTip();
    }

    public void TurnOffClassToolTip() => ClassTooltip.Active = false;
}
