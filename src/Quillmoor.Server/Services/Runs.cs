using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Services;

/// <summary>The one open run of a player, in whichever dungeon or arena. The fight itself is the client's; the server hears of deaths.</summary>
internal sealed class Runs(Realm realm) : RealmPart(realm)
{
    private const long OnlyRun = 0;

    public Run? Current(Player player) => Saved(player).TryGetValue(OnlyRun, out Run? run) ? run : null;

    /// <summary>Null when that run is over: reports and returns may come late.</summary>
    public Run? Find(Player player, PartyType type, long partyId) => Current(player) is { } run && run.Id == partyId && run.Type == type ? run : null;

    /// <summary>Takes stamina and the help item. A run that is still open ends without a reward.</summary>
    public Run Enter(Player player, PartyType type, string stage, IEnumerable<long>? members, int stamina, int helpItem, int most = Roster.PartySize)
    {
        Drop(player);
        List<HeroInfo> heroes = Roster.Idle(player, members, most);
        Wallet.Pay(player, CostType.Stamina, stamina);
        if (helpItem != 0)
        {
            TakeHelpItem(player, helpItem);
            ReportPotion(player);
        }

        AccountInfo account = player.Account;
        Run run = new()
        {
            Id = Realm.NewId(),
            Type = type,
            Stage = stage,
            Members = heroes.ConvertAll(hero => hero.InstanceID),
            HelpItem = helpItem,
            EnteredAt = Clock.Now,
            FormationId = type == PartyType.InfiniteDungeon ? account.RecentlyUsedFormationIDOnInfinite : account.RecentlyUsedFormationID,
        };
        Saved(player).Add(OnlyRun, run);
        account.HasUnfinishedDungeonRecord = true;
        return run;
    }

    public void TakeHelpItem(Player player, int item)
    {
        ItemSubCategory? kind = Tables.Items.FindBaseSpec(item)?.ItemSubCategory;
        Require.That(kind == ItemSubCategory.CombatConsumable, ServerFailureType.InvalidItemId);
        Inventory.Take(player, item, 1);
    }

    /// <summary>The run stays open when all have died: they may be reborn.</summary>
    public void ReportDeaths(Player player, Run run, IEnumerable<long> heroIds)
    {
        List<long> fallen = [.. heroIds.Intersect(run.Members).Except(run.Dead)];
        run.Dead.AddRange(fallen);
        Progress.Report(player, QuestSpec.MissionTypes.DeadHeroCount, fallen.Count);
    }

    /// <summary>Once a run, for a party that has fallen, at our price.</summary>
    public void Rebirth(Player player, PartyType type, long partyId, int gems)
    {
        Run run = Require.Present(Find(player, type, partyId), ServerFailureType.Dungeon_WrongParty);
        Require.That(run.IsDefeated() && !run.WasReborn, ServerFailureType.InvalidOperation);
        Require.That(gems == Tables.Constants.AllRebirthGemCost, ServerFailureType.InvalidMoneyAmount);
        Wallet.Pay(player, CostType.Gem, gems);
        run.Dead.Clear();
        run.WasReborn = true;
    }

    /// <summary>Closes the run and gives it to the caller to reward; null when it was closed before, which pays nothing.</summary>
    public Run? Return(Player player, PartyType type, long partyId)
    {
        Run? run = Find(player, type, partyId);
        if (run is not null) Drop(player);
        return run;
    }

    /// <summary>What any clear of a campaign stage is worth, fought or swept, with its drops drawn.</summary>
    public Spoils SpoilsOf(ScenarioDungeonStageSpec stage)
    {
        int draws = Realm.Random.Next(stage.RewardMin, stage.RewardMax + 1);
        return new(stage.RewardGold, stage.PlayerExpReward, stage.HeroExpReward, Rewards.Drop(stage.DropSetId, draws));
    }

    /// <summary>The world map opens where the player has last fought or swept.</summary>
    public void RememberEntered(Player player, ScenarioDungeonStageSpec stage)
    {
        player.Account.RecentlyEnteredScenarioDungeon[stage.DungeonIndex] = stage.UniqueName;
        player.Account.PlayedHonorWorld = stage.StageIndex >= ScenarioDungeonStageSpecManager.FirstHonorWorldIndex;
    }

    /// <summary>Counts a won or swept stage for the quests.</summary>
    public void ReportClear(Player player, StageSpec stage, IEnumerable<long> members) =>
        Progress.Report(player, Deed.Cleared(stage, members.Select(id => Roster.SpecOf(Roster.Find(player, id)))));

    /// <summary>Pays one clear.</summary>
    /// <param name="run">Null for a sweep, on which nobody went.</param>
    /// <returns>What the reply must name: the items with their ids, and the heroes' experience as an event has raised it.</returns>
    public Spoils Reward(Player player, Run? run, Spoils spoils)
    {
        int heroExp = spoils.HeroExp + spoils.HeroExp * EventValueFor(run, LimitedEventType.ExpBoost) / 100;
        foreach (long heroId in run?.Members ?? []) Roster.AddExperience(player, Roster.Find(player, heroId), heroExp);
        Goods goods = new() { Money = { [CostType.Gold] = spoils.Gold }, Experience = spoils.AccountExp, Items = spoils.Items };
        return spoils with { HeroExp = heroExp, Items = Rewards.Grant(player, goods).Items };
    }

    /// <summary>What an event adds that ran when the party went in, however late it comes home; 0 without one.</summary>
    public int EventValueFor(Run? run, LimitedEventType type)
    {
        UTCDateTime entry = run?.EnteredAt ?? Clock.Now;
        EventInfo events = Tables.Calendar.EventsAt(entry);
        return CommonCalculator.IsEventActivated(events, type, entry) ? CommonCalculator.GetEventValue(events, type) : 0;
    }

    /// <summary>
    /// After a restart the client begins the stage anew: everybody stands, and the party may be reborn again.
    /// The help item is not paid again, but outside the arenas quests count it once more.
    /// </summary>
    public Run Retry(Player player)
    {
        Run run = Require.Present(Current(player), ServerFailureType.Dungeon_NoRecordToRetry);
        if (run.HelpItem != 0 && run.Type != PartyType.Pvp) ReportPotion(player);
        run.Dead.Clear();
        run.WasReborn = false;
        return run;
    }

    public void Drop(Player player)
    {
        Saved(player).Remove(OnlyRun);
        player.Account.HasUnfinishedDungeonRecord = false;
    }

    private void ReportPotion(Player player) => Progress.Report(player, new Deed(PubRareRequestMissionType.UsePotion, WorkNames.Dungeon));

    private static SavedMap<Run> Saved(Player player) => player.Map<Run>("run");
}
