namespace Quillmoor;

/// <summary>Turns the sounds of the floors in view up and those of the others down. Floors have no sounds yet.</summary>
[Awaits("Level sounds")]
public class LevelsSoundManager : SceneComponent
{
    /// <summary>Whether its floors are to be heard at all.</summary>
    public bool isSeen;

    public virtual void Init(bool isSeenFlag) => isSeen = isSeenFlag;

    public virtual void AdjustSounds() { }

    public void TurnOn()
    {
        isSeen = true;
        AdjustSounds();
    }

    public void TurnOff() => isSeen = false;
}
