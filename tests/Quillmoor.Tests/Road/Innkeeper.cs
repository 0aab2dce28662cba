using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Road;

/// <summary>
/// Plays the real client from a new account along the main quests, an hour a day. It goes by what the game shows: it takes rewards, does what
/// the quest asks and grows stronger by its habits, leaves skills to the heroes, and buys and hurries nothing.
/// </summary>
public sealed class Innkeeper : IDisposable
{
    /// <summary>The last quest is the work of two weeks.</summary>
    private const int MostStepsAQuest = 2000;

    private const string OwnDevice = "device";

    /// <summary>For a fight's preparation, or one thing done in the inn.</summary>
    private static readonly TimeSpan StepLength = TimeSpan.FromSeconds(30);

    private static readonly TimeSpan HourOfPlay = TimeSpan.FromHours(1), Day = TimeSpan.FromDays(1);

    private static readonly string[] FirstEvening =
        [TutorialNames.IntroTutorial, TutorialNames.PortalTutorial, TutorialNames.ScenarioDungeonTutorial, TutorialNames.PubTutorial];

    /// <summary>The first that finds something to do does it, and then all are asked again.</summary>
    private readonly List<IHabit> habits =
    [
        new PlayInnGame(), new HandInQuest(), new TakeQuest(), new TakeOverFloors(), new Summon(), new DressHeroes(), new EvolveHeroes(),
        new DoMissions(), new RaidGoblins(), new DoQuest(),
    ];

    /// <summary>First and last thing on a day.</summary>
    private readonly List<IHabit> collecting = [new TakeMissionRewards(), new TradeFinds(), new TakeGifts()];

    private readonly PlayedGame played;
    private readonly NightShift nightShift;
    private readonly DateTime firstDay;
    private DateTimeOffset rose;
    private TimeSpan playedToday;

    /// <summary>What the last things on a day have taken. They are part of its hour.</summary>
    private TimeSpan eveningRound;
    private bool isOutOfStamina;
    private long gems;

    /// <param name="seed">Of all chance in client and server. It also chooses the weekday on which the road begins.</param>
    /// <param name="answers">Great blows, with a slow finger. Otherwise the player only watches fights.</param>
    public Innkeeper(int seed, bool answers = true)
    {
        played = new(seed: seed, firstTutorial: FirstEvening[0]);
        played.Clock.Skip(TimeSpan.FromDays(seed - 1));
        played.StartOn(OwnDevice);
        rose = played.Clock.Now;
        firstDay = rose.Date;
        Campaign = new(this, answers);
        nightShift = new(this);
        PlayFirstEvening();
    }

    /// <summary>Gets what it has taken.</summary>
    public event Action<DiaryEntry>? QuestDone;

    public Diary Diary { get; } = new();

    /// <summary>What the server has logged besides a client's notices, each line once and without its time. A smooth road leaves nothing.</summary>
    public IEnumerable<string> ServerComplaints => played.ServerLog.Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(line => line[(line.IndexOf(']') + 1)..].Trim())
        .Where(line => !line.Contains($"{LogTypes.Notice}:") && !line.EndsWith(RunningBuild.Description)).Distinct();

    internal Campaign Campaign { get; }

    /// <summary>What the last step was short of.</summary>
    internal (int Item, int Count)? Shortage { get; private set; }

    internal static MainQuestDataManager Story => Game.PlayerData.MainQuestDataManager;

    /// <summary>The first is 1.</summary>
    internal int DayNumber => (played.Clock.Now.Date - firstDay).Days + 1;

    /// <summary>Until the reward of this main quest has been taken.</summary>
    public void PlayThrough(int quest)
    {
        for (int steps = 0, current = 0; Story.CurrQuestIndex <= quest && Story.CurrentQuestSpec is not null; steps++)
        {
            if (Story.CurrQuestIndex != current)
            {
                current = Story.CurrQuestIndex;
                steps = 0;
            }

            if (steps == MostStepsAQuest || !habits.Exists(habit => habit.TryAct(this)))
                Assert.Fail($"Quest {current} does not come to an end. The last notice was: {Hand.LastNotice}");
            Hand.CloseAll();
            CountGems();
            if (Story.CurrQuestIndex != current) QuestDone?.Invoke(Diary.Close(current, DayNumber));
            if (PlayInnGame.IsOn) continue;
            if (played.Clock.Now - rose >= Day) Rise();
            else if (isOutOfStamina || playedToday + eveningRound >= HourOfPlay) Sleep();
        }
    }

    public void Dispose() => played.Dispose();

    /// <summary>One thing done in the menus.</summary>
    internal void Step(Action menus)
    {
        DateTimeOffset begun = played.Clock.Now;
        Hand.CloseAll();
        menus();
        Shortage = Hand.FindShortage();
        TimeSpan rest = StepLength - (played.Clock.Now - begun);
        if (rest > TimeSpan.Zero) Skip(rest);
        Play(StepLength);
    }

    internal void Play(TimeSpan time)
    {
        playedToday += time;
        Diary.Play(time);
    }

    /// <summary>Does nothing else meanwhile.</summary>
    internal void Wait(TimeSpan wait)
    {
        if (wait <= TimeSpan.Zero) return;
        Skip(wait);
        Diary.Wait(wait);
    }

    /// <summary>Without enough, the player calls it a day.</summary>
    internal bool HasStaminaFor(int cost)
    {
        if (PlayedGame.Account.Stamina >= cost) return true;
        isOutOfStamina = true;
        Diary.RunOutOfStamina();
        return false;
    }

    private static void Skip(TimeSpan time)
    {
        int seconds = (int)Math.Ceiling(time.TotalSeconds);
        PlayedGame.Play($"skip {seconds / 3600}h{seconds / 60 % 60}m{seconds % 60}s");
    }

    /// <summary>Does only what the game points at, and chooses a name.</summary>
    private void PlayFirstEvening()
    {
        SignInAsGuest();
        Until(() => Game.TutorialManager.IsPlayingTutorial);
        foreach (string tutorial in FirstEvening) PlayedGame.Play("follow " + tutorial);
        Hand.CloseAll();
        gems = PlayedGame.Account.GemCount;
        Play(played.Clock.Now - rose);
    }

    private void Sleep()
    {
        TimeSpan before = playedToday;
        Collect();
        nightShift.Begin();
        Hand.CloseAll();
        eveningRound = playedToday - before;
        played.StartOn(OwnDevice);
        TimeSpan night = rose + Day - played.Clock.Now;
        if (night > TimeSpan.Zero) played.Clock.Skip(night);
        EnterAgain();
        Hand.CloseAll();
        Rise();
    }

    /// <summary>Another day has another hour to play, also when it has begun while the player was waiting for something.</summary>
    private void Rise()
    {
        while (played.Clock.Now - rose >= Day) rose += Day;
        playedToday = TimeSpan.Zero;
        isOutOfStamina = false;
        nightShift.End();
        Collect();
    }

    private void Collect()
    {
        foreach (IHabit habit in collecting)
        {
            while (habit.TryAct(this)) CountGems();
        }
    }

    /// <summary>What has been spent is no loss: only what comes in counts.</summary>
    private void CountGems()
    {
        long now = PlayedGame.Account.GemCount;
        if (now > gems) Diary.Earn(DayNumber, (int)(now - gems));
        gems = now;
    }
}
