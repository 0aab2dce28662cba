namespace Quillmoor;

/// <summary>A button sparkles while it calls for a tap, burns while its hero performs the skill, and bursts when that hits.</summary>
public sealed class SkillButtonEffectControl(SceneObject buttonObject)
{
    private SceneObject? readyEffect, fireEffect, burstEffect;

    public void CreateReadyEffect()
    {
        RemoveReadyEffect();
        readyEffect = UIEffectProcedure.CreateSkillReadyEffect(buttonObject);
    }

    public void RemoveReadyEffect() => readyEffect?.Destroy();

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
        RemoveReadyEffect();
        RemoveUsingEffect();
        burstEffect?.Destroy();
    }
}
