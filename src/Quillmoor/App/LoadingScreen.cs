namespace Quillmoor;

public sealed class LoadingScreen : SceneComponent
{
    public void Hide() { }

    public void PrepareLoading() { }

    public void SetLoadingMaxValue(int value) { }

    public void AddCurrentLoadingValue(int value) { }
}
