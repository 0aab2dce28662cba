namespace Quillmoor;

/// <summary>The scenery of one level.</summary>
public sealed class LevelActor : SceneComponent
{
    public LevelData LvData;

    /// <summary>Drawn wherever the camera is.</summary>
    public bool IsForceEnableRender;

    /// <summary>Where interface parts of the level may stand on the view's picture: x the lowest, y the highest place.</summary>
    public Vector2 UiLimit;
}
