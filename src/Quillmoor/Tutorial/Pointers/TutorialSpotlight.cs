namespace Quillmoor;

/// <summary>
/// Dims the screen around what the player should look at: what the control in question belongs to (see <see cref="ILitAsOne"/>), or else the control.
/// A window is never dimmed: it keeps the rest of the screen dark by itself.
/// </summary>
public sealed class TutorialSpotlight : SceneComponent
{
    private const float Dimming = .5f;

    /// <summary>From any place of the screen, it covers all the rest.</summary>
    private const int Reach = InterfaceRoot.ReferenceHeight;

    private readonly Sprite[] sides = [NewSide(), NewSide(), NewSide(), NewSide()];

    public static SceneObject Build(out TutorialSpotlight spotlight)
    {
        spotlight = new();
        SceneObject made = new("Spotlight") { spotlight };
        foreach (Sprite side in spotlight.sides) made.Add(new SceneObject("Side") { side });
        // One of those that reach the screen's edge.
        spotlight.sides[^1].Owner.Add(new WideShade());
        return made;
    }

    /// <summary>It stands on the middle of the control.</summary>
    /// <param name="alone">What is light, seen from there, where the control belongs to nothing. Otherwise just the control is.</param>
    public void Open(ColliderTransform control, Area? alone = null)
    {
        SceneObject thing = control.ColliderObject!;
        bool isInWindow = thing.FindAbove<UiWindow>() is not null;
        foreach (Sprite side in sides) side.Owner.Active = !isInWindow;
        if (isInWindow) return;

        Vector2 middle = new Vector2(control.Place.X, control.Place.Y) * InterfaceRoot.UnitsPerWorldUnit;
        Area light = thing.FindAbove<ILitAsOne>()?.Light.Moved(-middle) ?? alone ?? new(0, 0, control.Size.X, control.Size.Y);
        Place(sides[0], light.X, light.Top + Reach / 2f, light.Width, Reach);
        Place(sides[1], light.X, light.Bottom - Reach / 2f, light.Width, Reach);
        Place(sides[2], light.Left - Reach / 2f, light.Y, Reach, Reach * 2 + light.Height);
        Place(sides[3], light.Right + Reach / 2f, light.Y, Reach, Reach * 2 + light.Height);
    }

    private static Sprite NewSide() => new() { SpriteName = "white", Color = Hue.Night.WithAlpha(Dimming) };

    private static void Place(Sprite side, float x, float y, float width, float height)
    {
        side.Owner.LocalPosition = new(x, y, 0);
        side.Width = (int)MathF.Round(width);
        side.Height = (int)MathF.Round(height);
    }
}
