/*
 * Checks that a party enters battle with its bonuses at work, in four kinds of dungeon and arena.
 * The constructor sets the clock, logs in and goes to the map; a test case then supplies the taps
 * that lead to its party window. The strengths are noted in the first battle, the client is
 * started again, and the resumed battle must show the same ones.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.DungeonsTests;

/// <summary>By taps, since every window on the way may touch the heroes: who enters is as strong as who takes the same run up again.</summary>
public sealed class PartyStrengthTests : IDisposable
{
    private const int DaysToSeasonOfFirstGrade = 14;

    private readonly PlayedGame played = new();

    public PartyStrengthTests()
    {
        // Set before the client starts, so that the login already falls into the wanted season.
        played.Clock.Now = Start.AddDays(DaysToSeasonOfFirstGrade);
        played.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
        Play("drag BaseUIPanel -500 0", "wait DungeonMenu/Daily", "wait 1");
    }

    public void Dispose() => played.Dispose();

    [Theory]
    [InlineData("tap Normal/Dungeon 1/Button", "tap Ready")]
    [InlineData("tap DungeonMenu/Endless", "tap UiWinInfinite/EnterButton")]
    [InlineData("tap Arenas/Group", "wait 1", "tap Arenas/Arena", "tap FightButton")]
    [InlineData("tap Arenas/Group", "wait 1", "tap Arenas/Honor arena", "tap UiWinHonorArenaPreview/EnterButton", "tap UiWinHonorArena/FightButton")]
    public void TheFirstBattleFindsFormationPassivesAndPotionAtWork(params string[] wayToParty)
    {
        Play(wayToParty);
        Play("tap PotionButton", "tap UiWinPopUpSelectHelpItem/Slot 0/StandardIcon", "tap UiWinPopUpSelectHelpItem/OK",
            "gone UiWinPopUpSelectHelpItem", "tap EnterButton");
        // Some ways lead straight into battle, others stop at one more window, so the wait ends
        // with whichever comes first.
        Until(() => IsInBattle || Stack.Peek() is UiWinPopupInfinitePlaySetting or UIWinPopUpHonorArenaMatchingList);
        switch (Stack.Peek())
        {
            case UiWinPopupInfinitePlaySetting: Play("tap UiWinPopupInfinitePlaySetting/EnterButton"); break;
            case UIWinPopUpHonorArenaMatchingList list:
                Tap(list.EnemyList[2].GetItem().Contents);
                Play("tap UIWinPopUpHonorArenaMatchingList/EnterButton");
                break;
        }

        Until(() => IsInBattle);
        // Copied into plain numbers now, since the restart replaces the heroes they come from.
        List<(long, int, int)> entered = Strengths();

        played.StartOn("device");
        Play("wait Touch", "tap Start", "wait UiWinSimpleConfirm 60", "tap UiWinSimpleConfirm/OK");
        Until(() => IsInBattle);
        Assert.Equal(Strengths(), entered);
        // Equal strengths alone could also mean that both battles lack the bonuses. So each hero
        // must also beat its power as worked out afresh from the hero data.
        Assert.All(Dungeon.AllFriendList, friend =>
            Assert.True(friend.HeroData.Parameters.BattlePower() > new ActorParameter(friend.HeroData).BattlePower()));
    }

    /// <summary>
    /// Sorted by ID, so that the order of the friend list does not matter. Health is rounded, so
    /// 812.4 and 812.3 count as equal.
    /// </summary>
    private static List<(long Hero, int Health, int Power)> Strengths() =>
    [
        .. from friend in Dungeon.AllFriendList
           let stats = friend.HeroData.Parameters
           orderby friend.HeroData.InstanceID
           select (friend.HeroData.InstanceID, (int)MathF.Round(stats.MaxHP(heroOnly: false)), stats.BattlePower()),
    ];
}
