namespace Quillmoor;

/// <summary>A fight holds while a window covers it: the player could neither see it nor act.</summary>
public sealed class CoveredFightPause : SceneComponent
{
    private static bool IsCovered => MainUiConnector.Instance.WindowStack.Peek() is { NeedsGameTime: false }
        && ModuleDungeonControllerProcedure.ShownRun is ModuleDungeonControllerBase { IsFightOver: false };

    protected override void LateFrame() => GameInstance.Instance.TimeScaler.IsHeld = GameInitializer.IsInitialized && IsCovered;
}
