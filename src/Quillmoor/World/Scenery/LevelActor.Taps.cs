namespace Quillmoor;

public partial class LevelActor
{
    private const string HitBoxName = "HitBox_";

    /// <summary>A spell of work is heard as a whole or not at all.</summary>
    private const double SecondsOfWork = 2;

    private const float LoudnessOfWork = .4f;

    private double workBegun = double.MinValue;
    private bool isWorkHeard;

    public LevelActorSoundVolumeControl SoundControl { get; } = new();

    /// <summary>Loads the level's sounds.</summary>
    public FrameTask InitSoundControl() => Run(LoadSounds());

    /// <summary>Not all that can be tapped has a sound.</summary>
    public void PlayPickingSound(PickingObjectType type) => SoundControl.FindPickingSound(type)?.PlayMusicOneShotAt(Owner.Position);

    /// <summary>
    /// Somebody at work strikes what answers to a tap. It goes on for hours, so it is softer than the answer, and takes turns with the other
    /// noises of the house.
    /// </summary>
    public void PlayWorkSoundAt(PickingObjectType type, Vector3 position)
    {
        if (LvData is not { Status.IsLevelRendered: true }) return;
        if (GameTime.RealNow > workBegun + SecondsOfWork)
        {
            workBegun = GameTime.RealNow;
            isWorkHeard = Game.SoundControl.houseSounds.Admit("work", SoundControl.SoundVolume);
        }

        if (isWorkHeard) SoundControl.FindPickingSound(type)?.PlayMusicOneShotAt(position, LoudnessOfWork);
        LevelPickingSoundSpecManager table = Game.LevelPickingSoundSpecManager;
        if (LvData.Spec.UniqueName is { } level && table.FindByLevelAndPickingType(level, type) is null)
            Log.Once($"{level} has no sound for {type}.");
    }

    /// <summary>For a clip of the scenery that makes a noise.</summary>
    public void ActorSound_Effect_Main(SoundClip? clip) => SoundControl.PlayOnce(clip, Owner.Position);

    public void OnPickingBoxHit(PickingHitBox hitBox, Vector3 hitPosition)
    {
        switch (hitBox.Type)
        {
            case PickingObjectType.LevelFlag:
                if (MainTopPanel.Instance is { EmergencyController.IsRunning: true }) return;
                OnFlagClicked();
                break;
            case PickingObjectType.PvpInn: OnPvpInnClicked(hitBox, hitPosition); break;
            case PickingObjectType.UIButton1: OnUIButton1Clicked(); break;
            case PickingObjectType.UIButton2: OnUIButton2Clicked(); break;
            case >= PickingObjectType.Eyecandy1 and <= PickingObjectType.Eyecandy10:
                OnEyeCandyClicked(hitBox.Type, hitPosition);
                break;
            case PickingObjectType.Anvil: break;
            default: LoggerQM.Error("[Level.Picking] unsupported picking type : " + hitBox.Type); break;
        }

        PlayPickingSound(hitBox.Type);
    }

    /// <summary>Something in the room answers to a finger.</summary>
    public virtual void OnEyeCandyClicked(PickingObjectType type, Vector3 hitPosition)
    {
        string clip = $"{ModelName}_HITBOX_{type}";
        if (!Clips.Has(clip)) return;
        if (Clips.IsPlayingAny)
        {
            Clips.Stop(clip);
            BlendAnimation(clip);
        }
        else
        {
            PlayAnimation(clip);
        }
    }

    protected virtual void OnFlagClicked() => LoggerQM.Log("[Level.Picking] FlagClicked : Not implemented");

    protected virtual void OnUIButton1Clicked() => LoggerQM.Log("[Level.Picking] UIButton1 : Not implemented");

    protected virtual void OnUIButton2Clicked() => LoggerQM.Log("[Level.Picking] UIButton2 : Not implemented");

    protected virtual void OnPvpInnClicked(PickingHitBox hitBox, Vector3 hitPosition) { }

    private IEnumerator<Wait> LoadSounds()
    {
        yield return Wait.For(SoundControl.Init(this, LvData?.Spec.SoundCount ?? 0, LvData?.Spec.SoundNames ?? []));
        SoundControl.InitVolume();
    }

    private void MakeTappable(SceneObject place)
    {
        if (Enum.TryParse(place.Name[HitBoxName.Length..], out PickingObjectType type))
            place.Add(new PickingHitBox { Type = type, AttachedLevelActor = this });
        else
            LoggerQM.Error($"[Level.Picking] '{ModelName}' has a place for taps of an unknown kind: {place.Name}");
    }
}
