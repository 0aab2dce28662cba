namespace Quillmoor;

public sealed class GlobalEffectSoundManager
{
    public IEnumerator<Wait> Init()
    {
        yield break;
    }
}
