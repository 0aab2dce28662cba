/*
 * Lets one skill run at a time for all the heroes it is asked about. TryExecuteSkill checks hero
 * and mana, raises isSkillUsing and starts a task on the runner, which lowers it again. A refused
 * request isn't queued, so the caller has to ask again.
 */
namespace Quillmoor;

/// <summary>Fires the active skills of an opponent, who has nobody to press their buttons: one at a time.</summary>
/// <param name="runner">Its tasks end with the fight.</param>
public sealed class ArenaSkillExecutor(SceneComponent runner, List<ManaGauge> manaGauges)
{
    private bool isSkillUsing;

    public ManaGauge? GaugeOf(HeroData hero)
    {
        foreach (ManaGauge gauge in manaGauges)
            if (gauge.TargetHero == hero) return gauge;
        return null;
    }

    public void TryExecuteSkill(HeroData hero)
    {
        if (GaugeOf(hero) is not { } gauge)
        {
            DebugPellix.LogError("No such hero on PVP Skill Excutor : " + hero.Actor?.Owner.Name);
            return;
        }

        if (isSkillUsing || !CanFire(hero, gauge)) return;
        isSkillUsing = true;
        runner.Run(ExecuteSkill(hero, gauge));
    }

    private static bool CanFire(HeroData hero, ManaGauge gauge) =>
        hero.Actor.IsLiving() && !hero.Actor.Is(LimitedAction.Skill) && gauge.HasEnoughMana(hero.ActiveSkillController.GetRequiredManaCount());

    private IEnumerator<Wait> ExecuteSkill(HeroData hero, ManaGauge manaGauge)
    {
        yield return Wait.Frame;
        // Checked again, since the hero may have died, been silenced or run short of mana during
        // the frame of waiting.
        if (CanFire(hero, manaGauge) && hero.Actor is { Status.IsActiveSkillUsable: true } body)
        {
            hero.ActiveSkillController.UseSkill();
            manaGauge.UseMana(hero.ActiveSkillController.GetRequiredManaCount());
            while (body.IsLiving() && body.Status.IsUsingActiveSkill) yield return Wait.Frame;
        }

        // Reached also when the second check fails; otherwise no skill could ever follow.
        isSkillUsing = false;
    }
}
