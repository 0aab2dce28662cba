namespace Quillmoor;

/// <summary>The picture of a scene in a room, over the whole screen. What a scene shows on it is made below this object.</summary>
public sealed class InnEventControlUI : SceneComponent
{
    /// <summary>Over the top bar, under the loading screen.</summary>
    private const int Depth = 890;

    public TextureWidget CameraTargetTexture;
    public InnEventControlUISkipButton SkipButton;

    public InnEventSigns Signs => field ??= new(CameraTargetTexture);

    public InnEventFocusEffectControl FocusEffectControl => field ??= new(Owner);

    public static SceneObject Build(int width, int height, out InnEventControlUI ui)
    {
        ui = new() { CameraTargetTexture = new() { Width = width, Height = height } };
        return new("InnEvent")
        {
            new Panel { Depth = Depth },
            ui,
            new SceneObject("Picture") { ui.CameraTargetTexture, new TouchBox { AlwaysBlocks = true } }.Hidden(),
            InnEventControlUISkipButton.Build(out ui.SkipButton),
        };
    }

    public void SetTexture(RenderTexture texture) => CameraTargetTexture.Texture = texture;

    public void ReleaseTexture() => CameraTargetTexture.Texture = null;

    public void ReadyForEvent(Action? skipCallback)
    {
        CameraTargetTexture.Owner.Active = true;
        Signs.Show();
    }

    public void CloseEvent()
    {
        CameraTargetTexture.Owner.Active = false;
        Signs.Hide();
        SkipButton.Hide();
        HideFocusEffect();
    }

    public void ShowFocusEffect() => FocusEffectControl.Show();

    public void HideFocusEffect() => FocusEffectControl.Hide();
}
