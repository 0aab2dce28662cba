namespace Quillmoor;

/// <summary>Lets a window drop on its ropes when it is first seen, and swing out. A closed one is pulled up again.</summary>
public sealed class HangingSign : SceneComponent
{
    private const float DropSeconds = .28f, DropHeight = 1.1f, SwingDegrees = 1.6f, SwingFade = 6, SwingSpeed = 14, RestSeconds = 1.2f;
    private const float LeaveSeconds = .18f, VeilSeconds = .16f;

    public int Height;

    /// <summary>What goes along with the upper edge, and what stretches, when the sign gets another height.</summary>
    public SceneObject[] Head = [], Board = [];
    public SceneObject Foot;

    /// <summary>What darkens the screen behind the sign.</summary>
    public SceneObject? Veil;
    private Vector3 rest;
    private double began = -1;
    private bool isResting;

    /// <summary>A window that waits for its pictures is parked far below the screen.</summary>
    private bool CanBeSeen => MathF.Abs(Owner.Position.Y) * InterfaceRoot.UnitsPerWorldUnit < InterfaceRoot.ReferenceHeight;

    /// <summary>The middle stays where it is.</summary>
    public void Resize(int height)
    {
        Vector3 half = new(0, (height - Height) / 2f, 0);
        foreach (SceneObject part in Head) part.LocalPosition += half;
        foreach (SceneObject part in Board) part.Get<Widget>()!.Height += height - Height;
        Foot.LocalPosition -= half;
        Height = height;
    }

    /// <summary>The window may be destroyed right afterwards; its picture leaves without it.</summary>
    public void PullUp()
    {
        if (began < 0 || !ActiveInTree) return;
        int depth = Owner.FindAbove<Panel>()?.Depth ?? 0;
        if (Veil is not null && Afterimage.Of(Veil, depth) is { } veil) Tween.Fade(veil.Get<Panel>()!, 0, VeilSeconds, Clock.Real).Then(veil.Destroy);
        if (Afterimage.Of(Owner, depth) is not { } image) return;
        float way = InterfaceRoot.ReferenceHeight / 2f + Height / 2f;
        Tween.Move(image, new(0, way, 0), LeaveSeconds, Clock.Real, Ease.InQuad).Then(image.Destroy);
    }

    protected override void LateFrame()
    {
        if (isResting || !CanBeSeen && began < 0) return;
        if (began < 0)
        {
            began = GameTime.RealNow;
            rest = Owner.LocalPosition;
        }

        float time = (float)(GameTime.RealNow - began), left = MathF.Pow(1 - MathF.Min(1, time / DropSeconds), 3);
        isResting = time >= RestSeconds;
        float angle = isResting ? 0 : SwingDegrees * MathF.Exp(-SwingFade * time) * MathF.Cos(SwingSpeed * time);
        Vector3 hook = new(0, InterfaceRoot.ReferenceHeight / 2f + 100, 0);
        Owner.LocalAngles = new(0, 0, angle);
        Owner.LocalPosition = rest + new Vector3(0, Height * DropHeight * left, 0) + hook - Vector3.Transform(hook, Owner.LocalRotation);
    }
}
