/*
 * Switches the veil and, each time it is shown, picks the disabled frame that fits the icon's
 * content at that moment.
 */
namespace Quillmoor;

/// <summary>The veil over an icon that can't be used now.</summary>
public sealed class StandardIconFaderControl : SceneComponent
{
    public SceneObject Fader;
    public Sprite FrameSprite;
    public StandardIconHandler BaseIcon;

    public void Show()
    {
        Fader.Active = true;
        FrameSprite.SpriteName = BaseIcon.IconType == HandlerType.Hero ? HeroFrame() : ItemFrame();
    }

    public void Hide() => Fader.Active = false;

    /// <summary>
    /// Without hero data, or with ShowForMascotFlag set, the normal frame is used.
    /// </summary>
    private string HeroFrame() => BaseIcon.HeroIconControl is { TargetHeroData: { } hero, ShowForMascotFlag: false }
        ? HeroIconImageNameProcedure.HeroIconDisabledFrameName(hero.HeroSpec)
        : HeroIconImageNameProcedure.NormalHeroIconDisabledFrameName();

    /// <summary>
    /// Equipment is asked first, then the other item control; with no target in either, the normal
    /// frame is used.
    /// </summary>
    private string ItemFrame() => (BaseIcon.EquipmentIconControl.TargetItem ?? BaseIcon.MiscItemIconControl.TargetItem) is { } item
        ? ItemIconImageNameProcedure.ItemIconDisabledFrameName(item)
        : ItemIconImageNameProcedure.NormalItemIconDisabledFrameName();
}
