namespace Quillmoor;

/// <summary>A number or word that pops up over a body, rises and fades. It does not follow the body, and is used again afterwards.</summary>
public abstract class DamageTextBase : SceneComponent
{
    /// <summary>Over the gauges.</summary>
    protected const int OverHeadEvents = 10000;

    /// <summary>In a whole life. All rise alike, so two that have begun apart stay apart.</summary>
    public const float Rise = 42;

    private const float OverHead = .35f;
    private const float PopScale = 1.5f, PopSeconds = .12f, FadeSeconds = .2f;

    /// <summary>Above the place of the hit, in units of the world.</summary>
    public float deltaY;
    public float LifeTimeSec = .7f;

    private Vector3 basePosition;
    private float age;
    private DamageTextBase? heading, headed;

    /// <summary>Null while it waits to be used again.</summary>
    public HeroData? OwnerHero { get; private set; }

    /// <summary>Times the size at which it was painted.</summary>
    public float Size { get; set; } = 1;

    /// <summary>To the right of the hit, in units of the world.</summary>
    public float SideStep { get; set; }

    /// <summary>The room that it takes on the screen.</summary>
    public Vector2 Extent => PaintedExtent * Size;

    /// <summary>The word over this number, or the number under this word. Null for one that stands alone.</summary>
    public DamageTextBase? Partner => headed ?? (heading is { OwnerHero: not null } word && word.headed == this ? word : null);

    public Area Room => new(Owner.LocalPosition.X, Owner.LocalPosition.Y, Extent.X, Extent.Y);

    protected abstract Vector2 PaintedExtent { get; }

    /// <summary>A text that is switched off still ends in its time.</summary>
    public abstract void SetEnabled(bool isEnabled);

    public abstract void SetDepth(int baseDepth);

    /// <summary>Places it over the hero's body, and starts its life.</summary>
    /// <param name="heading">A word of the same body that belongs over this text.</param>
    public void Begin(HeroData hero, DamageTextBase? heading = null)
    {
        OwnerHero = hero;
        headed = null;
        this.heading = heading;
        heading?.headed = this;
        hero.DamageTexts.Add(this);
        age = 0;
        basePosition = AnchorOf(hero.Actor!) + hero.Actor!.Owner.Aside;
        float up = deltaY + (SideStep == 0 ? ExtraHeight(hero) : 0);
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, basePosition + new Vector3(SideStep, up, 0));
        DamageTextManager.Manager.Spacing.Add(this, heading);
        Animate();
    }

    public void Remove()
    {
        if (OwnerHero is null) return;
        OwnerHero.DamageTexts.Remove(this);
        OwnerHero = null;
        if (heading?.headed == this) heading.Remove();
        if (GameInstance.Exists) DamageTextManager.Manager.Release(this);
    }

    protected virtual Vector3 AnchorOf(HeroActor body) => body.HitPosition;

    protected abstract void SetAlpha(float alpha);

    protected override void LateFrame()
    {
        age += GameTime.Step;
        Owner.LocalPosition += Vector3.UnitY * (Rise / LifeTimeSec * GameTime.Step);
        if (age < LifeTimeSec) Animate();
        else Remove();
    }

    /// <summary>A view that is switched off would show its old texts at the next visit.</summary>
    protected override void Deactivated() => Remove();

    /// <summary>A boss is so tall that what stands over anybody else's head would cover his eyes.</summary>
    private float ExtraHeight(HeroData hero)
    {
        if (!hero.HeroSpec.IsBoss || hero.Actor!.BaseModelObjects is not [var figure, ..] || figure.Find<MeshBody>()?.Mesh is not { } mesh) return 0;
        float head = hero.Actor.Position.Y + mesh.Highest.Y * figure.Matrix.M22;
        return MathF.Max(0, head + OverHead - basePosition.Y - DamageNum.Height);
    }

    private void Animate()
    {
        Owner.LocalScale = new(Size * float.Lerp(PopScale, 1, Easing.At(Ease.OutQuad, age / PopSeconds)));
        SetAlpha(MathF.Min(1, (LifeTimeSec - age) / FadeSeconds));
    }
}
