namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiScenarioWorldMap : SceneComponent
{
    public const string Template = "UI2/Dungeon/ScenarioWorldMap";

    public bool IsHonorWorld => false;

    public void Init() { }

    public void Show() { }

    public void Refresh() { }

    public void Hide() { }
}
