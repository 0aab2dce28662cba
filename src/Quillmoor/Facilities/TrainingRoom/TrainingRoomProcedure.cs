using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>What the four offers of the training room have in common.</summary>
public static class TrainingRoomProcedure
{
    /// <summary>Null until the floor has been built.</summary>
    public static LevelData? Room => Game.PlayerData.LevelManager.FindLevel(LevelType.TrainingRoom);

    public static TrainingRoomSpec CurrentSpec => Game.TrainingRoomSpecManager.GetSpec(Room?.Level ?? 1);

    public static bool CanSelectHero([NotNullWhen(true)] HeroData? hero) => hero?.ActionType.IsActionType(HeroActionType.DoNothing) == true;

    public static string GetDummyName(int index) => $"{ConstString.UI_Trainingroom_ScareCrow} {index + 1}";

    /// <summary>For a long press: the hero is not new any more.</summary>
    public static void ShowHero(HeroData hero)
    {
        UiWinHeroManagement.Create(hero);
        Game.NewMarkControl.ForgetHero(hero.InstanceID);
    }

    public static void ReportProgress(string work) => DeedProcedure.Report(new Deed(PubRareRequestMissionType.Training, work));
}
