using Quillmoor.Server.Players;
using Quillmoor.Tests.Road;
using static Quillmoor.Tests.PlayedGame;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests;

/// <summary>What the tests of all timed work do alike.</summary>
internal static class JobSteps
{
    public static bool IsMarked(MenuItemType item) => Game.GlobalObjects.InnBottomMenu.HasNewEvent(item);

    /// <summary>Taps the first heroes of the open popup who can be chosen.</summary>
    public static List<HeroData> Pick(JobStartPopUp popup, int count) => Pick(popup.Picker, count);

    public static List<HeroData> Pick(HeroPicker picker, int count)
    {
        Play("wait 1");
        for (int i = 0; i < count; i++)
        {
            Hand.Choose(picker.HeroController,
                picker.HeroController.IconDataList.First(entry => entry is { IsButtonColorActive: true, TargetData.OwnerPartyID: 0 }).TargetData!);
            Play("wait .1");
        }

        return [.. picker.Selected];
    }

    /// <summary>For what the main quests of a ready-made account still keep shut.</summary>
    /// <param name="prepare">Whatever else the account needs.</param>
    public static void SkipToQuest(PlayedGame game, int quest, Action<Realm, Player>? prepare = null) => game.RestartAfter((realm, player) =>
    {
        player.Account.MainQuestInfo.CurrentQuestIndex = quest;
        player.Account.MainQuestInfo.ClearedQuests = [.. Enumerable.Range(1, quest - 1)];
        prepare?.Invoke(realm, player);
    });

    /// <summary>The program is cut off where it stands, and started again.</summary>
    public static void Kill(PlayedGame game)
    {
        game.StartOn("device");
        EnterAgain();
        Play("wait 1");
    }
}
