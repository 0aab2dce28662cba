namespace Quillmoor;

public static class BGMManager
{
    public static IEnumerator<Wait> LoadBGMs(SoundControl soundControl, GameInitializer initializer)
    {
        yield break;
    }

    public static void PlayBGM(BGMType type) { }
}
