namespace Quillmoor;

/// <summary>Effects that play between the widgets of a skill button.</summary>
public static class UIEffectProcedure
{
    public static SceneObject? CreateSkillFire1Effect(SceneObject button) =>
        UISkillButtonEffectProcedure.CreateSkillButtonEffect(button, CommonEffectNames.SkillFire_01);

    public static SceneObject? CreateSkillBurst1Effect(SceneObject button) =>
        UISkillButtonEffectProcedure.CreateSkillButtonEffect(button, CommonEffectNames.SkillBurst_01);

    public static SceneObject? CreateSkillReadyEffect(SceneObject button) =>
        UISkillButtonEffectProcedure.CreateSkillButtonEffect(button, CommonEffectNames.SkillPossible_01);

    /// <param name="index">A queue, as <see cref="UIEffectRenderQControl"/> counts them.</param>
    public static void SetRenderQIndex(SceneObject thing, int index)
    {
        foreach (Effect effect in thing.FindAll<Effect>()) effect.Depth = index - UIEffectRenderQControl.LowestQueue;
    }

    /// <summary>The queue of the highest widget that is shown; 0 when there is none.</summary>
    public static int GetMaxRenderQCount() =>
        Scene.FindAll<Widget>().Select(widget => UIEffectRenderQControl.LowestQueue + widget.Depth).DefaultIfEmpty().Max();
}
