namespace Hearth;

/// <summary>Calls a handler when it is tapped. Switched off, it calls none and shows <see cref="OffSprite"/>.</summary>
public sealed class Button : SceneComponent, IHearsPress, IHearsTap, IHearsHover
{
    public Action? Clicked { get; set; }

    /// <summary>For handlers of several buttons: gets <see cref="Argument"/>, or the button's object if there is none.</summary>
    public Action<SceneObject>? ClickedFor { get; set; }

    public SceneObject? Argument { get; set; }

    /// <summary>What shows the button's state; by default the sprite of the same object.</summary>
    public Sprite? Picture { get; set; }

    /// <summary>Added to the sprite's name while it is pressed, when its atlas has such a picture.</summary>
    public string PressedEnding { get; set; } = "-pressed";

    public string OffSprite { get; set; } = "";

    public bool IsPressed { get; private set; }

    public void OnPress(bool isDown) { }

    public void OnTap() { }

    public void OnHover(bool isOver) { }
}
