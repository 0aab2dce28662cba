namespace Quillmoor;

/// <summary>Hangs from the foot of the top bar, whose numbers stay free, or from above the screen while there is no bar.</summary>
public sealed class HangingRope : SceneComponent
{
    public const int Longest = 1440;

    protected override void LateFrame()
    {
        float room = GameInstance.Exists && MainTopPanel.Instance is { ActiveInTree: true } bar
            ? (bar.Foot - Owner.Position.Y) * InterfaceRoot.UnitsPerWorldUnit
            : Longest;
        Owner.Get<Sprite>()!.Height = (int)Math.Clamp(room, 0, Longest);
    }
}
