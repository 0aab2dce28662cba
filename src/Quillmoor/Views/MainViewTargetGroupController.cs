namespace Quillmoor;

public sealed class MainViewTargetGroupController : SceneComponent
{
    public static MainViewTargetGroupController? Instance { get; private set; }

    public InnView InnView;

    public ExplorationView ExplorationView;

    public ViewBase? GetCurrnetView() => null;

    public void InitViewsOnPlay() { }
}
