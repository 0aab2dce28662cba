using Orvane.Base.Common.Spec;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InnWork;

/// <summary>What the tests of all timed work do alike.</summary>
internal static class JobSteps
{
    public static GameInstance Game => GameInstance.Instance;

    public static bool IsMarked(MenuItemType item) => Game.GlobalObjects.InnBottomMenu.HasNewEvent(item);

    /// <summary>Taps the first heroes of the open popup who can be chosen.</summary>
    public static List<HeroData> Pick(JobStartPopUp popup, int count) => Pick(popup.Picker, count);

    public static List<HeroData> Pick(HeroPicker picker, int count)
    {
        Play("wait 1");
        for (int i = 0; i < count; i++)
        {
            Tap(picker.HeroController.Icons
                .Where(icon => icon.CurrentIconContext is { IsButtonColorActive: true, TargetData.OwnerPartyID: 0 })
                .MinBy(icon => Array.IndexOf(picker.HeroController.IconDataList, icon.CurrentIconContext))!.Owner);
            Play("wait .1");
        }

        return [.. picker.Selected];
    }

    /// <summary>On both sides, for what the main quests of a ready-made account still keep shut.</summary>
    public static void SkipToQuest(PlayedGame game, int quest)
    {
        game.ChangeOnServer(account =>
        {
            account.MainQuestInfo.CurrentQuestIndex = quest;
            account.MainQuestInfo.ClearedQuests = [.. Enumerable.Range(1, quest - 1)];
        });
        game.AllowDrift();
        Kill(game);
    }

    /// <summary>The program is cut off where it stands, and started again.</summary>
    public static void Kill(PlayedGame game)
    {
        game.StartOn("device");
        EnterAgain();
        Play("wait 1");
    }
}
