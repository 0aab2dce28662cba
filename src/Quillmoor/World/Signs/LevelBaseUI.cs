namespace Quillmoor;

/// <summary>The sign that floats over a level, and the dark that can fall over it.</summary>
public class LevelBaseUI : SceneComponent
{
    private const string FaderPath = "Effects/fx_fader/LevelFader";
    private const float CeilingHeight = 7;

    public enum FaderState
    {
        Closed,
        Closing,
        Open,
        Opening,
        Invalid,
    }

    /// <summary>The sign works only while these are active.</summary>
    public SceneObject Contents;
    public Label LevelNameLabel;

    public float FadingSpeed = 1.8f;
    public float FaderClosedAlpha = .9f;
    public float FaderOpendAlpha;

    private float currentFaderAlpha;

    public LevelData AttachedLevelData { get; private set; } = null!;

    public SceneObject? LevelFader { get; private set; }

    /// <summary>For levels without another one above them.</summary>
    public SceneObject? LevelFaderForCeil { get; private set; }

    public FaderState FadingState { get; private set; } = FaderState.Invalid;

    /// <summary>What levels of this kind are called in the player's language.</summary>
    protected string NameOfKind => Game.LevelActorNameLang.FindByName(AttachedLevelData.Spec.UiId);

    public virtual void Initialize(LevelData newLevelData)
    {
        AttachedLevelData = newLevelData;
        LevelNameLabel.Text = GetLevelNameForUI();
        BaseUpdate();
        if (newLevelData.LvRendering is not { } scenery) return;
        LevelFader ??= Templates.Create(FaderPath, scenery.Owner);
        if (LevelFaderForCeil is not null || !Game.PlayerData.LevelManager.NeedFaderForCeil(newLevelData)) return;
        LevelFaderForCeil = Templates.Create(FaderPath, scenery.Owner);
        LevelFaderForCeil?.LocalPosition += new Vector3(0, CeilingHeight, 0);
    }

    public virtual string GetLevelNameForUI() => AttachedLevelData.Name;

    public void HideLevelInformationUI() => LevelNameLabel.Owner.Active = false;

    public void OpenLevel() => FadingState = FaderState.Opening;

    public void CloseLevel() => FadingState = FaderState.Closing;

    public void OpenImmediately()
    {
        FadingState = FaderState.Open;
        SetFaderAlpha(FaderOpendAlpha);
    }

    public void CloseImmediately()
    {
        FadingState = FaderState.Closed;
        SetFaderAlpha(FaderClosedAlpha);
    }

    public void SetFaderAlpha(float alpha)
    {
        currentFaderAlpha = alpha;
        ApplyFaderAlphaToMaterial();
    }

    public virtual void SetEnabled(bool isEnabled)
    {
        if (Contents.Active == isEnabled) return;
        Contents.Active = isEnabled;
        BaseUpdate();
    }

    protected override void Started() => BaseStart();

    /// <summary>After the tweens, so that a sign is never a frame behind the camera.</summary>
    protected override void LateFrame() => BaseUpdate();

    protected void BaseStart()
    {
        OpenImmediately();
        LevelFaderForCeil?.Active = false;
    }

    protected virtual void BaseUpdate()
    {
        if (!Contents.Active) return;
        UpdatePosition();
        if (LevelFader.Exists()) Fade(LevelFader);
    }

    /// <summary>Over the middle of the level. The letters stay on the board that hangs in the room, from whichever height it is seen.</summary>
    public virtual void UpdatePosition()
    {
        if (AttachedLevelData.LvRendering is not { } scenery) return;
        ScreenType screen = AttachedLevelData.ScreenType;
        Vector3 middle = scenery.Owner.Position + ClientConstants.InnLevelCenterOffset;
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, screen, middle);
        if (scenery.BoxConnector.MainSignUiPositionObject is not { } board) return;
        Vector3 seen = UiProcedure.WorldToMainRenderTextureRelative(board.Position, Game.CameraManager.GetViewCamera(screen));
        Contents.LocalPosition = new Vector3(MathF.Round(seen.X), MathF.Round(seen.Y), 0) - Owner.LocalPosition;
    }

    /// <summary>An open fader is left out of the picture: it is as large as the room.</summary>
    protected virtual void ApplyFaderAlphaToMaterial()
    {
        if (LevelFader?.Find<MeshBody>(inactive: true) is not { } dark) return;
        dark.Material.Tint = dark.Material.Tint with { A = currentFaderAlpha };
        dark.Visible = currentFaderAlpha > 0;
    }

    private void Fade(SceneObject fader)
    {
        if (FadingState == FaderState.Closing)
        {
            currentFaderAlpha += GameTime.Step * FadingSpeed;
            if (currentFaderAlpha >= FaderClosedAlpha) FadingState = FaderState.Closed;
        }
        else if (FadingState == FaderState.Opening)
        {
            currentFaderAlpha -= GameTime.Step * FadingSpeed;
            if (currentFaderAlpha <= 0)
            {
                FadingState = FaderState.Open;
                fader.Active = false;
            }
        }
        else
        {
            return;
        }

        ApplyFaderAlphaToMaterial();
    }
}
