namespace Hearth;

/// <summary>Calls a handler when it is tapped. Switched off, it calls none and shows <see cref="OffSprite"/>.</summary>
public sealed class Button : SceneComponent, IHearsPress, IHearsTap, IHearsHover
{
    private const float HoverGlow = .12f;

    /// <summary>Added to the sprite's name while it is pressed, if its atlas has such a picture.</summary>
    private const string PressedEnding = "-pressed";

    private bool isOver;

    /// <summary>After the handlers of any button; a game makes its click heard here.</summary>
    public static event Action? AnyClicked;

    /// <summary>A tap on a button that is switched off.</summary>
    public static event Action? AnyRefused;

    public override bool Enabled
    {
        get => base.Enabled;
        set
        {
            base.Enabled = value;
            Show();
        }
    }

    public Action? Clicked { get; set; }

    /// <summary>For handlers that several buttons share: gets <see cref="Argument"/>, or the button's object if there is none.</summary>
    public Action<SceneObject>? ClickedFor { get; set; }

    public SceneObject? Argument { get; set; }

    /// <summary>What shows the button's state; by default the sprite of the same object.</summary>
    public Sprite? Picture { get; set; }

    public string OffSprite { get; set; } = "";

    /// <summary>Shows <see cref="OffSprite"/>, but still calls its handler, which tells what is lacking.</summary>
    public bool LooksOff
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Shows <see cref="OffSprite"/> while something keeps all taps from it, whatever else holds for it.</summary>
    public bool IsShielded
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public bool IsPressed { get; private set; }

    public void OnPress(bool isDown)
    {
        IsPressed = isDown;
        Show();
    }

    public void OnTap()
    {
        if (!Enabled)
        {
            AnyRefused?.Invoke();
            return;
        }

        Clicked?.Invoke();
        ClickedFor?.Invoke(Argument ?? Owner);
        AnyClicked?.Invoke();
    }

    public void OnHover(bool isOver)
    {
        this.isOver = isOver;
        Show();
    }

    protected internal override void Created()
    {
        Owner.GetOrAdd<TouchBox>();
        Show();
    }

    protected internal override void Deactivated()
    {
        IsPressed = isOver = false;
        Show();
    }

    private void Show()
    {
        if ((Picture ?? Owner?.Get<Sprite>()) is not { } picture) return;
        picture.Instead = !Enabled || LooksOff || IsShielded ? OffSprite : IsPressed ? picture.SpriteName + PressedEnding : "";
        picture.Glow = isOver && Enabled && !IsPressed ? HoverGlow : 0;
    }
}
