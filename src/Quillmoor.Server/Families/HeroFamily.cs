namespace Quillmoor.Server.Families;

internal sealed class HeroFamily(Realm realm) : Family(realm)
{
    /// <summary>The heroes with whom every inn begins, each with the simplest weapon. The collection remembers who has had them.</summary>
    public override void Prepare(Player player)
    {
        foreach (HeroSpec spec in Tables.Heroes.HeroList.Where(hero => hero.GivenAtInitialization))
        {
            if (player.Account.CollectedHeroSet.Contains(spec.UniqueName)) continue;
            ItemGenBaseSpec weapon = Outfit.Fitting(Tables, spec.HeroClassType, ItemSlotType.Weapon).MinBy(item => item.Rarity)!;
            Outfit.GivePlain(Realm, Roster.Hire(player, spec), ItemSlotType.Weapon, weapon);
        }
    }

    public override void CatchUp(Player player) => Realm.HeroMaxLevelEvent.CatchUp(player);

    [Operation("/hero/lock")]
    public void SetLock(Player player, HeroLockInfo request) => Roster.Find(player, request.HeroID).IsLocked = request.IsLock;
}
