/*
 * Exchanges medals for prizes in the clearing house. The reward gacha names a table besides the
 * entry and pays in medals, gold and stamina; the other request has just a UniqueIndex, and the
 * answers bring a hero, equipment or materials. The gacha answers report the medals used, so the
 * receiver can deduct them.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class GameRoomClearingHouseInitTimeResponseInfo
{
    public UTCDateTime InitTime;
    public int DailyShopDataSpecIndex;
}

public class GameRoomClearingHouseRewardGachaRequestInfo
{
    public int UniqueIndex;
    public int RewardGachaTableIndex;
}

public class GameRoomClearingHouseRewardGachaResponseInfo
{
    public int UseMedal;
    public int RewardMedal;
    public int RewardGold;
    public int RewardStamina;
}

public class GameRoomClaeringHouseGachaRequestInfo { public int UniqueIndex; }

public class GameRoomClaeringHouseHeroGachaResponseInfo
{
    public HeroInfo Hero;
    public int UseMedal;
}

public class GameRoomClearingHouseEquipGachaResponseInfo
{
    public List<ItemInfo> NewEquips;
    public int UseMedal;
}

public class GameRoomClearingHouseMaterialGachaResponseInfo
{
    public List<ItemInfo> ResultItems;
    public int UseMedal;
}
