namespace Quillmoor;

/// <summary>What a card of a draw hides: a hero or an item.</summary>
/// <param name="Grade">Of a hero too.</param>
/// <param name="Portrait">A picture for a card that is too large for an icon; items have none.</param>
public sealed record GachaPrize(string Name, Rarity Grade, bool IsHonor, Action<StandardIconHandler> FillIcon, string? Portrait = null)
{
    public bool IsRare => Grade >= Rarity.Grade5;

    /// <summary>Among others it stays face down until all have been dealt.</summary>
    public bool KeepsSuspense => IsRare || IsHonor;

    public static GachaPrize Of(HeroData hero) => new(
        Game.HeroNameLangSpec.FindByName(hero.HeroSpec.UiNameId),
        (Rarity)hero.HeroSpec.Grade,
        IsHonor: HonorHeroDataProcedure.IsHonorHero(hero.HeroSpec),
        icon => icon.UpdateFrom(hero, forDisplay: false),
        Portrait: $"portrait_{hero.HeroSpec.ActorName}");

    public static GachaPrize Of(ItemInstance item) =>
        new(ItemTexts.Name(item), item.ItemRarity, IsHonor: false, icon => icon.UpdateFrom(item, forDisplay: false));
}
