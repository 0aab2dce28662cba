namespace Hearth;

/// <summary>Moves a scroll view's panel towards a place, fast at first. It switches itself off when it has arrived.</summary>
public sealed class PanelSpring : SceneComponent
{
    private const float Near = .5f;

    /// <summary>Local position of the panel's object.</summary>
    public Vector3 Target { get; set; }

    /// <summary>Higher is faster.</summary>
    public float Strength { get; set; } = 8;

    protected internal override void EachFrame()
    {
        if (Owner.Get<ScrollView>() is not { } view) return;
        Vector3 way = Target - Owner.LocalPosition;
        Enabled = way.Length() > Near;
        if (Enabled) way *= 1 - MathF.Exp(-Strength * GameTime.RealStep);
        view.MoveBy(new(way.X, way.Y));
        if (!Enabled) view.EndMotion();
    }
}
