namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroActorEffectManager(HeroActor actor)
{
    public HeroActorAdditionalEffect AdditionalEffectManager { get; } = new(actor);

    public SceneObject? GetEffect(string pathName) => null;

    public IEnumerator<Wait> LoadEffects()
    {
        yield break;
    }

    public void UnloadEffects() { }
}
