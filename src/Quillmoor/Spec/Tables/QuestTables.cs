/*
 * Ties quests, requests, adverts of events, notices and story scripts to their tables. Each
 * manager takes its rows as they stand when it is constructed; nothing here indexes them or links
 * one table to another.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class QuestSpecManager() : SpecTable<QuestSpec>("QuestSpec_Quest");

[Awaits("Quests")]
public sealed class PubRequestSpecManager() : SpecTable<PubRequestSpec>("PubRequestSpec_Data");

[Awaits("Quests")]
public sealed class AdventSpecManager() : SpecTable<AdventSpec>("AdventSpec_Data");

[Awaits("Quests")]
public sealed class AdventQuestSpecManager() : SpecTable<AdventQuestSpec>("AdventSpec_DungeonQuest");

[Awaits("Quests")]
public sealed class AdventRewardSpecManager() : SpecTable<AdventRewardSpec>("AdventSpec_Reward");

/// <summary>
/// Main quests are read from the PubRequestSpec group, as event quests are, and not from QuestSpec.
/// </summary>
[Awaits("Quests")]
public sealed class MainQuestSpecManager() : SpecTable<MainQuestSpec>("PubRequestSpec_Main");

[Awaits("Quests")]
public sealed class EventQuestSpecManager() : SpecTable<EventQuestSpec>("PubRequestSpec_Event");

/// <summary>
/// This table's name has no "Spec" in it, unlike the others here.
/// </summary>
[Awaits("Quests")]
public sealed class CollectEventSpecManager() : SpecTable<CollectEventSpec>("CollectEvent_Data");

[Awaits("Quests")]
public sealed class EventRewardSpecManager() : SpecTable<EventRewardSpec>("EventRewardSpec_Data");

[Awaits("Main screen")]
public sealed class NoticeSpecManager() : SpecTable<NoticeSpec>("NoticeSpec_Data");

[Awaits("Attendance")]
public sealed class D5RetentionSpecManager() : SpecTable<D5RetentionSpec>("D5RetentionSpec_Data");

[Awaits("Quests")]
public sealed class StoryScriptSpecManager() : SpecTable<StoryScriptSpec>("StoryScriptSpec_Data");
