namespace Quillmoor;

/// <summary>A button in the manner of the bottom menus: a picture with its caption at the foot.</summary>
internal static class MedalButton
{
    public const int Width = 148, Height = 124, CaptionY = -44, MarkX = 42, MarkY = 40;

    private const int PadlockSize = 44;

    private const int LowMarkY = MenuControl.BarTop - QuestNotiIconControl.Size / 2;

    /// <param name="sprite">A "menu_" or "bar_" picture.</param>
    public static SceneObject Build(string name, string sprite, Action clicked, params ReadOnlySpan<SceneObject> marks)
    {
        SceneObject button = Build(name, new Sprite { SpriteName = sprite, Width = Width, Height = Height }, clicked, marks);
        LeaveRoomAbove(sprite, button.Get<TouchBox>()!, marks);
        return button;
    }

    /// <summary>A medal rises over the edge of the bar. Any other picture keeps its marks and taps below it, where the chat has its line.</summary>
    public static void LeaveRoomAbove(string sprite, TouchBox box, params ReadOnlySpan<SceneObject> marks)
    {
        if (!sprite.StartsWith("bar_", StringComparison.Ordinal)) return;
        const int foot = -Height / 2;
        box.Height = MenuControl.BarTop - foot;
        box.Y = (MenuControl.BarTop + foot) / 2f;
        foreach (SceneObject mark in marks) mark.At(mark.LocalPosition.X, LowMarkY);
    }

    public static SceneObject Build(string name, Widget picture, Action clicked, params ReadOnlySpan<SceneObject> marks)
    {
        SceneObject face = new SceneObject("Face") { picture }.With(Kit.Text("Label", 24, width: 120, outline: 3).At(0, CaptionY)).With(marks);
        return new(name)
        {
            new TouchBox { Width = MenuControl.PlaceWidth, Height = Height },
            new Button { Clicked = clicked },
            new PressMotion { Face = face, Lip = 3 },
            face,
        };
    }

    /// <summary>Hidden until something behind the button is found closed.</summary>
    public static SceneObject Padlock(out Sprite padlock) =>
        Kit.Picture("Lock", "lock_gold", PadlockSize).At(MarkX, MarkY).Into(out padlock).Hidden();

    public static SceneObject QuestMark(out QuestNotiIconControl mark) =>
        QuestNotiIconControl.Build("Main quest", "star", out mark).At(-MarkX, MarkY);
}
