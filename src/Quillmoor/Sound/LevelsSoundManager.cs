namespace Quillmoor;

public class LevelsSoundManager
{
    public void AdjustSounds() { }
}
