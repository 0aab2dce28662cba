/*
 * Names of the data tables, for actors, voices and sounds and, under LangSpec, for texts shown to
 * the player. A text table's value is usually the constant's name without SpecName_ and the
 * underscore after LangSpec, with _Data added: SpecName_LangSpec_Tip gives LangSpecTip_Data. Some
 * values depart from that pattern, so copy the value rather than build it from the name. A changed
 * value must match the name of the table itself.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    public const string SpecName_PropActorSpec = "PropActorSpec_Data";
    /// <summary>
    /// The one name here that ends in _Settings instead of _Data, so code can't add or strip _Data
    /// for all tables alike.
    /// </summary>
    public const string SpecName_SoundSpec_SoundSourceSetting = "SoundSpec_Settings";
    public const string SpecName_HeroActorSpec = "HeroActorSpec_Data";
    public const string SpecName_HeroActorPrefabSpec = "HeroActorPrefabSpec_Data";
    public const string SpecName_HeroVoiceSpec = "HeroVoiceSpec_Data";
    public const string SpecName_LangSpec_HeroName = "LangSpecHeroName_Data";
    public const string SpecName_LangSpec_HeroDesc = "LangSpecHeroDesc_Data";
    public const string SpecName_LangSpec_ItemName = "LangSpecItemName_Data";
    /// <summary>
    /// Departs from the pattern: the value has no Desc.
    /// </summary>
    public const string SpecName_LangSpec_InformationDesc = "LangSpecInformation_Data";
    public const string SpecName_LangSpec_HeroPersonalityName = "LangSpecHeroPersonalityName_Data";
    public const string SpecName_LangSpec_HeroPersonalityDesc = "LangSpecHeroPersonalityDesc_Data";
    public const string SpecName_LangSpec_SkillName = "LangSpecSkillName_Data";
    public const string SpecName_LangSpec_SkillDesc = "LangSpecSkillDesc_Data";
    public const string SpecName_LangSpec_Stat = "LangSpecStat_Data";
    public const string SpecName_LangSpec_Location = "LangSpecLocation_Data";
    public const string SpecName_LangSpec_MessageTemplate = "LangSpecMessageTemplate_Data";
    /// <summary>
    /// Stage names are split by kind of dungeon into five tables: scenario, guerrilla, weekly,
    /// event and advent. A new kind needs its own constant here.
    /// </summary>
    public const string SpecName_LangSpec_StageNameScenario = "LangSpecStageNameScenario_Data";
    public const string SpecName_LangSpec_StageNameGuerrilla = "LangSpecStageNameGuerrilla_Data";
    public const string SpecName_LangSpec_StageNameWeekly = "LangSpecStageNameWeekly_Data";
    public const string SpecName_LangSpec_StageNameEvent = "LangSpecStageNameEvent_Data";
    public const string SpecName_LangSpec_StageNameAdvent = "LangSpecStageNameAdvent_Data";
    /// <summary>
    /// Departs from the pattern, as does the next one: the value has no Dungeon. Only the weekly
    /// and event kinds have a table of titles beside their stage names.
    /// </summary>
    public const string SpecName_LangSpec_DungeonTitleNameWeekly = "LangSpecTitleNameWeekly_Data";
    public const string SpecName_LangSpec_DungeonTitleNameEvent = "LangSpecTitleNameEvent_Data";
    public const string SpecName_LangSpec_MenuItem = "LangSpecMenuItem_Data";
    public const string SpecName_LangSpec_MenuCategory = "LangSpecMenuCategory_Data";
    public const string SpecName_LangSpec_MercenaryBroker = "LangSpecMercenaryBroker_Data";
    public const string SpecName_LangSpec_AttendUiName = "LangSpecAttendUiName_Data";
    public const string SpecName_LangSpec_ItemKind = "LangSpecItemKind_Data";
    public const string SpecName_LangSpec_FormationUiName = "LangSpecFormationUiName_Data";
    public const string SpecName_LangSpec_Speech = "LangSpecSpeech_Data";
    public const string SpecName_LangSpec_LevelActorName = "LangSpecLevelActorName_Data";
    public const string SpecName_LangSpec_Intro = "LangSpecIntro_Data";
    public const string SpecName_LangSpec_Tip = "LangSpecTip_Data";
    /// <summary>
    /// Separate from the table of advent stage names above; the two values differ only by
    /// StageName.
    /// </summary>
    public const string SpecName_LangSpec_Advent = "LangSpecAdvent_Data";
    /// <summary>
    /// Departs from the pattern: the value has Lock before Content.
    /// </summary>
    public const string SpecName_LangSpec_MainQuestContent = "LangSpecMainQuestLockContent_Data";
    public const string SpecName_LangSpec_StoryScript = "LangSpecStoryScript_Data";
    public const string SpecName_LangSpec_EventReward = "LangSpecEventReward_Data";
    public const string SpecName_LangSpec_GuildShop = "LangSpecGuildShop_Data";
    public const string SpecName_LangSpec_GuildReinforce = "LangSpecGuildReinforce_Data";
    public const string SpecName_LangSpec_SortType = "LangSpecSortType_Data";
    public const string SpecName_LangSpec_Difficulty = "LangSpecDifficulty_Data";
    public const string SpecName_LangSpec_ArcadeShop = "LangSpecArcadeShop_Data";
    public const string SpecName_LangSpec_D5Retention = "LangSpecD5Retention_Data";
}
