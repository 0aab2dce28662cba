/*
 * Shows one reward in one of three forms that lie in the same place: a coin picture with an
 * amount, a hero's face or an item's picture, the last two with stars. Build creates all the forms
 * at once, and Show switches on the one that fits and fills it, so the same icon can be used again
 * for another reward.
 */
namespace Quillmoor;

/// <summary>One reward of a step: an amount under its picture, or a hero or an item over its stars.</summary>
public sealed class AdventRewardIcon : SceneComponent
{
    private const int IconSize = 60, IconY = 14, CaptionY = -27;

    public Sprite Coin;
    public Label Amount;
    public SceneObject HeroFrame;
    public UITexture Portrait, Hero;
    public AdventRewardListItemStarController StarController;

    public static SceneObject Build(string name, int width, out AdventRewardIcon reward)
    {
        reward = new() { Portrait = new() { Width = IconSize, Height = IconSize } };
        return Kit.Group(name,
            Kit.Picture("Coin", width: IconSize).At(0, IconY).Into(out reward.Coin),
            Kit.Text("Amount", 23, width: width).At(0, CaptionY).Into(out reward.Amount),
            new SceneObject("Portrait", 0, IconY) { reward.Portrait },
            Kit.Portrait("Hero", IconSize).At(0, IconY).Taken(out reward.HeroFrame).Into(out reward.Hero),
            AdventRewardListItemStarController.Build(out reward.StarController).At(0, CaptionY)).With(reward);
    }

    /// <summary>
    /// The meaning of the value depends on the kind: a hero's name, an item's number or an amount.
    /// Only an amount uses the icon argument.
    /// </summary>
    public void Show(AdventRewardType kind, string value, string icon)
    {
        // A kind of None hides the whole icon, and callers can read Owner.Active afterwards to
        // learn whether there is a reward.
        Owner.Active = kind != AdventRewardType.None;
        HeroFrame.Active = kind == AdventRewardType.Hero;
        Portrait.Owner.Active = kind == AdventRewardType.Item;
        StarController.Owner.Active = HeroFrame.Active || Portrait.Owner.Active;
        // Stars and amount share the line at CaptionY, so exactly one of them is active.
        Coin.Owner.Active = Amount.Owner.Active = !StarController.Owner.Active;
        switch (kind)
        {
            case AdventRewardType.Hero:
                HeroSpec hero = Game.HeroSpec.FindByName(value);
                Game.FaceIconTextureResourceManager.SetTexture(Hero, hero.FaceIconName);
                StarController.Init(hero.Grade);
                break;
            case AdventRewardType.Item:
                ItemGenBaseSpec item = Game.ItemGenSpec.FindBaseSpec(int.Parse(value, CultureInfo.InvariantCulture))!;
                Game.ItemIconTextureResourceManager.SetTexture(Portrait, item.IconName);
                StarController.Init(item.Rarity);
                break;
            // Takes the kinds that are neither hero, item nor None, so a new kind of reward is
            // drawn as an amount and its value must parse as a whole number.
            case not AdventRewardType.None:
                Coin.SpriteName = icon;
                Amount.Text = int.Parse(value, CultureInfo.InvariantCulture).ToString("#,##0", CultureInfo.CurrentCulture);
                break;
        }
    }
}
