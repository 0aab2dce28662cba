using System.Numerics;

namespace Hearth;

/// <summary>Shows where a list stands. With a <see cref="View"/> it follows by itself and hides when all fits.</summary>
public sealed class ScrollBar : SceneComponent
{
    private const int ShortestThumb = 36;

    public ScrollView? View { get; set; }

    public bool IsHorizontal { get; set; }

    public Widget? Background { get; set; }

    /// <summary>On an object below the background's. Its own length counts; the bar only places it.</summary>
    public Widget? Thumb { get; set; }

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Value
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Of background and thumb.</summary>
    [NotCopied]
    public float Alpha
    {
        get => Background?.Alpha ?? 0;
        set
        {
            if (Background is { } background) background.Alpha = value;
        }
    }

    /// <summary>Places the thumb, as after a change of its length.</summary>
    public void Refresh()
    {
        if (Thumb is not { Owner: not null } thumb || Background is not { } background) return;
        float value = float.IsNaN(Value) ? 0 : Math.Clamp(Value, 0, 1);
        Area all = background.Bounds;
        thumb.Owner.LocalPosition = IsHorizontal
            ? new(all.X + (all.Width - thumb.Width) * (value - .5f), all.Y, 0)
            : new(all.X, all.Y + (all.Height - thumb.Height) * (.5f - value), 0);
    }

    protected internal override void LateFrame()
    {
        if (!View.Exists() || View.Panel is not { } panel || Background is null || Thumb is null) return;
        Area content = View.ContentBounds, clip = panel.Clip;
        (float all, float room, float passed) = IsHorizontal
            ? (content.Width, clip.Width, clip.Left - content.Left)
            : (content.Height, clip.Height, content.Top - clip.Top);
        Alpha = all > room + 1 ? 1 : 0;
        if (Alpha == 0) return;
        int length = Math.Max(ShortestThumb, (int)((IsHorizontal ? Background.Width : Background.Height) * room / all));
        if (IsHorizontal) Thumb.Width = length;
        else Thumb.Height = length;
        Value = passed / (all - room);
    }
}
