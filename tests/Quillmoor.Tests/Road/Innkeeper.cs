using Hearth;
using Orvane.Base.Common.Quests;
using Orvane.Network.API.Definitions.PacketInfo;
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

    /// <summary>For a fight's preparation, or one thing done in the inn.</summary>
    private static readonly TimeSpan StepLength = TimeSpan.FromSeconds(30);

    private static readonly TimeSpan HourOfPlay = TimeSpan.FromHours(1), Day = TimeSpan.FromDays(1);

    /// <summary>The first that finds something to do does it, and then all are asked again.</summary>
    private readonly List<IHabit> habits =
        [new PlayInnGame(), new HandInQuest(), new TakeQuest(), new Summon(), new DressHeroes(), new EvolveHeroes(), new DoQuest()];

    private readonly PlayedGame played;
    private DateTimeOffset rose;
    private TimeSpan playedToday;

    /// <param name="seed">Of all chance in client and server.</param>
    public Innkeeper(int seed)
    {
        played = new(seed: seed);
        played.StartOn("device");
        EnterAs("new");
        rose = played.Clock.Now;
        Campaign = new(this);
    }

    /// <summary>Gets what it has taken.</summary>
    public event Action<DiaryEntry>? QuestDone;

    internal Diary Diary { get; } = new();

    internal Campaign Campaign { get; }

    /// <summary>What the last step was short of.</summary>
    internal int? MissingItem { get; private set; }

    internal static MainQuestDataManager Story => GameInstance.Instance.PlayerData.MainQuestDataManager;

    private int DayNumber => (played.Clock.Now.Date - PlayedGame.Start.Date).Days + 1;

    /// <summary>Until the reward of this main quest has been taken.</summary>
    public void PlayThrough(int quest)
    {
        for (int steps = 0, current = 0; Story.CurrQuestIndex <= quest; steps++)
        {
            if (Story.CurrQuestIndex != current) (current, steps) = (Story.CurrQuestIndex, 0);
            if (steps == MostStepsAQuest || !habits.Exists(habit => habit.TryAct(this)))
                Assert.Fail($"Quest {current} does not come to an end. The last notice was: {Hand.LastNotice}");
            Hand.CloseAll();
            if (Story.CurrQuestIndex != current) QuestDone?.Invoke(Diary.Close(current, DayNumber));
            if (playedToday >= HourOfPlay) Sleep();
        }
    }

    public void Dispose() => played.Dispose();

    /// <summary>One thing done in the menus.</summary>
    internal void Step(Action menus)
    {
        DateTimeOffset begun = played.Clock.Now;
        Hand.CloseAll();
        menus();
        MissingItem = Hand.FindMissingItem();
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

    internal void WaitForStamina(int needed)
    {
        AccountData account = PlayedGame.Account;
        while (account.Stamina < needed) Wait(account.StaminaNextSupplyTime - TimeManager.Now + TimeSpan.FromSeconds(1));
    }

    private void Sleep()
    {
        PutHeroesToWork();
        while (rose <= played.Clock.Now) rose += Day;
        Skip(rose - played.Clock.Now);
        playedToday = TimeSpan.Zero;
        while (RaiseFloor.TryCollect(this)) { }
    }

    /// <summary>Nobody needs them overnight.</summary>
    private void PutHeroesToWork()
    {
        RaiseFloor floors = new(RequestRules.AllFloors);
        while (RaiseFloor.TryCollect(this) || floors.TryBegin(this)) { }
    }

    private static void Skip(TimeSpan time)
    {
        int seconds = (int)Math.Ceiling(time.TotalSeconds);
        PlayedGame.Play($"skip {seconds / 3600}h{seconds / 60 % 60}m{seconds % 60}s");
    }
}
