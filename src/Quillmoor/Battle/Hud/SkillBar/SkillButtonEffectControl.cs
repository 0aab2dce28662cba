namespace Quillmoor;

/// <summary>A button burns while its hero performs the skill, and bursts when that hits.</summary>
public sealed class SkillButtonEffectControl(SceneObject buttonObject)
{
    private SceneObject? fireEffect, burstEffect;

    public void CreateUsingEffect()
    {
        RemoveUsingEffect();
        fireEffect = UIEffectProcedure.CreateSkillFire1Effect(buttonObject);
    }

    public void RemoveUsingEffect() => fireEffect?.Destroy();

    public void CreateFireEffect()
    {
        burstEffect?.Destroy();
        burstEffect = UIEffectProcedure.CreateSkillBurst1Effect(buttonObject);
    }

    public void RemoveAll()
    {
        RemoveUsingEffect();
        burstEffect?.Destroy();
    }
}
