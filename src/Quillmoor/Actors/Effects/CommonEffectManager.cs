/*
 * Loads the shared effects through one EffectLoader and hands out instances or templates by name.
 * LoadEffects lowers loadDone, waits for the loads and raises it again.
 */
namespace Quillmoor;

/// <summary>The effects that many screens share, loaded once while the game starts.</summary>
public sealed class CommonEffectManager
{
    private readonly EffectLoader effectLoader = new();
    private bool loadDone;

    public IEnumerator<Wait> LoadEffects()
    {
        loadDone = false;
        yield return Wait.For(LoadFromEffectNameList());
        loadDone = true;
    }

    public IEnumerator<Wait> LoadFromEffectNameList() => effectLoader.LoadEffects(Game, CommonEffectNames.CommonEffects);

    /// <summary>
    /// LoadFromEffectNameList alone does not raise the flag, so this ends only once LoadEffects has
    /// finished.
    /// </summary>
    public IEnumerator<Wait> WaitLoadDone()
    {
        yield return Wait.Until(() => loadDone);
    }

    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);

    public Func<SceneObject>? GetEffectBaseSource(string pathName) => effectLoader.GetEffectBaseSource(pathName);
}
