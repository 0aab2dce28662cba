namespace Quillmoor;

/// <summary>Keeps the effects of a level's kind at hand for as long as its scenery stands.</summary>
public sealed class LevelActorEffectManager(LevelActor levelActor)
{
    private readonly EffectLoader effectLoader = new();

    public IEnumerator<Wait> LoadEffects()
    {
        if (levelActor.LvData?.Spec is not { } spec) yield break;
        string[] paths = [.. LevelActorEffectNames.LevelEffects.GetValueOrDefault(spec.Type, []), spec.EnvironmentEffectName];
        yield return Wait.For(effectLoader.LoadEffects(levelActor, paths));
    }

    /// <summary>A new instance without a parent; null for an effect of another kind of level.</summary>
    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);

    public void UnloadEffects() => effectLoader.UnloadEffects();
}
