namespace Quillmoor;

/// <summary>Stands on a picture that darkens the whole screen, and darkens the land beside the screen as much.</summary>
public sealed class WideShade : SceneComponent
{
    protected override void LateFrame() => WindowSides.Darken(Owner.Get<Widget>()!.FinalAlpha);
}
