namespace Quillmoor;

// The ways to the training room. Each says first what stands in its way.
public sealed partial class HeroInfoPanel
{
    private static GameInstance Game => GameInstance.Instance;

    public void OnReinforceButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Reinforce)) return;
        if (Holds(UiWinTrainingRoomReinforceTab.FilterHeroes(hero), ConstString.UI_HeroDetailControl_Reinforce_MaxLevel) && IsIdle(hero))
            UiWinTrainingRoom.CreateWithReinforceHero(hero, callback: null);
    }

    public void OnEvolutionButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl)) return;
        if (Holds(UiWinTrainingRoomEvolutionTab.FilterHeroes(hero), ConstString.UI_HeroDetailControl_Evolution_NotMaxLevel)
            && IsIdle(hero)
            && Holds(UiWinTrainingRoomEvolutionTab.FilterHeroWithEvolutionExist(hero), ConstString.UI_HeroDetailControl_Evolution_MaxLevel))
            UiWinTrainingRoom.CreateWithEvolutionHero(hero, callback: null);
    }

    public void OnSkillEnhanceButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl)) return;

        bool hasKin = UiWinTrainingRoomSkillEnhanceTab.FilterHeroWithSameHeroExists(hero);
        if (Holds(hasKin, ConstString.UI_HeroDetailControl_SkillEnhance_NotExistSameHero)
            && IsIdle(hero)
            && Holds(UiWinTrainingRoomSkillEnhanceTab.FilterHeroWithMaxSkills(hero), ConstString.UI_HeroDetailControl_SkillEnhance_MaxLevel))
            WinPopUpHeroSkillEnhance.Create(hero);
    }

    public void OnTrainingButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Trn)) return;

        int? dummy = Game.PlayerData.TrainingDataManager.FindFreeDummy();
        if (Holds(UiWinPopUpSelectTrainee.FilterHeroes(hero), ConstString.UI_HeroDetailControl_Training_MaxLevel)
            && IsIdle(hero)
            && Holds(dummy is not null, ConstString.UI_HeroDetailControl_Training_RoomFull))
            UiWinPopUpSelectTrainee.Create(dummy!.Value, hero);
    }

    private static bool IsLocked(MainQuestLockContentType content) => ContentUnlockConditionChecker.IsContentLocked(content, notify: true);

    private static bool IsIdle(HeroData hero) =>
        Holds(TrainingRoomProcedure.CanSelectHero(hero), ConstString.UI_HeroDetailControl_DoSomething);

    private static bool Holds(bool condition, string otherwise)
    {
        if (!condition) UiWinSimpleNotification.CreateA1(otherwise);
        return condition;
    }
}
