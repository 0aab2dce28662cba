namespace Quillmoor;

/// <summary>Keeps the effects of a level's kind at hand for as long as its scenery stands.</summary>
public sealed class LevelActorEffectManager(LevelActor levelActor)
{
    private readonly EffectLoader effectLoader = new();

    /// <summary>All at once: one after the other they would hold the level up by some frames apiece.</summary>
    public IEnumerator<Wait> LoadEffects()
    {
        if (levelActor.LvData?.Spec is not { } spec) yield break;
        string[] paths = [.. LevelActorEffectNames.LevelEffects.GetValueOrDefault(spec.Type, []), spec.EnvironmentEffectName];
        FrameTask[] loads = [.. paths.Select(path => levelActor.Run(effectLoader.LoadEffect(path)))];
        foreach (FrameTask load in loads) yield return Wait.ForOutcome(load);
    }

    /// <summary>A new instance without a parent; null for an effect of another kind of level.</summary>
    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);

    public void UnloadEffects() => effectLoader.UnloadEffects();
}
