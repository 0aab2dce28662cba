namespace Quillmoor;

/// <summary>Lets a window drop on its ropes when it is first seen, and swing out.</summary>
public sealed class HangingSign : SceneComponent
{
    private const float DropSeconds = .28f, DropHeight = 1.1f, SwingDegrees = 1.6f, SwingFade = 6, SwingSpeed = 14, RestSeconds = 1.2f;

    public int Height;
    private Vector3 rest;
    private double began = -1;
    private bool isResting;

    /// <summary>A window that waits for its pictures is parked far below the screen.</summary>
    private bool CanBeSeen => MathF.Abs(Owner.Position.Y) * InterfaceRoot.UnitsPerWorldUnit < InterfaceRoot.ReferenceHeight;

    protected override void LateFrame()
    {
        if (isResting || !CanBeSeen && began < 0) return;
        if (began < 0) (began, rest) = (GameTime.RealNow, Owner.LocalPosition);
        float time = (float)(GameTime.RealNow - began), left = MathF.Pow(1 - MathF.Min(1, time / DropSeconds), 3);
        isResting = time >= RestSeconds;
        float angle = isResting ? 0 : SwingDegrees * MathF.Exp(-SwingFade * time) * MathF.Cos(SwingSpeed * time);
        Vector3 hook = new(0, InterfaceRoot.ReferenceHeight / 2f + 100, 0);
        Owner.LocalAngles = new(0, 0, angle);
        Owner.LocalPosition = rest + new Vector3(0, Height * DropHeight * left, 0) + hook - Vector3.Transform(hook, Owner.LocalRotation);
    }
}
