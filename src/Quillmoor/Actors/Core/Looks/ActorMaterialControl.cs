namespace Quillmoor;

/// <summary>Tint, outline and rim light of one body.</summary>
public sealed class ActorMaterialControl
{
    public ActorMaterialMainColorControl MainColorControl { get; } = new();

    public ActorMaterialOutlineControl OutlineControl { get; } = new();

    public ActorMaterialRimControl RimControl { get; } = new();

    public void Init(Actor actor)
    {
        MainColorControl.Init(actor);
        OutlineControl.Init(actor);
        RimControl.Init(actor);
    }
}
