namespace Quillmoor;

/// <summary>The main effects of all props, loaded while the game starts.</summary>
public sealed class PropActorEffectPreloader
{
    private readonly EffectLoader effectLoader = new();
    private bool preloadDone;

    public IEnumerator<Wait> Preload()
    {
        preloadDone = false;
        GameInstance game = Game;
        yield return Wait.For(effectLoader.LoadEffects(game.ResourceManager, game.PropActorSpec.SpecList.Select(row => row.EffectMain)));
        preloadDone = true;
    }

    public IEnumerator<Wait> WaitPreload()
    {
        yield return Wait.Until(() => preloadDone);
    }

    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);
}
