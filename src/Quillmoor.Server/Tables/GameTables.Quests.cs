/*
 * Opens the tables of quests, pub requests, missions and events, building a manager when it is
 * first asked for and keeping it.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public AdventQuestSpecManager AdventQuests => field ??= new(Source);

    public AdventRewardServerSpecManager AdventRewards =>
        field ??= new(new SpecLoader<AdventRewardSpec>(Source, SharedConstants.SpecName_AdventRewardSpec));

    public AdventCalendar Advent => field ??= new(Source);

    public CollectEventSpecManager CollectEvents => field ??= new(Source);

    /// <summary>
    /// Takes the PubRequests manager that MainQuests also gets, so whichever is read first builds
    /// it for both.
    /// </summary>
    public EventQuestSpecManager EventQuests => field ??= new(Source, PubRequests);

    public EventRewardSpecManager EventRewards => field ??= new(Source);

    public MainQuestSpecManager MainQuests => field ??= new(Source, PubRequests);

    public PubRequestSpecManager PubRequests => field ??= new(Source);

    public QuestSpecManager Missions => field ??= new(Source);
}
