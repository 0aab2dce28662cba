/*
 * Describes a hero as it is sent, together with its skills, its packed equipment and the small
 * requests that act on one hero. HeroInfo is the shared shape that rewards, gachas, evolution and
 * the inventory refresh embed, so a change to its fields reaches those messages too. The requests
 * name a hero by id alone.
 */
using Kestrom.Engine.Serialize;

namespace Orvane.Network.API.Definitions.PacketInfo;

public class HeroInfo
{
    public long InstanceID;
    public string UniqueName;
    public int CurrentLevel;
    public long CurrentExp;
    public int ReinfoceLevel;
    public int ReinfocePoint;
    public string LastDungeonTimeString;
    /// <summary>0: no pin.</summary>
    public int PinIndex;
    public string HiredTimeStampString;
    public bool IsHiredNotiSeen;
    public long OwnerPartyID;
    [HasPlaces] public List<ItemInfo> EquipmentsPacked;
    public SkillInfo HeroSkill;
    public bool IsLocked;
    /// <summary>Mastery points; a negative one was not sent and stands for the base value of the hero's row.</summary>
    public int ExplorationPoint = -1;
    /// <summary>
    /// The default is -1 and not 0, because 0 is a real amount and could not be told from a value
    /// left out.
    /// </summary>
    public int BlacksmithPoint = -1;
    public int CookPoint = -1;
    public int AlchemyPoint = -1;
    public int BuildPoint = -1;
    public UTCDateTime AcquiredTime;
}

public class SkillInfo
{
    public int SkillLevel;
    public List<string> ActiveSkillNames;
    public List<int> PassiveSkillIDs;
}

public class ActiveSkill { public string Name; }
public class PassiveSkill { public int Id; }

public class AccountMascotInfo
{
    public int SetID { get; set; }
    public HeroGrade Grade { get; set; }
}

public class HireNotiCheckInfo { public long HeroID; }

public class HeroLockInfo
{
    public long HeroID;
    public bool IsLock;
}
