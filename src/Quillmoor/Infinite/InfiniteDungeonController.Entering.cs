using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

// Fifteen heroes come along, of whom those in the formation take the field; strong helpers spare them the first waves.
public sealed partial class InfiniteDungeonController
{
    /// <summary>In the order of the party's ids, which is also that of the saved health.</summary>
    private List<HeroData> partyMemberHeroData = [];

    private PartyData party = null!;
    private RetryDungeonInfo? retryInfo;

    /// <param name="retryInfo">Of a run that was cut off; null for a new one.</param>
    public IEnumerator<Wait> CreateDungeonAndAssignHeroes(PartyData partyData, RetryDungeonInfo? retryInfo)
    {
        this.retryInfo = retryInfo;
        return CreateDungeonAndAssignHeroes(partyData, isInvokedFromTutorial: false);
    }

    public override IEnumerator<Wait> CreateDungeonAndAssignHeroes(PartyData partyData, bool isInvokedFromTutorial)
    {
        party = partyData;
        partyMemberHeroData = partyData.Members;
        _isPlaying = _isWaveStarted = isRecordSent = isRecordRefused = _haveToShowResultPopup = false;
        deathCamera = null;
        int skipped = CountSkippedWaves(out float skippedSeconds);
        yield return Wait.For(BuildStageAndPlaceParty(partyData, skipped, skippedSeconds));
        PrepareParty();
        InitStageAndHud();
        Game.SoundControl.FollowRun();
        ApplyAutoSkillSetting();
        yield return Wait.For(PlayEntranceAndStory(partyData));
        _isPlaying = true;
        waveControl!.moveControl.SetSkipTime(skippedSeconds);
        if (skipped == 0)
        {
            yield return Wait.For(PresentFirstWave());
            UnlockScreen();
            StartFirstBattle(isInvokedFromTutorial);
            yield break;
        }

        // The first wave that is fought marches in like all later ones.
        waveControl.BeginWave(skipped, skippedSeconds);
        SkipWave(skipped);
        CreateHeroesHeadEvents();
        RestoreCrashedPlayingStatus(retryInfo);
        yield return Wait.For(PlayingUI.ShowAndHideEngage());
        UnlockScreen();
        ShowChatBar();
    }

    /// <summary>Without a saved party, the first five.</summary>
    protected override bool StartsOnField(PartyData partyData, HeroData hero) => partyData.Form is { } saved
        ? PartyRules.IsOnGrid(saved.PositionOf(hero.InstanceID))
        : partyData.HeroInstanceIdList.IndexOf(hero.InstanceID) < PartyRules.Size;

    /// <summary>A saved run goes on with the wave at whose start it was saved, however strong the helpers have become.</summary>
    private int CountSkippedWaves(out float seconds)
    {
        List<WaveData> waves = Game.WaveSpec.GetWaveData(party.TargetStageSpec.WaveGroupName);
        int count = retryInfo is { ReachedWaveCount: > 0 and int reached }
            ? Math.Min(reached, waves.Count) - 1
            : SkippableWaveIndex(waves, GetSkipWaveHeroesPower(), _maxWave) + 1;
        seconds = count == 0 ? 0 : waves[count].WaveTimeSec;
        return count;
    }

    /// <summary>The score of a saved run holds the points for skipped waves already.</summary>
    private void SkipWave(int waveCount)
    {
        foreach (WaveData wave in waveList.Take(waveCount))
        {
            if (retryInfo is not { ReachedWaveCount: > 0 }) AddScore(wave.SkipScore);
            ProgressWave();
        }
    }

    private void PrepareParty()
    {
        passiveSharers = partyMemberHeroData;
        SharePassives();
        partyMemberHeroData.ForEach(HeroProcedure.ReadyForBattle);
        foreach (HeroActor reserve in partyMemberHeroData.Select(hero => hero.Actor!).Except(AllFriendList))
        {
            reserve.Status.SetIsActiveSkillUsable(true);
            reserve.TurnOffRendering();
        }

        foreach (HeroData helper in _skipWaveHeroes)
        {
            helper.ActionType.AddActionType(HeroActionType.SkipWave);
            Disable(helper);
        }
    }

    /// <summary>For somebody who can't join this fight any more. Nobody is told of a death.</summary>
    private static void Disable(HeroData hero)
    {
        HeroProcedure.ModifyCurrentHP(hero, 0);
        hero.Actor!.AmIAlive = false;
    }
}
