namespace Quillmoor;

/// <summary>The sounds of the interface. They come with the program, since the title has buttons and windows too.</summary>
public sealed class UiSoundManager : SceneComponent
{
    private const int FewCoins = 10;
    private const double TickSeconds = .08;

    public EffectSoundSource Click, Refused, Popup, PopupClose, Notice, News, Swish;
    public EffectSoundSource Coin1, Coin10, Gems, Tokens, Payment;
    public EffectSoundSource JobStart, JobDone, Equip, HeroLevelUp, Fusion;

    private double lastTick;

    /// <summary>Null before the game has started and after its end.</summary>
    public static UiSoundManager? Instance => GameInstance.Exists ? Game.GlobalObjects?.SoundControl?.UiSoundManager : null;

    /// <summary>All clips are there; a sound asked for before that is left out.</summary>
    public bool IsLoaded { get; private set; }

    public static SceneObject Build(out UiSoundManager made)
    {
        UiSoundManager sounds = made = new();
        return new("UiSounds")
        {
            sounds,
            Source(nameof(Click), out sounds.Click),
            Source(nameof(Refused), out sounds.Refused),
            Source(nameof(Popup), out sounds.Popup),
            Source(nameof(PopupClose), out sounds.PopupClose),
            Source(nameof(Notice), out sounds.Notice),
            Source(nameof(News), out sounds.News),
            Source(nameof(Swish), out sounds.Swish),
            Source(nameof(Coin1), out sounds.Coin1),
            Source(nameof(Coin10), out sounds.Coin10),
            Source(nameof(Gems), out sounds.Gems),
            Source(nameof(Tokens), out sounds.Tokens),
            Source(nameof(Payment), out sounds.Payment),
            Source(nameof(JobStart), out sounds.JobStart),
            Source(nameof(JobDone), out sounds.JobDone),
            Source(nameof(Equip), out sounds.Equip),
            Source(nameof(HeroLevelUp), out sounds.HeroLevelUp),
            Source(nameof(Fusion), out sounds.Fusion),
        };
    }

    public void Init() => Run(LoadClips());

    public void PlayClick() => Play(Click);

    /// <summary>A button that is switched off was tapped.</summary>
    public void PlayRefused() => Play(Refused);

    /// <summary>A number takes another step. One that runs is heard as single clicks.</summary>
    public void PlayTick()
    {
        if (GameTime.RealNow - lastTick < TickSeconds) return;
        lastTick = GameTime.RealNow;
        PlayClick();
    }

    public void PlayWindowOpened() => Play(Popup);

    public void PlayWindowClosed() => Play(PopupClose);

    /// <summary>A message that must be answered; most of them refuse something.</summary>
    public void PlayNotice() => Play(Notice);

    /// <summary>A message that comes and goes by itself.</summary>
    public void PlayNews() => Play(News);

    public void PlayScreenChange() => Play(Swish);

    /// <summary>One coin, or a handful.</summary>
    public void PlayCoins(int goldValue) => Play(goldValue <= FewCoins ? Coin1 : Coin10);

    public void PlayGems() => Play(Gems);

    /// <summary>Everything that the player collects beside gold and gems.</summary>
    public void PlayTokens() => Play(Tokens);

    public void PlayPayment() => Play(Payment);

    public void PlayJobStart() => Play(JobStart);

    public void PlayJobDone() => Play(JobDone);

    public void PlayEquip() => Play(Equip);

    public void PlayHeroLevelUp() => Play(HeroLevelUp);

    protected override void Activated()
    {
        Button.AnyClicked += PlayClick;
        Button.AnyRefused += PlayRefused;
    }

    protected override void Deactivated()
    {
        Button.AnyClicked -= PlayClick;
        Button.AnyRefused -= PlayRefused;
    }

    private static SceneObject Source(string name, out EffectSoundSource source) => new(name) { new AudioSource(), (source = new()) };

    /// <summary>Each starts anew instead of piling up: five windows that close together are no louder than one.</summary>
    private static void Play(SoundSource source)
    {
        if (source.Exists()) source.PlayMusic();
    }

    private IEnumerator<Wait> LoadClips()
    {
        foreach (EffectSoundSource source in Owner.FindAll<EffectSoundSource>())
        {
            string name = source.Owner.Name;
            source.Init(Game.SoundSourceSettingSpecManager.FindByName(name));
            Task<SoundClip?> making = Workers.Run(() => BuiltInSounds.Load(name));
            yield return Wait.Until(() => making.IsCompleted);
            source.AudioSource.Clip = making.Result;
            Game.AudioClipResourceManager.Expect(making.Result);
        }

        IsLoaded = true;
    }
}
