/*
 * Turns a live hero back into the record form that CreateHeroDataFromHeroInfo reads. Items are
 * packed slot by slot, with null for an empty slot, so an item's position still tells its slot.
 * The times, pin and party id are written too, though that method does not read them back.
 */
namespace Quillmoor;

public static class HeroInfoExtensions
{
    /// <summary>The hero as the server would send it, except for its lock.</summary>
    public static HeroInfo ToHeroInfo(this HeroData heroData) => new()
    {
        InstanceID = heroData.InstanceID,
        UniqueName = heroData.HeroSpec.UniqueName,
        CurrentLevel = heroData.CurrentLevel,
        CurrentExp = heroData.CurrentExp,
        ReinfoceLevel = heroData.ReinforceLevel.Level,
        LastDungeonTimeString = heroData.LastDungeonTime.ToWireString(),
        PinIndex = heroData.PinIndex,
        HiredTimeStampString = heroData.HiredTimeStamp.ToWireString(),
        IsHiredNotiSeen = heroData.IsHired,
        OwnerPartyID = heroData.OwnerPartyID,
        EquipmentsPacked = heroData.Equipments.ConvertAll(item => item?.Pack()!),
        HeroSkill = heroData.HeroSkill.GenSkillInfo(),
        ExplorationPoint = heroData.ExplorationPoint,
        BlacksmithPoint = heroData.BlacksmithPoint,
        CookPoint = heroData.CookPoint,
        AlchemyPoint = heroData.AlchemyPoint,
        BuildPoint = heroData.BuildPoint,
    };
}
