namespace Quillmoor;

/// <summary>The way into the dungeon of a limited event, in the dungeon screen's bottom menu.</summary>
public interface IEventDungeonButton
{
    SceneObject GetButtonObject();

    void ShowButton();

    void HideButton();

    void Destroy();
}
