namespace Quillmoor;

/// <summary>Keeps the tap sign over the head of its monster, and out of sight while no tap would count or the monster is in the dark.</summary>
public sealed class FingerKickNotiPositionControl : SceneComponent
{
    public const string Template = "UI2/PickingIndicator/PickingIndicator";

    /// <summary>Leaves the numbers of blows their place over the head.</summary>
    private const float Lift = 1.7f;
    private const float BobSeconds = .25f;
    private const float LiftPerSecond = 240;
    private const int ArrowSize = 48, Bob = 12, CaptionY = 46, CaptionWidth = 140, PanelDepth = 30;

    /// <summary>Of arrow and caption, measured from the arrow.</summary>
    private static readonly Vector2 Middle = new(0, 20), Extent = new(84, 96);

    public Label Caption;

    public Panel Panel;

    private HeroActor? actor;

    /// <summary>How far it has made way for numbers that pile up under heavy fire.</summary>
    private float lift;

    public void Init(HeroActor body)
    {
        actor = body;
        Caption.Text = ConstString.UI_Battle_TapHere;
        Follow();
    }

    protected override void LateFrame() => Follow();

    [Layout(Template)]
    private static SceneObject Layout()
    {
        FingerKickNotiPositionControl sign = new();
        TweenPart bobbing = new() { Changes = TweenPart.What.Position, To = new(0, Bob, 0), Seconds = BobSeconds, Loops = Loops.Swing };
        return Kit.Group("PickingIndicator",
            Kit.Picture("Arrow", "arrow-down", ArrowSize).With(bobbing),
            Kit.Title("Label", 29, width: CaptionWidth, color: Hue.Lamp, outline: 4).At(0, CaptionY).Into(out sign.Caption))
            .With(sign).With(sign.Panel = new() { Depth = PanelDepth, TakesTouches = false });
    }

    private void Follow()
    {
        if (!actor.Exists() || !actor.AmIAlive) return;
        Panel.Alpha = actor.MaterialControl.LightControl.IsLit && FingerKickProcedure.IsOffered(actor) ? 1 : 0;
        Vector3 place = actor.actionControl.boxConnector.IndicatorPos.Position + actor.Owner.Aside + Vector3.UnitY * Lift;
        Vector3 home = UiProcedure.WorldToMainRenderTextureRelative(Owner, ScreenType.ScenarioDungeon, place);
        float rise = DamageTextManager.Manager.Spacing.RiseOver(home + Middle.AsVector3(), Extent), step = LiftPerSecond * GameTime.Step;
        lift += Math.Clamp(rise - lift, -step, step);
        Owner.LocalPosition = home + Vector3.UnitY * lift;
    }
}
