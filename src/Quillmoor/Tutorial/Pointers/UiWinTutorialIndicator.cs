namespace Quillmoor;

/// <summary>Points at a control and takes its taps: the shield keeps them from the control itself, and from all the rest.</summary>
public sealed class UiWinTutorialIndicator : SceneComponent
{
    private const int ArrowSize = 96, ArrowGap = 14, RingMargin = 18;

    /// <summary>The light reaches below the ring's line, so that no corner of it sticks out.</summary>
    private const int LightMargin = 2;

    /// <summary>At the edge of the screen the ring's dark rim leaves it: further in, the line would cover a caption.</summary>
    private const int RingRim = 3;

    /// <summary>The arrow may leave the screen that far at the end of its swing.</summary>
    private const int Overhang = 8;

    private const int FramesBetweenLooks = 15;

    /// <summary>In order of preference.</summary>
    private static readonly Vector2[] ArrowSides = [Vector2.UnitY, -Vector2.UnitY, -Vector2.UnitX, Vector2.UnitX];

    public TouchBox ButtonCollider;
    public SceneObject ButtonObject;

    /// <summary>Holds pointer and button.</summary>
    public SceneObject Indicator;
    public TutorialArrow TutorialArrow;
    public TutorialSpotlight ClickShieldFader;

    private readonly TutorialPressEcho echo = new();

    /// <summary>The other buttons of the window: they hear nothing below the shield, and must not look as if they did.</summary>
    private readonly List<Button> shieldedButtons = [];

    public SceneObject? TargetButtonObject { get; private set; }

    public ColliderTransform? ColliderTransform { get; private set; }

    /// <summary>Gets whether the press was a long one.</summary>
    public Action<bool>? ClickCallback { get; private set; }

    public static SceneObject Build(out UiWinTutorialIndicator indicator)
    {
        indicator = new() { ButtonCollider = new() };
        SceneObject button = new SceneObject("Button") { indicator.ButtonCollider, new ClickOnDragViewHandler(), indicator.echo };
        SceneObject ring = Kit.Picture("Ring", "slot-chosen", RingMargin, RingMargin);
        SceneObject arrow = TutorialArrow.Build("Arrow", ArrowSize).Into(out indicator.TutorialArrow);
        indicator.TutorialArrow.HighlightObject = ring.Into(out indicator.TutorialArrow.HighlightSprite);
        return new SceneObject("Indicator")
        {
            indicator,
            new SceneObject("Pointer")
            {
                TutorialSpotlight.Build(out indicator.ClickShieldFader), ring, button.Taken(out indicator.ButtonObject), arrow,
            }.Taken(out indicator.Indicator).Hidden(),
        };
    }

    public void Init(SceneObject target, ColliderTransform measure, Action<bool> callback, bool tween)
    {
        ColliderTransform = measure;
        TargetButtonObject = target;
        ClickCallback = callback;
        ButtonCollider.Width = measure.Size.X;
        ButtonCollider.Height = measure.Size.Y;
        echo.Target = tween ? target : null;
        Indicator.Active = true;
        Indicator.Position = measure.Place;
        Decorate();
        FreeOthers();
        ShieldOthers();
        TutorialArrow.Show();
    }

    /// <summary>Points at nothing any more, without a call.</summary>
    public void Clear()
    {
        TutorialArrow.Hide();
        Indicator.Active = false;
        TargetButtonObject = null;
        FreeOthers();
    }

    protected override void Created() =>
        ButtonObject.Find<ClickOnDragViewHandler>(inactive: true)!.OnClickedEvent += (_, isLongPress) => OnClicked(isLongPress);

    protected override void LateFrame() => Follow();

    /// <summary>Choices keep their looks, which tell what is chosen.</summary>
    private void ShieldOthers()
    {
        if (TargetButtonObject!.FindAbove<UiWindow>() is not { } window) return;
        foreach (Button button in window.Owner.FindAll<Button>(inactive: false))
        {
            if (button.IsShielded || button.Owner.IsBelow(TargetButtonObject) || Kit.IsChoice(button.Owner)) continue;
            button.IsShielded = true;
            shieldedButtons.Add(button);
        }
    }

    private void FreeOthers()
    {
        foreach (Button button in shieldedButtons.Where(button => button.Exists())) button.IsShielded = false;
        shieldedButtons.Clear();
    }

    private void OnClicked(bool isLongPress)
    {
        Clear();
        ClickCallback?.Invoke(isLongPress);
    }

    private void Follow()
    {
        if (TargetButtonObject is null) return;
        if (!ColliderTransform!.ColliderObject.Exists())
        {
            Game.TutorialManager.GiveUp($"'{TargetButtonObject.Name}' has gone.");
            return;
        }

        // Lists may get new rows meanwhile.
        if (GameTime.Frame % FramesBetweenLooks == 0) ShieldOthers();
        // Its window may still be dropping in, and the best side for the arrow is the one where it comes to rest.
        if (Indicator.Position == ColliderTransform.Place) return;
        Indicator.Position = ColliderTransform.Place;
        Decorate();
    }

    private void Decorate()
    {
        Vector2 middle = new Vector2(Indicator.Position.X, Indicator.Position.Y) * InterfaceRoot.UnitsPerWorldUnit;
        Area ring = RingAround(middle).Moved(-middle);
        Sprite line = TutorialArrow.HighlightSprite!;
        line.Width = (int)ring.Width;
        line.Height = (int)ring.Height;
        line.Owner.LocalPosition = new(ring.Middle, 0);
        const int below = RingMargin - LightMargin;
        ClickShieldFader.Open(ColliderTransform!, ring with { Width = ring.Width - below, Height = ring.Height - below });
        PlaceArrow(middle);
    }

    /// <summary>As far as the screen goes.</summary>
    private Area RingAround(Vector2 middle)
    {
        Vector2 reach = new Vector2(ButtonCollider.Width + RingMargin, ButtonCollider.Height + RingMargin) / 2;
        Vector2 edge = new(InterfaceRoot.ReferenceWidth / 2 + RingRim, InterfaceRoot.ReferenceHeight / 2 + RingRim);
        return Area.Between(Vector2.Clamp(middle - reach, -edge, edge), Vector2.Clamp(middle + reach, -edge, edge));
    }

    /// <summary>Over the control, or at another side if the arrow would cover less there. It stays on the screen.</summary>
    private void PlaceArrow(Vector2 middle)
    {
        Vector2 reach = new Vector2(ButtonCollider.Width, ButtonCollider.Height) / 2;
        Area screen = new(0, 0, InterfaceRoot.ReferenceWidth + Overhang * 2, InterfaceRoot.ReferenceHeight + Overhang * 2);
        List<Area> worthSeeing = [.. ReadableLabels().Select(label => label.ShownArea), .. ShownIcons()];
        float way = ArrowSize + TutorialArrow.MoveDistance;

        Area Passed(Vector2 side) =>
            new Area(0, 0, side.X == 0 ? ArrowSize : way, side.X == 0 ? way : ArrowSize)
                .Moved(middle + side * (reach + new Vector2(ArrowGap + way / 2)));

        Vector2 best = ArrowSides.Where(side => screen.Contains(Passed(side)))
            .DefaultIfEmpty(ArrowSides.MaxBy(side => screen.Shared(Passed(side))))
            .MinBy(side => worthSeeing.Sum(thing => thing.Shared(Passed(side))));
        TutorialArrow.Owner.LocalPosition = new(best * (reach + new Vector2(ArrowGap + way - ArrowSize / 2f)), 0);
        TutorialArrow.Owner.LocalAngles = new(0, 0, best.X * -90 + (best.Y < 0 ? 180 : 0));
    }

    /// <summary>Heroes and rewards in the window; in the midst of a list of them, the arrow covers one at any side.</summary>
    private IEnumerable<Area> ShownIcons()
    {
        if (TargetButtonObject!.FindAbove<UiWindow>() is not { } window || TargetButtonObject.FindAbove<StandardIconHandler>() is not null) return [];
        Area icon = new(0, 0, StandardIconHandler.Size, StandardIconHandler.Size);
        return window.Owner.FindAll<StandardIconHandler>(inactive: false).Where(handler => !handler.IsCleared())
            .Select(handler => LitAsOne.OnScreen(handler.Owner, icon));
    }

    /// <summary>Nobody reads what lies behind the window with the control.</summary>
    private IEnumerable<Label> ReadableLabels()
    {
        IEnumerable<Label> shown = Scene.FindAll<Label>().Where(label => label.Enabled && label.FinalAlpha > 0);
        if (TargetButtonObject!.FindAbove<UiWindow>() is not { } window) return shown;
        SceneObject tutorial = Game.TutorialManager.Owner;
        return shown.Where(label => label.Owner.IsBelow(window.Owner) || label.Owner.IsBelow(tutorial));
    }
}
