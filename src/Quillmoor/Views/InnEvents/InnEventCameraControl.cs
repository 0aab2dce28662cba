namespace Quillmoor;

/// <summary>Zooms into a room for a scene, while the usual interface is away. Scenes don't nest.</summary>
public sealed class InnEventCameraControl : SceneComponent
{
    /// <summary>How far the scenes of the rooms zoom in.</summary>
    public const float UsualZoom = 21.5f;

    public const float RoomMiddle = 3.2f;

    private const float CameraAboveRoom = 2.75f, TutorialInSeconds = 1, TutorialOutSeconds = .5f;

    private static readonly Vector3 TutorialOffset = new(-2.6f, -1, UsualZoom);

    public Camera InnCamera;

    /// <summary>Goes along with the inn's camera, and draws in its place.</summary>
    public Camera InnEventCamera;

    /// <summary>Only made unseen: a change of views may still be under way in it.</summary>
    public Panel BaseUIPanel;

    public SceneObject MenuPanel, UiWindowStack;
    public InnEventControlUI InnEventControlUI;

    private LevelData? aimedRoom;
    private float aimedHeight = RoomMiddle;
    private Tween? move;
    private bool wasInnCameraOn;

    public Vector3 CameraOriPos { get; private set; }

    /// <summary>What the camera of an event draws into.</summary>
    public RenderTexture? Texture => InnEventCamera.Target;

    public bool IsRunning => InnEventCamera.Enabled;

    public BlacksmithEventCameraControl BlacksmithControl => field ??= new(this);

    public FusionEventCameraControl FusionControl => field ??= new(this);

    public HeroEvolutionEventCameraControl HeroEvolutionControl => field ??= new(this);

    public HeroReinforceEventCameraControl HeroReinforceControl => field ??= new(this);

    public GameRoomEventCameraControl GameRoomControl => field ??= new(this);

    public MercenaryTradeEventCameraControl MercenaryTradeControl => field ??= new(this);

    private static InnView? ShownInn => MainViewTargetGroupController.Instance?.GetCurrnetView() as InnView;

    /// <param name="skipCallback">No scene offers skipping yet.</param>
    /// <param name="needToBlockUIBlur">Keeps the inn alive under open windows.</param>
    public void ReadyForEvent(Action? skipCallback, bool needToBlockUIBlur = true)
    {
        StartEventCamera();
        InnEventControlUI.ReadyForEvent(skipCallback);
        ShowInterface(false);
        if (needToBlockUIBlur) ShownInn?.BlockTurnOffAndBlurRequest();

        // Nobody sees its picture meanwhile.
        wasInnCameraOn = InnCamera.Enabled;
        InnCamera.Enabled = false;
    }

    /// <summary>The inn's camera keeps a floor at the foot of its picture. The zoom that follows brings this one into the middle.</summary>
    /// <param name="height">Of what is looked at, above the floor.</param>
    public void AimAt(LevelData room, float height = RoomMiddle)
    {
        aimedRoom = room;
        aimedHeight = height;
    }

    public void MoveCameraIn(Vector3 offset, float duration, Action? callback) => MoveTo(CameraOriPos + offset, duration, Ease.InCubic, callback);

    public void MoveCameraOut(float duration, Action? callback) => MoveTo(CameraOriPos, duration, Ease.OutQuint, callback);

    public void CloseEvent()
    {
        move?.Kill();
        InnCamera.Owner.LocalPosition = CameraOriPos;
        GiveInterfaceBack();
        ShownInn?.ReleaseTurnOffAndBlurBlock();
    }

    /// <summary>The inn's own camera goes on with the same picture.</summary>
    public void CloseEventForTutorial()
    {
        InnCamera.Owner.Position += InnEventCamera.EyeOffset - InnCamera.EyeOffset;
        GiveInterfaceBack();
    }

    public void SetTexture(RenderTexture texture)
    {
        InnEventControlUI.SetTexture(texture);
        InnEventCamera.Target = texture;
    }

    public void ReleaseTexture()
    {
        InnEventControlUI.ReleaseTexture();
        InnEventCamera.Target = null;
    }

    public void SetCameraHeight(LevelData level)
    {
        AimAt(level);
        InnCamera.Owner.Position = InnCamera.Owner.Position with { Y = level.LvRendering!.Owner.Position.Y + CameraAboveRoom };
    }

    /// <summary>Zooms in, and follows a hero to the right until it sits.</summary>
    public IEnumerator<Wait> SetCameraZoomForActorForTutorialScene7(HeroData heroData)
    {
        aimedRoom = heroData.Actor?.ContainingLevel ?? aimedRoom;
        StartEventCamera();
        MoveCameraIn(TutorialOffset, TutorialInSeconds, null);
        SceneObject camera = InnCamera.Owner;
        while (heroData.Actor is { actorState.IsSitting: false } body)
        {
            if (body.Position.X >= camera.Position.X) camera.Position = camera.Position with { X = body.Position.X };
            yield return Wait.Frame;
        }
    }

    public void TerminateTutorialScene7Camera() => MoveCameraOut(TutorialOutSeconds, StopEventCamera);

    /// <summary>After the tweens.</summary>
    protected override void LateFrame()
    {
        if (!IsRunning) return;

        // The scene may wait for ever for what this window tells of.
        if (MainUiConnector.Instance.WindowStack.Peek() is { MustBeAnswered: true }) UiWindowStack.Active = true;
        float zoom = Math.Clamp((InnCamera.Owner.LocalPosition.Z - CameraOriPos.Z) / UsualZoom, 0, 1);
        Aim(zoom);
        InnEventControlUI.Signs.Follow(InnEventCamera, zoom);
    }

    /// <summary>The eye sinks as the zoom goes on, until it looks at the middle of the room.</summary>
    private void Aim(float zoom)
    {
        InnEventCamera.EyeOffset = InnCamera.EyeOffset;
        if (aimedRoom?.LvRendering is not { } scenery) return;

        Vector3 eye = InnCamera.Eye, room = scenery.Owner.Position;
        float seenHeight = eye.Y - (room.Z - eye.Z) * MathF.Tan(float.DegreesToRadians(InnCamera.Owner.Angles.X));
        InnEventCamera.EyeOffset += Vector3.UnitY * (room.Y + aimedHeight - seenHeight) * zoom;
    }

    private void StartEventCamera()
    {
        CameraOriPos = InnCamera.Owner.LocalPosition;
        ResolutionSetting.CreateInnEventRenderTexture();
        InnEventCamera.EyeOffset = InnCamera.EyeOffset;
        InnEventCamera.Enabled = true;
    }

    private void GiveInterfaceBack()
    {
        StopEventCamera();
        InnEventControlUI.CloseEvent();
        ShowInterface(true);
        if (wasInnCameraOn) InnCamera.Enabled = true;
        wasInnCameraOn = false;
    }

    private void StopEventCamera()
    {
        ResolutionSetting.ReleaseInnEventRenderTexture();
        InnEventCamera.Enabled = false;
        aimedRoom = null;
        aimedHeight = RoomMiddle;
    }

    private void MoveTo(Vector3 place, float seconds, Ease ease, Action? then)
    {
        move?.Kill();
        move = Tween.Move(InnCamera.Owner, place, seconds, Clock.Real, ease);
        if (then is not null) move.Then(then);
    }

    private void ShowInterface(bool isShown)
    {
        BaseUIPanel.Alpha = isShown ? 1 : 0;
        MenuPanel.Active = UiWindowStack.Active = isShown;
    }
}
