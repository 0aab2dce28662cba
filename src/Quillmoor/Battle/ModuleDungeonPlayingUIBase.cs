namespace Quillmoor;

[Awaits("Combat")]
public abstract class ModuleDungeonPlayingUIBase : SceneComponent
{
    public void ShowWarning(HeroActor actor) { }

    public void HideWarning(HeroActor actor) { }

    public void BreakWarning(HeroActor actor) { }
}
