/*
 * Bundles the looks of one body, which callers reach through its properties and drive separately.
 * Init must come first, as it hands each look its actor.
 */
namespace Quillmoor;

/// <summary>Tint, outline, rim light, daylight and opacity of one body.</summary>
public sealed class ActorMaterialControl
{
    public ActorMaterialMainColorControl MainColorControl { get; } = new();

    public ActorMaterialOutlineControl OutlineControl { get; } = new();

    public ActorMaterialRimControl RimControl { get; } = new();

    public ActorMaterialLightControl LightControl { get; } = new();

    public ActorMaterialFadeControl FadeControl { get; } = new();

    public void Init(Actor actor)
    {
        MainColorControl.Init(actor);
        // Reads the outline to return to later, so the meshes must already be there.
        OutlineControl.Init(actor);
        RimControl.Init(actor);
        LightControl.Init(actor);
        FadeControl.Init(actor);
    }
}
