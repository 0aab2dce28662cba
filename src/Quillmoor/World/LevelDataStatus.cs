namespace Quillmoor;

/// <summary>What decides how much of a level is drawn.</summary>
public sealed class LevelDataStatus
{
    public bool IsMainCamVisible { get; private set; }

    public void SetIsMainCamVisible(bool value) => IsMainCamVisible = value;
}
