namespace Quillmoor;

public sealed class SoundControl : SceneComponent
{
    /// <summary>Music and listener follow the player to another screen.</summary>
    public void OnSwipeInEnd(ScreenType screen) { }

    /// <summary>One coin, or many.</summary>
    public void PlayCoins(int goldValue) { }
}
