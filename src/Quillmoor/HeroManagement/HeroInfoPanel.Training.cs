namespace Quillmoor;

// The ways to the training room. Each says first what stands in its way.
public sealed partial class HeroInfoPanel
{
    private static GameInstance Game => GameInstance.Instance;

    public void OnReinforceButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom) || IsLocked(MainQuestLockContentType.TrainingRoom_Reinforce))
            return;
        if (Holds(!hero.ReinforceLevel.IsFullyReinforced, ConstString.UI_HeroDetailControl_Reinforce_MaxLevel) && IsIdle(hero))
            UiWinTrainingRoom.CreateWithReinforceHero(hero, () => ChooseAgain(hero));
    }

    public void OnEvolutionButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl)) return;
        if (Holds(hero.CurrentLevel >= hero.HeroSpec.MaxLevel, ConstString.UI_HeroDetailControl_Evolution_NotMaxLevel)
            && IsIdle(hero)
            && Holds(Game.HeroSpec.FindEvolvedByName(hero.HeroSpec) is not null, ConstString.UI_HeroDetailControl_Evolution_MaxLevel))
            UiWinTrainingRoom.CreateWithEvolutionHero(hero, () => ChooseAgain(hero));
    }

    public void OnSkillEnhanceButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl)) return;

        bool hasKin = Game.PlayerData.HeroManager.AllHiredHeroes.Exists(other => other != hero && other.HeroSpec.SetID == hero.HeroSpec.SetID);
        if (Holds(hasKin, ConstString.UI_HeroDetailControl_SkillEnhance_NotExistSameHero)
            && IsIdle(hero)
            && Holds(!hero.HeroSkill.IsMaxLevel, ConstString.UI_HeroDetailControl_SkillEnhance_MaxLevel))
            WinPopUpHeroSkillEnhance.Create(hero);
    }

    public void OnTrainingButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Trn)) return;

        int place = UiWinPopUpSelectTrainee.FirstFreePlace();
        if (Holds(hero.CurrentLevel < hero.HeroSpec.MaxLevel, ConstString.UI_HeroDetailControl_Training_MaxLevel)
            && IsIdle(hero)
            && Holds(place >= 0, ConstString.UI_HeroDetailControl_Training_RoomFull))
            UiWinPopUpSelectTrainee.Create(place, hero);
    }

    private static bool IsLocked(MainQuestLockContentType content) => ContentUnlockConditionChecker.IsContentLocked(content, notify: true);

    private static bool IsIdle(HeroData hero) =>
        Holds(hero.ActionType.IsActionType(HeroActionType.DoNothing), ConstString.UI_HeroDetailControl_DoSomething);

    private static bool Holds(bool condition, string otherwise)
    {
        if (!condition) UiWinSimpleNotification.CreateA1(otherwise);
        return condition;
    }

    private void ChooseAgain(HeroData hero)
    {
        DeselectItem();
        HeroListController!.CreateListContents(null, isInventory: false, isAscending: false);
        SelectItemIconOfItemData(hero);
    }
}
