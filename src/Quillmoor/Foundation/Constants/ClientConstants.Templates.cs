/*
 * Paths of the templates from which cameras, damage numbers, indicators over heads and event
 * dungeon buttons are made. They use forward slashes and carry no file ending.
 * CommonProcedure.CreateInstance gives null for a path without a template, so a mistyped path
 * shows up at the caller and not here. When a template moves, its path must change with it.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    public const string PrefabLocationPvpCameraBase = "System/PvpCameraBase";
    public const string PrefabLocationPvpAudioListnerBase = "System/PvpAudioListnerBase";
    public const string PrefabLocationDamageText = "UI2/DamageText";
    public const string PrefabLocationDamageNum = "UI2/DamageNum";
    public const string PrefabLocationBossLifeMeter = "UI2/Dungeon/BossLifeMeter";
    /// <summary>
    /// Friend and enemy have separate gauges, so a change to the look of one must be repeated in
    /// the other.
    /// </summary>
    public const string PrefabLocationHeadEventHPGaugeFriend = "UI2/HeadEvent/HPGaugeFriend";
    public const string PrefabLocationHeadEventHPGaugeEnemy = "UI2/HeadEvent/HPGaugeEnemy";
    public const string PrefabLocationHeadEventSpeechBubble = "UI2/HeadEvent/SpeechBubble";
    /// <summary>
    /// The peddler has three indicators: this one, one for completion and one for others.
    /// </summary>
    public const string PrefabLocationHeadEventPeddler = "UI2/HeadEvent/PeddlerIndicator";
    public const string PrefabLocationHeadEventPeddlerComplete = "UI2/HeadEvent/PeddlerCompleteIndicator";
    public const string PrefabLocationHeadEventPeddlerOhtres = "UI2/HeadEvent/PeddlerOthersIndicator";
    public const string PrefabLocationHeadEventHarvestMaintenanceExpense = "UI2/HeadEvent/HarvestMaintenanceExpenseIndicator";
    public const string PrefabLocationHeadEventEvolutionCompleted = "UI2/HeadEvent/EvolutionCompletedIndicator";
    public const string PrefabLocationHeadEventSimpleStringEffect = "UI2/HeadEvent/SimpleStringEffectHeadEvent";
    public const string PrefabLocationHeadEventMercenaryTrade = "UI2/HeadEvent/MercenaryTradeIndicator";
    /// <summary>
    /// Each kind of boosted work has its own indicator: cooking, modifying items, alchemy and
    /// reinforcing a floor.
    /// </summary>
    public const string PrefabLocationHeadEventBoostCooking = "UI2/HeadEvent/BoostCookingIndicator";
    public const string PrefabLocationHeadEventBoostModifyingItem = "UI2/HeadEvent/BoostModifyingItemIndicator";
    public const string PrefabLocationHeadEventBoostAlchemy = "UI2/HeadEvent/BoostAlchemyIndicator";
    public const string PrefabLocationHeadEventBoostFloorReinforce = "UI2/HeadEvent/BoostFloorReinforceIndicator";
    /// <summary>
    /// The honor arena has one indicator for a winner and another for when there is none.
    /// </summary>
    public const string PrefabLocationHeadEventHonorArenaWinner = "UI2/HeadEvent/HonorArenaWinnerIndicator";
    public const string PrefabLocationHeadEventHonorArenaEmptyWinner = "UI2/HeadEvent/HonorArenaEmptyWinnerIndicator";
    public const string PrefabLocationHeadEventEventQuest = "UI2/HeadEvent/EventQuestIndicator";
    /// <summary>
    /// The last two steps of these button paths are the same name, a directory and the template in
    /// it, so a new button needs its name twice.
    /// </summary>
    public const string EventDungoneButtonGorvath = "UI2/EventDungeonButtons/Gorvath/Gorvath";
    public const string EventDungoneButtonLindelle = "UI2/EventDungeonButtons/Lindelle/Lindelle";
    public const string EventDungoneButtonGuerrilla = "UI2/EventDungeonButtons/Guerrilla/Guerrilla";
    public const string EventDungoneButtonSummer = "UI2/EventDungeonButtons/Summer/Summer";

    // Numbers over a body that was hit
}
