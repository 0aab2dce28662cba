/*
 * Guards the four training buttons and opens the window behind each. A click needs a selected
 * hero, then unlocked content, then no objection; an objection is a text to show, and null means
 * that the way is free. The same objection methods decide how the buttons look, so look and click
 * follow the same rules. They differ in notices: a click may raise one, while the refresh of the
 * looks stays silent.
 */
namespace Quillmoor;

// The ways to the training room. Each says first what stands in its way, and looks switched off meanwhile.
public sealed partial class HeroInfoPanel
{
    public void OnReinforceButtonClicked()
    {
        // With no hero selected the lock isn't even checked, so no notice appears.
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Reinforce, notify: true)) return;
        if (Holds(ObjectionToUpgrade(hero))) UiWinTrainingRoom.CreateWithReinforceHero(hero, callback: null);
    }

    public void OnEvolutionButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl, notify: true)) return;
        if (Holds(ObjectionToEvolution(hero))) UiWinTrainingRoom.CreateWithEvolutionHero(hero, callback: null);
    }

    public void OnSkillEnhanceButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl, notify: true)) return;
        if (Holds(ObjectionToSkillUp(hero))) WinPopUpHeroSkillEnhance.Create(hero);
    }

    public void OnTrainingButtonClicked()
    {
        if (Selected is not { } hero || IsLocked(MainQuestLockContentType.TrainingRoom_Trn, notify: true)) return;
        // The free dummy can be taken without a check because ObjectionToTraining gives null only
        // after it has found one itself.
        if (Holds(ObjectionToTraining(hero))) UiWinPopUpSelectTrainee.Create(Game.PlayerData.TrainingDataManager.FindFreeDummy()!.Value, hero);
    }

    // What no training changes is said first: nobody should train for it in vain.
    private static string? ObjectionToUpgrade(HeroData hero) =>
        UiWinTrainingRoomReinforceTab.FilterHeroes(hero) ? BusyNote(hero) : ConstString.UI_HeroDetailControl_Reinforce_MaxLevel;

    private static string? ObjectionToEvolution(HeroData hero)
    {
        // A hero with no further evolution gets this note even while busy. After it comes the
        // level that is still missing, and only then the busy note, since that state passes by
        // itself.
        if (!UiWinTrainingRoomEvolutionTab.FilterHeroWithEvolutionExist(hero)) return ConstString.UI_HeroDetailControl_Evolution_MaxLevel;
        return UiWinTrainingRoomEvolutionTab.FilterHeroes(hero)
            ? BusyNote(hero)
            : string.Format(ConstString.UI_HeroDetailControl_Evolution_NotMaxLevel, hero.HeroSpec.MaxLevel);
    }

    private static string? ObjectionToSkillUp(HeroData hero)
    {
        // Skills at their limit come first, then the lack of a same hero, then being busy. A busy
        // hero without a same hero is told of the missing one.
        if (!UiWinTrainingRoomSkillEnhanceTab.FilterHeroWithMaxSkills(hero)) return ConstString.UI_HeroDetailControl_SkillEnhance_MaxLevel;
        return UiWinTrainingRoomSkillEnhanceTab.FilterHeroWithSameHeroExists(hero)
            ? BusyNote(hero)
            : ConstString.UI_HeroDetailControl_SkillEnhance_NotExistSameHero;
    }

    private static string? ObjectionToTraining(HeroData hero)
    {
        if (!UiWinPopUpSelectTrainee.FilterHeroes(hero)) return ConstString.UI_HeroDetailControl_Training_MaxLevel;
        // The room is looked at only when the hero is free, so a busy hero in a full room gets the
        // busy note.
        return BusyNote(hero)
            ?? (Game.PlayerData.TrainingDataManager.FindFreeDummy() is null ? ConstString.UI_HeroDetailControl_Training_RoomFull : null);
    }

    /// <summary>
    /// Null means that the hero can be selected for the training room now.
    /// </summary>
    private static string? BusyNote(HeroData hero) =>
        TrainingRoomProcedure.CanSelectHero(hero) ? null : ConstString.UI_HeroDetailControl_DoSomething;

    private static bool IsLocked(MainQuestLockContentType content, bool notify) => ContentUnlockConditionChecker.IsContentLocked(content, notify);

    /// <summary>
    /// Turns an objection into a yes or no, and shows it as a notice on the way. Use it for clicks
    /// only; code that merely asks should compare the objection with null.
    /// </summary>
    private static bool Holds(string? objection)
    {
        if (objection is not null) UiWinSimpleNotification.CreateA1(objection);
        return objection is null;
    }

    /// <summary>
    /// Works out the looks once for each call from UpdateFrom, so a later change shows only after
    /// the next update. The click handlers don't rely on LooksOff and check everything again.
    /// </summary>
    private void ShowWhatIsPossible(HeroData hero)
    {
        ReinforceButton.LooksOff = IsLocked(MainQuestLockContentType.TrainingRoom_Reinforce, notify: false) || ObjectionToUpgrade(hero) is not null;
        EvolutionButton.LooksOff = IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl, notify: false) || ObjectionToEvolution(hero) is not null;
        SkillEnhanceButton.LooksOff = IsLocked(MainQuestLockContentType.TrainingRoom_Evo_Skl, notify: false) || ObjectionToSkillUp(hero) is not null;
        TrainingButton.LooksOff = IsLocked(MainQuestLockContentType.TrainingRoom_Trn, notify: false) || ObjectionToTraining(hero) is not null;
    }
}
