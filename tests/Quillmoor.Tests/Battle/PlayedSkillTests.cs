/*
 * Follows a skill through a real fight, from mana earned by blows to a tap and to the skill's end,
 * and wins the stage. It then starts the game again on the same run and wins another stage, to
 * show that fighting still works after a restart.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class PlayedSkillTests
{
    [Fact]
    public void ASkillIsEarnedByFightingFiredByATapAndTheStageWonAlsoAfterARestart()
    {
        using PlayedRun run = new(("Bodo_01", 20), ("Pott_01", 20), ("Pip_01", 20), ("Barley_01", 20));
        run.Enter("Cave_Easy_04");
        ModuleDungeonHeroSkillButton[] buttons = Dungeon.GetUIController().PlayingUI!.BattleUIController.SkillButtons;
        Until(() => Foes.Count > 0 && buttons.Any(button => button.HasUsableSkill));
        ModuleDungeonHeroSkillButton ready = buttons.First(button => button.HasUsableSkill);
        HeroData hero = ready.TargetHero!;

        Tap(ready.ButtonWidget.Owner);
        // The tap takes effect over later steps, so the test waits first for the skill to begin
        // and then for it to end.
        Until(() => hero.Actor!.CurrentSkillSpec == hero.ActiveSkillController.GetSkillSpec());
        Until(() => !hero.ActiveSkillController.IsSkillUsing);
        Assert.False(ready.HasUsableSkill);
        Assert.True(FightToTheEnd());
        TakeReward();

        run.Played.StartOn("device");
        EnterAs("new");
        run.Enter("Cave_Easy_01");
        Assert.True(FightToTheEnd());
        TakeReward();
    }
}
