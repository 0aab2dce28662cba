namespace Quillmoor;

/// <summary>Two wreaths of streaks around the picture of a scene, which pulse in turn.</summary>
public sealed class InnEventFocusEffectControl(SceneObject parent)
{
    private const string Template = "UI2/InnEventFocusPanel/FocusEffect";
    private const int Streaks = 18, StreakWidth = 34, StreakLength = 330;

    /// <summary>Half the size of the oval on which the streaks have their middles.</summary>
    private static readonly Vector2 Oval = new(400, 610);

    private readonly InnEventFocusEffectFadeInOutControl first = new(), second = new();

    public Widget FirstOverlay => field ??= Create(1);

    public Widget SecondOverlay => field ??= Create(2);

    public void Show()
    {
        first.BeginTween(fadeIn: true, FirstOverlay);
        second.BeginTween(fadeIn: false, SecondOverlay);
    }

    public void Hide()
    {
        first.Stop();
        second.Stop();
    }

    [Layout(Template + "1")]
    private static SceneObject FirstLayout() => Wreath(turn: 0, Hue.Cream);

    [Layout(Template + "2")]
    private static SceneObject SecondLayout() => Wreath(turn: .5f, Hue.Lamp);

    private static SceneObject Wreath(float turn, Color color)
    {
        SceneObject wreath = Kit.Box("Focus", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);
        for (int i = 0; i < Streaks; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + turn) * MathF.Tau / Streaks);
            Vector2 place = new Vector2(cos, sin) * Oval;
            SceneObject streak = Kit.Picture("Streak", "glint", StreakLength, StreakWidth, color).At(place.X, place.Y);
            streak.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(place.Y, place.X)));
            wreath.Add(streak);
        }

        return wreath;
    }

    private Widget Create(int index) => Templates.Create(Template + index, parent)!.Get<Widget>()!;
}
