namespace Quillmoor;

/// <summary>One of the full screens between which the player swipes.</summary>
public abstract class ViewBase : SceneComponent
{
    /// <summary>Shows the view's picture.</summary>
    public UITexture Texture;

    /// <summary>Carries what floats over things in the picture: gauges, numbers, bubbles. It goes while the picture is blurred.</summary>
    public SceneObject Floating;

    public virtual int Width => Texture.Width;

    public virtual int Height => Texture.Height;

    public bool IsOn => Owner.Active;

    /// <summary>Once, when the game begins in this view.</summary>
    public virtual void ShowView() { }

    public virtual void TurnOnView() => Owner.Active = true;

    public virtual void TurnOffView() => Owner.Active = false;

    /// <summary>Shows what only this view has around it.</summary>
    public virtual void TurnOnUI() { }

    public virtual void TurnOffUI() { }

    /// <summary>A window covers the view: its picture is blurred and rests.</summary>
    public virtual void TurnOffAndBlur() { }

    public virtual void TurnOnAndDisableBlur() { }

    /// <summary>The view's camera draws into this texture from now on.</summary>
    public virtual void SetViewTexture(RenderTexture texture) { }
}
