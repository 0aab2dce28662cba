namespace Quillmoor;

/// <summary>
/// Draws one kind of content in a standard icon. Only one control of an icon shows something, so they may share their widgets.
/// </summary>
public abstract class StandardIconControl : SceneComponent
{
    public StandardIconHandler BaseIcon;
    public Sprite FrameSprite;
    public Sprite GlowSprite;

    public void Clear(HandlerType kind)
    {
        BaseIcon.SetIconType(kind);
        Clear();
    }

    public void Clear()
    {
        if (!BaseIcon.Exists()) return;
        Hide(FrameSprite, GlowSprite);
        Empty();
        BaseIcon.ShowBaseIcon();
        BaseIcon.ShowContents();
    }

    protected abstract void Empty();

    protected static void Show(Sprite sprite, string name)
    {
        sprite.Owner.Active = true;
        sprite.SpriteName = name;
    }

    protected static void Show(Label label, string text)
    {
        label.Owner.Active = true;
        label.Text = text;
    }

    protected static void Hide(params ReadOnlySpan<SceneComponent> parts)
    {
        foreach (SceneComponent part in parts) part.Owner.Active = false;
    }

    protected static string Number(int number) => number.ToString("#,##0", CultureInfo.CurrentCulture);
}
