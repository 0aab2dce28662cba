namespace Quillmoor;

/// <summary>Keeps a source for each kind of music and fades between them. Music that was left runs on muted and is met again further on.</summary>
public sealed class BGMManager
{
    private const float FadeOutSeconds = .3f, FadeInSeconds = .4f;
    private const float RoomBesideFanfares = .1f, StepBackSeconds = .15f;

    /// <summary>A result follows its victory after two seconds. Without music that would be a hole, with all of it a swell that is cut off.</summary>
    private const float RoomBetweenFanfares = .5f, ReturnSeconds = .9f, PauseBetweenFanfares = 3, ComeBackSeconds = 1.5f;

    /// <summary>A fanfare ends with the echo of its hall, which nobody hears beside music.</summary>
    private const float EchoSeconds = .7f;

    private readonly Dictionary<BGMType, BGMInstance> BGMs = [];
    private readonly Dictionary<BGMSource, Tween> fades = [];
    private readonly List<AudioSource> fanfares = [];
    private BGMSource? curBGM;
    private FrameTask? makingWay;
    private Tween? stepping;
    private float room = 1;
    private BGMType scenarioDungeonBGMType;
    private bool loadDone;

    /// <summary>Starts the title's music, the only one that comes with the program.</summary>
    public void Init(SoundControl soundControl)
    {
        if (Game.BGMSpecManager.GetList().Find(row => row.BGMType == BGMType.Title) is { } title)
            Add(title, BuiltInSounds.Load(title.ResourceName), soundControl);
        PlayBGM(BGMType.Title);
    }

    /// <summary>Loads all other music at once; it is only made when it is to be heard. A piece that is missing is logged and left out.</summary>
    public IEnumerator<Wait> LoadBGMs(SoundControl soundControl, GameInitializer gameInitializer)
    {
        loadDone = false;
        try
        {
            IEnumerable<BGMSpec> others = Game.BGMSpecManager.GetList().Where(row => row.BGMType != BGMType.Title);
            foreach (FrameTask load in others.Select(row => soundControl.Run(AddBGM(row, soundControl))).ToList()) yield return Wait.ForOutcome(load);
            MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(10);
        }
        finally
        {
            loadDone = true;
        }
    }

    public IEnumerator<Wait> WaitLoadBGMs()
    {
        yield return Wait.Until(() => loadDone);
    }

    /// <summary>The inn's music stands in for one that isn't loaded. Also the way to make the music follow its switch in the settings.</summary>
    public void PlayBGM(BGMType type)
    {
        if ((BGMs.GetValueOrDefault(GetInnEventType(type)) ?? BGMs.GetValueOrDefault(BGMType.Inn)) is { } music)
            ChangeBGM(curBGM, music.BGMSource, music.Volume);
        curBGM?.FollowSetting();
    }

    /// <summary>All music is soft until the last fanfare is over, and comes back gently.</summary>
    public void StepBackFor(AudioSource fanfare)
    {
        fanfares.Add(fanfare);
        if (fanfares.Count > 1) return;
        makingWay?.Stop();
        makingWay = Game.SoundControl.Run(StepBack());
    }

    public void InitScenarioDungeonBGMType(bool isForHonor) =>
        scenarioDungeonBGMType = isForHonor ? BGMType.ScenarioHonorDungeon : BGMType.ScenarioDungeon;

    public BGMType GetScenarioDungeonBGMType() => scenarioDungeonBGMType;

    public void SetScenarioDungeonBGMType(BGMType type) => scenarioDungeonBGMType = type;

    private static BGMType GetInnEventType(BGMType type) => type == BGMType.Inn && LevelActorSpecOfEvent.IsSummer ? BGMType.InnSummer : type;

    private IEnumerator<Wait> AddBGM(BGMSpec spec, SoundControl soundControl)
    {
        if (CommonCalculator.IsEmptyOrNoneString(spec.ResourceName)) yield break;
        AudioClipContainer loaded = new();
        yield return Wait.For(Game.AudioClipResourceManager.GetAudioClip(loaded, spec.ResourceName));
        Add(spec, loaded.AudioClip, soundControl);
    }

    private void Add(BGMSpec spec, SoundClip? clip, SoundControl soundControl)
    {
        if (clip is null)
        {
            Log.Once(spec.ResourceName + "을 찾을 수 없습니다.");
            return;
        }

        if (Templates.Create<BGMSource>(BGMSource.Template, soundControl.Owner) is not { } source) return;
        source.Owner.Name = spec.ResourceName;
        source.AudioSource.Clip = clip;
        source.Init();
        source.Room = room;
        BGMs[spec.BGMType] = new(spec, source);
    }

    private IEnumerator<Wait> StepBack()
    {
        MakeRoom(RoomBesideFanfares, StepBackSeconds);
        yield return Wait.Until(() =>
        {
            fanfares.RemoveAll(static fanfare => !fanfare.Exists() || fanfare.Left <= EchoSeconds);
            return fanfares.Count == 0;
        });
        MakeRoom(RoomBetweenFanfares, ReturnSeconds);
        yield return Wait.RealSeconds(PauseBetweenFanfares);
        MakeRoom(1, ComeBackSeconds);
    }

    private void MakeRoom(float wanted, float seconds)
    {
        stepping?.Kill();
        stepping = Tween.Value(Game.SoundControl.Owner, room, wanted, seconds, Clock.Real, part =>
        {
            room = part;
            foreach (BGMInstance music in BGMs.Values) music.BGMSource.Room = room;
        }, Ease.InOutSine);
    }

    private void ChangeBGM(BGMSource? prev, BGMSource curr, float currVolume)
    {
        if (prev == curr) return;
        if (prev is not null) Fade(prev, 0, FadeOutSeconds, prev.Mute);
        curr.ResumeMusic();
        Fade(curr, currVolume, FadeInSeconds);
        curBGM = curr;
    }

    /// <summary>The fade before it ends here, or it would mute a music that the player has just come back to.</summary>
    private void Fade(BGMSource source, float volume, float seconds, Action? then = null)
    {
        fades.GetValueOrDefault(source)?.Kill();
        fades[source] = AdvanceAnimator.To(source, nameof(BGMSource.Level), volume, seconds, Ease.Linear, then);
    }
}
