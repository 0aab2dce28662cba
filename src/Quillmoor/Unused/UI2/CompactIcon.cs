/*
 * Builds and drives a small icon. Build makes the scene objects and fills the fields, subclasses
 * fill in content with ShowKind or clear it with SetEmpty, and taps arrive in OnClicked. The
 * checked state is stored nowhere but in the active flag of the tick's object. IsButtonEnabled
 * records a value and tints the picture but blocks no taps, so a subclass must test it before
 * acting on one.
 */
namespace Quillmoor;

/// <summary>A small icon without frames and stars: a picture, a line of state and a tick. Its owner decides whether it can be tapped.</summary>
public abstract class CompactIcon : SceneComponent
{
    public const int Size = 92;

    /// <summary>
    /// The picture is 12 smaller than the icon, which leaves a rim of 6 on each side when centered.
    /// TextY is used with both signs, placing the state line opposite the other two.
    /// </summary>
    private const int PictureSize = 80, Font = 18, TextY = 32, TickSize = 44;
    private static readonly Color Disabled = new(.5f, .5f, .5f);

    public UITexture FaceSprite;
    public Label LevelLabel, AccumLabel;
    public Label DebugIdLabel, StateLabel;
    public Sprite OverlaySprite;

    public bool IsChecked => OverlaySprite.Owner.Active;

    public bool IsButtonEnabled
    {
        get;
        set
        {
            field = value;
            // Without a picture the value is still kept, but no tint is applied.
            FaceSprite?.Color = value ? Color.White : Disabled;
        }
    }

    public static SceneObject Build<T>(string name, out T icon) where T : CompactIcon, new()
    {
        // The picture is created together with the icon because the tree below takes it from
        // there; the labels and the tick are filled in by Into while the tree is built.
        icon = new() { FaceSprite = new() { Width = PictureSize, Height = PictureSize } };
        return Kit.Picture(name, "Icon_Blank", Size).With(
                new SceneObject("Face") { icon.FaceSprite },
                Words("Level", TextY, Pivot.Left).Into(out icon.LevelLabel),
                Words("Reinforcement", TextY, Pivot.Right).Into(out icon.AccumLabel),
                Words("State", -TextY, Pivot.Center).Into(out icon.StateLabel),
                Words("Id", 0, Pivot.Center).Into(out icon.DebugIdLabel).Hidden(),
                Kit.Picture("Tick", "tick", TickSize).Into(out icon.OverlaySprite).Hidden())
            .With(new TouchBox { Width = Size, Height = Size }).With(new ClickOnDragViewHandler()).With(icon);
    }

    public void SetChecked(bool isChecked) => OverlaySprite.Owner.Active = isChecked;

    public void ToggleCheckState() => SetChecked(!IsChecked);

    /// <summary>
    /// Leaves IsButtonEnabled and its tint as they were.
    /// </summary>
    public virtual void SetEmpty()
    {
        FaceSprite.Texture = null;
        DebugIdLabel.Text = StateLabel.Text = "";
        LevelLabel.Text = "";
        AccumLabel.Text = "";
        SetChecked(false);
    }

    /// <summary>A kind of hero or monster, which is always at its first level.</summary>
    protected void ShowKind(HeroSpec spec)
    {
        Game.FaceIconTextureResourceManager.SetTexture(FaceSprite, spec.FaceIconName);
        LevelLabel.Text = ShortLevel.Tight(1);
        AccumLabel.Text = "";
        DebugIdLabel.Text = "inactive";
        StateLabel.Text = "";
    }

    protected abstract void OnClicked(bool isLongPress);

    /// <summary>
    /// Needs Owner to hold the click handler already, which Build adds; without a handler the icon
    /// simply gets no taps.
    /// </summary>
    protected override void Started() => Owner.Get<ClickOnDragViewHandler>()?.OnClickedEvent += (_, isLongPress) => OnClicked(isLongPress);

    private static SceneObject Words(string name, float y, Pivot pivot)
    {
        // Puts the pivot on the matching edge of the picture: -40 for left, 40 for right, 0 for
        // center.
        float x = pivot switch { Pivot.Left => -PictureSize / 2f, Pivot.Right => PictureSize / 2f, _ => 0 };
        return Kit.Text(name, Font, width: PictureSize, pivot: pivot, color: Hue.White, outline: 2).At(x, y);
    }
}
