using Quillmoor.Tests.Balance;

namespace Quillmoor.Tests.Road;

/// <summary>The player's fights. Whoever is beaten twice grows stronger first.</summary>
internal sealed class Campaign(Innkeeper player, bool answers)
{
    private const double GrowthAfterDefeat = 1.03;

    private int powerWanted;

    /// <summary>The last try was lost. That may have been bad luck, so the next one follows at once.</summary>
    private bool isBeaten;

    /// <summary>What was looked for last.</summary>
    public int SoughtItem { get; private set; }

    private static IEnumerable<ScenarioDungeonStageSpec> WonStages =>
        Game.ScenarioDungeonStageSpec.GetAllSpecs.Where(stage => Game.StageClearInfoManager.IsCleared(stage));

    public void Fight(ScenarioDungeonStageSpec stage)
    {
        if (!player.HasStaminaFor(stage.RequireActingpower)) return;
        if (StrongestParty.Power < powerWanted) Replay();
        else if (TryWin(stage)) isBeaten = false;
        else if (!isBeaten) isBeaten = true;
        else
        {
            isBeaten = false;
            powerWanted = (int)(StrongestParty.Power * GrowthAfterDefeat);
            Train();
        }
    }

    /// <summary>For experience and gold.</summary>
    public void Replay() => Replay(WonStages.MaxBy(stage => stage.HeroExpReward)!);

    /// <summary>Goes where the item's window says.</summary>
    public void LookFor(int item)
    {
        SoughtItem = item;
        Replay(Game.StageClearInfoManager.SourceOf(item)!);
    }

    /// <summary>Uses up what earlier fights have brought in for heroes and gear.</summary>
    private void Train()
    {
        if (IsOpen(MainQuestLockContentType.TrainingRoom_Reinforce)) new GrowHero<WinPopUpHeroReinforceResult>("Reinforce").TryRun(player);
        if (IsOpen(MainQuestLockContentType.Blacksmith)) new ReinforceGear().TryRun(player);

        static bool IsOpen(MainQuestLockContentType content) => !ContentUnlockConditionChecker.IsContentLocked(content, notify: false);
    }

    private void Replay(ScenarioDungeonStageSpec stage)
    {
        if (!player.HasStaminaFor(stage.RequireActingpower)) return;
        TimeSpan before = player.Diary.Played;
        double bar = (double)stage.RequireActingpower / PlayedGame.Account.MaxStamina;
        TryWin(stage);
        player.Diary.Replay(player.Diary.Played - before, bar);
    }

    private bool TryWin(ScenarioDungeonStageSpec stage)
    {
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.ScenarioDungeon);
            Hand.Press($"Normal/Dungeon {stage.DungeonIndex}/Button");
            Hand.ScrollToAndPress(stage.UniqueName, "Stages/View");
            Hand.Press("Ready");
            Enter();
        });
        return Watch();
    }

    /// <summary>From the window that stands before an entry.</summary>
    public static void Enter()
    {
        StrongestParty.Choose();
        PlayedGame.Play("tap EnterButton");
        while (!PlayedRun.IsInBattle) PlayedGame.Play("dismiss greetings", "wait .1");
    }

    /// <summary>The heroes use their skills as they like. The player may break great blows with a slow finger, and takes the chest.</summary>
    public bool Watch()
    {
        SlowFinger? finger = answers ? new() : null;
        double begun = GameTime.Now;
        Hand.TryPress("AutoSkill/Off");
        Hand.CloseAllUntil(() =>
        {
            finger?.Act(PlayedRun.Dungeon);
            return PlayedRun.Dungeon.AllPartyDied || PlayedRun.Dungeon.IsStageCleared;
        });
        bool isWon = PlayedRun.FightToTheEnd();
        player.Play(TimeSpan.FromSeconds(GameTime.Now - begun));
        player.Diary.Fight(isWon);
        PlayedGame.Play(isWon ? "tap GetRewardButton" : "tap ReturnToInnButton");
        Hand.CloseAllUntil(() => !PlayedRun.IsRunning);
        return isWon;
    }
}
