/*
 * Splits the loading of the game's tables into an ordered list of methods that fill the spec and
 * text properties of GameInstance. LoadSpecsCoroutine goes through the list from first to last,
 * waits a frame between steps unless told not to, and counts the finished ones in SpecLoadedCount.
 * The steps take and return nothing: they pass results on through the properties, so an object
 * that a constructor needs must be set by an earlier line or step. GameTables and RandomGenerator
 * are used from the first step on but set by none, so they must be ready before loading starts.
 */
namespace Quillmoor;

// A step is about as much as fits into a frame of the loading screen, and may use what the earlier ones have loaded.
public sealed partial class GameInstance
{
    /// <summary>
    /// Builds a new array of 21 delegates at each read. SpecLoadedCountMax takes its length, so
    /// progress runs from 0 to 21 and a step added here is counted without further change; a method
    /// left out is not run by the loading, and its properties stay unset. When waiting is on, 20
    /// frame waits lie between the 21 steps. If a step throws, the later ones don't run and the
    /// count stays at those done, which is 2 when LoadDescriptions fails.
    /// </summary>
    private Action[] LoadingSteps =>
    [
        LoadBasics, LoadSkills, LoadDescriptions, LoadStageNames, LoadMenuAndMissionTexts, LoadCommissionTexts, LoadClassAndShopTexts,
        LoadStoryAndInnTexts, LoadHeroes, LoadBodies, LoadLevelsAndCampaign, LoadOtherStages, LoadBehaviour, LoadSoundsAndMenus,
        LoadMissionsAndShops, LoadFloors, LoadWorkshops, LoadRankings, LoadQuests, LoadEvents, LoadGuildsAndGames,
    ];

    /// <summary>
    /// Has to stay first: LoadSkills takes BuffSpecManager and ItemGenSpec from here, LoadHeroes
    /// relies on BuildLocalizingSpecManager, and LoadGuildsAndGames, 20 steps later, takes
    /// ItemGenSpec again.
    /// </summary>
    private void LoadBasics()
    {
        // Replaces the built-in interface texts set by InitializeSpecManagersBeforePatchLoad. A
        // failure to read the patched ones is caught inside and leads back to the built-in ones,
        // whereas an exception from a line below leaves the step and ends the loading.
        ReloadInterfaceStrings();
        QuillmoorConstantSpecManager = new(GameTables.Load<QuillmoorConstantSpec>(SharedConstants.SpecName_QuillmoorConstantsSpec), isZev: false);
        BuildLocalizingSpecManager = BuildLocalizingSpecManager.Create();
        D5RetentionSpecManager = new(GameTables.Source);
        // The SwearWordSpecManager only turns the table and the edition into a word list. The
        // filter gets that list, and no property keeps the manager.
        SwearFilter =
            new(new SwearWordSpecManager(
                SharedConstants.Edition, GameTables.Load<SwearWordSpec>(SharedConstants.SpecName_SwearWordSpec)).SwearWordList, '-');
        // Must stay above ItemDropSetManager, whose constructor gets this object. With the two
        // swapped, a first loading would hand over an unset property, and a repeated one the
        // object of the loading before.
        ItemGenSpec = new(GameTables.Source, RandomGenerator);
        PlayerLevelSpec = new(GameTables.Load<PlayerLevelSpec>(SharedConstants.SpecName_PlayerExpSpec));
        BuffSpecManager = new(GameTables.Source);
        ItemDropSetManager = new(GameTables.Load<ItemDropSetSpec>(SharedConstants.SpecName_DropSetSpec_Data), ItemGenSpec, RandomGenerator);
    }

    /// <summary>
    /// Needs LoadBasics done. When the tables are loaded a second time, the old SkillSpec, built
    /// with the former BuffSpecManager, stays in place until this step runs, so the two don't match
    /// in between.
    /// </summary>
    private void LoadSkills()
    {
        SkillSpec = new(
            GameTables.Load<SkillSpec>(SharedConstants.SpecName_SkillSpec),
            GameTables.Load<CarpetEffectSpec>(SharedConstants.SpecName_CarpetEffectSpec),
            BuffSpecManager);
        PassiveSkillSpec = new(GameTables.Load<PassiveSkillSpec>(SharedConstants.SpecName_PassiveSkillSpec));
        // The table's name goes in twice, once to read the rows and once for the manager itself,
        // so a change of table has to touch both.
        ItemNameLangSpec = new(
            GameTables.Load<LangSpec>(ClientConstants.SpecName_LangSpec_ItemName), ClientConstants.SpecName_LangSpec_ItemName,
            GameTables.Reader.Player, RandomGenerator,
            ItemGenSpec);
        HeroNameLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_HeroName);
        SkillNameLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_SkillName);
        HeroDescLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_HeroDesc);
        HeroPersonailtyNameLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_HeroPersonalityName);
    }

    private void LoadDescriptions()
    {
        StatNameSpec = StatNameLangSpecManager.Create();
        HeroPersonailtyDescLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_HeroPersonalityDesc);
        SkillDescLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_SkillDesc);
        InformationLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_InformationDesc);
        MessageTemplateNameLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_MessageTemplate);
        LocationNameLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_Location);
    }

    /// <summary>
    /// Reads names only. The stages they belong to come later: scenario in LoadLevelsAndCampaign,
    /// guerrilla, weekly and event in LoadOtherStages, advent in LoadQuests. Code that shows a
    /// stage with its name has to wait for both.
    /// </summary>
    private void LoadStageNames()
    {
        StageNameScenarioLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_StageNameScenario);
        StageNameGuerrillaLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_StageNameGuerrilla);
        StageNameWeeklyLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_StageNameWeekly);
        StageNameAdventLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_StageNameAdvent);
        StageNameEventLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_StageNameEvent);
        DungeonTitleNameWeeklyLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_DungeonTitleNameWeekly);
        DungeonTitleNameEventLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_DungeonTitleNameEvent);
    }

    private void LoadMenuAndMissionTexts()
    {
        MenuCategoryLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_MenuCategory);
        MenuItemLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_MenuItem);
        // The name is a plain literal here, as in several steps below, so a misspelling compiles
        // and shows only when the table is read.
        QuestMissionTextLang = GameTables.LoadTexts("LangSpecQuestMissionText_Data");
        QuestAchievementTitleLang = GameTables.LoadTexts("LangSpecQuestAchievementTitle_Data");
    }

    /// <summary>
    /// Texts alone, in step 6; the requests themselves follow in step 17 with
    /// PubRequestSpecManager.
    /// </summary>
    private void LoadCommissionTexts()
    {
        PubRequestTitleLang = GameTables.LoadTexts("LangSpecPubRequestTitle_Data");
        PubRequestDescLang = GameTables.LoadTexts("LangSpecPubRequestDesc_Data");
        PubRequestClientLang = GameTables.LoadTexts("LangSpecPubRequestClient_Data");
        PubRequestConditionLang = GameTables.LoadTexts("LangSpecPubRequestCondition_Data");
    }

    private void LoadClassAndShopTexts()
    {
        StoryScriptLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_StoryScript);
        HeroClassTypeNameLang = GameTables.LoadTexts("LangSpecHeroClassType_Data");
        HeroClassTypeDescNameLang = GameTables.LoadTexts("LangSpecHeroClassTypeDescription_Data");
        AttendUiNameLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_AttendUiName);
        FormationUiNameLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_FormationUiName);
        CashShopLang = GameTables.LoadTexts("LangSpecCashShop_Data");
        InfiniteShopLang = GameTables.LoadTexts("LangSpecInfiniteShop_Data");
    }

    private void LoadStoryAndInnTexts()
    {
        // Takes no arguments, so the call doesn't show what it relies on. Read the constructor
        // before moving it to before or after a text table such as StoryScriptLang.
        StoryScriptManager = new();
        InnManagementLang = GameTables.LoadTexts("LangSpecInnManagement_Data");
        ItemKindLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_ItemKind);
        SpeechLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_Speech);
        LevelActorNameLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_LevelActorName);
        MainQuestContentLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_MainQuestContent);
        DifficultyLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_Difficulty);
        ArcadeShopLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_ArcadeShop);
        D5RetentionLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_D5Retention);
    }

    private void LoadHeroes()
    {
        LevelUp = new(GameTables.Load<LevelUpSpec>(SharedConstants.SpecName_LevelExpSpec));
        HeroEvolutionSpec = new(GameTables.Load<HeroEvolutionSpec>(SharedConstants.SpecName_HeroEvolutionSpec));
        HeroReinforceSpec = new(GameTables.Load<HeroReinforceSpec>(SharedConstants.SpecName_HeroReinforceSpec));
        // Takes its rows from two tables, heroes first and personalities second, and a filter that
        // decides by hero name.
        HeroSpec = new(
            GameTables.Load<HeroSpec>(SharedConstants.SpecName_HeroSpec),
            GameTables.Load<HeroPersonalitySpec>(SharedConstants.SpecName_HeroPersonalitySpec),
            RandomGenerator,
            name => BuildLocalizingSpecManager.IsSkippingHero(name, SharedConstants.Edition));
    }

    /// <summary>
    /// These constructors show no inputs, but the step has a fixed place all the same, since
    /// LevelSpec must exist before LoadLevelsAndCampaign.
    /// </summary>
    private void LoadBodies()
    {
        HeroActorSpec = new();
        HeroActorPrefabSpec = new();
        PropActorSpec = new();
        LevelSpec = new();
    }

    private void LoadLevelsAndCampaign()
    {
        // Both Create calls get the LevelSpec made in the step before, and what they may return is
        // not kept here. Run ahead of LoadBodies, they would get an unset property.
        LevelActorFeatureSpecManager.Create(LevelSpec);
        LevelAnimSpecManager.Create(LevelSpec);
        ScenarioDungeonStageSpec = new(GameTables.Source);
    }

    private void LoadOtherStages()
    {
        WeeklyDungeonStageSpec = new(GameTables.Source);
        GuerrillaDungeonStageSpec = new(GameTables.Source);
        InfiniteDungeonStageSpec = new(GameTables.Source);
        EventDungeonStageSpec = new(GameTables.Source);
        WaveSpec = new(GameTables.Load<WaveSpec>(SharedConstants.SpecName_WaveSpec));
    }

    private void LoadBehaviour()
    {
        TacticsManager = TacticsSpecManager.Create();
        ExplorationSpec = new(GameTables.Source, RandomGenerator);
        MercenaryBrokerSpec = new(GameTables.Source);
        SpeechSpecManager = new();
        MercenaryBrokerLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_MercenaryBroker);
    }

    private void LoadSoundsAndMenus()
    {
        LevelPickingSoundSpecManager = new();
        HeroVoiceSpecManager = new();
        MenuCategorySpec = new();
        MenuItemSpec = new();
    }

    private void LoadMissionsAndShops()
    {
        QuestSpecManager = new(GameTables.Source);
        CashShopSpecManager = new(GameTables.Source);
        GachaSpecManager = new(GameTables.Source, RandomGenerator);
        HonorShopSpecManager = new(GameTables.Source, RandomGenerator);
        // The three tables share one row type, so the compiler accepts them in any order. Only
        // their position tells the manager which is the regular one, which the event one and which
        // the comeback one.
        AttendSpecManager = new(
            GameTables.Load<AttendSpec>(SharedConstants.SpecName_AttendSpec), GameTables.Load<AttendSpec>(SharedConstants.SpecName_AttendEventSpec),
            GameTables.Load<AttendSpec>(SharedConstants.SpecName_AttendComebackSpec));
        MailTemplates = MailBoxItemTemplateProcessor.LoadMailTemplate();
    }

    private void LoadFloors()
    {
        // Two ways of loading meet in this step: a constructor given GameTables.Source picks its
        // tables itself, while one given GameTables.Load gets finished rows. In the second case
        // the row type and the table name are chosen here and must belong together, which the
        // compiler doesn't check.
        BlacksmithSpecManager = new(GameTables.Source);
        LobbySpecManager = new(GameTables.Source);
        InnManagementSpecManager = new(GameTables.Load<InnManagementSpec>(SharedConstants.SpecName_InnManagementSpec));
        TrainingRoomSpecManager = new(GameTables.Load<TrainingRoomSpec>(SharedConstants.SpecName_TrainingRoomSpec));
        SkillLevelUpSpecManager = new(GameTables.Load<SkillLevelUpSpec>(SharedConstants.SpecName_SkillLevelUpSpec));
    }

    private void LoadWorkshops()
    {
        FormationSpecManager = new(GameTables.Source);
        RestaurantSpecManager = new(GameTables.Source);
        RestaurantReinforceSpecManager = new(GameTables.Source);
        AlchemySpecManager = new(GameTables.Source);
        AlchemyReinforceSpecManager = new(GameTables.Source);
        // LoadQuests hands this object to two of its managers, so this step has to come before
        // that one.
        PubRequestSpecManager = new(GameTables.Source);
    }

    private void LoadRankings()
    {
        // This and the next two managers take ranking rewards first and point rewards second, each
        // with a row type of its own, so tables swapped by mistake don't pass as long as the types
        // stay with them.
        ArenaRankRewardSpecManager = new(
            GameTables.Load<RankingRewardData>(SharedConstants.SpecName_ArenaRankRewardSpec_RankingRewardData),
            GameTables.Load<PointRewardData>(SharedConstants.SpecName_ArenaRankRewardSpec_PointRewardData));
        HonorArenaRankRewardSpecManager = new(
            GameTables.Load<HonorArenaRankingRewardSpec>(SharedConstants.SpecName_HonorArenaRankRewardSpec_RankingRewardData),
            GameTables.Load<HonorArenaPointRewardSpec>(SharedConstants.SpecName_HonorArenaRankRewardSpec_PointRewardData));
        InfiniteRankRewardSpecManager = new(
            GameTables.Load<InfiniteRankingRewardSpec>(SharedConstants.SpecName_InfiniteRankRewardSpec_RankingRewardData),
            GameTables.Load<InfinitePointRewardSpec>(SharedConstants.SpecName_InfiniteRankRewardSpec_PointRewardData));
        BedroomSpecManager = new(GameTables.Source);
        InnOwnerRoomSpecManager = new(GameTables.Load<InnOwnerRoomSpec>(SharedConstants.SpecName_InnOwnerRoomSpec));
        AtlasSpec = new();
        TextureSpec = new();
        AdventSpecManager = new(GameTables.Source);
    }

    private void LoadQuests()
    {
        AdventQuestSpecManager = new(GameTables.Source);
        AdventDungeonStageSpec = new(GameTables.Source);
        AdventRewardSpecManager = new(GameTables.Source);
        // Main and event quests get the same PubRequestSpecManager, made two steps earlier in
        // LoadWorkshops. If that one is ever built anew alone, these two must be as well, or they
        // go on with what they were given.
        MainQuestSpecManager = new(GameTables.Source, PubRequestSpecManager);
        EventQuestSpecManager = new(GameTables.Source, PubRequestSpecManager);
        LockedContentSpecManager = new(GameTables.Source);
        AdventLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_Advent);
    }

    private void LoadEvents()
    {
        NoticeSpecManager = new();
        CollectEventSpecManager = new(GameTables.Source);
        EventRewardSpecManager = new(GameTables.Source);
        // Gets its rows from here, unlike the two managers above, which read from
        // GameTables.Source themselves.
        FacebookInviteRewardSpecManager = new(GameTables.Load<FacebookInviteRewardSpec>(SharedConstants.SpecName_FacebookInviteRewardSpec));
        NoticeTitleLang = GameTables.LoadTexts("LangSpecNoticeTitle_Data");
        EventRewardLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_EventReward);
    }

    /// <summary>
    /// Once this returns, SpecLoadedCount reaches SpecLoadedCountMax. A step added after it moves
    /// that end, and one that needs guild or arcade tables has to go there.
    /// </summary>
    private void LoadGuildsAndGames()
    {
        GuildLevelSpecManager = new(GameTables.Source);
        GuildAttendSpecManager = new(GameTables.Source);
        GuildShopSpecManager = new(GameTables.Source, RandomGenerator);
        GuildReinforceSpecManager = new(GameTables.Source);
        InfiniteShopSpec = new(GameTables.Source);
        InfiniteShopGachaTypeSpec = new(GameTables.Source, RandomGenerator);
        ArcadeSlotSpec = new(GameTables.Source);
        ArcadeGuestSpec = new(GameTables.Source);
        ArcadeGuestConditionSpec = new(GameTables.Source);
        ArcadeShopDataSpec = new(GameTables.Source);
        ArcadeShopRewardGachaSpec = new(GameTables.Source);
        ArcadeShopHeroGachaSpec = new(GameTables.Source);
        ArcadeShopEquipGachaSpec = new(GameTables.Source);
        ArcadeShopMaterialGachaSpec = new(GameTables.Source);
        LuckyShopSpecManager = new(GameTables.Source);
        // Takes the ItemGenSpec of LoadBasics, not one of its own, so it works with the same item
        // generator as ItemDropSetManager and ItemNameLangSpec.
        LuckyShopGachaSpecManager = new(GameTables.Source, ItemGenSpec, RandomGenerator);
        GuildShopLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_GuildShop);
        GuildReinforceLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_GuildReinforce);
        SortTypeLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_SortType);
        LuckyShopLang = GameTables.LoadTexts("LangSpecLuckyShop_Data");
    }
}
