namespace Quillmoor;

/// <summary>The scene between a draw's reply and its result: a book opens before a camera of its own, and nothing can be touched.</summary>
public sealed partial class GachaPresentationManager : SceneComponent
{
    private const string AnimName_OpenBook = "Stand_01";
    private const float WatchSeconds = .2f, FlashInSeconds = .25f, FlashOutSeconds = .45f;

    private readonly List<Camera> switchedOff = [];

    public Camera GachaCamera;
    public SceneObject Studio, ClickShield;
    public TextureWidget Picture;

    /// <summary>Covers the cut from the book to the result.</summary>
    public Sprite Flash;

    private OnCompleted? onCompletedEvent;
    private FrameTask? watch;

    public delegate void OnCompleted();

    /// <summary>Null until the book has been put into the studio.</summary>
    public ClipPlayer? GachaAnimationPlayer { get; private set; }

    public bool IsStarted { get; private set; }

    /// <summary>Makes the book and its first picture behind the loading screen, because both take longer than a frame should.</summary>
    public IEnumerator<Wait> Rehearse()
    {
        PlaceBookOnce();
        ShowStudio();
        foreach (Effect effect in Studio.FindAll<Effect>()) effect.Play();
        yield return Wait.Picture;
        if (!IsStarted) GachaCamera.Enabled = Studio.Active = false;
    }

    /// <summary>Opens the book from which drawn things come, and then calls the handler once. The caller has done its bookkeeping.</summary>
    public void StartOpenBook(OnCompleted? onCompletedEvent)
    {
        ClipPlayer book = PlaceBookOnce();
        StartPresentation();
        this.onCompletedEvent = onCompletedEvent;
        book.Play(AnimName_OpenBook);
        foreach (Effect effect in Studio.FindAll<Effect>()) effect.Play();
        Game.GlobalEffectSoundManager.PlayOpenBookSound();
        FlashAtEnd(book.ClipOf(AnimName_OpenBook)!.Length);
        Run(GachaCard.PaintAhead());
        watch?.Stop();
        watch = Run(WaitToAnimComplete(book));
    }

    public void AnimatorCompletedEvent() => Run(AfterCompleted());

    protected override void Destroyed() => GachaCamera.Target?.Release();

    private void StartPresentation()
    {
        IsStarted = true;
        ChangeCameras();
        ClickShield.Active = true;
    }

    private void FlashAtEnd(float clipSeconds)
    {
        Tween.KillAll(Flash.Owner);
        Flash.Alpha = 0;
        Tween.Fade(Flash, 1, FlashInSeconds, Clock.Real, Ease.InQuad).After(clipSeconds - FlashInSeconds);
    }

    private void ChangeCameras()
    {
        foreach (Camera camera in Scene.FindAll<Camera>().Where(camera => camera != GachaCamera && camera.Enabled))
        {
            switchedOff.Add(camera);
            camera.Enabled = false;
        }

        ShowStudio();
    }

    private ClipPlayer PlaceBookOnce() => GachaAnimationPlayer ??= PlaceBook();

    private void ShowStudio()
    {
        FitTarget();
        GachaCamera.Enabled = true;
        Studio.Active = true;
    }

    /// <summary>The target is kept from draw to draw, because making one holds up a frame.</summary>
    private void FitTarget()
    {
        if (GachaCamera.Target?.Width == ResolutionSetting.ToScreenResolution(ResolutionSetting.ScreenResolutionOption).Width) return;
        GachaCamera.Target?.Release();
        Picture.Texture = GachaCamera.Target = ResolutionSetting.CreateRenderTexture(isSquareTexture: false);
    }

    private void RestoreCameras()
    {
        GachaCamera.Enabled = false;
        Studio.Active = false;
        foreach (Camera camera in switchedOff) camera.Enabled = true;
        switchedOff.Clear();
    }

    /// <summary>For a clip that ends without its event.</summary>
    private IEnumerator<Wait> WaitToAnimComplete(ClipPlayer book)
    {
        while (book.IsPlaying(AnimName_OpenBook)) yield return Wait.RealSeconds(WatchSeconds);
        AnimatorCompletedEvent();
    }

    private IEnumerator<Wait> AfterCompleted()
    {
        if (!IsStarted) yield break;
        IsStarted = false;
        try
        {
            onCompletedEvent?.Invoke();
        }
        catch (Exception error)
        {
            DebugPellix.LogException(error);
        }

        yield return Wait.EndOfFrame;

        // The handler may have opened the book again.
        if (IsStarted) yield break;
        ClickShield.Active = false;
        RestoreCameras();
        Tween.KillAll(Flash.Owner);
        Tween.Fade(Flash, 0, FlashOutSeconds, Clock.Real, Ease.InQuad);
    }
}
