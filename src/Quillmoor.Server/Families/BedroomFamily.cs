namespace Quillmoor.Server.Families;

[Awaits("Inn management")]
internal sealed class BedroomFamily(Realm realm) : Family(realm)
{
    public override IEnumerable<long> BusyHeroes(Player player) => player.Account.BedInfo.Values.Select(stay => stay.UsingHeroId);
}
