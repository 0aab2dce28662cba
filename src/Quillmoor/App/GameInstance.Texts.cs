/*
 * Holds the text tables, which begin null and are assigned by GameInstance while it loads. StartUp
 * runs InitializeLanguage before InitializeSpecManagersBeforePatchLoad, so Language is already
 * settled when tables are built, and that order must stay. Apart from ItemNameLangSpec and
 * StatNameSpec, the properties share the type LangSpecManager. The compiler therefore cannot
 * notice when two of them are swapped in an assignment, and the mistake would show only as wrong
 * words on the screen.
 */
namespace Quillmoor;

/// <summary>The texts of the game data in the player's language.</summary>
public sealed partial class GameInstance
{
    public LangSpecManager HeroNameLangSpec { get; private set; }
    public ItemNameLangSpecManager ItemNameLangSpec { get; private set; }
    public LangSpecManager SkillNameLangSpec { get; private set; }
    public LangSpecManager HeroDescLangSpec { get; private set; }
    public LangSpecManager SkillDescLangSpec { get; private set; }
    public LangSpecManager InformationLangSpec { get; private set; }
    public LangSpecManager HeroPersonailtyNameLangSpec { get; private set; }
    public LangSpecManager HeroPersonailtyDescLangSpec { get; private set; }
    public StatNameLangSpecManager StatNameSpec { get; private set; }
    public LangSpecManager MessageTemplateNameLangSpec { get; private set; }
    public LangSpecManager LocationNameLangSpec { get; private set; }
    /// <summary>
    /// Stage names are split by mode, as the stage tables are. GetStageSpecManager chooses stage
    /// data but no names, so code that shows a stage has to pick the matching text table itself.
    /// </summary>
    public LangSpecManager StageNameScenarioLangSpec { get; private set; }
    public LangSpecManager StageNameGuerrillaLangSpec { get; private set; }
    public LangSpecManager StageNameWeeklyLangSpec { get; private set; }
    public LangSpecManager StageNameAdventLangSpec { get; private set; }
    public LangSpecManager StageNameEventLangSpec { get; private set; }
    public LangSpecManager IntroLangSpec { get; private set; }
    /// <summary>
    /// Weekly and event dungeons have a table of titles besides the one with their stage names; the
    /// two are separate lookups.
    /// </summary>
    public LangSpecManager DungeonTitleNameWeeklyLangSpec { get; private set; }
    public LangSpecManager DungeonTitleNameEventLangSpec { get; private set; }
    public LangSpecManager MenuCategoryLangSpec { get; private set; }
    public LangSpecManager MenuItemLangSpec { get; private set; }
    public LangSpecManager QuestMissionTextLang { get; private set; }
    public LangSpecManager QuestAchievementTitleLang { get; private set; }
    public LangSpecManager PubRequestTitleLang { get; private set; }
    public LangSpecManager PubRequestDescLang { get; private set; }
    public LangSpecManager PubRequestClientLang { get; private set; }
    public LangSpecManager PubRequestConditionLang { get; private set; }
    public LangSpecManager StoryScriptLang { get; private set; }
    public LangSpecManager HeroClassTypeNameLang { get; private set; }
    public LangSpecManager HeroClassTypeDescNameLang { get; private set; }
    public LangSpecManager AttendUiNameLang { get; private set; }
    public LangSpecManager FormationUiNameLang { get; private set; }
    public LangSpecManager CashShopLang { get; private set; }
    public LangSpecManager InfiniteShopLang { get; private set; }
    public LangSpecManager InnManagementLang { get; private set; }
    public LangSpecManager ItemKindLang { get; private set; }
    public LangSpecManager SpeechLang { get; private set; }
    public LangSpecManager LevelActorNameLang { get; private set; }
    /// <summary>
    /// LoadingScreen takes a random tip from here as soon as PrepareLoading runs, and another after
    /// every two seconds or so while it is shown. This table must therefore be in memory before
    /// that screen appears, ahead of anything loaded behind it.
    /// </summary>
    public LangSpecManager PlayTipLang { get; private set; }
    public LangSpecManager MainQuestContentLang { get; private set; }
    public LangSpecManager DifficultyLang { get; private set; }
    public LangSpecManager ArcadeShopLang { get; private set; }
    public LangSpecManager D5RetentionLang { get; private set; }
    public LangSpecManager MercenaryBrokerLang { get; private set; }
    public LangSpecManager AdventLang { get; private set; }
    public LangSpecManager NoticeTitleLang { get; private set; }
    public LangSpecManager GuildShopLang { get; private set; }
    public LangSpecManager GuildReinforceLang { get; private set; }
    public LangSpecManager EventRewardLang { get; private set; }
    public LangSpecManager SortTypeLang { get; private set; }
    public LangSpecManager LuckyShopLang { get; private set; }
}
