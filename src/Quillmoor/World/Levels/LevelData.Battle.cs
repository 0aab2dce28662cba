namespace Quillmoor;

// Who still lives, and what a death means for the fight.
public sealed partial class LevelData
{
    public event Action<LevelData, HeroData>? OnPartyMemberDiedEvent;

    public event Action<LevelData, HeroData>? OnAllPartyMemberDiedEvent;

    public event Action<LevelData, HeroData>? OnEnemyDiedEvent;

    /// <summary>With the last of the enemies that were in the fight.</summary>
    public event Action<LevelData, HeroData>? OnAllWaveEnemyDiedEvent;

    public event Action? OnBossEnemyDiedEvent;

    public event Action<LevelData>? OnDungeonClearedEvent;

    public int LiveFriendCount => CountAlive(FriendActors, onlyInBattle: false);

    private static bool IsFightOnScreen => MainUiConnector.Instance.CurrentView is ScreenType.ScenarioDungeon or ScreenType.ArenaBattle;

    /// <summary>Anybody but an enemy has died.</summary>
    public void OnFriendKilled(HeroData hero)
    {
        OnPartyMemberDiedEvent?.Invoke(this, hero);
        if (LiveFriendCount > 0 || OnAllPartyMemberDiedEvent is null) return;
        OnAllPartyMemberDiedEvent(this, hero);
        if (IsFightOnScreen) Game.GlobalEffectSoundManager.PlayDungeonFailedSound();
    }

    /// <summary>To be told while the dead body still counts as in battle.</summary>
    public void OnEnemyKilled(HeroData heroData)
    {
        if (heroData.HeroSpec.IsBoss && OnBossEnemyDiedEvent is not null)
        {
            OnBossEnemyDiedEvent();
            if (IsFightOnScreen && ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is not InfiniteDungeonController)
                Game.GlobalEffectSoundManager.PlayDungeonVictorySound();
        }

        OnEnemyDiedEvent?.Invoke(this, heroData);
        if (GetLiveEnemyInBattleCount() == 0 && heroData.Actor is { Status.IsInBattle: true }) OnAllWaveEnemyDiedEvent?.Invoke(this, heroData);
    }

    public void OnDungeonCleared() => OnDungeonClearedEvent?.Invoke(this);

    public int GetLiveEnemyInBattleCount() => CountAlive(EnemyActors, onlyInBattle: true);

    public bool IsThereLiveEnemyFor(HeroActor actor) => OpponentsOf(actor) is { } opponents && CountAlive(opponents, onlyInBattle: false) > 0;

    /// <summary>A new list; null for somebody who takes no side.</summary>
    public List<HeroActor>? FindLiveEnemyFor(HeroActor actor) => OpponentsOf(actor)?.FindAll(opponent => opponent.AmIAlive);

    public HeroActor? FindBossActor() => EnemyActors.Find(enemy => enemy.HeroData.HeroSpec.IsBoss);

    /// <summary>Hands the list over; nothing happens to those in it.</summary>
    public List<HeroActor> RemoveAllFriends()
    {
        List<HeroActor> friends = FriendActors;
        FriendActors = [];
        return friends;
    }

    /// <inheritdoc cref="RemoveAllFriends"/>
    public List<HeroActor> RemoveAllEnemies()
    {
        List<HeroActor> enemies = EnemyActors;
        EnemyActors = [];
        return enemies;
    }

    /// <summary>Hands the living over; the dead stay listed.</summary>
    public List<HeroActor> RemoveAllAliveFriends()
    {
        List<HeroActor> living = FriendActors.FindAll(friend => friend.AmIAlive);
        FriendActors = FriendActors.FindAll(friend => !friend.AmIAlive);
        return living;
    }

    private static int CountAlive(List<HeroActor> actors, bool onlyInBattle)
    {
        int count = 0;
        foreach (HeroActor actor in actors)
            if (actor.AmIAlive && (!onlyInBattle || actor.Status.IsInBattle)) count++;
        return count;
    }

    private List<HeroActor>? OpponentsOf(HeroActor actor) => actor.HeroData.FoeType switch
    {
        ActorFoeType.Friend => EnemyActors,
        ActorFoeType.Enemy => FriendActors,
        _ => null,
    };
}
