using Hearth;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Road;

/// <summary>The player's fights. After a defeat the best stage is replayed until the party has grown.</summary>
internal sealed class Campaign(Innkeeper player)
{
    private const double GrowthAfterDefeat = 1.03;

    private int powerWanted;

    private static GameInstance Game => GameInstance.Instance;

    private static IEnumerable<ScenarioDungeonStageSpec> WonStages =>
        Game.ScenarioDungeonStageSpec.GetAllSpecs.Where(stage => Game.StageClearInfoManager.IsCleared(stage));

    public void Fight(ScenarioDungeonStageSpec stage)
    {
        if (StrongestParty.Power < powerWanted) GrowStronger();
        else if (!TryWin(stage)) powerWanted = (int)(StrongestParty.Power * GrowthAfterDefeat);
    }

    /// <summary>For experience and gold.</summary>
    public void Replay() => Replay(WonStages.MaxBy(stage => stage.StageLevel)!);

    /// <summary>Goes where most of an item can be expected.</summary>
    public void LookFor(int item)
    {
        ScenarioDungeonStageSpec best = WonStages.MaxBy(stage => ExpectedCount(Game.ItemDropSetManager.FindById(stage.DropSetId), item))!;
        Replay(best);
    }

    /// <summary>Of an item in one draw.</summary>
    private static double ExpectedCount(ItemDropSetSpec? set, int item)
    {
        if (set is null) return 0;
        (int Item, int Count, int Weight)[] prizes =
        [
            (set.Item1, set.Item1Count, set.Frequency1), (set.Item2, set.Item2Count, set.Frequency2), (set.Item3, set.Item3Count, set.Frequency3),
            (set.Item4, set.Item4Count, set.Frequency4), (set.Item5, set.Item5Count, set.Frequency5), (0, 0, set.NoDropFrequency),
        ];
        return prizes.Where(prize => prize.Item == item).Sum(prize => (double)prize.Count * prize.Weight) / prizes.Sum(prize => prize.Weight);
    }

    private void GrowStronger()
    {
        bool canReinforce = !ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.TrainingRoom_Reinforce, notify: false);
        if (!canReinforce || !new GrowHero<WinPopUpHeroReinforceResult>("Reinforce").TryRun(player)) Replay();
    }

    private void Replay(ScenarioDungeonStageSpec stage)
    {
        player.Diary.Replay();
        TryWin(stage);
    }

    private bool TryWin(ScenarioDungeonStageSpec stage)
    {
        player.WaitForStamina(stage.RequireActingpower);
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.ScenarioDungeon);
            Hand.CloseAll();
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
        Until(() => PlayedRun.IsInBattle);
    }

    /// <summary>The heroes use their skills as they like; the player only looks on, and takes what is in the chest.</summary>
    public bool Watch()
    {
        double begun = GameTime.Now;
        Hand.TryPress("AutoSkill/Off");
        Hand.CloseAllUntil(() => PlayedRun.Dungeon.AllPartyDied || PlayedRun.Dungeon.IsStageCleared);
        bool isWon = PlayedRun.FightToTheEnd();
        player.Play(TimeSpan.FromSeconds(GameTime.Now - begun));
        player.Diary.Fight(isWon);
        PlayedGame.Play(isWon ? "tap GetRewardButton" : "tap ReturnToInnButton");
        Hand.CloseAllUntil(() => !PlayedRun.IsRunning);
        return isWon;
    }
}
