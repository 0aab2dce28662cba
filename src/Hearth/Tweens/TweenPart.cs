namespace Hearth;

/// <summary>A tween that stands in a layout. It starts whenever its object becomes active, and again when it is told.</summary>
public sealed class TweenPart : SceneComponent
{
    private Tween? running;

    public enum What
    {
        Position,
        Scale,
        Angles,
        Alpha,
    }

    /// <summary>Off: it stops where it is. On again: it begins anew.</summary>
    public override bool Enabled
    {
        get => base.Enabled;
        set
        {
            if (value == base.Enabled) return;
            base.Enabled = value;
            if (!value) running?.Kill();
            else if (IsActivated) Activated();
        }
    }

    public What Changes { get; set; }

    /// <summary>For alpha only x counts.</summary>
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    public float Seconds { get; set; } = .2f;

    public float Delay { get; set; }

    public Ease Ease { get; set; } = Ease.OutQuad;

    public Clock Clock { get; set; } = Clock.Real;

    public Loops Loops { get; set; }

    public static void RestartAll(SceneObject below)
    {
        foreach (TweenPart part in below.FindAll<TweenPart>()) part.Restart();
    }

    public void Restart()
    {
        running?.Kill();
        Show(From);
        running = Tween.Value(Owner, From, To, Seconds, Clock, Show, Ease).After(Delay).Repeat(Loops);
    }

    protected internal override void Activated()
    {
        if (Enabled) Restart();
    }

    protected internal override void Deactivated() => running?.Kill();

    private void Show(Vector3 value)
    {
        switch (Changes)
        {
            case What.Position: Owner.LocalPosition = value; break;
            case What.Scale: Owner.LocalScale = value; break;
            case What.Angles: Owner.LocalAngles = value; break;
            case What.Alpha when Owner.Get<IFades>() is { } fades: fades.Alpha = value.X; break;
        }
    }
}
