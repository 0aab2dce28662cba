namespace Quillmoor;

// A step is about as much as fits into a frame of the loading screen, and may use what the earlier ones have loaded.
public sealed partial class GameInstance
{
    private Action[] LoadingSteps =>
    [
        LoadBasics, LoadSkills, LoadDescriptions, LoadStageNames, LoadMenuAndMissionTexts, LoadCommissionTexts, LoadClassAndShopTexts,
        LoadStoryAndInnTexts, LoadHeroes, LoadBodies, LoadLevelsAndCampaign, LoadOtherStages, LoadBehaviour, LoadSoundsAndMenus,
        LoadMissionsAndShops, LoadFloors, LoadWorkshops, LoadRankings, LoadQuests, LoadEvents, LoadGuildsAndGames,
    ];

    private void LoadBasics()
    {
        ReloadInterfaceStrings();
        QuillmoorConstantSpecManager = new(GameTables.Load<QuillmoorConstantSpec>("QuillmoorConstants_Data"), isZev: false);
        BuildLocalizingSpecManager = BuildLocalizingSpecManager.Create();
        D5RetentionSpecManager = new(GameTables.Source);
        SwearFilter =
            new(new SwearWordSpecManager(BuildType.America, GameTables.Load<SwearWordSpec>("SwearWordSpec_Data")).SwearWordList, '-');
        ItemGenSpec = new(GameTables.Source, RandomGenerator);
        PlayerLevelSpec = new(GameTables.Load<PlayerLevelSpec>("PlayerExpSpec_Data"));
        BuffSpecManager = new(GameTables.Source);
        ItemDropSetManager = new(GameTables.Load<ItemDropSetSpec>("DropSetSpec_Data"), ItemGenSpec, RandomGenerator);
    }

    private void LoadSkills()
    {
        SkillSpec = new(GameTables.Load<SkillSpec>("SkillSpec_Data"), GameTables.Load<CarpetEffectSpec>("SkillSpec_CarpetEffect"), BuffSpecManager);
        PassiveSkillSpec = new(GameTables.Load<PassiveSkillSpec>("SkillSpec_PassiveSkill"));
        ItemNameLangSpec = new(
            GameTables.Load<LangSpec>("LangSpecItemName_Data"), "LangSpecItemName_Data", GameTables.Reader.Player, RandomGenerator,
            ItemGenSpec);
        HeroNameLangSpec = GameTables.LoadTexts("LangSpecHeroName_Data");
        SkillNameLangSpec = GameTables.LoadTexts("LangSpecSkillName_Data");
        HeroDescLangSpec = GameTables.LoadTexts("LangSpecHeroDesc_Data");
        HeroPersonailtyNameLangSpec = GameTables.LoadTexts("LangSpecHeroPersonalityName_Data");
    }

    private void LoadDescriptions()
    {
        StatNameSpec = StatNameLangSpecManager.Create();
        HeroPersonailtyDescLangSpec = GameTables.LoadTexts("LangSpecHeroPersonalityDesc_Data");
        SkillDescLangSpec = GameTables.LoadTexts("LangSpecSkillDesc_Data");
        InformationLangSpec = GameTables.LoadTexts("LangSpecInformation_Data");
        MessageTemplateNameLangSpec = GameTables.LoadTexts("LangSpecMessageTemplate_Data");
        LocationNameLangSpec = GameTables.LoadTexts("LangSpecLocation_Data");
    }

    private void LoadStageNames()
    {
        StageNameScenarioLangSpec = GameTables.LoadTexts("LangSpecStageNameScenario_Data");
        StageNameGuerrillaLangSpec = GameTables.LoadTexts("LangSpecStageNameGuerrilla_Data");
        StageNameWeeklyLangSpec = GameTables.LoadTexts("LangSpecStageNameWeekly_Data");
        StageNameAdventLangSpec = GameTables.LoadTexts("LangSpecStageNameAdvent_Data");
        StageNameEventLangSpec = GameTables.LoadTexts("LangSpecStageNameEvent_Data");
        DungeonTitleNameWeeklyLangSpec = GameTables.LoadTexts("LangSpecTitleNameWeekly_Data");
        DungeonTitleNameEventLangSpec = GameTables.LoadTexts("LangSpecTitleNameEvent_Data");
    }

    private void LoadMenuAndMissionTexts()
    {
        MenuCategoryLangSpec = GameTables.LoadTexts("LangSpecMenuCategory_Data");
        MenuItemLangSpec = GameTables.LoadTexts("LangSpecMenuItem_Data");
        QuestMissionTextLang = GameTables.LoadTexts("LangSpecQuestMissionText_Data");
        QuestAchievementTitleLang = GameTables.LoadTexts("LangSpecQuestAchievementTitle_Data");
    }

    private void LoadCommissionTexts()
    {
        PubRequestTitleLang = GameTables.LoadTexts("LangSpecPubRequestTitle_Data");
        PubRequestDescLang = GameTables.LoadTexts("LangSpecPubRequestDesc_Data");
        PubRequestClientLang = GameTables.LoadTexts("LangSpecPubRequestClient_Data");
        PubRequestConditionLang = GameTables.LoadTexts("LangSpecPubRequestCondition_Data");
    }

    private void LoadClassAndShopTexts()
    {
        StoryScriptLang = GameTables.LoadTexts("LangSpecStoryScript_Data");
        HeroClassTypeNameLang = GameTables.LoadTexts("LangSpecHeroClassType_Data");
        HeroClassTypeDescNameLang = GameTables.LoadTexts("LangSpecHeroClassTypeDescription_Data");
        AttendUiNameLang = GameTables.LoadTexts("LangSpecAttendUiName_Data");
        FormationUiNameLang = GameTables.LoadTexts("LangSpecFormationUiName_Data");
        CashShopLang = GameTables.LoadTexts("LangSpecCashShop_Data");
        InfiniteShopLang = GameTables.LoadTexts("LangSpecInfiniteShop_Data");
    }

    private void LoadStoryAndInnTexts()
    {
        StoryScriptManager = new();
        InnManagementLang = GameTables.LoadTexts("LangSpecInnManagement_Data");
        ItemKindLang = GameTables.LoadTexts("LangSpecItemKind_Data");
        SpeechLang = GameTables.LoadTexts("LangSpecSpeech_Data");
        LevelActorNameLang = GameTables.LoadTexts("LangSpecLevelActorName_Data");
        MainQuestContentLang = GameTables.LoadTexts("LangSpecMainQuestLockContent_Data");
        DifficultyLang = GameTables.LoadTexts("LangSpecDifficulty_Data");
        ArcadeShopLang = GameTables.LoadTexts("LangSpecArcadeShop_Data");
        D5RetentionLang = GameTables.LoadTexts("LangSpecD5Retention_Data");
    }

    private void LoadHeroes()
    {
        LevelUp = new(GameTables.Load<LevelUpSpec>("LevelExpSpec_Data"));
        HeroEvolutionSpec = new(GameTables.Load<HeroEvolutionSpec>("HeroEvolutionSpec_Data"));
        HeroReinforceSpec = new(GameTables.Load<HeroReinforceSpec>("HeroReinforceSpec_Data"));
        HeroSpec = new(
            GameTables.Load<HeroSpec>("HeroSpec_Data"), GameTables.Load<HeroPersonalitySpec>("HeroSpec_Personality"), RandomGenerator,
            name => BuildLocalizingSpecManager.IsSkippingHero(name, BuildType.America));
    }

    private void LoadBodies()
    {
        HeroActorSpec = new();
        HeroActorPrefabSpec = new();
        PropActorSpec = new();
        LevelSpec = new();
    }

    private void LoadLevelsAndCampaign()
    {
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
        WaveSpec = new(GameTables.Load<WaveSpec>("WaveSpec_Data"));
    }

    private void LoadBehaviour()
    {
        TacticsManager = TacticsSpecManager.Create();
        ExplorationSpec = new(GameTables.Source, RandomGenerator);
        MercenaryBrokerSpec = new(GameTables.Source);
        SpeechSpecManager = new();
        MercenaryBrokerLang = GameTables.LoadTexts("LangSpecMercenaryBroker_Data");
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
        AttendSpecManager = new(
            GameTables.Load<AttendSpec>("AttendSpec_Data"), GameTables.Load<AttendSpec>("AttendSpec_Event"),
            GameTables.Load<AttendSpec>("AttendSpec_Comeback"));
        MailTemplates = MailBoxItemTemplateProcessor.LoadMailTemplate();
    }

    private void LoadFloors()
    {
        BlacksmithSpecManager = new(GameTables.Source);
        LobbySpecManager = new(GameTables.Source);
        InnManagementSpecManager = new(GameTables.Load<InnManagementSpec>("InnManagementSpec_Data"));
        TrainingRoomSpecManager = new(GameTables.Load<TrainingRoomSpec>("TrainingRoomSpec_Data"));
        SkillLevelUpSpecManager = new(GameTables.Load<SkillLevelUpSpec>("HeroSpec_SkillLevelUp"));
    }

    private void LoadWorkshops()
    {
        FormationSpecManager = new(GameTables.Source);
        RestaurantSpecManager = new(GameTables.Source);
        RestaurantReinforceSpecManager = new(GameTables.Source);
        AlchemySpecManager = new(GameTables.Source);
        AlchemyReinforceSpecManager = new(GameTables.Source);
        PubRequestSpecManager = new(GameTables.Source);
    }

    private void LoadRankings()
    {
        ArenaRankRewardSpecManager = new(
            GameTables.Load<RankingRewardData>("ArenaRankRewardSpec_RankingRewardData"),
            GameTables.Load<PointRewardData>("ArenaRankRewardSpec_PointRewardData"));
        HonorArenaRankRewardSpecManager = new(
            GameTables.Load<HonorArenaRankingRewardSpec>("HonorArenaRankRewardSpec_RankingRewardData"),
            GameTables.Load<HonorArenaPointRewardSpec>("HonorArenaRankRewardSpec_PointRewardData"));
        InfiniteRankRewardSpecManager = new(
            GameTables.Load<InfiniteRankingRewardSpec>("InfiniteRankRewardSpec_RankingRewardData"),
            GameTables.Load<InfinitePointRewardSpec>("InfiniteRankRewardSpec_PointRewardData"));
        BedroomSpecManager = new(GameTables.Source);
        InnOwnerRoomSpecManager = new(GameTables.Load<InnOwnerRoomSpec>("InnOwnerRoomSpec_Data"));
        AtlasSpec = new();
        TextureSpec = new();
        AdventSpecManager = new(GameTables.Source);
    }

    private void LoadQuests()
    {
        AdventQuestSpecManager = new(GameTables.Source);
        AdventDungeonStageSpec = new(GameTables.Source);
        AdventRewardSpecManager = new(GameTables.Source);
        MainQuestSpecManager = new(GameTables.Source, PubRequestSpecManager);
        EventQuestSpecManager = new(GameTables.Source, PubRequestSpecManager);
        LockedContentSpecManager = new(GameTables.Source);
        AdventLang = GameTables.LoadTexts("LangSpecAdvent_Data");
    }

    private void LoadEvents()
    {
        NoticeSpecManager = new();
        CollectEventSpecManager = new(GameTables.Source);
        EventRewardSpecManager = new(GameTables.Source);
        FacebookInviteRewardSpecManager = new(GameTables.Load<FacebookInviteRewardSpec>("FacebookInviteRewardSpec_Data"));
        NoticeTitleLang = GameTables.LoadTexts("LangSpecNoticeTitle_Data");
        EventRewardLang = GameTables.LoadTexts("LangSpecEventReward_Data");
    }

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
        LuckyShopGachaSpecManager = new(GameTables.Source, ItemGenSpec, RandomGenerator);
        GuildShopLang = GameTables.LoadTexts("LangSpecGuildShop_Data");
        GuildReinforceLang = GameTables.LoadTexts("LangSpecGuildReinforce_Data");
        SortTypeLang = GameTables.LoadTexts("LangSpecSortType_Data");
        LuckyShopLang = GameTables.LoadTexts("LangSpecLuckyShop_Data");
    }
}
