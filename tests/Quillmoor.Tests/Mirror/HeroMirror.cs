/*
 * Compares the hired heroes, the items they wear, the collected heroes and the mascots. Heroes of
 * both sides are brought to HeroInfo, so the same Describe and DescribeWorn write the texts that
 * are compared. A value missing from these texts is not checked.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class HeroMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        List<HeroData> heroes = client.HeroManager.AllHiredHeroes;
        check.SameEntries(
            "heroes",
            heroes.Select(hero => Describe(hero.ToHeroInfo(), hero.IsLocked)),
            server.Heroes.Select(hero => Describe(hero, hero.IsLocked)));
        check.SameEntries(
            "worn items",
            heroes.Select(hero => hero.ToHeroInfo()).SelectMany(DescribeWorn),
            server.Heroes.SelectMany(DescribeWorn));
        check.SameEntries("collected heroes", client.AccountData.CollectedHeroSet, server.Account.CollectedHeroSet);
        check.SameEntries(
            "mascots",
            client.AccountData.AccountMascotUnlockState.Values.Select(mascot => (mascot.SetID, mascot.Grade)),
            server.Account.AccountMascotUnlockState.Values.Select(mascot => (mascot.SetID, mascot.Grade)));
    }

    /// <summary>
    /// The lock is passed apart from the hero because the client's is read from HeroData, not from
    /// the HeroInfo made of it.
    /// </summary>
    private static string Describe(HeroInfo hero, bool isLocked)
    {
        HeroSpec kind = Game.HeroSpec.FindByName(hero.UniqueName);
        // Each mastery is resolved together with the kind's own value, in the same way for both
        // sides. The order is exploration, blacksmith, cook, alchemy, building, so a report reads
        // like "mastery 1/2/3/4/5".
        int[] mastery =
        [
            HeroInfoStats.MasteryOrDefault(hero.ExplorationPoint, kind.ExplorationPoint),
            HeroInfoStats.MasteryOrDefault(hero.BlacksmithPoint, kind.BlacksmithPoint),
            HeroInfoStats.MasteryOrDefault(hero.CookPoint, kind.CookPoint),
            HeroInfoStats.MasteryOrDefault(hero.AlchemyPoint, kind.AlchemyPoint),
            HeroInfoStats.MasteryOrDefault(hero.BuildPoint, kind.BuildPoint),
        ];
        return $"{hero.InstanceID} {hero.UniqueName} +{hero.ReinfoceLevel}, level {hero.CurrentLevel}, experience {hero.CurrentExp}, "
            + $"skill {hero.HeroSkill.SkillLevel}, mastery {string.Join('/', mastery)}{(isLocked ? ", locked" : "")}";
    }

    /// <summary>
    /// Slots are numbered before the empty ones are dropped: with slot 0 empty, an item in the next
    /// is still "in slot 1". The same item in another slot or on another hero is a difference.
    /// </summary>
    private static IEnumerable<string> DescribeWorn(HeroInfo hero) => hero.EquipmentsPacked.Index()
        .Where(slot => slot.Item is not null)
        .Select(slot => $"{ItemMirror.Describe(slot.Item)} in slot {slot.Index} of {hero.InstanceID}");
}
