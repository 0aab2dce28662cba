/*
 * Draws one item on its way through the anvil scene. Init dresses it by category and rarity; then
 * the owner runs MoveAsMaterial, Move and Hit as the scene asks. These share the Over helper,
 * which turns game time into a share from 0 to 1 and keeps IsMoving true meanwhile. Since every
 * movement writes the same position, only one may run on an icon at a time.
 */
namespace Quillmoor;

/// <summary>An item that spirals in over the anvil, drops, and is pressed together by each blow.</summary>
public sealed class BlacksmithEventUIIcon : SceneComponent
{
    public const string Template = "UI2/BlacksmithEvent/BlacksmithEventItemIcon";

    private const int Size = 120, PictureSize = 104;
    private const float SpiralSeconds = .8f, SpiralRadius = 200, DegreesPerSecond = 540, SpiralScale = 1.4f, DropSeconds = .2f;
    private const float WindUpSeconds = .18f, SquashSeconds = .02f, FlatSeconds = .04f, LastBlowSeconds = .1f;
    private const float SpringSeconds = .08f, RecoverSeconds = .08f, Pressed = .4f, Bulge = .16f;

    public UITexture Icon;
    public Sprite RuneBG, RuneFG, Frame, BG;

    public bool IsMoving { get; private set; }

    public void Init(ItemGenBaseSpec spec, int frontDepth)
    {
        // A rune is drawn from two sprites, anything else from one texture. The layers not wanted
        // are made transparent, not removed.
        bool isRune = spec.ItemCategory == ItemCategory.Rune;
        int grade = (int)spec.Rarity + 1;
        Frame.SpriteName = IconImageNameProcedure.NormalIconFrameName(grade);
        BG.SpriteName = IconImageNameProcedure.NormalGlowImageName(grade);
        // Other categories, such as plain materials, show neither frame nor glow.
        Frame.Alpha = BG.Alpha = isRune || spec.ItemCategory == ItemCategory.Equipment ? 1 : 0;
        RuneBG.Alpha = RuneFG.Alpha = isRune ? 1 : 0;
        Frame.Depth = frontDepth;
        Icon.Depth = RuneFG.Depth = frontDepth - 1;
        // An icon takes up three depths, from frontDepth down to frontDepth - 2, so neighbours
        // must be at least three apart.
        BG.Depth = RuneBG.Depth = frontDepth - 2;
        if (isRune)
        {
            RuneBG.SpriteName = spec.IconName2;
            RuneFG.SpriteName = spec.IconName;
        }
        else
        {
            new StandardIconItemIconTextureControl(Icon).Set(spec.IconName);
        }
    }

    public void SetPosition(Vector3 position) => Owner.LocalPosition = position;

    /// <param name="centerPos">Asked every frame.</param>
    /// <param name="needScale">Shrinks to nothing on the way.</param>
    public IEnumerator<Wait> MoveAsMaterial(Func<Vector3> centerPos, float degreeFromCenter, bool needScale) => Over(SpiralSeconds, share =>
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degreeFromCenter + DegreesPerSecond * SpiralSeconds * share));
        // The angle is counted from straight up and grows by 432 degrees over the 0.8 seconds,
        // while the radius shrinks from 200. Half way, an icon that began at 0 stands at 216
        // degrees and 100 from the centre.
        SetPosition(centerPos() + new Vector3(sin, cos, 0) * SpiralRadius * (1 - share));
        // Half way the scale is 0.7, and at the end 0, so the material vanishes into the target.
        if (needScale) Owner.Scaled(SpiralScale * (1 - share));
    });

    /// <summary>
    /// Both ends are fixed for the whole drop; unlike the spiral it does not follow a moving
    /// camera.
    /// </summary>
    public IEnumerator<Wait> Move(Vector3 from, Vector3 to) => Over(DropSeconds, share => SetPosition(Vector3.Lerp(from, to, share)));

    /// <summary>After the last blow it stays pressed.</summary>
    public IEnumerator<Wait> Hit(Action hitAction, bool isLastHit)
    {
        yield return Wait.Seconds(WindUpSeconds);
        yield return Wait.For(Over(SquashSeconds, Press));
        yield return Wait.Seconds(FlatSeconds);
        // Called about 0.24 seconds in, when the icon is already flat, so that the effect falls on
        // the impact.
        hitAction();
        yield return Wait.Seconds(isLastHit ? LastBlowSeconds : FlatSeconds);
        if (isLastHit) yield break;

        // The same pressing played backwards, from flat to full height.
        yield return Wait.For(Over(SpringSeconds, share => Press(1 - share)));
        yield return Wait.Seconds(RecoverSeconds);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        BlacksmithEventUIIcon icon = new() { Icon = new() { Width = PictureSize, Height = PictureSize } };
        return Kit.Group("Anvil icon",
            Kit.Picture("Glow", width: Size).Into(out icon.BG),
            Kit.Picture("Rune back", width: PictureSize).Into(out icon.RuneBG),
            Kit.Picture("Rune", width: PictureSize).Into(out icon.RuneFG),
            new SceneObject("Picture") { icon.Icon },
            Kit.Picture("Frame", width: Size).Into(out icon.Frame)).With(icon);
    }

    /// <summary>It stays on the anvil, and broad enough below the hammer to be known.</summary>
    private void Press(float share)
    {
        // The height falls from 1 to 0.4; half pressed it is 0.7.
        float high = 1 - (1 - Pressed) * share;
        // Lowers the centre by half the height just lost, which keeps the bottom edge still: a
        // full press from 1 to 0.4 lowers it by 36. Springing back, the difference is negative and
        // lifts it again. It counts from the current scale, so the position must be set before the
        // scale.
        SetPosition(Owner.LocalPosition - new Vector3(0, (Owner.LocalScale.Y - high) * Size / 2, 0));
        Owner.LocalScale = new(1 + Bulge * share, high, 1);
    }

    /// <param name="show">Gets how much of the time has passed, up to 1.</param>
    private IEnumerator<Wait> Over(float seconds, Action<float> show)
    {
        IsMoving = true;
        // Begins with one step already passed. If a single frame is longer than the whole time,
        // the loop is skipped and only the end is shown.
        for (float passed = GameTime.Step; passed < seconds; passed += GameTime.Step)
        {
            show(passed / seconds);
            yield return Wait.Frame;
        }

        // Frames seldom hit the end exactly, so the final state is set outright; Hit and the
        // spiral rely on it.
        show(1);
        IsMoving = false;
    }
}
