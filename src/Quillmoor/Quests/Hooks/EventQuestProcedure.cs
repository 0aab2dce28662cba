namespace Quillmoor;

/// <summary>Counts an action for the current event quest, and says beforehand whether a party would count.</summary>
[Awaits("Quests")]
public static class EventQuestProcedure
{
    /// <summary>The line of heroes that the current quest asks for; 0 for none.</summary>
    public static int UsingHeroSetID => 0;

    public static void UpdateQuestProgress(StageSpec stageSpec, List<HeroData> heroList) { }

    public static void UpdateQuestProgress(ExplorationSpec expSpec, List<HeroData> heroList) { }

    public static void UpdateQuestProgress(PubRareRequestMissionType type) { }

    public static void UpdateQuestProgress(PubRareRequestMissionType type, string workName) { }

    public static void UpdateQuestProgress(LevelType levelType) { }

    public static void CheckBaseCommission(int baseItemIndex, int stackCount) { }

    /// <summary>Warns that a party lacks the hero whom the event quest asks for.</summary>
    public static void AskToGoWithoutTarget(Action go)
    {
        GameInstance game = GameInstance.Instance;
        HeroSpec? wanted = game.HeroSpec.CollectableHeroSpecs.Find(hero => hero.SetID == UsingHeroSetID);
        string name = wanted is null ? "" : game.HeroNameLangSpec.FindByName(wanted.UiNameId);
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_EventQuest_CheckMissionTarget, name), go);
    }

    public static bool CheckMissionTarget(StageSpec stageSpec, List<HeroData> heroList) => true;

    public static bool CheckMissionTarget(ExplorationSpec expSpec, List<HeroData> heroList) => true;
}
