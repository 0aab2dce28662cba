namespace Quillmoor;

/// <summary>Turns the sounds of the floors in view up and those of the others down.</summary>
public class LevelsSoundManager : SceneComponent
{
    /// <summary>The levels themselves, since one may be moved to another floor while it is heard.</summary>
    private readonly HashSet<LevelData> heardLevels = [];

    /// <summary>Whether its floors are to be heard at all.</summary>
    public bool isSeen;

    /// <summary>The volume of each floor that is heard.</summary>
    public Dictionary<int, float> ActiveFloors { get; } = [];

    protected static LevelDataManager Levels => Game.PlayerData.LevelManager;

    public virtual void Init(bool isSeenFlag)
    {
        isSeen = isSeenFlag;
        heardLevels.Clear();
        ActiveFloors.Clear();
    }

    /// <summary>Sets the volumes anew, after the camera has moved or a stage was built.</summary>
    public virtual void AdjustSoundsExplicitly() { }

    /// <summary>Each frame while its floors are to be heard.</summary>
    public virtual void AdjustSounds() { }

    public virtual LevelData? GetLevelDataByFloor(int floor) => null;

    public void SetVolumes(LevelData level, float volume)
    {
        if (volume == 0) SetLevelAsInactive(level.Floor);
        else SetLevelAsActive(level.Floor, volume);
        heardLevels.Add(level);
        Apply(level, volume);
    }

    public void SetLevelAsActive(int floor, float volume) => ActiveFloors[floor] = volume;

    public void SetLevelAsInactive(int floor) => ActiveFloors.Remove(floor);

    public float GetVolumeOfFloor(int floor) => ActiveFloors.GetValueOrDefault(floor);

    public void TurnOn()
    {
        isSeen = true;
        AdjustSounds();
    }

    public void TurnOff()
    {
        isSeen = false;
        SetInactiveActiveFloors();
    }

    public void TurnOnSpecificFloor(LevelData? levelData)
    {
        if (levelData is null) return;
        isSeen = true;
        levelData.LvRendering?.SoundControl.SetVolume(1);
        heardLevels.Add(levelData);
        SetLevelAsActive(levelData.Floor, 1);
    }

    /// <summary>Silences all floors that are heard.</summary>
    public void SetInactiveActiveFloors()
    {
        foreach (LevelData level in heardLevels) Apply(level, 0);
        heardLevels.Clear();
        ActiveFloors.Clear();
    }

    /// <summary>A stage that was fought through is never heard again.</summary>
    public void Forget(LevelData level) => heardLevels.Remove(level);

    protected override void EachFrame()
    {
        if (isSeen && GameInstance.Exists && Game.PlayerData is not null) AdjustSounds();
    }

    private static void Apply(LevelData level, float volume)
    {
        level.LvRendering?.SoundControl.SetVolume(volume);
        level.LinkedLevelData?.LvRendering?.SoundControl.SetVolume(volume);
    }
}
