/*
 * Holds the account's limits, sorting preferences, collections, parties and events.
 * InitCollections fills most of it from an AccountInfo. The labour parties and EventInfo aren't
 * among that: others set the parties, and ReloadEventInfo fetches the events, then raises
 * OnEventInfoLoaded once the event atlas has been reloaded.
 */
namespace Quillmoor;

// Limits, preferences, heroes, parties, floors and events.
public sealed partial class AccountData
{
    public event Action? OnEventInfoLoaded;

    public int EquipItemInventorySize { get; set; }

    public int MiscItemInventorySize { get; set; }

    public int HeroInventorySize { get; set; }

    public int PartyMaxCount { get; set; }

    public HeroSortingType HeroSortingMethod { get; set; }

    public EquipSortingType ItemSortingMethod { get; set; }

    public List<string> CollectedHeroSet { get; private set; } = [];

    public List<string> MaxLevelHeroSet { get; private set; } = [];

    /// <summary>Those who have reached their highest level.</summary>
    public EventTally FinishedHeroes { get; } = new(LimitedEventType.HeroMaxLevel);

    /// <summary>
    /// The server's Upgrades step KeyMascotsByLine keys the saved member of this name by the
    /// mascot's SetID.
    /// </summary>
    public Dictionary<long, AccountMascotInfo> AccountMascotUnlockState { get; private set; } = [];

    public AccountMascotInfo? AccountMascot { get; set; }

    public Dictionary<long, PartyInfo> PartyInfo { get; private set; } = [];

    public Dictionary<long, InfinitePartyInfo> InfinitePartyInfo { get; private set; } = [];

    public Dictionary<long, FloorReinforceStatusInfo> FloorReinforceStatus { get; private set; } = [];

    public Dictionary<BoostWorkType, List<UTCDateTime>> BoostTimeController { get; private set; } = [];

    public AutoSkillFlagManager AutoSkillFlagManager { get; } = new();

    public HeroLaborEventParty? CookParty { get; set; }

    public HeroLaborEventParty? ItemModifyParty { get; set; }

    public HeroLaborEventParty? AlchemyParty { get; set; }

    /// <summary>By the id of the floor that they work on.</summary>
    public Dictionary<long, HeroLaborEventParty> FloorReinforceLaborParties { get; } = [];

    /// <summary>The limited-time events that run now.</summary>
    public EventInfo? EventInfo { get; set; }

    public EventTally CollectedRewards { get; } = new(LimitedEventType.ItemCollect);

    /// <summary>Asks the server for its events; whoever draws them hears of it when their pictures are there.</summary>
    public void ReloadEventInfo() => Game.Network.EventInfoRetrieve.Retrieve(events =>
    {
        // Set before the atlas is reloaded, so handlers of OnEventInfoLoaded find the new events
        // here. Until they are called, the events may be newer than their pictures.
        EventInfo = events;
        Game.ResourceManager.AtlasLoader.ReloadEventAtlas(() => OnEventInfoLoaded?.Invoke());
    }, Game.NetworkEnvironment.FailOverThenRepeat(ReloadEventInfo));

    /// <summary>
    /// Adding the same handler twice makes it run twice per reload.
    /// </summary>
    public void AddOnEventInfoLoadedEvent(Action handler) => OnEventInfoLoaded += handler;

    public void SetAutoSkillFlag(StageType type, bool isOn) => AutoSkillFlagManager.SetAutoSkillFlag(type, isOn);

    /// <summary>
    /// Most collections are replaced, so a reference fetched before this call no longer follows the
    /// account. FinishedHeroes, CollectedRewards and AutoSkillFlagManager stay the same objects and
    /// are loaded in place.
    /// </summary>
    private void InitCollections(AccountInfo info)
    {
        EquipItemInventorySize = info.invensizeequip;
        MiscItemInventorySize = info.invensizematerial;
        HeroInventorySize = info.invenSizeHero;
        PartyMaxCount = info.maxpartysize;
        // Null or a text that names no value makes TryParse return false and leaves the preference
        // as it was. The items' order is only looked at once the heroes' has been read.
        if (Enum.TryParse(info.sortingmethodhero, out HeroSortingType heroes))
        {
            HeroSortingMethod = heroes;
            if (Enum.TryParse(info.sortingmethoditem, out EquipSortingType items)) ItemSortingMethod = items;
        }

        // From here on, references are taken over without copying, so info shouldn't be altered
        // afterwards for other ends.
        CollectedHeroSet = info.CollectedHeroSet;
        MaxLevelHeroSet = info.MaxLevelHeroSet;
        // Only the number of finished heroes is known, so zeros stand in for the entries: a count
        // of 3 loads 0, 0, 0. A negative count throws.
        FinishedHeroes.Load(Enumerable.Repeat(0, info.HeroMaxLevelCount));
        AccountMascotUnlockState = info.AccountMascotUnlockState;
        AccountMascot = info.AccountMascot;
        PartyInfo = info.PartyInfo;
        InfinitePartyInfo = info.InfinitePartyInfo;
        FloorReinforceStatus = info.FloorReinforceStatus;
        BoostTimeController = info.BoostTimeController;
        CollectedRewards.Load(info.CollectEventReceivedRewards);
        AutoSkillFlagManager.Init(info);
    }
}
