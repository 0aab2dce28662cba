namespace Quillmoor;

public sealed partial class GameInstance
{
    public const int SpecLoadedCountMax = 21;

    /// <summary>Steps of the table loading that are done.</summary>
    public int SpecLoadedCount { get; private set; }

    /// <summary>Loads the game data, a few tables a frame, while the loading screen shows.</summary>
    public FrameTask InitializeSpecManagersAfterPatchLoad(bool noWait) => Run(LoadSpecsCoroutine(noWait));

    /// <summary>What the title, the intro and the loading screen need before anything is downloaded.</summary>
    private void InitializeSpecManagersBeforePatchLoad()
    {
        BGMSpecManager = new();
        SoundSourceSettingSpecManager = new();
        ConstStringDataSpecManager = ConstStringDataSpecManager.Create(GameTables.BuiltIn, Language);
        IntroSceneSpecManager = new(GameTables.Load<IntroSceneSpec>("IntroSceneSpec_Data", builtIn: true));
        IntroLangSpec = GameTables.LoadTexts("LangSpecIntro_Data", builtIn: true);
        PlayTipLang = GameTables.LoadTexts("LangSpecTip_Data", builtIn: true);
    }

    private IEnumerator<Wait> LoadSpecsCoroutine(bool noWait)
    {
        SpecLoadedCount = 0;
        for (int step = 0; step < SpecLoadedCountMax; step++)
        {
            LoadSpecs(step);
            SpecLoadedCount++;
            if (!noWait && step < SpecLoadedCountMax - 1) yield return Wait.Frame;
        }
    }

    private void LoadSpecs(int step)
    {
        switch (step)
        {
            case 0:
                ReloadInterfaceStrings();
                QuillmoorConstantSpecManager = new(GameTables.Load<QuillmoorConstantSpec>("QuillmoorConstants_Data"), isZev: false);
                BuildLocalizingSpecManager = BuildLocalizingSpecManager.Create();
                D5RetentionSpecManager = new();
                SwearFilter =
                    new(new SwearWordSpecManager(BuildType.America, GameTables.Load<SwearWordSpec>("SwearWordSpec_Data")).SwearWordList, '-');
                ItemGenSpec = new(GameTables.Source, RandomGenerator);
                PlayerLevelSpec = new(GameTables.Load<PlayerLevelSpec>("PlayerExpSpec_Data"));
                BuffSpecManager = new();
                ItemDropSetManager = new();
                break;
            case 1:
                SkillSpec = new(GameTables.Load<SkillSpec>("SkillSpec_Data"));
                PassiveSkillSpec = new(GameTables.Load<PassiveSkillSpec>("SkillSpec_PassiveSkill"));
                ItemNameLangSpec = new(
                    GameTables.Load<LangSpec>("LangSpecItemName_Data"), "LangSpecItemName_Data", GameTables.Reader.Player, RandomGenerator,
                        ItemGenSpec);
                HeroNameLangSpec = GameTables.LoadTexts("LangSpecHeroName_Data");
                SkillNameLangSpec = GameTables.LoadTexts("LangSpecSkillName_Data");
                HeroDescLangSpec = GameTables.LoadTexts("LangSpecHeroDesc_Data");
                HeroPersonailtyNameLangSpec = GameTables.LoadTexts("LangSpecHeroPersonalityName_Data");
                break;
            case 2:
                StatNameSpec = StatNameLangSpecManager.Create();
                HeroPersonailtyDescLangSpec = GameTables.LoadTexts("LangSpecHeroPersonalityDesc_Data");
                SkillDescLangSpec = GameTables.LoadTexts("LangSpecSkillDesc_Data");
                InformationLangSpec = GameTables.LoadTexts("LangSpecInformation_Data");
                MessageTemplateNameLangSpec = GameTables.LoadTexts("LangSpecMessageTemplate_Data");
                LocationNameLangSpec = GameTables.LoadTexts("LangSpecLocation_Data");
                break;
            case 3:
                StageNameScenarioLangSpec = GameTables.LoadTexts("LangSpecStageNameScenario_Data");
                StageNameGuerrillaLangSpec = GameTables.LoadTexts("LangSpecStageNameGuerrilla_Data");
                StageNameWeeklyLangSpec = GameTables.LoadTexts("LangSpecStageNameWeekly_Data");
                StageNameAdventLangSpec = GameTables.LoadTexts("LangSpecStageNameAdvent_Data");
                StageNameEventLangSpec = GameTables.LoadTexts("LangSpecStageNameEvent_Data");
                DungeonTitleNameWeeklyLangSpec = GameTables.LoadTexts("LangSpecTitleNameWeekly_Data");
                DungeonTitleNameEventLangSpec = GameTables.LoadTexts("LangSpecTitleNameEvent_Data");
                break;
            case 4:
                MenuCategoryLangSpec = GameTables.LoadTexts("LangSpecMenuCategory_Data");
                MenuItemLangSpec = GameTables.LoadTexts("LangSpecMenuItem_Data");
                QuestMissionTextLang = GameTables.LoadTexts("LangSpecQuestMissionText_Data");
                QuestAchievementTitleLang = GameTables.LoadTexts("LangSpecQuestAchievementTitle_Data");
                break;
            case 5:
                PubRequestTitleLang = GameTables.LoadTexts("LangSpecPubRequestTitle_Data");
                PubRequestDescLang = GameTables.LoadTexts("LangSpecPubRequestDesc_Data");
                PubRequestClientLang = GameTables.LoadTexts("LangSpecPubRequestClient_Data");
                PubRequestConditionLang = GameTables.LoadTexts("LangSpecPubRequestCondition_Data");
                break;
            case 6:
                StoryScriptLang = GameTables.LoadTexts("LangSpecStoryScript_Data");
                HeroClassTypeNameLang = GameTables.LoadTexts("LangSpecHeroClassType_Data");
                HeroClassTypeDescNameLang = GameTables.LoadTexts("LangSpecHeroClassTypeDescription_Data");
                AttendUiNameLang = GameTables.LoadTexts("LangSpecAttendUiName_Data");
                FormationUiNameLang = GameTables.LoadTexts("LangSpecFormationUiName_Data");
                CashShopLang = GameTables.LoadTexts("LangSpecCashShop_Data");
                InfiniteShopLang = GameTables.LoadTexts("LangSpecInfiniteShop_Data");
                break;
            case 7:
                StoryScriptManager = new();
                InnManagementLang = GameTables.LoadTexts("LangSpecInnManagement_Data");
                ItemKindLang = GameTables.LoadTexts("LangSpecItemKind_Data");
                SpeechLang = GameTables.LoadTexts("LangSpecSpeech_Data");
                LevelActorNameLang = GameTables.LoadTexts("LangSpecLevelActorName_Data");
                MainQuestContentLang = GameTables.LoadTexts("LangSpecMainQuestLockContent_Data");
                DifficultyLang = GameTables.LoadTexts("LangSpecDifficulty_Data");
                ArcadeShopLang = GameTables.LoadTexts("LangSpecArcadeShop_Data");
                D5RetentionLang = GameTables.LoadTexts("LangSpecD5Retention_Data");
                break;
            case 8:
                LevelUp = new(GameTables.Load<LevelUpSpec>("LevelExpSpec_Data"));
                HeroEvolutionSpec = new(GameTables.Load<HeroEvolutionSpec>("HeroEvolutionSpec_Data"));
                HeroReinforceSpec = new(GameTables.Load<HeroReinforceSpec>("HeroReinforceSpec_Data"));
                HeroSpec = new(
                    GameTables.Load<HeroSpec>("HeroSpec_Data"), GameTables.Load<HeroPersonalitySpec>("HeroSpec_Personality"), RandomGenerator,
                    name => BuildLocalizingSpecManager.IsSkippingHero(name, BuildType.America));
                break;
            case 9:
                HeroActorSpec = new();
                HeroActorPrefabSpec = new();
                PropActorSpec = new();
                LevelSpec = new();
                break;
            case 10:
                LevelActorFeatureSpecManager.Create(LevelSpec);
                LevelAnimSpecManager.Create(LevelSpec);
                ScenarioDungeonStageSpec = new();
                break;
            case 11:
                WeeklyDungeonStageSpec = new();
                GuerrillaDungeonStageSpec = new();
                InfiniteDungeonStageSpec = new();
                EventDungeonStageSpec = new();
                WaveSpec = new(GameTables.Load<WaveSpec>("WaveSpec_Data"));
                break;
            case 12:
                TacticsManager = new();
                ExplorationSpec = new();
                MercenaryBrokerSpec = new();
                SpeechSpecManager = new();
                MercenaryBrokerLang = GameTables.LoadTexts("LangSpecMercenaryBroker_Data");
                break;
            case 13:
                LevelPickingSoundSpecManager = new();
                HeroVoiceSpecManager = new();
                MenuCategorySpec = new();
                MenuItemSpec = new();
                break;
            case 14:
                QuestSpecManager = new();
                CashShopSpecManager = new();
                GachaSpecManager = new();
                HonorShopSpecManager = new();
                AttendSpecManager = new(
                    GameTables.Load<AttendSpec>("AttendSpec_Data"), GameTables.Load<AttendSpec>("AttendSpec_Event"),
                        GameTables.Load<AttendSpec>("AttendSpec_Comeback"));
                break;
            case 15:
                BlacksmithSpecManager = new();
                LobbySpecManager = new();
                InnManagementSpecManager = new(GameTables.Load<InnManagementSpec>("InnManagementSpec_Data"));
                TrainingRoomSpecManager = new(GameTables.Load<TrainingRoomSpec>("TrainingRoomSpec_Data"));
                SkillLevelUpSpecManager = new(GameTables.Load<SkillLevelUpSpec>("HeroSpec_SkillLevelUp"));
                break;
            case 16:
                FormationSpecManager = new();
                RestaurantSpecManager = new();
                RestaurantReinforceSpecManager = new();
                AlchemySpecManager = new();
                AlchemyReinforceSpecManager = new();
                PubRequestSpecManager = new();
                break;
            case 17:
                ArenaRankRewardSpecManager = new(
                    GameTables.Load<RankingRewardData>("ArenaRankRewardSpec_RankingRewardData"),
                        GameTables.Load<PointRewardData>("ArenaRankRewardSpec_PointRewardData"));
                HonorArenaRankRewardSpecManager = new(
                    GameTables.Load<HonorArenaRankingRewardSpec>("HonorArenaRankRewardSpec_RankingRewardData"),
                    GameTables.Load<HonorArenaPointRewardSpec>("HonorArenaRankRewardSpec_PointRewardData"));
                InfiniteRankRewardSpecManager = new(
                    GameTables.Load<InfiniteRankingRewardSpec>("InfiniteRankRewardSpec_RankingRewardData"),
                    GameTables.Load<InfinitePointRewardSpec>("InfiniteRankRewardSpec_PointRewardData"));
                BedroomSpecManager = new();
                InnOwnerRoomSpecManager = new(GameTables.Load<InnOwnerRoomSpec>("InnOwnerRoomSpec_Data"));
                AtlasSpec = new();
                TextureSpec = new();
                AdventSpecManager = new();
                break;
            case 18:
                AdventQuestSpecManager = new();
                AdventDungeonStageSpec = new();
                AdventRewardSpecManager = new();
                MainQuestSpecManager = new();
                EventQuestSpecManager = new();
                LockedContentSpecManager = new();
                AdventLang = GameTables.LoadTexts("LangSpecAdvent_Data");
                break;
            case 19:
                NoticeSpecManager = new();
                CollectEventSpecManager = new();
                EventRewardSpecManager = new();
                FacebookInviteRewardSpecManager = new(GameTables.Load<FacebookInviteRewardSpec>("FacebookInviteRewardSpec_Data"));
                NoticeTitleLang = GameTables.LoadTexts("LangSpecNoticeTitle_Data");
                EventRewardLang = GameTables.LoadTexts("LangSpecEventReward_Data");
                break;
            case 20:
                GuildLevelSpecManager = new();
                GuildAttendSpecManager = new();
                GuildShopSpecManager = new();
                GuildReinforceSpecManager = new();
                InfiniteShopSpec = new();
                InfiniteShopGachaTypeSpec = new();
                ArcadeSlotSpec = new();
                ArcadeGuestSpec = new();
                ArcadeGuestConditionSpec = new();
                ArcadeShopDataSpec = new();
                ArcadeShopRewardGachaSpec = new();
                ArcadeShopHeroGachaSpec = new();
                ArcadeShopEquipGachaSpec = new();
                ArcadeShopMaterialGachaSpec = new();
                LuckyShopSpecManager = new();
                LuckyShopGachaSpecManager = new();
                GuildShopLang = GameTables.LoadTexts("LangSpecGuildShop_Data");
                GuildReinforceLang = GameTables.LoadTexts("LangSpecGuildReinforce_Data");
                SortTypeLang = GameTables.LoadTexts("LangSpecSortType_Data");
                LuckyShopLang = GameTables.LoadTexts("LangSpecLuckyShop_Data");
                break;
        }
    }

    /// <summary>The patched texts, or the built-in ones when those can't be read.</summary>
    private void ReloadInterfaceStrings()
    {
        try
        {
            ConstStringDataSpecManager = ConstStringDataSpecManager.Create(GameTables.Source, Language);
        }
        catch (Exception error)
        {
            LoggerQM.Error("The patched interface texts can't be read: " + error.Message);
            ConstStringDataSpecManager = ConstStringDataSpecManager.Create(GameTables.BuiltIn, Language);
        }
    }
}
