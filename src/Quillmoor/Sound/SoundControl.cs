namespace Quillmoor;

public sealed class SoundControl : SceneComponent
{
    /// <summary>One coin, or many.</summary>
    public void PlayCoins(int goldValue) { }
}
