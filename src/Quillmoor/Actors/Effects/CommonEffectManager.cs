namespace Quillmoor;

/// <summary>The effects that many screens share, loaded once while the game starts.</summary>
public sealed class CommonEffectManager
{
    private readonly EffectLoader effectLoader = new();
    private bool loadDone;

    public IEnumerator<Wait> LoadEffects()
    {
        loadDone = false;

        // All at once: each is a few bytes, and one after the other they would hold the start up by a frame apiece.
        FrameTask[] loads = [.. CommonEffectNames.CommonEffects.Select(name => GameInstance.Instance.Run(effectLoader.LoadEffect(name)))];
        foreach (FrameTask load in loads) yield return Wait.ForOutcome(load);
        loadDone = true;
    }

    public IEnumerator<Wait> WaitLoadDone()
    {
        yield return Wait.Until(() => loadDone);
    }

    public SceneObject? GetEffect(string pathName) => effectLoader.GetEffect(pathName);
}
