namespace Quillmoor;

/// <summary>Seats the champion of the honor arena's last winner in the owner's room.</summary>
public sealed class HonorArenaBoastingManager
{
    /// <summary>Sits there while nobody has won.</summary>
    private const string StandIn = "Duvozorori_01";

    private HeroData? heroData;
    private FrameTask? arrival;

    private static AccountData Account => Game.PlayerData.AccountData;

    public void SetWinnerCharacter()
    {
        FailoverDelegate repeat = Game.NetworkEnvironment.FailOverThenRepeat(SetWinnerCharacter);
        Game.NetworkEnvironment.InBackground(() => Game.Network.HonorArena.Status(status =>
        {
            // The stored champion is up to date if it belongs to the season before the running
            // one: with season 8 running and 7 stored, nothing is fetched. In other cases the
            // winner comes from the server and is stored first.
            if (status.HonorArenaSeasonIndex == Account.HonorArenaSeasonIndoexOfMascotCharacter + 1) Replace();
            else Game.Network.HonorArena.GetWinnerMascotCharacter(Replace, repeat);
        }, repeat));

        void Replace(HonorArenaWinnerMascotInfo? winner = null)
        {
            if (winner is not null) Account.SetHonorArenaMascotInfo(winner.CharacterUniqueName, winner.SeasonIndex, winner.UserName);
            // The old task is stopped before its hero is removed, or it could go on to seat a hero
            // who is gone.
            arrival?.Stop();
            if (heroData is not null) HeroProcedure.RemoveHero(heroData);
            arrival = Game.ActorController.Run(SetCharacter());
        }
    }

    /// <summary>A new innkeeper first gets to know the staff.</summary>
    private static bool IsBeforeFirstQuest() => Game.PlayerData.MainQuestDataManager is { CurrQuestIndex: 1, CurrentInstanceID: 0 };

    private IEnumerator<Wait> SetCharacter()
    {
        yield return Wait.Until(() => !IsBeforeFirstQuest());
        bool hasWinner = Account.HonorArenaWinnerMascotCharacterUniqueName.Length > 0;
        yield return Wait.For(CreateCharacter(hasWinner ? Account.HonorArenaWinnerMascotCharacterUniqueName : StandIn));
        // Without an actor or a free seat there is no button. The hero stays in heroData and is
        // removed at the next swap.
        if (heroData?.Actor is not { } body || !SitCharacter(body)) yield break;
        if (hasWinner) body.ChangeState(HeroActorStateType.Rank1SitLoop);
        else body.ChangeState(HeroActorStateType.Sit, HeroActorSitStartType.Loop);
        AddButton(body, hasWinner);
    }

    /// <summary>
    /// No iterator itself: heroData is set as soon as this is called, so a swap during the wait can
    /// already remove the hero.
    /// </summary>
    private IEnumerator<Wait> CreateCharacter(string uniqueName)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        heroData = heroes.CreateHeroDataWithActor(uniqueName, ClientConstants.GenerateTempID(), level: 1,
            explorationPoint: 0, blacksmithPoint: 0, cookPoint: 0, alchemyPoint: 0, buildPoint: 0);
        return heroes.WaitForActorCreationgDone(heroData);
    }

    /// <summary>In the first seat that the broker leaves free, which he then leaves alone.</summary>
    private static bool SitCharacter(HeroActor body)
    {
        LevelData? room = Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom);
        if (room?.LvRendering?.GetFeature<LevelFeatureSit>(LevelFeatureType.Sit) is not { } seats) return false;
        // First would throw if no seat were free.
        if (!seats.HasFree) return false;
        int seat = Enumerable.Range(0, seats.EventStates.Count).First(index => seats.IsFree(index));
        room.AddActor(body, ActorFoeType.NPC, seats.EventMains[seat]!);
        return body.ReserveSeat(seat);
    }

    private void AddButton(HeroActor body, bool hasWinner)
    {
        ButtonIndicatorType type = hasWinner ? ButtonIndicatorType.HonorArenaWinner : ButtonIndicatorType.HonorArenaEmptyWinner;
        ChampionIndicator button = (ChampionIndicator)body.InnHeadEvent.ButtonIndicatorManager.Create(type);
        button.SetName(hasWinner ? Account.HonorArenaWinnerName : Game.HeroNameLangSpec.FindByName(heroData!.HeroSpec.UiNameId));
    }
}
