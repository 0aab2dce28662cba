namespace Quillmoor;

public static partial class Kit
{
    private const int RopeAside = 260, ShadeReach = 24, SheetHead = 44, TabsBelowHead = 118;

    /// <summary>Windows darken their shield to .7; what lies below loses 38% of its light.</summary>
    private const float VeilStrength = .54f;

    /// <summary>The standard width of a window.</summary>
    public const int WindowWidth = 672;

    /// <summary>The paper of such a window.</summary>
    public const int SheetWidth = WindowWidth - SheetMargin * 2;

    /// <summary>From the sides and the foot of a window to its paper.</summary>
    public const int SheetMargin = 16;

    /// <summary>The height of a window that fills most of the screen, and of one that reaches from bar to bar.</summary>
    public const int TallHeight = 1090, FullHeight = 1130;

    /// <summary>Where the tabs of such windows stand.</summary>
    public const int TallTabsY = TallHeight / 2 - TabsBelowHead, FullTabsY = FullHeight / 2 - TabsBelowHead;

    /// <summary>From the tabs to the foot of the paper.</summary>
    public const int TallPageHeight = TallHeight - TabsBelowHead - SheetMargin, FullPageHeight = FullHeight - TabsBelowHead - SheetMargin;

    /// <summary>
    /// A sign of oak that hangs from two ropes, with a sheet of paper and a ribbon with the title. The contents stand on the middle of the board;
    /// the sheet ends <see cref="SheetMargin"/> from its sides and foot and <see cref="SheetHead"/> from its head.
    /// </summary>
    public static SceneObject Sign(string name, int width, int height, string title, Action? close, params ReadOnlySpan<SceneObject> contents)
    {
        const int weaveInset = 8;
        int sheetWidth = width - SheetMargin * 2, sheetHeight = height - SheetHead - SheetMargin;
        float right = width / 2f, top = height / 2f, sheetY = (SheetMargin - SheetHead) / 2f;
        SceneObject[] ropes = [Rope("Left rope").At(-RopeAside, top - 8), Rope("Right rope").At(RopeAside, top - 8)];
        SceneObject[] board =
        [
            Picture("Shade", "shade", width + ShadeReach * 2, height + ShadeReach * 2, Hue.Night.WithAlpha(.55f)).At(0, -12),
            Picture("Wood", "board", width + InkWidth * 2, height + InkWidth * 2),
            Picture("Sheet", "sheet", sheetWidth + InkWidth * 2, sheetHeight + InkWidth * 2).At(0, sheetY),
            new SceneObject("Weave", 0, sheetY)
            {
                new Sprite { SpriteName = "weave", Tiled = true, Width = sheetWidth - weaveInset * 2, Height = sheetHeight - weaveInset * 2 },
            },
        ];
        SceneObject headStuds = Studs().At(0, top - 18), footStuds = Studs().At(0, 16 - top);
        SceneObject ribbon = Ribbon("Title", title, width - 90).At(0, top - 12);
        SceneObject closer = close is null ? new SceneObject("No close button") : CloseButton(close).At(right - 23, top - 15);
        return new SceneObject(name)
        {
            new HangingSign { Height = height, Head = [.. ropes, headStuds, ribbon, closer], Board = board, Foot = footStuds },
            Group("Board", [.. ropes, .. board, headStuds, footStuds]),
            ribbon,
            Group("Contents", contents),
            closer,
        };

        SceneObject Studs() => Group("Studs", Picture("Stud", "stud").At(17 - right, 0), Picture("Stud", "stud").At(right - 17, 0));
    }

    /// <summary>
    /// A window of the game on a <see cref="Sign"/>, with the shield that keeps touches from what lies below. Its panels are found by themselves, and
    /// its first label is the title.
    /// </summary>
    public static SceneObject Window(UiWindow window, int width, int height, Action? close, params ReadOnlySpan<SceneObject> contents) =>
        Window(window, Sign("Sign", width, height, "", close is null ? null : () => window.LeaveUnlessWriting(close), contents));

    /// <summary>The same for a window that is a thing of its own rather than a sign.</summary>
    public static SceneObject Window(UiWindow window, SceneObject body)
    {
        window.PanelContents = body;
        SceneObject shield = Shade("Shield");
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
    public static SceneObject Ribbon(string name, string text = "", int most = 500)
    {
        SceneObject label = Title("Label", 31, text, width: most - 110, color: Color.Of(0xFFF9E6), outline: 4, edge: Hue.Dark(Hue.Coral, .72f))
            .At(0, 2);
        Stretch stretch = new() { Label = label.Get<Label>()!, Least = Math.Min(320, most), Most = most, Margin = 190 };
        return new(name) { new Sprite { SpriteName = "ribbon", Width = most, Height = 90 }, stretch, label };
    }

    /// <summary>On the upper left corner of a window of the standard width.</summary>
    public static SceneObject HelpButton(string name, int windowHeight, Action? clicked)
    {
        const int size = 54, overhang = 10;
        return RoundButton(name, Tone.Sky, "info", clicked, size: size).Against(Pivot.TopLeft, WindowWidth, windowHeight, -overhang);
    }

    public static SceneObject CloseButton(Action close) =>
        new("Close") { new Sprite { SpriteName = "close" }, new Button { Clicked = close, OffSprite = "close-off" } };

    private static SceneObject Rope(string name) => new(name)
    {
        new Sprite { SpriteName = "rope", Tiled = true, Width = 14, Height = HangingRope.Longest, Pivot = Pivot.Bottom },
        new HangingRope(),
    };
}
