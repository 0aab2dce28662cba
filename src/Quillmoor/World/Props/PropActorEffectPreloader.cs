/*
 * Preload loads the EffectMain of each row in the prop table and then sets preloadDone, for which
 * WaitPreload holds its caller. PropActor.ShowMainEffect later takes the loaded effects by name
 * through GetEffect.
 */
namespace Quillmoor;

/// <summary>The main effects of all props, loaded while the game starts.</summary>
public sealed class PropActorEffectPreloader
{
    private readonly EffectLoader effectLoader = new();
    private bool preloadDone;

    public IEnumerator<Wait> Preload()
    {
        preloadDone = false;
        yield return Wait.For(effectLoader.LoadEffects(Game.ResourceManager, Game.PropActorSpec.SpecList.Select(row => row.EffectMain)));
        preloadDone = true;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield return Wait.Until(() => preloadDone);
    }

    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);
}
