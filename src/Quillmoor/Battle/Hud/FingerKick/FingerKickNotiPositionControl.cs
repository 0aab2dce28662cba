namespace Quillmoor;

/// <summary>
/// Keeps the sign for the finger right over the gauge of its monster, but below the warnings, and out of sight while the monster is in the dark. It
/// names what is coming, and counts down the taps that are still needed. Its fuse burns as fast as all others: the shortest, which
/// is red, strikes first. The numbers of blows make way for it.
/// </summary>
public sealed class FingerKickNotiPositionControl : SceneComponent
{
    public const string Template = "UI2/PickingIndicator/PickingIndicator";

    private const float BobSeconds = .25f;
    private const int ArrowSize = 48, Bob = 12, CaptionY = 46, CaptionWidth = 180, PanelDepth = 30;
    private const int FuseY = 70, FuseHeight = 10, FuseEdge = 6, FuseLengthPerSecond = 30, FlameSize = 42;
    private const int BlowY = 94, BlowIconSize = 40, BlowIconGap = 6, BlowNameWidth = 220;
    private const float PopSize = 1.35f, PopUpSeconds = .05f, PopDownSeconds = .15f;

    /// <summary>From the gauge to the middle of the arrow.</summary>
    private const int AboveGauge = ArrowSize / 2 + 8;

    private const int Lowest = -28, Highest = BlowY + BlowIconSize / 2;

    public Label Caption, BlowName;

    public UITexture BlowIcon;

    public Sprite Fuse, FuseEdging, Flame;

    public Panel Panel;

    private HeroActor? actor;
    private int tapsLeft;

    /// <summary>Right over the monster, where it stands unless another is too close.</summary>
    private Vector3 home;

    private float secondsLeft;

    private static List<FingerKickNotiPositionControl> Signs => DamageTextManager.Manager.Spacing.Signs;

    /// <summary>Measured from the arrow.</summary>
    private Area Extent => new(0, (Lowest + Highest) / 2f, WidthOf(BlowName.Owner.Active), Highest - Lowest);

    private ScalePulse Pop => field ??= new(Caption.Owner, new(PopSize), PopUpSeconds, PopDownSeconds);

    /// <summary>What it takes of the screen. Nothing while it can't be seen.</summary>
    public Area Shown => Panel.Alpha == 0 || !ActiveInTree ? default : Extent.Moved(new(Owner.LocalPosition.X, Owner.LocalPosition.Y));

    /// <summary>Whoever touches the sign itself means the monster under it.</summary>
    public static HeroActor? BodyAt(Vector2 at) =>
        Signs.Find(sign => sign.Shown is { Width: > 0 } area && area.Contains(at))?.actor is { AmIAlive: true } body ? body : null;

    public void Init(HeroActor body)
    {
        actor = body;
        if (FingerKickProcedure.BlowOf(body) is { } blow) Name(blow);
        Count(FingerKickProcedure.TapsLeft(body));
        Signs.Add(this);
        Follow();
    }

    protected override void Destroyed()
    {
        if (GameInstance.Exists) Signs.Remove(this);
    }

    protected override void LateFrame() => Follow();

    [Layout(Template)]
    private static SceneObject Layout()
    {
        FingerKickNotiPositionControl sign = new() { BlowIcon = new() { Width = BlowIconSize, Height = BlowIconSize } };
        TweenPart bobbing = new() { Changes = TweenPart.What.Position, To = new(0, Bob, 0), Seconds = BobSeconds, Loops = Loops.Swing };
        return Kit.Group("PickingIndicator",
            Kit.Picture("Arrow", "arrow-down", ArrowSize).With(bobbing),
            Kit.Title("Label", 29, width: CaptionWidth, color: Hue.Lamp, outline: 4).At(0, CaptionY).Into(out sign.Caption),
            Kit.Picture("Fuse edging", "gauge-trough", FuseEdge, FuseHeight + FuseEdge).At(0, FuseY).Into(out sign.FuseEdging),
            Kit.Picture("Fuse", "gauge-fill", 1, FuseHeight).At(0, FuseY).Into(out sign.Fuse),
            Kit.Picture("Flame", "flame", FlameSize).Into(out sign.Flame),
            new SceneObject("Icon") { sign.BlowIcon },
            Kit.Title("Blow", 24, width: BlowNameWidth, outline: 4).At((BlowIconSize + BlowIconGap) / 2, BlowY).Into(out sign.BlowName))
            .With(sign).With(sign.Panel = new() { Depth = PanelDepth, TakesTouches = false });
    }

    /// <summary>
    /// Those that would lie on each other stand side by side: halfway between where they stand when the left ones keep their places, and when the
    /// right ones do. A row that would be wider than the screen goes without the names of the blows.
    /// </summary>
    private float FindRoom()
    {
        List<FingerKickNotiPositionControl> row = FindRow();
        bool isNamed = row.Sum(static sign => sign.WidthOf(isNamed: true)) <= InterfaceRoot.ReferenceWidth;
        BlowName.Owner.Active = BlowIcon.Owner.Active = isNamed;
        float[] homes = [.. row.Select(sign => sign.home.X)], widths = [.. row.Select(sign => sign.WidthOf(isNamed))];
        int own = row.IndexOf(this);
        return (Part(widths, Part(widths, homes, 1), -1)[own] + Part(widths, Part(widths, homes, -1), 1)[own]) / 2;
    }

    /// <summary>Also those that are only beside others of the row, so that all in it find the same one. From left to right.</summary>
    private List<FingerKickNotiPositionControl> FindRow()
    {
        HashSet<FingerKickNotiPositionControl> row = [this];
        while (Signs.Find(sign => !row.Contains(sign) && row.Any(sign.IsBeside)) is { } next) row.Add(next);
        return [.. Signs.Where(row.Contains).OrderBy(sign => sign.home.X)];
    }

    private bool IsBeside(FingerKickNotiPositionControl other) => Panel.Alpha > 0 && MathF.Abs(home.Y - other.home.Y) < Extent.Height;

    private float WidthOf(bool isNamed)
    {
        float blow = isNamed ? BlowName.TextSize.X + BlowIconSize + BlowIconGap : 0;
        return MathF.Max(blow, Caption.TextSize.X) + BlowIconGap * 2;
    }

    /// <summary>Each as far as need be from the edge of the screen and the one before it.</summary>
    /// <param name="way">1 from the left edge, -1 from the right.</param>
    private static float[] Part(float[] widths, float[] places, int way)
    {
        float[] parted = new float[places.Length];
        float free = -InterfaceRoot.ReferenceWidth / 2f;
        for (int i = way > 0 ? 0 : widths.Length - 1; i >= 0 && i < widths.Length; i += way)
        {
            float half = widths[i] / 2, place = MathF.Max(places[i] * way, free + half);
            parted[i] = place * way;
            free = place + half;
        }

        return parted;
    }

    private void Name(SkillSpec blow)
    {
        BlowName.Text = Game.SkillNameLangSpec.FindByName(blow.UiNameId);
        Game.SkillIconTextureResourceManager.SetTexture(BlowIcon, blow.UiIconName);
        BlowIcon.Owner.At(-(BlowName.TextSize.X + BlowIconGap) / 2, BlowY);
    }

    private void Count(int taps)
    {
        tapsLeft = taps;
        Caption.Text = $"{ConstString.UI_Battle_TapHere} {taps}";
    }

    /// <summary>A goblin's bomb needs no winding up; its fuse is the cool-down.</summary>
    private static float SecondsTo(HeroActor body)
    {
        if (body.actorState is HeroActorStateAttackWithWarmUp windUp) return windUp.SecondsLeft;
        return FingerKickProcedure.BlowOf(body) is { } blow ? body.Status.SecondsToCoolDown(blow) : 0;
    }

    private void Burn(HeroActor body)
    {
        secondsLeft = SecondsTo(body);
        Fuse.Width = (int)(secondsLeft * FuseLengthPerSecond);
        FuseEdging.Width = Fuse.Width + FuseEdge;
        Flame.Owner.At(Fuse.Width / 2f, FuseY + 7);
        Fuse.Color = Signs.Exists(other => other.Panel.Alpha > 0 && other.secondsLeft < secondsLeft) ? Hue.Lamp : Hue.Coral;
    }

    private void Follow()
    {
        if (!actor.Exists() || !actor.AmIAlive) return;
        if (FingerKickProcedure.TapsLeft(actor) is var taps && taps != tapsLeft)
        {
            Count(taps);
            Pop.Play();
        }

        Burn(actor);
        Panel.Alpha = actor.MaterialControl.LightControl.IsLit && FingerKickProcedure.IsOffered(actor) ? 1 : 0;
        // All at once, so that they agree on their order.
        foreach (FingerKickNotiPositionControl sign in Signs) sign.FindHome();
        Owner.LocalPosition = home with { X = FindRoom() };
        if (Shown is { Width: > 0 } taken) DamageTextManager.Manager.Spacing.MakeWay(taken);
    }

    private void FindHome()
    {
        if (!actor.Exists()) return;
        Vector3 head = actor.actionControl.boxConnector.IndicatorPos.Position + actor.Owner.Aside;
        Vector3 place = UiProcedure.WorldToMainRenderTextureRelative(Owner, ScreenType.ScenarioDungeon, head);

        // In a melee the gauge has moved up.
        if (actor.CombatHeadEvent.HPGaugeManager.HPGauge is { } gauge) place.Y = MathF.Max(place.Y, gauge.Owner.LocalPosition.Y);
        home = place + Vector3.UnitY * AboveGauge;
        if (ModuleDungeonPlayingUIBase.Of(actor.ContainingLevel) is { } screen) home.Y = MathF.Min(home.Y, screen.TopOfFight - Highest);
    }
}
