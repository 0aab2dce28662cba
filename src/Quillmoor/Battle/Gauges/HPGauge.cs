/*
 * Draws one fighter's health as a small bar that steps upwards when other gauges crowd it.
 * HPGaugeManager takes it from a pool and calls Initialize, which must wipe what the last owner
 * left. After that UpdatePosition finds a free row and glides towards it, while UpdateChild copies
 * the health ratio. Gauges compare their resting heights, so restingY has to be up to date even
 * while the bar is still moving.
 */
namespace Quillmoor;

/// <summary>The small bar over a fighter's head. A friend's has the icon of its class.</summary>
public sealed class HPGauge : HeadEventUIBase
{
    private const int Width = 46, Height = 7, IconSize = 20, DepthsPerActor = 3;
    /// <summary>
    /// A row is 11 high, so the highest lift is 33, and moving by one row takes about an eighth of
    /// a second.
    /// </summary>
    private const float RowHeight = Height + 4, MostRows = 3, LiftPerSecond = 90;

    /// <summary>Paler than leaf, which would be lost on grass.</summary>
    private static readonly Color FreshLeaf = Color.Of(0x9CEB62);

    public ProgressBar Gauge;

    /// <summary>Carries all the rest, which fades with it.</summary>
    public Sprite Background;
    public Sprite Foreground;
    public Sprite? DecoIcon;
    public Gauge Motion;

    /// <summary>How far it has made way for others, and the height at which that will leave it.</summary>
    private float lift, restingY;

    public override float YOffset => .2f;

    public override float UiHeight => Background.Height * Background.Owner.LocalScale.Y;

    public override void Initialize(Actor actor, ScreenType viewType, HeadEventType type)
    {
        base.Initialize(actor, viewType, type);
        // A full bar is the fallback for an actor without living hero data; UpdateChild below
        // overwrites it for the others.
        Gauge.Value = 1;
        lift = 0;
        UpdatePosition();
        UpdateChild();
        // Last, once the value is right, so that a reused gauge does not play the change from its
        // former owner's health.
        Motion.Snap();
    }

    /// <summary>None for a kind without a class.</summary>
    public void SetClassIcon(HeroSpec spec) => DecoIcon?.SpriteName =
        spec.HeroClassType is ClassType.All or ClassType.Invalid ? "" : HeroClassIconImageNameProcedure.GetClassSpriteName(spec);

    public void RemoveSelf() => TargetActor.CombatHeadEvent.HPGaugeManager.Clear();

    public override void Remove()
    {
        // With an actor, removal goes through the manager, which must also forget its reference
        // before the gauge returns to the pool.
        if (TargetActor is null) base.Remove();
        else RemoveSelf();
    }

    public override void SetDepth()
    {
        // Each UIDepth owns three layers: at 2 they are 6, 7 and 8 above the base, and the next
        // actor starts at 9.
        int depth = BaseMinDepth + TargetActor.CombatHeadEvent.UIDepth * DepthsPerActor;
        Background.Depth = depth;
        Motion.Lost?.Depth = depth;
        Foreground.Depth = depth + 1;
        DecoIcon?.Depth = depth + 2;
    }

    public override void Show()
    {
        Background.Alpha = ViewType == MainUiConnector.Instance.CurrentView ? 1 : 0;
        SetDepth();
    }

    public override void Hide() => Background.Alpha = 0;

    /// <summary>In a melee it moves up over the gauges of those who came before it, heroes first.</summary>
    protected override void UpdatePosition()
    {
        base.UpdatePosition();
        // Without a level there is nobody to make way for, and the place set by the base class
        // stands.
        if (TargetActor.ContainingLevel is not { } level) return;
        Vector3 home = Owner.LocalPosition;
        // Tries rows 0, 1 and 2 in turn; if all are taken it settles on row 3 without checking
        // that one.
        int row = 0;
        while (row < MostRows && IsTaken(level, home.X, home.Y + row * RowHeight)) row++;
        // Holds the goal and not the present height, so that others do not change rows while this
        // one glides.
        restingY = home.Y + row * RowHeight;
        float step = LiftPerSecond * GameTime.Step;
        // Moves up or down by at most one step per frame and stops exactly on the row.
        lift += Math.Clamp(row * RowHeight - lift, -step, step);
        Owner.LocalPosition = home with { Y = home.Y + lift };
    }

    protected override void UpdateChild()
    {
        // For a dead fighter the bar keeps its last value.
        if (TargetActor is HeroActor { AmIAlive: true, HeroData: { } hero }) Gauge.Value = hero.Parameters.HealthRatio;
    }

    private bool IsTaken(LevelData level, float x, float y)
    {
        // One index runs through both lists: with 2 friends, 3 means the second enemy.
        int friends = level.FriendActors.Count;
        for (int i = 0; i < friends + level.EnemyActors.Count; i++)
        {
            HeroActor body = i < friends ? level.FriendActors[i] : level.EnemyActors[i - friends];
            // Only bodies earlier in the order count. Two gauges therefore never make way for each
            // other, which would have them climb in turns.
            if (body == TargetActor) break;
            if (body.CombatHeadEvent.HPGaugeManager.HPGauge is not { } other) continue;
            // Neighbouring rows lie 11 apart and the limit is 10, so they do not clash. Sideways,
            // 56 leaves room for half the icons of both.
            if (Math.Abs(other.restingY - y) < RowHeight - 1 && Math.Abs(other.Owner.LocalPosition.X - x) < Width + IconSize / 2f) return true;
        }

        return false;
    }

    [Layout(ClientConstants.PrefabLocationHeadEventHPGaugeEnemy)]
    private static SceneObject EnemyLayout() => Build(new(), Hue.Coral);

    [Layout(ClientConstants.PrefabLocationHeadEventHPGaugeFriend)]
    private static SceneObject FriendLayout()
    {
        HPGauge gauge = new();
        SceneObject made = Build(gauge, FreshLeaf);
        // Hung under the background so that it moves and fades with the bar; its centre lies 33 to
        // the left.
        gauge.Background.Owner.Add(Kit.Picture("Class", width: IconSize).At(-(Width + IconSize) / 2f, 0).Into(out gauge.DecoIcon));
        return made;
    }

    private static SceneObject Build(HPGauge gauge, Color color)
    {
        // One object supplies all three parts, so the bar's own sprite serves as the background.
        SceneObject bar = Kit.Gauge("Bar", Width, Height, color).Into(out gauge.Gauge).Into(out gauge.Background).Into(out gauge.Motion);
        gauge.Foreground = gauge.Motion.Fill!;
        return new(nameof(HPGauge)) { gauge, bar };
    }
}
