/*
 * Gives the tests of the battle screen one played run per test instance, disposed when the test
 * ends, and static helpers that look up the dungeon's current screen, skill bar and buttons anew
 * on each use. A test enters a fight first, through EnterStandoff or the run itself, because the
 * lookups need a dungeon with a playing UI.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

/// <summary>A run of three heroes: one with a swing around her, an archer and a healer.</summary>
public abstract class HudTest : IDisposable
{
    protected PlayedRun Run { get; } = new(("Tansy_01", 10), ("Pip_01", 10), ("Barley_01", 10));

    protected static ModuleDungeonPlayingUIBase Screen => Dungeon.UIController.PlayingUI!;

    protected static ModuleDungeonHeroSkillControlUI Bar => Screen.BattleUIController;

    public void Dispose()
    {
        Run.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Buttons without a hero compare as null and are passed over; Single throws if the hero has no
    /// button or more than one.
    /// </summary>
    protected static ModuleDungeonHeroSkillButton ButtonOf(string hero) =>
        Bar.SkillButtons.Single(button => button.TargetHero?.HeroSpec.UniqueName == hero);

    protected static void FillMana(ModuleDungeonHeroSkillButton button)
    {
        Bar.AddManaPoint(button.TargetHero!.Actor!, 1000);
        Step();
    }

    /// <summary>Begins a fight in which nobody moves or strikes by itself.</summary>
    protected void EnterStandoff(string stage = "Cave_Easy_15")
    {
        Run.Enter(stage);
        foreach (HeroActor body in Dungeon.AllFriendList.Concat(Foes))
        {
            // Tactics stop first, so that none can give a new order once the body stands.
            body.HeroData.StopTactics();
            body.ChangeState(HeroActorStateType.BStand);
        }

        Until(() => Screen.ActiveInTree);
    }

    protected void Restart()
    {
        Run.Played.StartOn("device");
        EnterAgain();
        EmptyTheInn();
    }

    protected static void Retreat()
    {
        Play("tap ExitButton", "tap UiWinSimpleConfirm/OK");
        Until(() => !IsRunning);
    }
}
