/*
 * Names builds, languages, platforms, mail actions and guild roles and floors; inserting a member
 * in an unnumbered list shifts those after it.
 */
namespace Orvane.Network.API.Definitions.Types;

/// <summary>
/// Max is 5, the count of real builds before it.
/// </summary>
public enum BuildType { Global, Japan, America, Taiwan, ZEV, Max }
public enum LanguageType { English, Korean, Chinese, Japanese, Indonesian, Spanish, Portuguese }
public enum PlatformTypes { DEV, GOOGLE, APPLE, FACEBOOK, TWITTER }
public enum MailActionTypes
{
    Invalid = 0,
    IssueMoney = 1,
    IssueEquipmentItemAction = 2,
    IssueMiscItemAction = 3,
    IssueHeroAction = 4,
    FriendRequest = 5,
    TextMail = 6,
}

public enum GuildMemberType { Invalid, Member, ViceMaster, Master }
public enum GuildFloorType { MemberManage, Warehouse, TrainingRoom, ExplorationManage, Cellar, MAX }
