/*
 * Shows one hero as a face with frame, level, advancement and tick, or as an empty slot. Build
 * makes the parts, and UpdateFrom fills them from a hero and a controller. Started subscribes to
 * the click handler that Build adds, so a tap goes to the controller's HeroIconClicked, which
 * calls Select or Deselect back. The icon itself keeps no record of being chosen.
 */
namespace Quillmoor;

/// <summary>A hero's face and level, chosen by a tap under the rules of a <see cref="UiHeroIconSelectController"/>.</summary>
public sealed class UiHeroIcon : SceneComponent
{
    private const int Size = 92, FaceSize = 80, BadgeSize = 34, Corner = 32, Font = 18, TickSize = 44;

    public Sprite BackgroundSprite, FrameSprite, LevelSprite, CheckSprite;
    public UITexture FaceSprite;
    public Label LevelLabel;
    public Label AdvanceLabel;

    /// <summary>
    /// Null for an empty slot, on which a tap does nothing.
    /// </summary>
    public HeroData? TargetHeroData { get; private set; }

    public UiHeroIconSelectController? Controller { get; private set; }

    public static SceneObject Build(string name, out UiHeroIcon icon)
    {
        icon = new() { FaceSprite = new() { Width = FaceSize, Height = FaceSize } };
        return Kit.Picture(name, "IconEmptyHero", Size).Into(out icon.BackgroundSprite).With(
                new SceneObject("Face") { icon.FaceSprite },
                Kit.Picture("Frame", HeroIconImageNameProcedure.NormalHeroIconFrameName(), Size).Into(out icon.FrameSprite),
                Kit.Picture("Badge", "medal", BadgeSize).At(-Corner, -Corner).Into(out icon.LevelSprite),
                Kit.Text("Level", Font, color: Hue.White, outline: 2).At(-Corner, -Corner).Into(out icon.LevelLabel),
                Kit.Text("Reinforcement", Font, color: Hue.Lamp, outline: 2).At(Corner, Corner).Into(out icon.AdvanceLabel),
                Kit.Picture("Tick", "tick", TickSize).Into(out icon.CheckSprite).Hidden())
            .With(new TouchBox { Width = Size, Height = Size }).With(new ClickOnDragViewHandler()).With(icon);
    }

    /// <summary>
    /// Hands the present controller back in, as UpdateFrom overwrites it.
    /// </summary>
    public void SetEmpty() => UpdateFrom(null, Controller);

    public void UpdateFrom(HeroData? hero, UiHeroIconSelectController? controller)
    {
        TargetHeroData = hero;
        Controller = controller;
        BackgroundSprite.SpriteName = hero is null ? "IconEmptyHero" : "IconHeroBg";
        FaceSprite.Owner.Active = FrameSprite.Owner.Active = LevelSprite.Owner.Active = hero is not null;
        // The controller remembers icons, not heroes, so a chosen icon that is given another hero
        // stays ticked.
        CheckSprite.Owner.Active = hero is not null && controller?.IsSelectedIcon(this) == true;
        LevelLabel.Text = $"{hero?.CurrentLevel}";
        // With no hero the comparison with null is false, so an empty slot and level 0 both give
        // no text, while level 3 gives "+3".
        AdvanceLabel.Text = hero?.ReinforceLevel.Level > 0 ? $"+{hero.ReinforceLevel.Level}" : "";
        if (hero is not null) Game.FaceIconTextureResourceManager.SetTexture(FaceSprite, hero.HeroSpec.FaceIconName);
    }

    public void Select() => CheckSprite.Owner.Active = true;

    public void Deselect() => CheckSprite.Owner.Active = false;

    protected override void Started() => Owner.Get<ClickOnDragViewHandler>()?.OnClickedEvent += (_, _) =>
    {
        if (TargetHeroData is not null) Controller?.HeroIconClicked(this);
    };
}
