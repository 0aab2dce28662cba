namespace Quillmoor;

public static partial class Kit
{
    private const int RopeInset = 70, RopeLength = 720, ShadeReach = 24;

    /// <summary>Windows darken their shield to .7; what lies below loses 38% of its light.</summary>
    private const float VeilStrength = .54f;

    /// <summary>The standard width of a window.</summary>
    public const int WindowWidth = 672;

    /// <summary>
    /// A sign of oak that hangs from two ropes, with a sheet of paper and a ribbon with the title. The contents stand on the middle of the board;
    /// the sheet ends 16 units from its sides and foot and 44 from its head.
    /// </summary>
    public static SceneObject Sign(string name, int width, int height, string title, Action? close, params ReadOnlySpan<SceneObject> contents)
    {
        float right = width / 2f, top = height / 2f;
        SceneObject[] ropes = [Rope("Left rope", RopeInset - right, top), Rope("Right rope", right - RopeInset, top)];
        SceneObject[] board =
        [
            Picture("Shade", 0, -12, "shade", width + ShadeReach * 2, height + ShadeReach * 2, Hue.Night.WithAlpha(.55f)),
            Picture("Wood", 0, 0, "board", width + 6, height + 6),
            Picture("Sheet", 0, -14, "sheet", width - 32 + 6, height - 60 + 6),
            new SceneObject("Weave", 0, -14) { new Sprite { SpriteName = "weave", Tiled = true, Width = width - 48, Height = height - 76 } },
        ];
        SceneObject headStuds = Studs(top - 18), footStuds = Studs(16 - top), ribbon = Ribbon("Title", 0, top - 12, title, width - 90);
        SceneObject closer = close is null ? new SceneObject("No close button") : CloseButton(right - 23, top - 15, close);
        return new SceneObject(name)
        {
            new HangingSign { Height = height, Head = [.. ropes, headStuds, ribbon, closer], Board = board, Foot = footStuds },
            Group("Board", 0, 0, [.. ropes, .. board, headStuds, footStuds]),
            ribbon,
            Group("Contents", 0, 0, contents),
            closer,
        };

        SceneObject Studs(float y) => Group("Studs", 0, y, Picture("Stud", 17 - right, 0, "stud"), Picture("Stud", right - 17, 0, "stud"));
    }

    /// <summary>
    /// A window of the game on a <see cref="Sign"/>, with the shield that keeps touches from what lies below. Its panels are found by themselves, and
    /// its first label is the title.
    /// </summary>
    public static SceneObject Window(UiWindow window, int width, int height, Action? close, params ReadOnlySpan<SceneObject> contents) =>
        Window(window, Sign("Sign", width, height, "", close, contents));

    /// <summary>The same for a window that is a thing of its own rather than a sign.</summary>
    public static SceneObject Window(UiWindow window, SceneObject body)
    {
        window.PanelContents = body;
        SceneObject shield = Picture("Shield", 0, 0, "white", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Hue.Night);
        window.ClickShield = shield.Get<Widget>();
        shield.Add(new TouchBox { AlwaysBlocks = true });
        SceneObject veil = new("Veil") { new Sprite { Alpha = VeilStrength }, shield };
        body.Get<HangingSign>()?.Veil = veil;
        SceneObject made = new(window.GetType().Name)
        {
            window,
            new Panel(),
            veil,
            body,
            new SceneObject("Front") { new Panel() },
        };
        window.PanelsInDepth = made.FindAll<Panel>(inactive: true);
        return made;
    }

    /// <summary>A cloth ribbon as wide as its text needs.</summary>
    public static SceneObject Ribbon(string name, float x, float y, string text = "", int most = 500)
    {
        SceneObject label = Title("Label", 0, 2, 31, text, most - 110, color: Color.Of(0xFFF9E6), outline: 4, edge: Hue.Dark(Hue.Coral, .72f));
        Stretch stretch = new() { Label = label.Get<Label>()!, Least = Math.Min(320, most), Most = most, Margin = 190 };
        return new(name, x, y) { new Sprite { SpriteName = "ribbon", Width = most, Height = 90 }, stretch, label };
    }

    public static SceneObject CloseButton(float x, float y, Action close) =>
        new("Close", x, y) { new Sprite { SpriteName = "close" }, new Button { Clicked = close } };

    private static SceneObject Rope(string name, float x, float y) =>
        new(name, x, y - 8) { new Sprite { SpriteName = "rope", Tiled = true, Width = 14, Height = RopeLength * 2, Pivot = Pivot.Bottom } };
}
