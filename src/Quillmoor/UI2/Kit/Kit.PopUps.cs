namespace Quillmoor;

public static partial class Kit
{
    public const int PopUpWidth = 580;

    /// <summary>The room for the rows of a popup.</summary>
    public const int PopUpInside = PopUpWidth - PopUpMargin * 2;

    private const int PopUpMargin = 44, HighestMessage = 620, ButtonGap = 16, LoneButtonWidth = 280;

    /// <summary>A small window that is as high as its rows need. They are given from the top down; their own heights are ignored.</summary>
    public static SceneObject PopUp(UiWindow window, Action? close, params ReadOnlySpan<SceneObject> rows) => Fitted(window, PopUpWidth, close, rows);

    /// <summary>The same, as wide as a standard window.</summary>
    public static SceneObject WidePopUp(UiWindow window, Action? close, params ReadOnlySpan<SceneObject> rows) =>
        Fitted(window, WindowWidth, close, rows);

    /// <summary>A row of a popup with a text of any length.</summary>
    public static SceneObject Message(string name, int size = 27, Color? color = null)
    {
        SceneObject made = Text(name, size, width: PopUpInside, height: HighestMessage, color: color).Into(out Label label);
        label.LineGap = size / 3;
        return made;
    }

    /// <summary>A row of a popup that names what there is to celebrate, larger than the title on the ribbon.</summary>
    public static SceneObject Headline(string name, int width = PopUpInside) => Title(name, 39, width: width, color: Hue.Heading);

    /// <summary>The row of a popup with its one or two buttons, which get their places and widths here.</summary>
    public static SceneObject Answers(params ReadOnlySpan<SceneObject> buttons)
    {
        int width = AnswerWidth(buttons.Length);
        for (int i = 0; i < buttons.Length; i++)
        {
            buttons[i].Into(out Sprite picture).Into(out Label label);
            buttons[i].LocalPosition = new((i - (buttons.Length - 1) / 2f) * (width + ButtonGap), 0, 0);
            label.Width += width - picture.Width;
            picture.Width = width;
        }

        return Group("Answers", buttons);
    }

    /// <summary>A button for <see cref="Answers"/>. Most only close a notice, which needs no pause for reading.</summary>
    public static SceneObject Answer(string name, Tone tone, Action? clicked = null) => Enamel(name, LoneButtonWidth, tone, clicked);

    /// <summary>A row of a popup that shows something gained in front of slowly turning rays.</summary>
    public static SceneObject Showcase(string name, int height, params ReadOnlySpan<SceneObject> contents)
    {
        SceneObject rays = Picture("Rays", "rays", height * 3 / 2, color: Hue.Honey).Into(out Sprite turning);
        return Picture(name, width: PopUpInside, height: height)
            .With(rays.With(new UiSpriteAutoRotator { TargetSprite = turning, SecondsInRotation = 24 })).With(contents);
    }

    private static SceneObject Fitted(UiWindow window, int width, Action? close, ReadOnlySpan<SceneObject> rows)
    {
        FittedSheet sheet = new() { Width = width - PopUpMargin * 2 };
        return Window(window, width, height: 400, close, Group("Rows", rows).With(sheet)).Into(out sheet.Sign);
    }

    private static int AnswerWidth(int count) => count == 1 ? LoneButtonWidth : Share(PopUpInside, count, ButtonGap);
}
