namespace Quillmoor;

/// <summary>Dims the screen around what the player should look at.</summary>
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
        return made;
    }

    /// <param name="width">Of what stays light, in the middle.</param>
    public void Open(int width, int height)
    {
        Place(sides[0], 0, (height + Reach) / 2f, width, Reach);
        Place(sides[1], 0, -(height + Reach) / 2f, width, Reach);
        Place(sides[2], -(width + Reach) / 2f, 0, Reach, Reach * 2 + height);
        Place(sides[3], (width + Reach) / 2f, 0, Reach, Reach * 2 + height);
    }

    private static Sprite NewSide() => new() { SpriteName = "white", Color = Hue.Night.WithAlpha(Dimming) };

    private static void Place(Sprite side, float x, float y, int width, int height)
    {
        side.Owner.LocalPosition = new(x, y, 0);
        side.Width = width;
        side.Height = height;
    }
}
